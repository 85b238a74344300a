/** No exercise trains how fast a rider reacts, but looking ahead gives him more time. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { Answering } from './answerParts'
import { drillTexts } from './drillTexts'

const none: Texts = {
  en: 'I have no exercise for your reactions. On the motorcycle, looking further ahead gives you more time to react.',
  pl: 'Nie mam ćwiczenia na refleks. Na motocyklu więcej czasu na reakcję da Ci patrzenie dalej do przodu.',
  de: 'Für deine Reaktion habe ich keine Übung. Auf dem Motorrad hast du mehr Zeit zum Reagieren, wenn du weiter vorausschaust.',
  es: 'No tengo ningún ejercicio para los reflejos. En la moto, mirar más lejos te da más tiempo para reaccionar.',
}

const reaction = anyOf([
  'reactions?|reaction (time|speed)s?|reflex(es)?',
  'reaktion(en|szeit|sgeschwindigkeit|sfahigkeit)?|reflexe?',
  'refleks\\w*|czas reakcji|reakcje?',
  'reflejos?|(tiempo|velocidad) de reaccion',
])

/** "How can I train my reaction time?" */
export const asksReaction = (text: string) => reaction.test(text) && topicsIn(text).has('train')

export const reactionTraining: Answering = (_records, { say }) => ({
  head: say(none),
  next: say(drillTexts.looking),
})
