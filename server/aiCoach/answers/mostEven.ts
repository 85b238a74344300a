/** Which session had the most even laps, recordings among them. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { isSession } from '../questions/sessionSaid'
import { words } from './answerParts'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { plainly } from '../formatter'
import { lapTexts } from './lapTexts'
import { ridesOfDay, whenRidden } from './partOfDay'
import { isForTeam, type Ride } from './rides'
import { readLaps } from './sessionFigures'

const texts = {
  most: {
    en: 'Your most even session: {where}, {laps:cleanLap} within {spread}.',
    pl: 'Twoja najrówniejsza sesja: {where}, {laps:cleanLap} w granicach {spread}.',
    de: 'Deine gleichmäßigste Session: {where}, {laps:cleanLap} innerhalb von {spread}.',
    es: 'Tu tanda más regular: {where}, {laps:cleanLap} dentro de {spread}.',
  },
  least: {
    en: 'Your least even session: {where}, {laps:cleanLap} within {spread}.',
    pl: 'Twoja najmniej równa sesja: {where}, {laps:cleanLap} w granicach {spread}.',
    de: 'Deine ungleichmäßigste Session: {where}, {laps:cleanLap} innerhalb von {spread}.',
    es: 'Tu tanda menos regular: {where}, {laps:cleanLap} dentro de {spread}.',
  },
  latest: {
    en: 'Of your recordings, only the latest {count} are compared',
    pl: 'Z Twoich nagrań porównano tylko najnowsze ({count})',
    de: 'Von deinen Aufzeichnungen sind nur die neuesten {count} verglichen',
    es: 'De tus grabaciones solo se comparan las últimas {count}',
  },
  session: { en: 'Session', pl: 'Sesja', de: 'Session', es: 'Tanda' },
  variation: {
    en: 'Laps vary by',
    pl: 'Rozrzut okrążeń',
    de: 'Runden schwanken um',
    es: 'Variación de las vueltas',
  },
} satisfies Record<string, Texts>

/** Fewer clean laps don't show how even a ride was. */
const fewestClean = 4
/** Reading a recording takes time. */
const mostRecordings = 30
/**
 * Limits the rows of the table, not the sessions that are compared.
 */
const mostTold = 5

/**
 * The patterns are spelled without accents, as in "gleichmassig" and "mas", so they fit only text
 * that has lost its accents. The lookahead keeps out Spanish comparisons such as "mas regular
 * que".
 */
const superlative = anyOf([
  'most|least|best|worst|steadiest',
  '(gleichmassig|konstant|ungleichmassig)e?ste[rnms]?|am (\\w+)sten',
  'naj\\w+',
  '(mas|menos) (regular|constante|parej[oa])(?! que)|mejor|peor',
])

/**
 * These words speak of evenness by themselves, so a question that has them need not bring up the
 * topic "consistent".
 */
const steadiest = /\b(steadiest|evenest|most (steady|even))\b/

/** "Which session was my most even?" */
export const asksMostEven = ({ said, category }: Scope, text: string) =>
  category !== 'training' &&
  (said.has('consistent') || steadiest.test(text)) &&
  isSession(text) &&
  superlative.test(text) &&
  !said.has('track') &&
  !said.has('corner')

/**
 * Decides both the direction of the sorting and the text of the head, which have to agree.
 */
const isOfLeast = ({ nuances, said }: Scope) => nuances.has('least') || said.has('worst')

export const mostEven: FigureAnswering = ofRides(async (records, formatter, scope) => {
  const { say, seconds, percent, list, day } = formatter
  // Stays false or undefined if the question is not about a session or its id is not among the
  // rides. Then, or if a time is named, the sessions of the scope are compared.
  const own = scope.category === 'session' && records.rides().find(({ id }) => id === scope.id)
  // asked about one session, those of its day are meant
  const rides: Ride[] =
    own && !scope.past
      ? scope.nuances.has('allTime')
        ? records.rides()
        : ridesOfDay(records.rides(), own)
      : scope.sessions
  // The cut keeps the front of the list, so the note about the latest recordings holds only while
  // the rides come latest first.
  const recordings = rides.filter(({ isRecording }) => isRecording).slice(0, mostRecordings)
  const known = rides.filter((ride) => !isForTeam(ride) && !ride.isRecording)
  // Laps are read for one ride at a time, so that each gets figures of its own. The reads run side
  // by side, and a single one that fails makes the whole answer fail.
  const read = await Promise.all(
    [...known, ...recordings].map(async (ride) => ({
      ride,
      laps: readLaps(await records.lapsOfAll([ride])),
    })),
  )
  // Ranks by variation, although the head tells the spread. With variations of 0.8 and 2.1 the
  // difference is -1.3, so 0.8 comes first; for the least even session the sign is turned and 2.1
  // leads.
  const sorted = read
    .flatMap(({ ride, laps }) => (laps && laps.clean >= fewestClean ? { ride, ...laps } : []))
    .toSorted((one, other) => (isOfLeast(scope) ? -1 : 1) * (one.variation - other.variation))
  const [top] = sorted
  if (!top) return { head: say(lapTexts.fewLaps, { where: whereText(scope, formatter) }) }
  const nameOf = ({ ride }: typeof top) =>
    `${ride.track.name}, ${whenRidden(records, ride, formatter)}`
  // Rides that could not be compared are named to the rider: those for a team and those without
  // readable laps. Rides with too few clean laps are dropped without a word. The set below merges
  // rides of the same race or day.
  const unknown = [
    ...rides.filter(isForTeam),
    ...read.flatMap(({ ride, laps }) => (laps ? [] : ride)),
  ]
  // Exactly 30 recordings are all compared, so the note appears from the 31st on.
  const isPart = rides.filter(({ isRecording }) => isRecording).length > mostRecordings
  return {
    head: say(isOfLeast(scope) ? texts.least : texts.most, {
      where: nameOf(top),
      laps: top.clean,
      spread: seconds(top.spread),
    }),
    facts: [
      unknown.length > 0 &&
        say(lapTexts.notCounted, {
          rides: list([...new Set(unknown.map((one) => one.teamRace ?? day(one.day)))]),
        }),
      isPart && say(texts.latest, { count: mostRecordings }),
    ],
    rows: [
      [texts.session, words.laps, texts.variation].map((word) => say(word)),
      ...sorted
        .slice(0, mostTold)
        .map((one) => [plainly(nameOf(one)), String(one.clean), percent(one.variation, 1)]),
    ],
  }
})
