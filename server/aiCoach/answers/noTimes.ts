import type { Session } from '@/contract/sessions'
import { whereText, withRides } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { lapTexts as texts } from './lapTexts'
import { recordingsIn } from './recordingAnswers'
import { bikeName } from './recordNames'
import { isForTeam } from './rides'
import { isTimed, quickest } from './sessionFigures'
import { figuresInRace } from './teamLaps'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'

/** Which motorcycles can't be compared with the `best` of these rides; nothing if all have lap times there. */
export function bikesWithoutTimes(
  records: RiderRecords,
  formatter: Formatter,
  { rides, best, scope }: { rides: Session[]; best: Session; scope: Scope },
) {
  const there = rides.filter((ride) => ride.trackId === best.trackId && isTimed(ride))
  const bikes = records
    .motorcycles()
    .filter(({ id }) => !there.some(({ motorcycleId }) => motorcycleId === id))
  const where = [
    formatter.list(bikes.map(bikeName)),
    best.track.name,
    scope.sky,
    scope.past && dateRangeText(scope.past, formatter),
  ]
  return bikes.length
    ? formatter.say(figureTexts.noTimes, { where: where.filter(Boolean).join(', ') })
    : undefined
}

/** Where no session has times, a recording may have them. */
export function noTimes(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, day } = formatter
  const where = whereText(scope, formatter)
  const raced = quickest(withRides(records, formatter, scope).sessions.filter(isForTeam))
  if (raced)
    return { head: say(texts.bestInTeamRace, { where, ...figuresInRace(raced, formatter) }) }
  const [recorded] = recordingsIn(records, formatter, scope)
    .filter(({ bestLapTimeMs }) => bestLapTimeMs)
    .sort((one, other) => one.bestLapTimeMs! - other.bestLapTimeMs!)
  return recorded?.bestLapTimeMs
    ? {
        head: say(texts.recordedOnly, {
          where,
          lap: lap(recorded.bestLapTimeMs),
          day: day(recorded.day),
        }),
        facts: [say(texts.noSession)],
      }
    : { head: say(figureTexts.noTimes, { where }), next: say(figureTexts.enterSession) }
}
