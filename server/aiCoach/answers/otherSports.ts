/** Sports beside the plan: what to do instead of running, and whether cycling suits the rider. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { type Exercise, exercises } from '../../raceReady/exercises'
import { exclusionsIn, exercisesIn, isTooMuchFor } from '../../raceReady/suitableExercises'
import { exerciseIn } from '../../raceReady/translatePlan'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { profileOf, suitedFacts } from './suitedExercises'
import { trainingLimits } from './trainingLimits'
import { trainingTexts } from './trainingTexts'

const texts = {
  instead: {
    en: 'Instead of that: {names}.',
    pl: 'Zamiast tego: {names}.',
    de: 'Stattdessen: {names}.',
    es: 'En su lugar: {names}.',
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

const insteadOf = anyOf([
  '(?:instead of|rather than|alternatives? (?:to|for)|replace(?:ment for)?)',
  '(?:statt|anstatt|anstelle|alternativen? (?:zu[mr]?|fur))',
  '(?:zamiast|alternatyw\\w* (?:dla|do))',
  '(?:en vez de|en lugar de|alternativas? a(?:l)?)',
])

/** The exercises of the kind that a text names. */
function namedIn(text: string): Exercise[] {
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
  const categories = [...new Set(named.map(({ category }) => category))]
  const wanted = named.flatMap(({ trains = [] }) => trains)
  const suited = suitedFacts(records, formatter, categories, { count: 6, wanted })
    .filter(({ exercise }) => !named.includes(exercise))
    .slice(0, 3)
  const isAtTrack = records.training().phase.daysToEvent === 0
  return {
    head: say(texts.instead, { names: list(suited.map(({ name }) => name)) }),
    facts: [isAtTrack && say(trainingTexts.notToday), ...suited.map((exercise) => exercise.text)],
  }
}

const askingForIt = {
  en: '(?:can|could|may|should) i (?:\\w+ ){0,2}|(?:is|does) ',
  de: '(?:kann|darf|soll|sollte) (?:ich|i) (?:\\w+ ){0,4}|(?:ist|bringt|hilft) ',
  pl: '(?:moge|wolno mi|powin\\w+) (?:\\w+ ){0,3}|(?:czy )',
  es: '(?:puedo|podria|deberia) (?:\\w+ ){0,3}|(?:es|ayuda|sirve) (?:\\w+ ){0,3}',
}
const cycling = anyOf([
  `(?:${askingForIt.en})(?:cycling|cycle|ride my (?:push ?)?bicycle)`,
  `(?:${askingForIt.de})(?:rad ?fahren|radeln|fahrrad ?fahren)`,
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
  const excluded = [...excludedExercises, ...noted.kinds]
  const isPossible = exercises.some(
    (exercise) =>
      exercise.needs === (isCycling ? 'bicycle' : 'pool') &&
      !exercise.kinds?.some((kind) => excluded.includes(kind)) &&
      !isTooMuchFor(noted, exercise),
  )
  if (!isPossible) return trainingLimits(records, formatter, asked)
  const isAtTrack = records.training().phase.daysToEvent === 0
  return {
    head: formatter.say(isCycling ? texts.cycling : texts.swimming),
    facts: [isAtTrack && formatter.say(trainingTexts.notToday)],
  }
}
