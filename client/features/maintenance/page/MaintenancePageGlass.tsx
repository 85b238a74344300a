import { useMechanicContext } from '@/client/state/useMechanicContext'
import { OwnMaintenance } from './OwnMaintenance'
import { SharedMaintenance } from './SharedMaintenance'

/** Riders see their own motorcycles, mechanics the shared ones. */
export default function MaintenancePageGlass() {
  const { isMechanic } = useMechanicContext()
  return isMechanic ? <SharedMaintenance /> : <OwnMaintenance />
}
