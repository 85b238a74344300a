/** Answers that a few words of a question decide between: "my best lap" and "my best setup". */

import { asksDays, ridden, tracksRidden } from '../answers/amountAnswers'
import { asksWhichClock, bikesCompared } from '../answers/inventoryAnswers'
import { mostRidden } from '../answers/mostRidden'
import { firstRide } from '../answers/riddenDays'
import { comparedSessions, gained, rankedTracks } from '../answers/comparisonAnswers'
import { quickestWith } from '../answers/quickestWith'
import { comparedTimes } from '../answers/comparedTimes'
import { comparisonTexts } from '../answers/comparisonTexts'
import type { Answering } from '../answers/answerParts'
import type { FigureAnswering } from '../answers/figureAnswers'
import { isOnOther, racesOnOthers } from '../answers/rideSums'
import type { Session } from '@/contract/sessions'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from './scope'
import { bestLap } from '../answers/bestLaps'
import { paceOfMonths } from '../answers/monthlyBests'
import { toOwnGoal } from '../answers/goalAnswers'
import { idealLap } from '../answers/sectorTimes'
import { monthNames, type Topic } from './topics'

/** "Which setup" and "which bike" ask for the thing, "this setup" only for its laps. */
export const bestLapOrThing: FigureAnswering = (records, formatter, scope) => {
  const { nuances, said } = scope
  if (nuances.has('thanAverage')) return bestLap(records, formatter, scope)
  // in Spanish, "quicker than in June" and "quickest in June" have the same word
  const isCompared = nuances.has('than') && nuances.has('quicker') && !said.has('since')
  const compared =
    isCompared && records.sees('sessions') && comparedTimes(records, formatter, scope)
  if (compared) return compared
  // "my best lap there, compared with the first time"
  if (nuances.has('than') && nuances.has('ever')) return gained(records, formatter, scope)
  if (nuances.has('idealLap')) return idealLap(records, formatter, scope)
  if (nuances.has('ownGoal')) return toOwnGoal(records, formatter, scope)
  // "my best on the first day I came"
  if (said.has('first') && said.has('day') && !said.has('session') && !said.has('today'))
    return firstRide(records, formatter, scope)
  const thing = nuances.has('whichBike')
    ? 'bike'
    : nuances.has('whichSetup')
      ? 'setup'
      : nuances.has('whichTires')
        ? 'tires'
        : undefined
  return (thing ? quickestWith(thing) : bestLap)(records, formatter, scope)
}

/** "What lap did I do it on" asks for the lap, not for the gap to another one. */
export const comparedOrLap: FigureAnswering = async (records, formatter, scope) => {
  const { nuances, said, category } = scope
  const isOfLap = nuances.has('whichLap') && !nuances.has('than')
  if (isOfLap || nuances.has('thanAverage')) return bestLap(records, formatter, scope)
  const told = await comparedSessions(records, formatter, scope)
  // "where did I find the time on the session before?"
  return category === 'session' && said.has('where')
    ? { ...told, head: `${formatter.say(comparisonTexts.notWhere)}. ${told.head}` }
    : told
}

/** Asked about a session, "where did I gain the time?" means its corners, and no other track. */
export const orWithinLap =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    asked.scope?.category === 'session' && !asked.scope.past && !asked.scope.said.has('track')
      ? comparedOrLap(records, formatter, asked.scope)
      : answer(records, formatter, asked)

/** "More often in August than in June" asks how much that was, not for the longest day. */
const isOfMonth = ({ said }: Scope) =>
  monthNames.some((month) => said.has(month)) &&
  !['day', 'session', 'track', 'where', 'when', 'event', 'bike', 'setup', 'best'].some((one) =>
    (said as ReadonlySet<string>).has(one),
  )

/** "How many laps on all tracks?" asks for one sum, wherever it is asked. */
const asksSumOfAll = ({ said, nuances }: Scope) =>
  said.has('count') &&
  said.has('track') &&
  said.has('each') &&
  !nuances.has('forEach') &&
  !(['most', 'which', 'best', 'fast', 'slow', 'speed'] as const).some((one) => said.has(one))

const riddenEverywhere: FigureAnswering = (records, formatter, scope) => {
  const { past, sky } = scope
  const sessions = records
    .rides()
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .filter(({ isWet }) => !sky || isWet === scope.said.has('wet'))
  const when = [sky, past && dateRangeText(past, formatter)].filter(Boolean).join(', ')
  const everywhere = { sessions, whenever: sessions, name: when }
  return ridden(records, formatter, {
    ...scope,
    ...everywhere,
    category: 'progress',
    place: undefined,
    withRecordings: () => everywhere,
  })
}

const onOwnBikes = (records: RiderRecords): RiderRecords => ({
  ...records,
  rides: () => records.rides().filter((ride) => !isOnOther(ride)),
})

const ofEach: Topic[] = ['bike', 'bikes', 'track', 'which', 'each', 'most']

/** "Laps this year, both bikes together" counts no race on a motorcycle of somebody else. */
export const riddenAltogether: FigureAnswering = async (records, formatter, scope) => {
  const isOfBikes = scope.said.has('bikes') || scope.said.has('bike')
  const own = isOfBikes ? onOwnBikes(records) : records
  const { sessions, whenever, name } = scope.withRecordings()
  const counted = new Set(own.rides().map(({ id }) => id))
  const isCounted = ({ id }: Session) => counted.has(id)
  const told = await (scope.category === 'motorcycle' ? riddenEverywhere : ridden)(own, formatter, {
    ...scope,
    said: new Set([...scope.said].filter((topic) => !ofEach.includes(topic))),
    withRecordings: () => ({
      sessions: sessions.filter(isCounted),
      whenever: whenever.filter(isCounted),
      name,
    }),
  })
  const others = isOfBikes ? racesOnOthers(records, scope, formatter) : []
  return { ...told, facts: [...(told.facts ?? []), ...others] }
}

/** "How many kilometres of track this year?" asks for one sum, too, "how many laps at which track?" doesn't. */
const asksAmount = ({ said, nuances }: Scope) =>
  (said.has('count') || said.has('howMuch')) &&
  (said.has('km') || said.has('lap')) &&
  !nuances.has('forEach') &&
  !(['which', 'where', 'most', 'each'] as const).some((one) => said.has(one))

/** "How many days all season?" means the whole of it, and not each. */
const asksWholeSeason = ({ said, nuances }: Scope) =>
  (['each', 'altogether', 'season'] as const).every((topic) => said.has(topic)) &&
  !nuances.has('forEach') &&
  !(['most', 'which', 'where', 'best', 'fast', 'slow'] as const).some((one) => said.has(one))

/** "Which month was I quickest" asks for a lap time, "which month did I ride most" for none. */
export const mostOrBest: FigureAnswering = (records, formatter, scope) => {
  const { said, nuances, whenever } = scope
  if (asksWholeSeason(scope)) return ridden(records, formatter, scope)
  if (asksWhichClock(scope)) return bikesCompared(records, formatter, scope)
  if (asksSumOfAll(scope)) return riddenEverywhere(records, formatter, scope)
  // "my best month"
  const ofMonth = paceOfMonths(formatter, scope)
  if (ofMonth) return ofMonth
  const isPace = said.has('best') || said.has('fast')
  // in Spanish, "quickest" contains the word for "most"
  const isBest = nuances.has('quicker') || (isPace && !said.has('most'))
  const isListed = nuances.has('listed') && !said.has('most') && said.has('session')
  const answer = isListed || isOfMonth(scope) ? ridden : isBest ? bestLap : mostRidden
  const meant = said.has('whichMonth') ? { ...scope, sessions: whenever } : scope
  return answer(records, formatter, meant)
}

/** "What did I lap the first time" asks for that day, "compared to the first time" for the gain. */
export const firstOrGained: FigureAnswering = (records, formatter, scope) => {
  // "the first session of today" is no first time
  if (scope.said.has('session') && scope.said.has('today'))
    return comparedSessions(records, formatter, scope)
  // "when was I on the track for the first time?" compares nothing
  const isCompared = scope.nuances.has('than') && !scope.said.has('when')
  const isGain = isCompared || scope.said.has('compare') || scope.said.has('faster')
  // asked about an event, "the first session" is that of its day
  if (scope.order.length && scope.category === 'event' && !isGain)
    return bestLap(records, formatter, scope)
  return (isGain ? gained : firstRide)(records, formatter, scope)
}

const paces: Topic[] = ['fast', 'faster', 'best', 'worst', 'slow', 'speed']

/** "Which track did I ride most" and "which track am I quickest at" ask for one of them. */
export const tracksOrMost: FigureAnswering = (records, formatter, scope) => {
  const { said, nuances } = scope
  // "how many times have I been on track since August?"
  const isOfTimes = said.has('count') && nuances.has('times') && !said.has('which')
  if (isOfTimes) return ridden(records, formatter, scope)
  if (asksSumOfAll(scope)) return riddenEverywhere(records, formatter, scope)
  const answer =
    nuances.has('quicker') || nuances.has('slower') || paces.some((pace) => said.has(pace))
      ? rankedTracks
      : said.has('most') || said.has('each')
        ? mostRidden
        : asksDays(scope) || asksAmount(scope)
          ? ridden
          : tracksRidden
  return answer(records, formatter, scope)
}

/** "My best lap with the wet setup" names the setup, "my best setup" asks for it. */
export const lapWithOrThing =
  (thing: 'setup' | 'tires'): FigureAnswering =>
  (records, formatter, scope) => {
    const { named, said, nuances, category } = scope
    const kind = thing === 'setup' ? 'setup' : 'tire'
    const isNamed = !!named[kind] && category !== kind && !said.has('which') && !nuances.has('than')
    const isOfLap = said.has('lap') || said.has('time')
    return (isNamed && isOfLap ? bestLap : quickestWith(thing))(records, formatter, scope)
  }
