import { useMechanicContext } from '@/client/state/useMechanicContext'
import { OwnMaintenance } from './OwnMaintenance'
import { SharedMaintenance } from './SharedMaintenance'

/** Riders see their own motorcycles here, mechanics those of their riders. */
export default function MaintenancePageGlass() {
  const { isMechanic } = useMechanicContext()
  return isMechanic ? <SharedMaintenance /> : <OwnMaintenance />
}
