import { sortRows, type TableOrder } from '@/client/ui/tables/tableOrder'
import type { Session } from '@/contract/sessions'

export type SessionColumn = 'date' | 'type' | 'bestLapTime'

type Row = Pick<Session, SessionColumn>

/** Sessions without a best lap come last. */
const slowness = ({ bestLapTime }: Row) => bestLapTime || Number.MAX_VALUE

const comparisons: Record<SessionColumn, (one: Row, other: Row) => number> = {
  date: (one, other) => Date.parse(one.date) - Date.parse(other.date),
  type: (one, other) => one.type.localeCompare(other.type),
  bestLapTime: (one, other) => slowness(one) - slowness(other),
}

/**
 * The input has the newest first. Sorting is stable, so that sessions with the same date keep their
 * order.
 */
export function sortSessions<Sorted extends Row>(
  sessions: Sorted[],
  { column, isDescending }: TableOrder<SessionColumn>,
) {
  const isOldestFirst = column === 'date' && !isDescending
  const rows = isOldestFirst ? sessions.toReversed() : sessions
  return sortRows(rows, isDescending, comparisons[column])
}
