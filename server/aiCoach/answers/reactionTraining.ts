/** No exercise trains how fast a rider reacts, but looking ahead gives him more time. */

import type { Texts } from '../../lib/language'
import { anyOf, asksHowTo } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { Answering } from './answerParts'
import { drillTexts } from './drillTexts'

/**
 * Recognizes questions about training one's reactions and answers frankly that there is no
 * exercise for it, then offers the drill for looking ahead as the next step. asksReaction decides
 * by the wording, and reactionTraining gives a fixed answer that needs none of the rider's
 * records. The text for "how often?" is exported for use after that answer.
 */
const none: Texts = {
  en: 'I have no exercise for your reactions. On the motorcycle, looking further ahead gives you more time to react.',
  pl: 'Nie mam ćwiczenia na refleks. Na motocyklu więcej czasu na reakcję da Ci patrzenie dalej do przodu.',
  de: 'Für deine Reaktion habe ich keine Übung. Auf dem Motorrad hast du mehr Zeit zum Reagieren, wenn du weiter vorausschaust.',
  es: 'No tengo ningún ejercicio para los reflejos. En la moto, mirar más lejos te da más tiempo para reaccionar.',
}

/** "How often?" after that */
export const lookingOften: Texts = {
  en: 'Look ahead on purpose in every session, until it is a habit.',
  pl: 'W każdej sesji świadomie patrz dalej, aż wejdzie Ci to w nawyk.',
  de: 'Schau in jeder Session bewusst voraus, bis es eine Gewohnheit ist.',
  es: 'Mira lejos a propósito en cada tanda, hasta que te salga solo.',
}

/**
 * English, German, Polish and Spanish words, again without accents.
 */
const reaction = anyOf([
  'reactions?|reaction (time|speed)s?|reflex(es)?',
  'reaktion(en|szeit|sgeschwindigkeit|sfahigkeit)?|reflexe?',
  'refleks\\w*|czas reakcji|reakcje?',
  'reflejos?|(tiempo|velocidad) de reaccion',
])

/**
 * Accepts the bare subject with at most one word before it, such as "my reaction time". A longer
 * sentence has to name training or ask how to do something. Only the source is reused, so flags of
 * `reaction` would not carry over.
 */
const onlyThat = new RegExp(`^(?:\\w+ )?${reaction.source}$`)

/** "How can I train my reaction time?", "reaction time" */
export const asksReaction = (text: string) =>
  reaction.test(text) && (topicsIn(text).has('train') || asksHowTo(text) || onlyThat.test(text))

export const reactionTraining: Answering = (_records, { say }) => ({
  head: say(none),
  next: say(drillTexts.looking),
})
