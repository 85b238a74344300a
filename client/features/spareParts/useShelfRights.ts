/*
 * Derives what the signed-in user may do with an inventory from its owner's id and the permissions
 * in the mechanic context.
 */
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { useMechanicContext } from '@/client/state/useMechanicContext'

/** Permissions for an inventory: everything in one's own, in a rider's as granted. */
export function useShelfRights(ownerId: string | null | undefined) {
  const userId = useAppSelector(selectUser)?.id
  const { accessibleRiders } = useMechanicContext()
  if (!ownerId || ownerId === userId)
    return { mayEdit: true, mayUse: true, mayEnterWork: true, isRiders: false }

  // An owner missing from the accessible riders leaves flags undefined, so all three rights become
  // false.
  const rider = accessibleRiders.find(({ id }) => id === ownerId)
  const flags = rider?.permissions
  const mayEdit = !!flags?.allowGarage && flags.canWriteGarage
  const mayEnterWork = !!flags?.canAddMaintenance
  // Writing to the garage includes using parts; otherwise garage access and the right to add
  // maintenance are needed together.
  const mayUse = mayEdit || (!!flags?.allowGarage && mayEnterWork)
  return { mayEdit, mayUse, mayEnterWork, isRiders: true, rider }
}
