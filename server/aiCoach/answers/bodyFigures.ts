/** Answers to questions for figures of the rider's body that no record holds. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { vocabulary } from '../../lib/vocabulary'
import type { Answer } from '../answer'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import type { FigureAnswering } from './figureAnswers'
import { sleepBefore } from './practiceAnswers'
import { heartRate } from './recordingAnswers'
import { nutrition } from './trainingAnswers'
import { phaseHead } from './trainingPhases'
import { lastTraining, namesTraining } from './trainingDone'

/**
 * Answers questions for figures of the body, such as sleep, weight or pulse at rest, by saying
 * plainly that they are not recorded. The vocabulary finds the topic in the text, the topic picks
 * the sentence from `texts`, and `related` under the same key may add something the records or the
 * advice can offer. `bodyFigures` joins these with the training phase. `figureOfAnyDay` reuses it
 * for a follow-up question, keeping the earlier text so that the topic is not lost. The topic
 * names therefore tie the tables together and must be changed in all of them at once.
 */
const { topicsIn } = vocabulary({
  pulse: {
    en: 'pulse, heart rate, heartrate, hr, bpm, hrv, rhr',
    pl: 'tetno, tetna, puls, pulsu, hrv',
    de: 'puls, *puls, herzfrequenz, hrv, herzschlag',
    es: 'pulso, pulsaciones, ppm, frecuencia cardiaca, hrv',
  },
  sleep: {
    en: 'sleep, slept, asleep, kip, nap',
    pl: 'spalem, spalam, snu, sen, przespal*, spie',
    de: '*schlaf*',
    es: 'dormi, dormido, duermo, sueno, dormir',
  },
  weight: {
    en: 'weigh, weight, heavy, kilos, bmi',
    pl: 'waze, wazylem, wazylam, waga, wage, wagi, kilo, bmi',
    de: 'wieg*, gewicht, schwer, kilo, bmi',
    es: 'peso, pesaba, kilos, bmi, imc',
  },
  food: {
    en: 'eat, ate, eaten, breakfast, lunch, dinner',
    pl: 'jadlem, jadlam, zjadlem, zjadlam, sniadanie, obiad, kolacje',
    de: 'gegessen, *fruhstuck*, ass, mittagessen, abendessen',
    es: 'comi, comido, desayune, desayunado, cene, cenado, almorce',
  },
  drink: {
    en: 'drink, drank, drunk, water',
    pl: 'wypilem, wypilam, pilem, wody',
    de: 'getrunken, wasser',
    es: 'bebi, bebido, tome, agua',
  },
  oxygen: {
    en: 'vo2, vo2max',
    pl: 'pulap tlenowy',
    de: 'sauerstoffaufnahme',
    es: 'consumo de oxigeno',
  },
  calories: {
    en: 'calories, kcal',
    pl: 'kalorie, kalorii',
    de: 'kalorien',
    es: 'calorias',
  },
  steps: {
    en: 'steps',
    pl: 'krokow, kroki',
    de: 'schritte',
    es: 'pasos',
  },
})

/**
 * Besides one sentence per topic there are three that no vocabulary word selects directly:
 * `lifted` replaces `weight` for weights in training, `other` is used when no topic is found, and
 * `anyDay` is only ever added after another sentence.
 */
const texts = {
  pulse: {
    en: 'Your pulse at rest is not recorded.',
    pl: 'Tętno spoczynkowe nie jest zapisane.',
    de: 'Dein Ruhepuls ist nicht aufgezeichnet.',
    es: 'Tu pulso en reposo no está registrado.',
  },
  sleep: {
    en: 'How long you slept is not recorded.',
    pl: 'Nie ma zapisu, ile trwał Twój sen.',
    de: 'Wie lange du geschlafen hast, ist nicht aufgezeichnet.',
    es: 'No está registrado cuánto dormiste.',
  },
  weight: {
    en: 'Your weight is not recorded.',
    pl: 'Twoja waga nie jest zapisana.',
    de: 'Dein Gewicht ist nicht aufgezeichnet.',
    es: 'Tu peso no está registrado.',
  },
  lifted: {
    en: 'The weights that you lift are not recorded, only which exercises are ticked off.',
    pl: 'Ciężary z ćwiczeń nie są zapisane, tylko to, które ćwiczenia są odhaczone.',
    de: 'Die Gewichte deiner Übungen sind nicht aufgezeichnet, nur welche Übungen abgehakt sind.',
    es: 'Los pesos que levantas no están registrados, solo qué ejercicios están marcados.',
  },
  food: {
    en: 'What you ate is not recorded.',
    pl: 'Twoje posiłki nie są zapisane.',
    de: 'Was du gegessen hast, ist nicht aufgezeichnet.',
    es: 'No está registrado lo que comiste.',
  },
  drink: {
    en: 'What you drank is not recorded.',
    pl: 'Nie ma zapisu, ile było do picia.',
    de: 'Was du getrunken hast, ist nicht aufgezeichnet.',
    es: 'No está registrado lo que bebiste.',
  },
  oxygen: {
    en: 'Your VO2 max is not recorded.',
    pl: 'Twoje VO2max nie jest zapisane.',
    de: 'Deine VO2max ist nicht aufgezeichnet.',
    es: 'Tu VO2 máx. no está registrado.',
  },
  calories: {
    en: 'Calories are not recorded.',
    pl: 'Kalorie nie są zapisane.',
    de: 'Kalorien sind nicht aufgezeichnet.',
    es: 'Las calorías no están registradas.',
  },
  steps: {
    en: 'Your steps are not recorded.',
    pl: 'Twoje kroki nie są zapisane.',
    de: 'Deine Schritte sind nicht aufgezeichnet.',
    es: 'Tus pasos no están registrados.',
  },
  other: {
    en: 'That is not recorded: of your training, only which exercises of the plan are ticked off.',
    pl: 'Tego nie ma w zapisach: z treningu znam tylko odhaczone ćwiczenia z planu.',
    de: 'Das ist nicht aufgezeichnet: Von deinem Training kenne ich nur die abgehakten Übungen des Plans.',
    es: 'Eso no está registrado: de tu entrenamiento solo conozco los ejercicios marcados del plan.',
  },
  anyDay: {
    en: 'That goes for every day, so there is nothing to compare.',
    pl: 'Dotyczy to każdego dnia, więc nie ma czego porównać.',
    de: 'Das gilt für jeden Tag, also lässt sich nichts vergleichen.',
    es: 'Eso vale para cualquier día, así que no hay nada que comparar.',
  },
} satisfies Record<string, Texts>

/**
 * Separates the pulse at rest from the pulse while riding, which recordings can show. "What is my
 * pulse at rest?" passes in `asksBodyFigure`, but "what was my pulse in the last session?" does
 * not, although `namesBodyFigure` is true for both.
 */
const resting = anyOf([
  'resting|at rest|rhr',
  'ruhe ?\\w*|im liegen',
  'spoczynk\\w*|w spoczynku',
  'en reposo|de reposo|basal\\w*',
])

/**
 * Needs the unit directly before the verb, so a question about pressure without kilos is left
 * alone. The verb is spelt without its umlaut, and the closing `\b` keeps out longer words such as
 * "drucken".
 */
const press = /\b(kilos?|kg) drucke?\b/

/** No other record is asked for with this word, whatever the page. */
export const namesOxygen = (text: string) => topicsIn(text).has('oxygen')

/** "What is my pulse at rest?", or the German "wie viel Kilo drück ich?", which sounds like a pressure. */
export const asksBodyFigure = (text: string) =>
  (topicsIn(text).has('pulse') && resting.test(text)) || press.test(text) || namesOxygen(text)

/** Whether a text names a figure of the body. */
export const namesBodyFigure = (text: string) => topicsIn(text).size > 0

/**
 * `anyDay` is left out because it is a closing sentence, never an answer by itself. As `related`
 * is a `Record` over this type, a new sentence in `texts` won't compile until it is given an entry
 * there, even if that is `undefined`.
 */
type Figure = Exclude<keyof typeof texts, 'anyDay'>

/** What the records tell instead, or the advice that fits. */
const related: Record<Figure, Answering | undefined> = {
  // `heartRate` wants the scope itself and not the whole question, hence this wrapper. Without a
  // scope there is no ride to look at, so nothing is looked up. One branch may give a promise and
  // the other a plain answer; the `await` in `bodyFigures` takes either.
  pulse: (records, formatter, { scope }): Answer | Promise<Answer> =>
    scope ? heartRate(records, formatter, scope) : { head: '' },
  sleep: sleepBefore,
  weight: undefined,
  lifted: lastTraining,
  food: nutrition,
  drink: nutrition,
  oxygen: undefined,
  calories: undefined,
  steps: undefined,
  other: lastTraining,
}

/** "How much weight did I lift?", but not "how much do I weigh?" */
const lifting = anyOf([
  'lift(ed|ing)?|bench(ed)?|deadlift\\w*|press(ed)?|squat\\w*',
  '(ge)?(hoben|stemmt|druckt)|drucke?|stemm\\w*|heb(e|en)|kniebeug\\w*|bankdruck\\w*|kreuzheb\\w*',
  '(pod|wy)?(nios|cisn)\\w*|dzwig\\w*|przysiad\\w*|wyciska\\w*|martwy\\w*',
  'levant\\w*|cargue|alce|sentadillas?|press|peso muerto',
])

/**
 * The head says what is missing and the facts say what is there instead, so the rider is not left
 * with a bare refusal.
 */
export const bodyFigures: Answering = async (records, formatter, asked) => {
  // Takes the first topic found and ignores further ones, so a question about both food and drink
  // gets one answer. An empty result falls to 'other'.
  const [said = 'other'] = topicsIn(asked.text)
  const isLifted =
    said === 'weight' && (lifting.test(plain(asked.text)) || namesTraining(asked.text))
  const figure = isLifted ? 'lifted' : said
  // Weight, oxygen, calories and steps have no entry to call, so `more` is then undefined and its
  // place in the facts stays empty.
  const more = await related[figure]?.(records, formatter, asked)
  // Just the head of the related answer is taken over, as a fact; its own facts are dropped, which
  // keeps the reply short. The training phase is added whatever the figure.
  return { head: formatter.say(texts[figure]), facts: [more?.head, phaseHead(records, formatter)] }
}

/** "And in summer?", "is it better than last year?", after a question for such a figure. */
export const figureOfAnyDay =
  (text: string): FigureAnswering =>
  async (records, formatter, scope) => {
    // `text` is the one given when the function was made, not the follow-up, because "and in
    // summer?" doesn't name the figure. The id and the corners are mere fillers to complete the
    // question's shape.
    const told = await bodyFigures(records, formatter, { id: '', corners: [], text, scope })
    // Sleep, for example, gives "How long you slept is not recorded. That goes for every day, so
    // there is nothing to compare." The facts are left out, and `isOfAll` marks the reply as
    // holding for any period.
    return { head: `${told.head} ${formatter.say(texts.anyDay)}`, isOfAll: true }
  }
