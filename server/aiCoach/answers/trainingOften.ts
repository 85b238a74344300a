/** How often to train: a part of the body, in this week's plan, and whether twice a week is enough. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { oftenEnough } from './exercisesFor'
import { partPlanned } from './plannedExercises'
import { partsToTrain } from './suitedExercises'
import { trainingFrequency } from './trainingDone'

/**
 * The patterns stand in the order English, German, Polish, Spanish, as in the other lists here.
 * The gaps allow a limited number of words before the verb: in "how many times a week should i
 * train my legs", " a week" fills the optional group and " i" the gap before "train". The English
 * pattern needs a word such as "should" right after the count, so "how often did i train" does not
 * match.
 */
const often = anyOf([
  'how (?:often|many (?:times|days))(?: (?:a|per|each|in a|in the) week)? (?:should|must|shall|can|ought|do i (?:need|have) to|is it (?:good|best) to)(?: \\w+){0,4} (?:train|work|exercise|do|hit)',
  'wie ?(?:oft|haufig|viele? ?mal)(?: \\w+){0,8} (?:trainieren|trainiere|uben|ube|machen)',
  '(?:jak czesto|ile (?:razy|dni))(?: \\w+){0,6} (?:cwiczyc|trenowac|robic)',
  '(?:cada cuanto|con que frecuencia|cuant[oa]s (?:veces|dias))(?: \\w+){0,7} (?:entrenar|trabajar|ejercitar|hacer)',
])

/** "How many times a week should I train my legs?" */
export const asksTrainingOften = (text: string) => often.test(text) && partsToTrain(text).length > 0

export const trainingOften: Answering = async (records, formatter, asked) => {
  // The await must come before the spread: spreading a promise would lose the facts and leave the
  // head undefined. Only the head changes, with the general advice put before what the plan holds
  // for that part.
  const planned = await partPlanned(records, formatter, asked)
  return { ...planned, head: `${formatter.say(oftenEnough)} ${planned.head}` }
}

/**
 * Shared by asksDaysPlanned and asksIfEnough, so a word added here widens both questions.
 */
const ofWeek = anyOf(['week(?:ly)?', 'woche?n?|wochentlich', 'tyg\\w*|tydzien', 'semana\\w*'])
const count = anyOf([
  'how (?:often|many (?:days|times))',
  'wie ?(?:oft|haufig|viele? ?(?:tage|mal|einheiten))',
  'ile (?:razy|dni|treningow)|jak czesto',
  'cuant[oa]s (?:dias|veces)|cada cuanto',
])
const planned = anyOf([
  'should|must|have to|supposed|need to|plan\\w*',
  'soll\\w*|muss|plan\\w*|vorgesehen',
  'mam|powin\\w+|musze|plan\\w*|przewid\\w*',
  'debo|deberia|tengo que|toca|plan|hay que',
])
/** What is over, and days without training, are counted elsewhere. */
const ofOtherDays = anyOf([
  'did|have i|last|off|free|rest|left|stretch\\w*',
  'hab|habe|letzte\\w*|frei\\w*|ruhe\\w*|noch|dehn\\w*',
  'ostatni\\w*|zeszl\\w*|woln\\w*|odpocz\\w*|zostal\\w*|jeszcze|rozciag\\w*',
  'pasad\\w*|ultim\\w*|libres?|descans\\w*|quedan?|estir\\w*',
])

/** "How many days a week does my plan want?" */
export const asksDaysPlanned = (text: string) =>
  count.test(text) && ofWeek.test(text) && planned.test(text) && !ofOtherDays.test(text)

/**
 * Without a scope, trainingFrequency sees no past range and no nuance, so it cannot turn to
 * lastTraining and answers from this week's plan.
 */
export const daysPlanned: Answering = (records, formatter, asked) =>
  trainingFrequency(records, formatter, { ...asked, scope: undefined })

/**
 * Too broad alone, so asksIfEnough also requires a word for the week and none of the words in
 * ofOtherDays.
 */
const enough = anyOf([
  'enough|sufficient|will (?:that|it) do|does it need more',
  'reich(?:t|en|ts)|genug|genugt|langt|langen',
  'wystarcz\\w*|starczy|dosc',
  'bast\\w*|alcanz\\w*|suficientes?|es poco',
])
/**
 * Numbers as words or digits. This only picks between the two answers of ifEnough and does not
 * decide whether the question is recognized.
 */
const onceOrTwice = anyOf([
  'one|once|1|two|twice|2',
  'eine?|einmal|1|zwei|zweimal|2',
  'raz|jeden|1|dwa|dwie|2',
  'una?|1|dos|2',
])

/** "Are two sessions a week enough?" */
export const asksIfEnough = (text: string) =>
  enough.test(text) && ofWeek.test(text) && !ofOtherDays.test(text)

/**
 * The second text opens with a yes, so it must stay the reply for more than two sessions or for no
 * number at all. Using satisfies checks that each entry has its languages, yet keeps the keys
 * known to the compiler.
 */
const texts = {
  twice: {
    en: 'Two sessions a week keep the fitness you have; to build it, train three or four times, with a rest day after hard ones.',
    pl: 'Dwa treningi w tygodniu utrzymują kondycję; żeby ją zbudować, ćwicz trzy, cztery razy, z dniem przerwy po ciężkich.',
    de: 'Zwei Einheiten in der Woche halten deine Form; um sie aufzubauen, trainier drei- bis viermal, mit einem Ruhetag nach harten.',
    es: 'Dos sesiones por semana mantienen la forma que tienes; para mejorarla, entrena tres o cuatro, con un día de descanso tras las duras.',
  },
  more: {
    en: 'Yes, three or four sessions a week are enough to get fitter. More than five help only if you sleep well and leave the hard ones a day apart.',
    pl: 'Tak, trzy, cztery treningi w tygodniu wystarczą, by poprawić kondycję. Ponad pięć pomaga tylko przy dobrym śnie i dniu przerwy między ciężkimi.',
    de: 'Ja, drei bis vier Einheiten in der Woche reichen, um fitter zu werden. Mehr als fünf helfen nur, wenn du gut schläfst und zwischen den harten ein Tag liegt.',
    es: 'Sí, tres o cuatro sesiones por semana bastan para ponerte en forma. Más de cinco solo ayudan si duermes bien y dejas un día entre las duras.',
  },
} satisfies Record<string, Texts>

/**
 * The wording alone decides: "are two sessions a week enough" gets the first text, "are four
 * sessions a week enough" the second. The rider's records are not consulted.
 */
export const ifEnough: Answering = (_records, { say }, { text }) => ({
  head: say(onceOrTwice.test(text) ? texts.twice : texts.more),
})
