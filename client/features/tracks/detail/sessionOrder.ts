import { sortRows, type TableOrder } from '@/client/ui/tables/tableOrder'
import type { Session } from '@/contract/sessions'

export type SessionColumn = 'date' | 'type' | 'bestLapTime'

type Row = Pick<Session, SessionColumn>

/** Without a best lap a session counts as infinitely slow. */
const slowness = ({ bestLapTime }: Row) => bestLapTime || Number.MAX_VALUE

const comparisons: Record<SessionColumn, (one: Row, other: Row) => number> = {
  date: (one, other) => Date.parse(one.date) - Date.parse(other.date),
  type: (one, other) => one.type.localeCompare(other.type),
  bestLapTime: (one, other) => slowness(one) - slowness(other),
}

/** They come newest first: rides of one day, which share their date, keep to the order of the day. */
export function sortSessions<Sorted extends Row>(
  sessions: Sorted[],
  { column, isDescending }: TableOrder<SessionColumn>,
) {
  const isOldestFirst = column === 'date' && !isDescending
  const rows = isOldestFirst ? sessions.toReversed() : sessions
  return sortRows(rows, isDescending, comparisons[column])
}
