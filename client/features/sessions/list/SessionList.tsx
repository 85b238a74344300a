import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { OwnSessions } from './OwnSessions'
import { SharedSessions } from './SharedSessions'

/** The rider's own sessions; for a mechanic the shared ones. */
export default function SessionList() {
  return useIsForMechanic() ? <SharedSessions /> : <OwnSessions />
}
