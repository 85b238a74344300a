import type { Session } from '@/contract/sessions'

export type SessionColumn = 'date' | 'type' | 'bestLapTime'
export type SessionOrder = { column: SessionColumn; direction: 'asc' | 'desc' }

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
  { column, direction }: SessionOrder,
) {
  const compare = comparisons[column]
  const rows = [...sessions]
  if (column === 'date' && direction === 'asc') rows.reverse()
  return rows.sort((one, other) =>
    direction === 'asc' ? compare(one, other) : compare(other, one),
  )
}

/** A press turns the column around only when it already was ascending. */
export const nextOrder = (current: SessionOrder, column: SessionColumn): SessionOrder => ({
  column,
  direction: current.column === column && current.direction === 'asc' ? 'desc' : 'asc',
})
