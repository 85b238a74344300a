/** Sports beside the plan: what to do instead of running or without it, and whether cycling suits the rider. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { type Exercise, exercises } from '../../raceReady/exercises'
import { exclusionsIn, exercisesIn, isTooMuchFor } from '../../raceReady/suitableExercises'
import { exerciseIn } from '../../raceReady/translatePlan'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { exercisesFor, oftenEnough } from './exercisesFor'
import { partsToTrain, profileOf, suitedFacts } from './suitedExercises'
import { trainingLimits } from './trainingLimits'
import { trainingTexts } from './trainingTexts'

/**
 * Recognises questions about sports other than those planned and builds their answers: a
 * replacement for a named exercise, training without running, and whether cycling or swimming is
 * any good. Each kind has a test and an answer that relies on it: withoutRunning takes a text
 * without a word for endurance as one about parts of the body, and otherSport takes what is not
 * cycling as swimming. Suggestions come from suitedFacts or exercisesFor, fitted to the rider's
 * records, and are narrowed down here. Where daysToEvent is 0, the answers put together here say
 * first that today is not the day for it.
 */
const texts = {
  instead: {
    en: 'Instead of that: {names}.',
    pl: 'Zamiast tego: {names}.',
    de: 'Stattdessen: {names}.',
    es: 'En su lugar: {names}.',
  },
  withoutRunning: {
    en: 'Endurance without running: {names}. Cycling, rowing and swimming all spare the joints.',
    pl: 'Wytrzymałość bez biegania: {names}. Rower, wiosła i pływanie oszczędzają stawy.',
    de: 'Ausdauer ohne Laufen: {names}. Radfahren, Rudern und Schwimmen schonen die Gelenke.',
    es: 'Resistencia sin correr: {names}. La bici, el remo y la natación cuidan las articulaciones.',
  },
  cycling: {
    en: 'Cycling is good training for riding: it builds endurance without impact on your joints.',
    pl: 'Rower to dobry trening do jazdy: buduje wytrzymałość bez uderzeń w stawy.',
    de: 'Radfahren ist gutes Training fürs Motorrad: Es bringt Ausdauer ohne Stöße auf die Gelenke.',
    es: 'La bicicleta es buen entrenamiento para la moto: da resistencia sin impactos en las articulaciones.',
  },
  swimming: {
    en: 'Swimming is good training for riding: it builds endurance without impact on your joints.',
    pl: 'Pływanie to dobry trening do jazdy: buduje wytrzymałość bez uderzeń w stawy.',
    de: 'Schwimmen ist gutes Training fürs Motorrad: Es bringt Ausdauer ohne Stöße auf die Gelenke.',
    es: 'Nadar es buen entrenamiento para la moto: da resistencia sin impactos en las articulaciones.',
  },
} satisfies Record<string, Texts>

/**
 * The groups must not capture: split would put captured text into its result, and the element at
 * index 1 would no longer be what follows the phrase.
 */
const insteadOf = anyOf([
  '(?:instead of|rather than|alternatives? (?:to|for)|replace(?:ment for)?)',
  '(?:statt|anstatt|anstelle|alternativen? (?:zu[mr]?|fur))',
  '(?:zamiast|alternatyw\\w* (?:dla|do))',
  '(?:en vez de|en lugar de|alternativas? a(?:l)?)',
])

/** The exercises of the kind that a text names. */
function namedIn(text: string): Exercise[] {
  // A kind covers more than a single exercise, so all exercises of the named kinds come first, and
  // the one that exerciseIn finds counts only if there are none. An exercise without kinds is
  // never found by kind. The list is empty if the text names nothing known.
  const kinds = exercisesIn(text)
  const one = exerciseIn(text)
  const such = exercises.filter((exercise) => exercise.kinds?.some((kind) => kinds.includes(kind)))
  return such.length ? such : one ? [one] : []
}

/** "What can I do instead of running?" */
export const asksInstead = (text: string) => {
  const [, replaced] = text.split(insteadOf)
  return !!replaced && namedIn(replaced).length > 0
}

export const insteadOfExercise: Answering = (records, formatter, { text }) => {
  const { say, list } = formatter
  const named = namedIn(plain(text).split(insteadOf)[1] ?? '')
  // Several named exercises often share a category, so the set keeps each one once. The
  // replacement is then sought in the same categories and for the same parts of the body.
  const categories = [...new Set(named.map(({ category }) => category))]
  const wanted = named.flatMap(({ trains = [] }) => trains)
  // Six are asked for because the named exercises may be among them: if two are, four remain and
  // three are shown. Cutting to three before the filter could leave one.
  const suited = suitedFacts(records, formatter, categories, { count: 6, wanted })
    .filter(({ exercise }) => !named.includes(exercise))
    .slice(0, 3)
  // If this is false, it stands in facts as an entry with nothing to tell.
  const isAtTrack = records.training().phase.daysToEvent === 0
  return {
    head: say(texts.instead, { names: list(suited.map(({ name }) => name)) }),
    facts: [isAtTrack && say(trainingTexts.notToday), ...suited.map((exercise) => exercise.text)],
  }
}

/** "I can't run", whatever the reason */
const noRunning = anyOf([
  '(?:no|not|never|without|can ?t|cannot|mustn ?t|don ?t|avoid) (?:\\w+ ){0,3}(?:run|running|jog|jogging)',
  '(?:nicht|kein\\w*|ohne|nie|nimmer|net|ned) (?:\\w+ ){0,2}(?:laufen|joggen|rennen|lauf)|(?:laufen|joggen) (?:\\w+ ){0,2}(?:nicht|verboten|tabu)',
  '(?:nie|bez|zakaz) (?:\\w+ ){0,3}bieg\\w*|bieg\\w* (?:\\w+ )?(?:odpada|zakazane)',
  '(?:no|sin|nada de|nunca) (?:\\w+ ){0,3}(?:correr|corro|trotar)',
])
const endurance = anyOf([
  'cardio|endurance|stamina|fitness|fit|condition\\w*',
  'ausdauer|kondition|cardio|fit\\w*',
  'kondycj\\w*|[ck]ardio|wytrzymalosc\\w*',
  'cardio|resistencia|fondo|condicion|aerobic\\w*',
])
const asksWhat = anyOf([
  'what|which|how',
  'was|wos|welche\\w*|wie',
  'co|jaki\\w*|jak',
  'que|q|cual|como',
])

/**
 * The phrase about running goes first, so that no word in it is taken for a part of the body. The
 * space in its place keeps the words on both sides apart.
 */
const partsBeside = (text: string) => partsToTrain(text.replace(noRunning, ' '))

/** "No running for me, what do I do for my legs?" */
export const asksWithoutRunning = (text: string) =>
  noRunning.test(text) &&
  asksWhat.test(text) &&
  (endurance.test(text) || partsBeside(text).length > 0)

export const withoutRunning: Answering = (records, formatter, { text }) => {
  const wanted = partsBeside(text)
  // Endurance wins if the text names both: the parts in wanted are used only in this branch.
  if (!endurance.test(text))
    return exercisesFor(records, formatter, { wanted, categories: ['strength', 'sport_specific'] })
  // Nine are asked for since running drops out afterwards. If two of them are running, seven
  // remain; with three that need equipment, those three and one without make up the four shown.
  const suited = suitedFacts(records, formatter, ['cardio', 'hiit'], { count: 9 }).filter(
    ({ exercise }) => !exercise.kinds?.includes('running'),
  )
  // what the rider has equipment for trains more than marching on the spot
  const shown = [
    ...suited.filter(({ exercise }) => exercise.needs),
    ...suited.filter(({ exercise }) => !exercise.needs),
  ].slice(0, 4)
  const isAtTrack = records.training().phase.daysToEvent === 0
  return {
    head: formatter.say(texts.withoutRunning, {
      names: formatter.list(shown.map(({ name }) => name)),
    }),
    facts: [
      isAtTrack && formatter.say(trainingTexts.notToday),
      ...shown.map((exercise) => exercise.text),
    ],
    next: formatter.say(oftenEnough),
  }
}

const askingForIt = {
  en: '(?:can|could|may|should) i (?:\\w+ ){0,7}|(?:is|does) ',
  de: '(?:kann|darf|soll|sollte) (?:ich|i) (?:\\w+ ){0,7}|(?:ist|bringt|hilft) ',
  pl: '(?:moge|wolno mi|powin\\w+|zamieni\\w+) (?:\\w+ ){0,6}|(?:czy )',
  es: '(?:puedo|podria|deberia) (?:\\w+ ){0,7}|(?:es|ayuda|sirve) (?:\\w+ ){0,3}',
}
/**
 * The Spanish opening leaves room for three words after "es", which "es bueno ir en bici" fills.
 */
const cycling = anyOf([
  `(?:${askingForIt.en})(?:cycling|cycle|bike ride|bicycle|(?:ride my )?push ?bike)`,
  `(?:${askingForIt.de})(?:\\w*rad ?fahren|radeln|\\w*rad ?tour|fahrrad)`,
  `(?:${askingForIt.pl})(?:rower\\w*|jazda na rowerze|jezdzic na rowerze)`,
  `(?:${askingForIt.es})(?:bici\\w*|ciclismo)`,
])
const swimming = anyOf([
  `(?:${askingForIt.en})(?:swimming|swim)`,
  `(?:${askingForIt.de})(?:schwimmen)`,
  `(?:${askingForIt.pl})(?:plywa\\w*|basen\\w*)`,
  `(?:${askingForIt.es})(?:nadar|natacion)`,
])

/** "Can I go cycling instead?" asks for no leave to ride the motorcycle. */
export const asksOtherSport = (text: string) => cycling.test(text) || swimming.test(text)

/** What the notes or preferences rule out gets no praise. */
export const otherSport: Answering = (records, formatter, asked) => {
  const isCycling = cycling.test(plain(asked.text))
  const { excludedExercises, permanentNotes } = profileOf(records)
  const noted = exclusionsIn(permanentNotes)
  // Exclusions come from two places, the list in the profile and the kinds read from the permanent
  // notes. Either one is enough to rule a kind out.
  const excluded = [...excludedExercises, ...noted.kinds]
  // One exercise left with the bicycle or the pool is enough. It must be of no excluded kind and
  // not too much for what the notes say.
  const isPossible = exercises.some(
    (exercise) =>
      exercise.needs === (isCycling ? 'bicycle' : 'pool') &&
      !exercise.kinds?.some((kind) => excluded.includes(kind)) &&
      !isTooMuchFor(noted, exercise),
  )
  // With nothing left, the answer tells of the limits in place of the praise.
  if (!isPossible) return trainingLimits(records, formatter, asked)
  const isAtTrack = records.training().phase.daysToEvent === 0
  return {
    head: formatter.say(isCycling ? texts.cycling : texts.swimming),
    facts: [isAtTrack && formatter.say(trainingTexts.notToday)],
  }
}
