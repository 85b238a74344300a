/** Finds the sessions that a question names by their order in a day. */

import type { Session } from '@/contract/sessions'
import type { Scope } from '../questions/scope'
import { lastOfDay } from '../questions/sessionOrder'
import type { RiderRecords } from '../riderRecords'

/** The sessions of the day that "the second session" belongs to, the first one first. */
function sessionsOfDay(records: RiderRecords, { category, related, past, whenever }: Scope) {
  const all = records.sessions()
  const own = category === 'session' ? all.find(({ id }) => id === related.session) : undefined
  const isIn = ({ day }: Session) => !past || (day >= past.from && day <= past.to)
  const latest = own && isIn(own) ? own : whenever.find(isIn)
  return latest
    ? all
        .filter(({ day, trackId }) => day === latest.day && trackId === latest.trackId)
        .toReversed()
    : []
}

/**
 * The sessions that a question names by their order, without those that don't exist. Nothing if it
 * names none, or only "the first session" of no certain day.
 */
export function sessionsInOrder(records: RiderRecords, scope: Scope): Session[] | undefined {
  const { order, category, past } = scope
  const isOfDay =
    category === 'session' || category === 'event' || (past?.from === past?.to && !!past)
  if (!order.length || (order.length === 1 && order[0] === 1 && !isOfDay)) return undefined
  const ofDay = sessionsOfDay(records, scope)
  return order.flatMap((number) => ofDay.at(number === lastOfDay ? -1 : number - 1) ?? [])
}
