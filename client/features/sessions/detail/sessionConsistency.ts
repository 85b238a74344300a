import { usualOptions } from '@/contract/consistency'
import type { SessionRecord } from '@/contract/sessions'
import { computeConsistency } from '../consistency/computeConsistency'

/** Consistency of a session, the same on its page, in its analysis and on its image. */
export const sessionConsistency = (session: SessionRecord, locale: string) =>
  computeConsistency(
    session.lapTimes.map(({ time }) => time),
    usualOptions,
    session,
    locale,
  )
