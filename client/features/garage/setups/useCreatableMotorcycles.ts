import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { useSharedMotorcycles } from '../motorcyclesService'
import { creatableFor } from '../setupService'

/**
 * Shared motorcycles for which a mechanic may create setups; undefined on the rider's own screens.
 */
export function useCreatableMotorcycles() {
  const isForMechanic = useIsForMechanic()
  const motorcycles = useSharedMotorcycles(isForMechanic)
  return isForMechanic ? creatableFor(motorcycles.data ?? []) : undefined
}
