import type { LapTime, Session } from '@/contract/sessions'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { withRides } from './figureAnswers'
import type { Ride } from './rides'
import { sessionsWithLaps } from './singleLaps'

export type Laps = Pick<LapTime, 'lapNumber' | 'time'>[]

/** Reading a recording takes time, and nobody wants to hear of more. */
const mostRecordings = 4

/** The rides of a question with their single laps, the latest first: a day's last ride may have been recorded only. */
export async function ridesWithLaps(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Promise<{ session: Session; laps: Laps }[]> {
  const entered = sessionsWithLaps(records, scope)
  const rides: Ride[] = withRides(records, formatter, scope).sessions
  const recordings = rides.filter(({ isRecording }) => isRecording).slice(0, mostRecordings)
  const recorded = await Promise.all(
    recordings.map(async (session) => ({ session, laps: await records.lapsOfAll([session]) })),
  )
  const known = recorded.filter(({ laps }) => laps.length > 0)
  // "my last session" may be the recording alone
  const meant = entered.filter(({ session }) => rides.some(({ id }) => id === session.id))
  return known.length
    ? [...meant, ...known].toSorted((one, other) =>
        other.session.date.localeCompare(one.session.date),
      )
    : entered
}
