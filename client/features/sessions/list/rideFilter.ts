import { distinct } from '@/client/features/garage/distinct'
import type { Session, SessionType } from '@/contract/sessions'

/** An empty member leaves nothing out. */
export type RideFilter = {
  riderId: string
  /** By name: riders who share have a record of the same track each. */
  track: string
  motorcycleId: string
  type: SessionType | ''
  conditions: 'dry' | 'wet' | ''
  /** The first and the last day, like "2026-06-14". */
  from: string
  to: string
}

export const allRides: RideFilter = {
  riderId: '',
  track: '',
  motorcycleId: '',
  type: '',
  conditions: '',
  from: '',
  to: '',
}

/** A day that is still being typed reads "Invalid Date". */
const dayOf = (typed: string) => (/^\d/.test(typed) ? typed : '')

export function passes({ riderId, track, motorcycleId, type, conditions, ...days }: RideFilter) {
  const [from, to] = [dayOf(days.from), dayOf(days.to)]
  return (ride: Session) =>
    (!riderId || ride.rider?.id === riderId) &&
    (!track || ride.track.name === track) &&
    (!motorcycleId || ride.motorcycleId === motorcycleId) &&
    (!type || ride.type === type) &&
    (!conditions || ride.isWet === (conditions === 'wet')) &&
    (!from || ride.day >= from) &&
    (!to || ride.day <= to)
}

export const tracksOf = (rides: Session[]) =>
  [...new Set(rides.map(({ track }) => track.name))].toSorted((a, b) => a.localeCompare(b))

/** Those the rides were on; a setup may have gone to another motorcycle since. */
export const motorcyclesOf = (rides: Session[]) =>
  distinct(
    rides.flatMap(({ motorcycleId, setup }) =>
      setup?.motorcycle && setup.motorcycle.id === motorcycleId ? [setup.motorcycle] : [],
    ),
  )
