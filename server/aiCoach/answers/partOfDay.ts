/** Finds the rides of a day that a question means: the qualifying, those of the morning or in the wet, the one before. */

import type { Session } from '@/contract/sessions'
import { partTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { isComparing } from '../questions/figureSaid'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { isForTeam, type Ride } from './rides'
import { quickest } from './sessionFigures'
import { sessionsInOrder } from './sessionsOfDay'

function typeSaid({ said, nuances }: Scope) {
  if (said.has('qualifying')) return 'qualifying'
  if (said.has('raceRun') || nuances.has('races')) return 'race'
  return nuances.has('practiceRun') ? 'practice' : undefined
}

/** A race that begins so late in the morning is ridden in the afternoon. */
const lastHourOfMorning = 11

const isInMorning = (records: RiderRecords, ride: Ride) =>
  records.clocks().hourOf(ride) < (isForTeam(ride) ? lastHourOfMorning : 12)

type Part = { isMeant: (ride: Session) => boolean; name: string }

/** The part of a day that a question names; nothing if it names none. */
function partNamed(records: RiderRecords, scope: Scope, formatter: Formatter): Part | undefined {
  const { nuances } = scope
  const type = typeSaid(scope)
  const isMorning = nuances.has('morning')
  const isHalf = isMorning !== nuances.has('afternoon')
  if (!type && !isHalf) return undefined
  const texts = [type && partTexts[type], isHalf && partTexts[isMorning ? 'morning' : 'afternoon']]
  return {
    // nobody says of a recording what it was
    isMeant: (ride: Ride) =>
      (!type || (ride.type === type && !ride.isRecording)) &&
      (!isHalf || isInMorning(records, ride) === isMorning),
    name: texts.flatMap((text) => (text ? formatter.say(text) : [])).join(', '),
  }
}

const ofLaps: Topic[] = ['lap', 'km', 'time', 'clean', 'compare', 'faster', 'slow', 'far', 'below']
const picking: Topic[] = ['best', 'fast', 'worst']

/** "How quick was I today?", asked about a session of today, means the whole day. */
export const meansToday = ({ said }: Scope, own: Session, today: string) =>
  said.has('today') && own.day === today && !said.has('session')

/** Whether a question about one session means all rides of its day. */
const isOfWholeDay = (scope: Scope, own: Session, today: string) => {
  const { said, nuances } = scope
  // "which lap was my quickest today?"
  if (nuances.has('whichLap') && !said.has('session')) return nuances.has('wholeDay')
  return (
    nuances.has('wholeDay') ||
    // "how many sessions did I do?"
    (said.has('count') &&
      said.has('session') &&
      !nuances.has('thisSession') &&
      // "how long was the session?"
      !nuances.has('takesTime') &&
      !nuances.has('inMinutes') &&
      !ofLaps.some((topic) => said.has(topic))) ||
    // "which session was the best?"
    ((said.has('which') || said.has('each')) &&
      said.has('session') &&
      !nuances.has('thisSession') &&
      picking.some((topic) => said.has(topic))) ||
    // "this morning" is also the time of a single session
    (meansToday(scope, own, today) && nuances.has('morning') === nuances.has('afternoon')) ||
    (said.has('day') && (said.has('session') || !(said.has('which') || said.has('when'))))
  )
}

const ofLapTimes: Topic[] = ['best', 'fast', 'average']

/** "What was my best lap this morning?", but not "was I quicker this morning than usual?" */
const asksLapTimes = (said: Scope['said'], nuances: Scope['nuances']) =>
  ofLapTimes.some((topic) => said.has(topic)) && !said.has('compare') && !isComparing(nuances)

/** Laps are numbered within one ride: "which lap was the best this morning?" */
const isOfOneRide = (nuances: Scope['nuances']) =>
  nuances.has('thisSession') || nuances.has('whichLap')

/** "How many laps did I do this morning?" and "which was the quickest?" mean all of the morning. */
const isOfWholeHalf = ({ said, nuances }: Scope) =>
  nuances.has('morning') !== nuances.has('afternoon') &&
  !said.has('session') &&
  !isOfOneRide(nuances) &&
  ((said.has('count') && (said.has('lap') || said.has('km'))) ||
    (said.has('which') && picking.some((topic) => said.has(topic))) ||
    asksLapTimes(said, nuances))

const inSky = ({ said }: Scope) => {
  const isAny = said.has('wet') === said.has('dry')
  return ({ isWet }: Session) => isAny || isWet === said.has('wet')
}

export const ridesOfDay = (all: Session[], { day, trackId }: Pick<Session, 'day' | 'trackId'>) =>
  all.filter((ride) => ride.day === day && ride.trackId === trackId)

/** The day of a ride, with its hour where there were others. */
export const whenRidden = (records: RiderRecords, ride: Session, { day }: Formatter) =>
  ridesOfDay(records.rides(), ride).length > 1
    ? `${day(ride.day)}, ${records.clocks().timeOf(ride)}`
    : day(ride.day)

/** Asked about one session: itself, unless the question names others of its day. */
function ofSession(
  records: RiderRecords,
  all: Session[],
  own: Session,
  { scope, formatter }: { scope: Scope; formatter: Formatter },
): Scope {
  const { nuances } = scope
  const ofDay = ridesOfDay(all, own)
  const isOnly = ridesOfDay(records.rides(), own).length < 2
  const single = (ride: Session, name?: string) => ({
    ...scope,
    sessions: [ride],
    part: [name, isOnly ? '' : records.clocks().timeOf(ride)].filter(Boolean).join(', '),
  })
  const next =
    (nuances.has('sessionBefore') && all.find(({ date }) => date < own.date)) ||
    (nuances.has('oneAfter') && ofDay.findLast(({ date }) => date > own.date))
  if (next) return single(next)
  const named = sessionsInOrder(records, scope)
  if (named && scope.order.length === 1)
    return named[0] ? single(named[0]) : { ...scope, sessions: [] }
  const part = partNamed(records, scope, formatter)
  const isSky = inSky(scope)
  const isMeant = (ride: Session) => isSky(ride) && (!part || part.isMeant(ride))
  const others = nuances.has('otherRide') && part ? ofDay.filter((ride) => ride !== own) : []
  const other =
    others.find((ride) => ride.date < own.date && isMeant(ride)) ?? others.findLast(isMeant)
  if (other && isMeant(own)) return single(other, part?.name)
  const isWhole = isOfWholeDay(scope, own, records.today)
  if (!isWhole && !isOfWholeHalf(scope) && isMeant(own)) return single(own, part?.name)
  const there = ofDay.filter(isMeant)
  const [only] = there
  // "my best in the wet", asked about a dry day, is that of the track
  if (!only && !part && !isWhole) {
    const ofTrack = (rides: Session[]) =>
      rides.filter((ride) => ride.trackId === own.trackId && isSky(ride))
    const ever = ofTrack(all)
    const withRecordings = () => ({ ...scope, sessions: ofTrack(records.rides()) })
    if (ever.length) return { ...scope, category: 'track', sessions: ever, withRecordings }
  }
  const name = [scope.sky, part?.name].filter(Boolean).join(', ')
  return only && there.length === 1 && !isWhole
    ? single(only, name)
    : { ...scope, sessions: there, part: only ? name : part?.name }
}

/** Leaves the rides of the qualifying, the race or the morning, where the question names them. */
export function withPart(
  records: RiderRecords,
  all: Session[],
  scope: Scope,
  formatter: Formatter,
): Scope {
  const { nuances, category, sessions, related, past, place, home } = scope
  const isHome = category === 'session' && !past && place?.id === home?.id
  const shown = isHome ? all.find(({ id }) => id === related.session) : undefined
  if (shown) return ofSession(records, all, shown, { scope, formatter })
  const [latest] = sessions
  const named = sessionsInOrder(records, scope)
  if (named && scope.order.length === 1) {
    const [one] = named
    return { ...scope, sessions: named, part: one ? records.clocks().timeOf(one) : scope.part }
  }
  if (latest && nuances.has('oneBefore')) {
    const isOfSession = scope.said.has('session')
    const before = scope.whenever.find((ride) =>
      isOfSession ? ride.date < latest.date : ride.day < latest.day,
    )
    if (!before) return scope
    // without the day of the latest one
    const name = scope.place?.name ?? ''
    return isOfSession
      ? { ...scope, name, sessions: [before], part: whenRidden(records, before, formatter) }
      : {
          ...scope,
          name,
          sessions: scope.whenever.filter(({ day }) => day === before.day),
          part: formatter.day(before.day),
        }
  }
  // what was on the motorcycle is not entered for a turn in a team race
  const own = sessions.filter((ride) => !isForTeam(ride))
  const best = nuances.has('forBestLap') && quickest(own.length ? own : sessions)
  if (best) return { ...scope, sessions: [best], part: whenRidden(records, best, formatter) }
  const part = partNamed(records, scope, formatter)
  if (part) return { ...scope, sessions: sessions.filter(part.isMeant), part: part.name }
  // "my last session" was one of several that day
  const isOneOfDay =
    !!latest && sessions.length === 1 && ridesOfDay(records.rides(), latest).length > 1
  return isOneOfDay && scope.said.has('last')
    ? { ...scope, part: records.clocks().timeOf(latest) }
    : scope
}
