/** The day before a day of riding, and its morning up to the first laps. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { Answering } from './answerParts'
import { practiceTexts } from './practiceTexts'
import { suitedFacts } from './suitedExercises'

/**
 * Recognises two questions, about the day before riding and about the morning of it, and holds the
 * answer to each. The tests asksDayBefore and asksRaceMorning work on the text alone, while the
 * answers never look at the question, so a test has to pass before its answer is used. Both
 * answers open with a fixed text and add exercises from suitedFacts, first for mobility and then
 * for the mind.
 */
const texts = {
  morning: {
    en: 'In the morning before riding: have breakfast three hours before your first session, drink water, warm up just before you go out, and ride the track once in your head.',
    pl: 'Rano przed jazdą: zjedz śniadanie trzy godziny przed pierwszą sesją, pij wodę, tuż przed wyjazdem zrób rozgrzewkę i przejedź tor raz w głowie.',
    de: 'Am Morgen vor dem Fahren: Frühstücke drei Stunden vor der ersten Session, trink Wasser, wärm dich kurz vor dem Rausfahren auf und fahr die Strecke einmal im Kopf.',
    es: 'La mañana antes de rodar: desayuna tres horas antes de la primera tanda, bebe agua, calienta justo antes de salir y recorre el circuito una vez en la cabeza.',
  },
  dayBefore: {
    en: 'On the day before riding train only lightly, 20 minutes at most: loosen up and ride the track in your head. Strength and intervals would still be in your legs.',
    pl: 'Dzień przed jazdą trenuj tylko lekko, najwyżej 20 minut: rozruszaj się i przejedź tor w głowie. Siłę i interwały czuć by było jeszcze w nogach.',
    de: 'Trainier am Tag vor dem Fahren nur leicht, höchstens 20 Minuten: Mach dich locker und fahr die Strecke im Kopf. Kraft und Intervalle hättest du noch in den Beinen.',
    es: 'El día antes de rodar entrena solo suave, 20 minutos como mucho: suéltate y recorre el circuito en la cabeza. La fuerza y los intervalos los notarías aún en las piernas.',
  },
} satisfies Record<string, Texts>

/**
 * Most ways need a word that ties the morning to the event, such as "of", "before", "vor" or
 * "przed". "This morning" alone does not count.
 */
const morning = anyOf([
  '(?:on |in )?the morning (?:of|before)|(?:race|track ?day|event) (?:day )?morning',
  '(?:renn|trackday|fahrtag)(?:tag)?morgen|(?:am )?morgen (?:vor|des|vom)|morgens vor|in der fruh(?:e)? vor',
  'rano (?:przed|w dniu)|(?:w )?poran\\w+ (?:przed|wyscig\\w*)|w dniu (?:\\w+ )?wyscigu rano',
  '(?:la|por la) manana (?:de(?:l|l? la)?|antes)',
])
/**
 * Words this common prove nothing alone. They count only beside a match of morning.
 */
const asksWhat = anyOf(['what|how', 'was|wos|wie', 'co|jak', 'que|como'])

/** "What should I do the morning of the race?", but not "what was my best lap the morning of the race?" */
export const asksRaceMorning = (text: string) => {
  // The topics show what else the question is about. With one of the seven below, such as food or
  // weather, the morning only says when, and the general advice would miss the point.
  const said = topicsIn(text)
  const isOfOther = (['food', 'drink', 'lap', 'best', 'rode', 'sleep', 'weather'] as const).some(
    (topic) => said.has(topic),
  )
  return morning.test(text) && asksWhat.test(text) && !isOfOther
}

/**
 * The evening and the night before count as the day before, in all four languages.
 */
const dayBefore = anyOf([
  '(?:the )?(?:day|evening|night) before (?:the |a |my )?(?:race|track ?day|event|riding|i ride)',
  '(?:am )?(?:tag|abend) (?:vor|vorm) (?:de[mr] |einem |meinem )?(?:rennen|trackday|fahrtag|event|fahren)|am vortag',
  '(?:w )?(?:dzien|wieczor(?:em)?) przed (?:wyscigiem|track ?day\\w*|jazda|zawodami|startem|wyjazdem)',
  '(?:el |la )?(?:dia|noche) (?:de )?antes (?:de(?:l)? )?(?:la |una )?(?:carrera|rodada|rodar|evento|track ?day)',
])

const trainedThen = anyOf([
  'did|have i',
  'habe?|trainiert',
  '(?:trenowa|cwiczy)l\\w*',
  'entrene|he entrenado',
])

/** "Should I train the day before the race?" */
export const asksDayBefore = (text: string) => {
  return dayBefore.test(text) && topicsIn(text).has('train') && !trainedThen.test(text)
}

/**
 * Asks for two mobility exercises and one for the mind, in keeping with the head, which allows
 * only light training. The facts carry just the text of each exercise.
 */
export const trainingDayBefore: Answering = (records, formatter) => ({
  head: formatter.say(texts.dayBefore),
  facts: [
    ...suitedFacts(records, formatter, ['mobility'], { count: 2 }),
    ...suitedFacts(records, formatter, ['mental'], { count: 1 }),
  ].map(({ text }) => text),
})

/**
 * Differs from trainingDayBefore in asking for two exercises for the mind instead of one, and in
 * ending with the gentle laps as the next step.
 */
export const raceMorning: Answering = (records, formatter) => ({
  head: formatter.say(texts.morning),
  facts: [
    ...suitedFacts(records, formatter, ['mobility'], { count: 2 }),
    ...suitedFacts(records, formatter, ['mental'], { count: 2 }),
  ].map(({ text }) => text),
  next: formatter.say(practiceTexts.gentleLaps),
})
