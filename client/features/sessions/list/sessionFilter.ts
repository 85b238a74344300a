import { distinct } from '@/client/features/garage/distinct'
import type { Session, SessionType } from '@/contract/sessions'

/** Empty members don't filter. */
export type SessionFilter = {
  riderId: string
  /** A name, because every rider has their own record of the same track. */
  track: string
  motorcycleId: string
  type: SessionType | ''
  conditions: 'dry' | 'wet' | ''
  /** First and last day, like "2026-06-14". */
  from: string
  to: string
}

export const allSessions: SessionFilter = {
  riderId: '',
  track: '',
  motorcycleId: '',
  type: '',
  conditions: '',
  from: '',
  to: '',
}

/** An incomplete date has the value "Invalid Date" and is ignored. */
const dayOf = (typed: string) => (/^\d/.test(typed) ? typed : '')

export function passes({ riderId, track, motorcycleId, type, conditions, ...days }: SessionFilter) {
  const [from, to] = [dayOf(days.from), dayOf(days.to)]
  return (session: Session) =>
    (!riderId || session.rider?.id === riderId) &&
    (!track || session.track.name === track) &&
    (!motorcycleId || session.motorcycleId === motorcycleId) &&
    (!type || session.type === type) &&
    (!conditions || session.isWet === (conditions === 'wet')) &&
    (!from || session.day >= from) &&
    (!to || session.day <= to)
}

export const tracksOf = (sessions: Session[]) =>
  [...new Set(sessions.map(({ track }) => track.name))].toSorted((a, b) => a.localeCompare(b))

/** The motorcycles of the sessions. The setup may have moved to another one since. */
export const motorcyclesOf = (sessions: Session[]) =>
  distinct(
    sessions.flatMap(({ motorcycleId, setup }) =>
      setup?.motorcycle && setup.motorcycle.id === motorcycleId ? [setup.motorcycle] : [],
    ),
  )
