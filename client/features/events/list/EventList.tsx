import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { OwnEvents } from './OwnEvents'
import { SharedEvents } from './SharedEvents'

/** The rider's own events; on the mechanic's screens those that riders share. */
export default function EventList() {
  return useIsForMechanic() ? <SharedEvents /> : <OwnEvents />
}
