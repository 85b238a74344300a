/** Goals for a season, a winter or the training: only the races of a team have targets. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { targetTimes } from './aimsThen'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import type { FigureAnswering } from './figureAnswers'

/**
 * The first two are complete sentences; only `ofRaces` has a slot, filled by targetsAhead.
 */
const texts = {
  none: {
    en: 'No goal is recorded for your training, a season or a year.',
    pl: 'Nie ma zapisanego celu na trening, sezon ani rok.',
    de: 'Für dein Training, eine Saison oder ein Jahr ist kein Ziel eingetragen.',
    es: 'No hay ninguna meta anotada para tu entrenamiento, una temporada o un año.',
  },
  noMeasure: {
    en: 'Without a recorded goal there is nothing to measure against.',
    pl: 'Bez zapisanego celu nie ma czego mierzyć.',
    de: 'Ohne eingetragenes Ziel gibt es nichts zu messen.',
    es: 'Sin una meta anotada no hay nada que medir.',
  },
  ofRaces: {
    en: 'Only races for your team have target times: {races}',
    pl: 'Czasy docelowe mają tylko wyścigi dla zespołu: {races}',
    de: 'Zielzeiten gibt es nur für Rennen deines Teams: {races}',
    es: 'Solo las carreras con tu equipo tienen tiempos objetivo: {races}',
  },
} satisfies Record<string, Texts>

/**
 * A word for a goal is needed in any case; the lists below only decide whether it is a goal of
 * this sort.
 */
const goal = anyOf([
  'goals?|targets?|aims?|resolutions?|ambitions?',
  'ziele?n?|vorsatz|vorsatze|(furs?|fur (das|die|den)) (\\w+ ){0,2}(jahr|saison|winter|sommer) (\\w+ )?vorg?e?no?m+en',
  'cel(u|e|ow|em)?|postanowieni\\w*',
  'objetivos?|metas?|propositos?',
])
const span = anyOf([
  'seasons?|years?|winter|summer|training|20\\d\\d',
  'saison|jahr(es)?|winter|sommer|training|20\\d\\d',
  'sezon\\w*|rok(u)?|zim[aey]|lat(o|em)|trening\\w*',
  'temporadas?|ano|invierno|verano|entren\\w*',
])
/** Whoever asks how far he is means a lap time. */
const reaching = anyOf([
  'reach(ed)?|hit|made it|achieved?|managed?|beat(en)?|how (far|close)|missing|to go|off',
  'erreicht|geschafft|geknackt|unterboten|wie (weit|nah)|fehlt|fehlen',
  'osiagn\\w+|pobi\\w+|brakuje|jak (daleko|blisko)',
  '(cumpl|alcan|logr|consegu)\\w+|falta\\w*|cuan lejos|a cuanto',
])
/**
 * One of these topics is enough to turn a question away, even if it names a season, because the
 * goal is then one for a lap, a track or a race.
 */
const ofRiding: Topic[] = [
  'lap',
  'track',
  'raceRun',
  'here',
  'corner',
  'time',
  'bike',
  'fast',
  'event',
]

/** "What is my goal for the winter?" */
export const asksSeasonGoal = (text: string) =>
  goal.test(text) &&
  (span.test(text) || !reaching.test(text)) &&
  !nuancesIn(text).has('mustI') &&
  !ofRiding.some((topic) => topicsIn(text).has(topic))

/** The target times of the races to come, if there are any. */
export function targetsAhead(records: RiderRecords, formatter: Formatter) {
  // Hands back false, not an empty text, when no coming race has a target.
  const { say, day, list } = formatter
  // A race of today still counts as one to come. Reversing puts the next race first if
  // raceResults() starts with the latest.
  const races = records
    .raceResults()
    .filter(({ day: then }) => then >= records.today)
    .toReversed()
    .flatMap(({ race, day: then, qualifyingGoal, raceGoal }) => {
      // The empty array makes flatMap leave out a race without target times, so the list holds no
      // blanks.
      const target = targetTimes({ qualifyingGoal, raceGoal }, formatter)
      return target ? `${race} (${day(then)}): ${target}` : []
    })
  return races.length > 0 && say(texts.ofRaces, { races: list(races) })
}

/**
 * The head denies a goal for the season even when races have targets. Those follow as a fact of
 * their own, so that a race target isn't taken for a season's goal.
 */
export const seasonGoals: FigureAnswering = (records, formatter) => ({
  head: formatter.say(texts.none),
  facts: [targetsAhead(records, formatter)],
})

/** "What is my goal for the season?", "how far off am I?" */
export const noGoalToMeasure: FigureAnswering = (_records, { say }) => ({
  head: say(texts.noMeasure),
})
