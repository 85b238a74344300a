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

/** What a mechanic gets who invited the rider himself. */
export const readOnly = { allowSessions: true, allowSetups: true, allowGarage: true }

/** All eleven flags; one that would not count, for want of its view flag, is stored as off. */
export function settledFlags(given: Partial<SharingPermissionFlags>): SharingPermissionFlags {
  const permissions = { ...none, ...given }
  const settled = Object.keys(none).map((name) => {
    const flag = name as keyof SharingPermissionFlags // Object.keys knows only texts
    return [flag, allows({ permissions }, flag)]
  })
  return Object.fromEntries(settled)
}

/** The same said of one record, as the mechanic's screens ask. */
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

/** A record with what somebody other than its owner may do to it. */
export const withRights =
  ({ id, grant }: Owner) =>
  <Item extends object>(item: Item) => ({
    ...item,
    userId: id,
    mechanicPermissions: grant ? recordPermissions(grant) : {},
  })
