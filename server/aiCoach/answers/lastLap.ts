/** "How quick was that last lap?" after a ride that only the phone recorded. */

import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { withRides } from './figureAnswers'
import { lapTexts as texts } from './lapTexts'
import { whenRidden } from './partOfDay'
import { isForTeam, type Ride } from './rides'

/** The latest ride that a question means, if that was entered as no session. */
function recordingMeant(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Ride | undefined {
  // A scope that is a single session is about something entered, so no recording is looked for.
  if (scope.category === 'session') return undefined
  const ids = new Set(withRides(records, formatter, scope).sessions.map(({ id }) => id))
  // The first match is taken, so this is the latest ride only while records.rides() lists the
  // newest first. If that ride was entered, the result is undefined, even when an older one is a
  // recording.
  const latest = records.rides().find((ride) => ids.has(ride.id) && !isForTeam(ride))
  return latest?.isRecording ? latest : undefined
}

/**
 * Undefined means that there is no recorded lap to tell of. The laps must come in the order
 * ridden, as the last element is taken for the last lap; the best is sought in a sorted copy,
 * which leaves that order alone. The copy holds the same objects, so comparing best with last by
 * identity works.
 */
export async function lastLapRecorded(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Promise<Answer | undefined> {
  const ride = recordingMeant(records, formatter, scope)
  const laps = ride ? await records.lapsRecorded(ride.id) : []
  const last = laps.at(-1)
  if (!ride || !last) return undefined
  const { say, lap } = formatter
  const best = laps.toSorted((one, other) => one.time - other.time)[0]!
  return {
    head: say(texts.last, {
      where: `${ride.track.name}, ${whenRidden(records, ride, formatter)}`,
      lap: lap(last.time),
      number: last.lapNumber,
    }),
    facts: [best !== last && say(texts.toBest, { lap: lap(best.time), number: best.lapNumber })],
  }
}
