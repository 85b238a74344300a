import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { useSharedMotorcycles } from '../motorcyclesService'
import { useSharedSetups } from '../setupService'

/**
 * The motorcycles of riders for which a mechanic may write sheets; undefined on a rider's own screens.
 * A right to create is known only from the sheets that say so.
 */
export function useCreatableMotorcycles() {
  const isForMechanic = useIsForMechanic()
  const setups = useSharedSetups(isForMechanic)
  const motorcycles = useSharedMotorcycles(isForMechanic)
  if (!isForMechanic) return undefined
  const granted = new Set(
    (setups.data ?? [])
      .filter(({ mechanicPermissions }) => mechanicPermissions?.canCreateSetups)
      .map(({ motorcycle }) => motorcycle?.id),
  )
  return (motorcycles.data ?? []).filter(({ id }) => granted.has(id))
}
