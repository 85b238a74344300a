import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { useSharedMotorcycles } from '../motorcyclesService'
import { creatableFor } from '../setupService'

/** The motorcycles of riders for which a mechanic may write sheets; undefined on a rider's own screens. */
export function useCreatableMotorcycles() {
  const isForMechanic = useIsForMechanic()
  const motorcycles = useSharedMotorcycles(isForMechanic)
  return isForMechanic ? creatableFor(motorcycles.data ?? []) : undefined
}
