import type { SessionRecord } from '@/contract/sessions'
import { computeConsistency } from '../consistency/computeConsistency'
import type { FlaggedLap } from './flagLaps'

/** Of the laps that tell something: those marked in the list are left out. */
export const rideConsistency = (session: SessionRecord, laps: FlaggedLap[], locale: string) =>
  computeConsistency(
    laps.flatMap(({ apart, time }) => (apart ? [] : [time])),
    { comparisonMode: 'contextual', excludeFirstLast: false, outlierHandling: 'include' },
    session,
    locale,
  )
