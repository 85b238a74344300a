/** Answers about the rider's best laps. */

import type { Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import { sessionText, words } from './answerParts'
import { bestToAverage } from './averageLaps'
import { type FigureAnswering, ofRides, ofSessions, whereText, withRides } from './figureAnswers'
import { type Formatter, plainly } from '../formatter'
import { everBest, lapFacts } from './lapFacts'
import { lapsThere } from './lapsThere'
import { toTarget } from './lapTargets'
import { lapTexts as texts } from './lapTexts'
import { bestOfMonths } from './monthlyBests'
import { noTimes } from './noTimes'
import { whenRidden } from './partOfDay'
import { nameOf, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { byPace, groupsOf, isTimed, quickest, readLaps, type TimedSession } from './sessionFigures'
import { isForTeam, isWholeDay } from './rides'
import { figuresInRace } from './teamLaps'
import { ridesAt, sessionsAt } from './trackAnswers'

/** "Which lap was it?" and "in which session?" want that in the first line. */
function whichText(
  records: RiderRecords,
  session: TimedSession,
  formatter: Formatter,
  { said, nuances, sessions }: Scope,
) {
  const { say, lap, day } = formatter
  const laps = records.lapsOf(session.id)
  const best = readLaps(laps)?.best
  const told = {
    lap: lap(session.bestLapTime),
    where: `${session.track.name}, ${day(session.day)}`,
  }
  // "this morning" may be the time of several rides
  const isOfToday = said.has('today') || nuances.has('morning') || nuances.has('afternoon')
  if (nuances.has('whichLap') && best)
    return say(texts.onLap, {
      ...told,
      where: isOfToday
        ? `${session.track.name}, ${whenRidden(records, session, formatter)}`
        : told.where,
      number: best.lapNumber,
      laps: laps.length,
    })
  if (isWholeDay(session)) return undefined
  const isWhen =
    said.has('when') && sessions.length > 1 && sessions.every((one) => one.day === session.day)
  return isWhen || (said.has('session') && (said.has('which') || sessions.length > 1))
    ? say(texts.inSession, { ...told, hour: records.clocks().timeOf(session) })
    : undefined
}

function bestOfSession(
  records: RiderRecords,
  session: TimedSession,
  formatter: Formatter,
  scope: Scope,
) {
  const { say, lap } = formatter
  const rivals = sessionsAt(records, session.trackId)
  const isBest = rivals.length > 1 && quickest(rivals)?.id === session.id
  const isOfBest = (['best', 'record', 'fast', 'count'] as const).some((one) => scope.said.has(one))
  return {
    head:
      whichText(records, session, formatter, scope) ??
      say(texts.bestOfSession, {
        // "this morning" is more than one ride
        where:
          scope.sessions.length > 1
            ? `${session.track.name}, ${whenRidden(records, session, formatter)}`
            : whereText(scope, formatter),
        lap: lap(session.bestLapTime),
      }),
    facts: [
      ...lapFacts(records, session, formatter, scope.said),
      everBest(records, session, formatter) || (isBest && say(texts.isBestHere)),
    ],
    rows: isOfBest
      ? []
      : [
          [say(texts.lap), say(texts.time)],
          ...records.lapsOf(session.id).map((one) => [String(one.lapNumber), lap(one.time)]),
        ],
  }
}

const isInWeather =
  ({ said }: Scope) =>
  ({ isWet }: Session) =>
    said.has('wet') === said.has('dry') || isWet === said.has('wet')

/**
 * Asked about a session or an event, "my best at this track" and "my best ever here" are about the track, "my best
 * here" is not.
 */
const isOfTrack = ({ category, sessions, nuances, said, past, place, places }: Scope) =>
  (category === 'event' || (category === 'session' && sessions.length < 2)) &&
  !!place?.id &&
  !said.has('event') &&
  !nuances.has('wholeDay') &&
  !past &&
  !nuances.has('whichLap') &&
  (said.has('track') || places.length > 0 || (said.has('here') && nuances.has('allTime')))

/** All that was ridden at the track of a session, in the weather that the question names. */
function ofWholeTrack(records: RiderRecords, scope: Scope): Scope {
  const id = scope.place?.id ?? ''
  const rides = ridesAt(records, id).filter(isInWeather(scope))
  const name = [scope.place?.name, scope.sky].filter(Boolean).join(', ')
  return {
    ...scope,
    category: 'track',
    part: undefined,
    name,
    sessions: sessionsAt(records, id).filter(isInWeather(scope)),
    withRecordings: () => ({ sessions: rides, whenever: rides, name }),
  }
}

/** "My best lap at every track." Nothing if only one was ridden. */
export function bestOfEach({ say, lap, day, list }: Formatter, scope: Scope) {
  const rides = byPace(scope.withRecordings().sessions)
  const bests = [...groupsOf(rides, ({ trackId }) => trackId).values()]
    .toSorted((one, other) => other.length - one.length)
    .map(([best]) => best!) // no group is empty
  const laps = bests.map((best) => `${best.track.name} ${lap(best.bestLapTime)}`)
  return bests.length > 1
    ? {
        head: say(texts.bestOfEach, { laps: list(laps) }),
        rows: [
          [words.track, words.best, words.day].map((word) => say(word)),
          ...bests.map((best) => [plainly(best.track.name), lap(best.bestLapTime), day(best.day)]),
        ],
      }
    : undefined
}

/** "Last time" may have been a race for the team, after the last session that was entered. */
function withLatest(records: RiderRecords, formatter: Formatter, scope: Scope): Scope {
  if (!scope.said.has('last') || scope.past) return scope
  const { sessions, name } = withRides(records, formatter, scope)
  const [latest, entered] = [sessions[0], scope.sessions[0]]
  if (!latest || !entered || latest.day <= entered.day) return scope
  const ids = new Set(sessions.map(({ id }) => id))
  return { ...scope, name, sessions: scope.sessions.filter(({ id }) => ids.has(id)) }
}

/** "My best lap in the last session" is that of a recording, if the rider entered no session after it. */
function bestOfLastRecording(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { said, past, category, sessions } = scope
  const isOfPage = category === 'session' || category === 'event'
  if (isOfPage || past || !said.has('last') || !said.has('session')) return undefined
  const [last] = withRides(records, formatter, scope).sessions
  const latest = records.rides().find(({ id }) => id === last?.id)
  const isLater = !!latest?.isRecording && latest.date > (sessions[0]?.date ?? '')
  if (!isLater || !isTimed(latest)) return undefined
  const { say, lap } = formatter
  return {
    head: say(texts.bestOfSession, {
      where: `${latest.track.name}, ${whenRidden(records, latest, formatter)}`,
      lap: lap(latest.bestLapTime),
    }),
  }
}

const things: Scope['category'][] = ['motorcycle', 'setup', 'tire']

/** "My best time in Brno?", asked about a tire, may mean the rider's best on any. */
const isOfAnything = ({ category, places, past, named }: Scope) =>
  things.includes(category) && places.length > 0 && !past && !Object.values(named).some(Boolean)

/** The rider's best at a track where he has none with the thing that he asks about. */
function bestOfOthers(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, day } = formatter
  const isNone = !scope.withRecordings().sessions.some(isTimed)
  const isMeant = isNone && isOfAnything(scope)
  const there = scope.place?.id && isMeant ? ridesAt(records, scope.place.id) : []
  const best = quickest(there.filter(isInWeather(scope)))
  const thing = nameOf[scope.category]?.(records, scope.id)
  return best && thing
    ? {
        head: say(texts.bestOfAll, {
          where: [best.track.name, scope.sky].filter(Boolean).join(', '),
          lap: lap(best.bestLapTime),
          day: day(best.day),
          thing,
        }),
        facts: lapFacts(records, best, formatter),
      }
    : undefined
}

/** The timed rides of each track, the quickest first; the most ridden track comes first. */
const bestsByTrack = (rides: Session[]) =>
  [...groupsOf(byPace(rides), ({ trackId }) => trackId).values()].sort(
    (one, other) => other.length - one.length,
  )

/** The best lap at each track, the most ridden track first. */
export const bestLap: FigureAnswering = ofSessions((records, formatter, asked) => {
  const scope = withLatest(records, formatter, asked)
  const { say, lap, day } = formatter
  // "did I ever get under 2:07 here"
  if (scope.laps.timeMs !== undefined) return toTarget(records, formatter, scope)
  const ofMonths = bestOfMonths(formatter, scope) ?? bestToAverage(records, formatter, scope)
  if (ofMonths) return ofMonths
  if (isOfTrack(scope)) return bestLap(records, formatter, ofWholeTrack(records, scope))
  const ofRecording = bestOfLastRecording(records, formatter, asked)
  if (ofRecording) return ofRecording
  const ofEach = scope.said.has('each') && bestOfEach(formatter, scope)
  if (ofEach) return ofEach
  const tracks = bestsByTrack(scope.sessions)
  const best = tracks[0]?.[0]
  if (!best) return bestOfOthers(records, formatter, scope) ?? noTimes(records, formatter, scope)
  const isOneDay = scope.sessions.every((one) => one.day === best.day)
  const recorded = quickest(
    withRides(records, formatter, scope).sessions.filter(({ trackId }) => trackId === best.trackId),
  )
  if (recorded && isForTeam(recorded) && recorded.bestLapTime < best.bestLapTime)
    return {
      head: say(texts.bestInTeamRace, {
        where: scope.place ? whereText(scope, formatter) : best.track.name,
        ...figuresInRace(recorded, formatter),
      }),
      facts: [say(texts.bestEntered, { session: sessionText(best, formatter) })],
    }
  if (recorded && recorded.bestLapTime < best.bestLapTime)
    return {
      head:
        whichText(records, recorded, formatter, scope) ??
        say(texts.recordedOnly, {
          // the day before may be that of the recording only
          where:
            (scope.name || scope.part) && !scope.nuances.has('oneBefore')
              ? whereText(scope, formatter)
              : best.track.name,
          lap: lap(recorded.bestLapTime),
          day: day(recorded.day),
        }),
    }
  if (scope.category === 'session' && isOneDay)
    return bestOfSession(records, best, formatter, scope)
  const rows = bestsByTrack(withRides(records, formatter, scope).sessions).map(([first]) => [
    plainly(first!.track.name),
    lap(first!.bestLapTime),
    day(first!.day),
  ])
  const table =
    rows.length > 1 ? [[words.track, words.best, words.day].map((word) => say(word)), ...rows] : []
  const named = whereText(scope, formatter)
  const where = scope.place
    ? named
    : [best.track.name, scope.name, scope.part].filter(Boolean).join(', ')
  const isDated = where.includes(day(best.day))
  const told =
    whichText(records, best, formatter, scope) ??
    say(isDated ? texts.bestOfSession : texts.best, {
      where,
      lap: lap(best.bestLapTime),
      day: day(best.day),
    })
  return {
    head: told,
    facts: [
      ...lapFacts(records, best, formatter, scope.said),
      (scope.category === 'event' || isOfAnything(scope)) && everBest(records, best, formatter),
    ],
    rows: table,
  }
})

/** "When did I ride that?" after a best lap; nothing if that was in no session of the rider's own. */
export function dayOfBest(
  records: RiderRecords,
  { say, lap, day }: Formatter,
  { withRecordings }: Scope,
): Answer | undefined {
  const best = bestsByTrack(withRecordings().sessions)[0]?.[0]
  const session = records.sessions().find(({ id }) => id === best?.id)
  return best && session && !isWholeDay(session)
    ? {
        head: say(texts.dayOfLap, {
          day: day(best.day),
          hour: records.clocks().timeOf(session),
          lap: lap(best.bestLapTime),
          track: best.track.name,
        }),
      }
    : undefined
}

/** The best of all riders, which no rider's own records tell. */
export const officialRecord = ofRides((records, formatter, scope) => {
  const { say, lap } = formatter
  const best = quickest(scope.sessions)
  return best
    ? { head: say(texts.noRecord, { where: best.track.name, lap: lap(best.bestLapTime) }) }
    : noTimes(records, formatter, scope)
})

/** More of them than five would fill the screen of a phone. */
const mostShown = 5

/** "My top three laps". */
export const topLaps = ofSessions(async (records, formatter, scope) => {
  const { say, lap, day, list } = formatter
  const { track, laps: all, races } = await lapsThere(records, formatter, scope)
  const laps = all.slice(0, mostShown)
  if (!laps.length) return noTimes(records, formatter, scope)
  const where = scope.place ? whereText(scope, formatter) : track
  return {
    head: say(texts.top, { where, laps: list(laps.slice(0, 3).map(({ time }) => lap(time))) }),
    facts: [races > 0 && say(texts.withoutRaces, { races })],
    rows: [
      [words.best, texts.lap, words.day].map((word) => say(word)),
      ...laps.map(({ time, lapNumber, ride }) => [lap(time), String(lapNumber), day(ride.day)]),
    ],
  }
})
