import type { SharedRecordPermissions } from '@/contract/sharedRecords'
import type { SharingPermissionFlags } from '@/contract/sharing'
import { allows, type Grant, type Owner } from '../lib/access'

const none: SharingPermissionFlags = {
  allowSessions: false,
  allowSetups: false,
  allowGarage: false,
  allowChecklists: false,
  allowEvents: false,
  canWriteSessions: false,
  canWriteSetups: false,
  canWriteGarage: false,
  canWriteChecklists: false,
  canWriteEvents: false,
  canAddMaintenance: false,
}

/** The permissions if the mechanic has sent the invitation. */
export const readOnly = { allowSessions: true, allowSetups: true, allowGarage: true }

/** Fills in missing flags. Edit flags without their view flag are stored as false. */
export function settledFlags(given: Partial<SharingPermissionFlags>): SharingPermissionFlags {
  const permissions = { ...none, ...given }
  const settled = Object.keys(none).map((name) => {
    const flag = name as keyof SharingPermissionFlags // Object.keys knows only texts
    return [flag, allows({ permissions }, flag)]
  })
  return Object.fromEntries(settled)
}

/** The permissions of a grant in the form that the client's record screens expect. */
function recordPermissions(grant: Grant): SharedRecordPermissions {
  const canWriteSetups = allows(grant, 'canWriteSetups')
  return {
    allowSetups: allows(grant, 'allowSetups'),
    canWriteSetups,
    canUpdateAllSetups: canWriteSetups,
    canUpdateOwnSetups: canWriteSetups,
    canCreateSetups: canWriteSetups,
    allowGarage: allows(grant, 'allowGarage'),
    canWriteGarage: allows(grant, 'canWriteGarage'),
    canAddMaintenance: allows(grant, 'canAddMaintenance'),
  }
}

/** Adds the permissions of a reader who is not the owner. */
export const withRights =
  ({ id, grant }: Owner) =>
  <Item extends object>(item: Item) => ({
    ...item,
    userId: id,
    mechanicPermissions: grant ? recordPermissions(grant) : {},
  })
