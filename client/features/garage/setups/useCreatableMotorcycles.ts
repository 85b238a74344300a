import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { useSharedMotorcycles } from '../motorcyclesService'
import { creatableFor, useSharedSetups } from '../setupService'

/** The motorcycles of riders for which a mechanic may write sheets; undefined on a rider's own screens. */
export function useCreatableMotorcycles() {
  const isForMechanic = useIsForMechanic()
  const setups = useSharedSetups(isForMechanic)
  const motorcycles = useSharedMotorcycles(isForMechanic)
  return isForMechanic ? creatableFor(setups.data ?? [], motorcycles.data ?? []) : undefined
}
