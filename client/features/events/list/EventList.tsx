import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { OwnEvents } from './OwnEvents'
import { SharedEvents } from './SharedEvents'

/** The rider's own track days; on the mechanic's screens those of his riders. */
export default function EventList() {
  return useIsForMechanic() ? <SharedEvents /> : <OwnEvents />
}
