/*
 * Words what can still be said when lap times are missing. `thingsWithoutTimes` adds to a
 * comparison the motorcycles, tires or setups that have no time at the track of the best ride.
 * `noTimes` answers when no ordinary session has one and tries other sources in a fixed order: a
 * team race, a recording, the same weather at another time, and last a hint to enter the session.
 */
import type { Session } from '@/contract/sessions'
import { whereText, withRides } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { lapTexts as texts } from './lapTexts'
import { recordingsIn } from './recordingAnswers'
import { bikeName } from './recordNames'
import { isForTeam } from './rides'
import { isTimed, quickest } from './sessionFigures'
import { tireName } from './tireRecords'
import { figuresInRace } from './teamLaps'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'

/** What can be compared with what a question names: the motorcycles, the tires for the same wheel, or the setups of the same motorcycle. */
const rivalsOf = {
  // Takes every motorcycle, whatever the scope names, and unlike the other two it has no filter
  // for archived ones.
  bike: (records: RiderRecords) =>
    records.motorcycles().map((bike) => ({ id: bike.id, name: bikeName(bike) })),
  tires(records: RiderRecords, { named }: Scope) {
    // If the named tire is not found, `wheel` is undefined, which no tire with an orientation
    // equals, so nothing is listed as a rival.
    const wheel = records.tires().find(({ id }) => id === named.tire)?.orientation
    return records
      .tires()
      .filter(({ orientation, isArchived }) => orientation === wheel && !isArchived)
      .map((tire) => ({ id: tire.id, name: tireName(tire) }))
  },
  setup(records: RiderRecords, { named }: Scope) {
    // A setup is compared only within its motorcycle, so the motorcycle is looked up through the
    // named setup first.
    const bike = records.setups().find(({ id }) => id === named.setup)?.motorcycleId
    return records
      .setups()
      .filter(({ motorcycleId, isArchived }) => motorcycleId === bike && !isArchived)
      .map(({ id, name }) => ({ id, name }))
  },
}

/** Which of them can't be compared with the `best` of these rides; nothing if all have lap times there. */
export function thingsWithoutTimes(
  records: RiderRecords,
  formatter: Formatter,
  {
    thing = 'bike',
    rides,
    best,
    scope,
  }: { thing?: keyof typeof rivalsOf; rides: Session[]; best: Session; scope: Scope },
) {
  // Only the track of `best` counts: a motorcycle that has times elsewhere is still reported as
  // having none here.
  const there = rides.filter((ride) => ride.trackId === best.trackId && isTimed(ride))
  // One set holds the ids of all kinds, so the same lookup serves whichever `thing` is asked
  // about. Both wheels go in, so a tire is found without knowing where it was fitted. This relies
  // on ids not being shared between kinds.
  const ridden = new Set(
    there.flatMap((ride) => [ride.motorcycleId, ride.setupId, ride.frontTireId, ride.rearTireId]),
  )
  const untimed = rivalsOf[thing](records, scope).filter(({ id }) => !ridden.has(id))
  // The weather and the period are there only if the question had them; the empty ones are dropped
  // before joining, so no stray comma is left.
  const where = [
    formatter.list(untimed.map(({ name }) => name)),
    best.track.name,
    scope.sky,
    scope.past && dateRangeText(scope.past, formatter),
  ]
  return untimed.length
    ? formatter.say(figureTexts.noTimes, { where: where.filter(Boolean).join(', ') })
    : undefined
}

/** "And in the wet?", asked about a dry day: the best of all days in the wet is what there is. */
function bestInSky(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, day } = formatter
  const { sky, past, place } = scope
  // Needs weather, period and place together, since the point is to keep the weather and the place
  // while looking beyond the period. Rides for a team are left out here because `noTimes` deals
  // with them before.
  const best =
    sky && past && place
      ? quickest(withRides(records, formatter, scope).whenever.filter((ride) => !isForTeam(ride)))
      : undefined
  if (!best) return undefined
  const where = whereText(scope, formatter)
  // `best` can be set only if `sky` was, so the `!` holds after the return above.
  const known = { weather: sky!, lap: lap(best.bestLapTime), day: day(best.day) }
  return { head: `${say(figureTexts.noTimes, { where })} ${say(texts.bestInSky, known)}` }
}

/** Where no session has times, a recording may have them. */
export function noTimes(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, day } = formatter
  const where = whereText(scope, formatter)
  // A team race is answered first and ends the search, even if a recording holds a quicker lap.
  const raced = quickest(withRides(records, formatter, scope).sessions.filter(isForTeam))
  if (raced)
    return { head: say(texts.bestInTeamRace, { where, ...figuresInRace(raced, formatter) }) }
  // Recordings whose best lap is missing or zero go first, which is what makes the `!` in the sort
  // hold. The filter also yields a new array, so sorting it leaves the list from `recordingsIn` as
  // it was.
  const [recorded] = recordingsIn(records, formatter, scope)
    .filter(({ bestLapTimeMs }) => bestLapTimeMs)
    .sort((one, other) => one.bestLapTimeMs! - other.bestLapTimeMs!)
  // An empty list gives undefined here and moves on to the weather. `bestInSky` returns undefined
  // when it has nothing, and only then does the plain reply with the hint follow.
  return recorded?.bestLapTimeMs
    ? {
        head: say(texts.recordedOnly, {
          where,
          lap: lap(recorded.bestLapTimeMs),
          day: day(recorded.day),
        }),
        facts: [say(texts.noSession)],
      }
    : (bestInSky(records, formatter, scope) ?? {
        head: say(figureTexts.noTimes, { where }),
        next: say(figureTexts.enterSession),
      })
}
