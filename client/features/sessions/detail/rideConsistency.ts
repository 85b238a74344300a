import type { SessionRecord } from '@/contract/sessions'
import { computeConsistency, usualOptions } from '../consistency/computeConsistency'

/** How evenly a session was ridden: the one figure for its page, its analysis and its picture. */
export const rideConsistency = (session: SessionRecord, locale: string) =>
  computeConsistency(
    session.lapTimes.map(({ time }) => time),
    usualOptions,
    session,
    locale,
  )
