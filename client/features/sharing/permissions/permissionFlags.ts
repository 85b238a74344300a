import type { SharingPermissionFlags } from '@/contract/sharing'

export type Flag = keyof SharingPermissionFlags

type Resource = { key: string; info: string; viewFlag: Flag | undefined; editFlag: Flag }

/**
 * What can be shared, in the order in which it is shown; `key` and `info` name its texts.
 * An edit flag counts only with its view flag.
 */
export const sharingResources = [
  {
    key: 'sessions',
    info: 'sessionAccessInfo',
    viewFlag: 'allowSessions',
    editFlag: 'canWriteSessions',
  },
  { key: 'setups', info: 'setupAccessInfo', viewFlag: 'allowSetups', editFlag: 'canWriteSetups' },
  { key: 'garage', info: 'garageAccessInfo', viewFlag: 'allowGarage', editFlag: 'canWriteGarage' },
  {
    key: 'checklists',
    info: 'checklistAccessInfo',
    viewFlag: 'allowChecklists',
    editFlag: 'canWriteChecklists',
  },
  { key: 'events', info: 'eventAccessInfo', viewFlag: 'allowEvents', editFlag: 'canWriteEvents' },
  {
    key: 'maintenance',
    info: 'maintenanceAccessInfo',
    viewFlag: undefined,
    editFlag: 'canAddMaintenance',
  },
] as const satisfies Resource[]

export type SharingResource = (typeof sharingResources)[number]

export const viewFlags = sharingResources.flatMap(({ viewFlag }) => viewFlag ?? [])
export const editFlags = sharingResources.map(({ editFlag }) => editFlag)

const all = (isOn: boolean): SharingPermissionFlags => ({
  allowSessions: isOn,
  allowSetups: isOn,
  allowGarage: isOn,
  allowChecklists: isOn,
  allowEvents: isOn,
  canWriteSessions: isOn,
  canWriteSetups: isOn,
  canWriteGarage: isOn,
  canWriteChecklists: isOn,
  canWriteEvents: isOn,
  canAddMaintenance: isOn,
})
export const everything = all(true)
export const nothing = all(false)

const viewOnly = { ...nothing, allowSessions: true, allowSetups: true, allowGarage: true }
const maintenance = { ...viewOnly, allowChecklists: true, canAddMaintenance: true }

/** What a rider sets with one press for a mechanic he has: lap times stay as they were ridden. */
export const permissionPresets = {
  viewOnly,
  maintenance,
  fullAccess: { ...everything, canWriteSessions: false },
}

/** What he chooses from when he invites one. */
export const permissionTemplates = {
  'read-only': viewOnly,
  maintenance,
  'full-access': everything,
}

/** What pressing a box changes: who may edit may look as well. */
export function changeOf(
  flags: SharingPermissionFlags,
  { viewFlag, editFlag }: SharingResource,
  pressed: Flag,
) {
  const isOn = !flags[pressed]
  const change: Partial<SharingPermissionFlags> = { [pressed]: isOn }
  if (viewFlag && pressed === editFlag && isOn && !flags[viewFlag]) change[viewFlag] = true
  if (pressed === viewFlag && !isOn && flags[editFlag]) change[editFlag] = false
  return change
}

/** A view flag that was taken away elsewhere meanwhile would leave a new edit flag without effect. */
export function withViews(changes: Partial<SharingPermissionFlags>) {
  const complete = { ...changes }
  for (const { viewFlag, editFlag } of sharingResources)
    if (viewFlag && changes[editFlag]) complete[viewFlag] = true
  return complete
}

/** What a grant comes to, in a word. */
export function accessOf(flags: SharingPermissionFlags) {
  const mayView = viewFlags.some((flag) => flags[flag])
  if (mayView) return editFlags.some((flag) => flags[flag]) ? 'viewAndEdit' : 'viewOnly'
  return flags.canAddMaintenance ? 'maintenanceOnly' : 'none'
}
