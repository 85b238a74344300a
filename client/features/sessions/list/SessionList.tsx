import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { OwnRides } from './OwnRides'
import { SharedRides } from './SharedRides'

/** A rider's sessions; her mechanic has those she shares. */
export default function SessionList() {
  return useIsForMechanic() ? <SharedRides /> : <OwnRides />
}
