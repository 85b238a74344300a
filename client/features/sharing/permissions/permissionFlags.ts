import type { SharingPermissionFlags } from '@/contract/sharing'

export type Flag = keyof SharingPermissionFlags

type Resource = { key: string; info: string; viewFlag: Flag | undefined; editFlag: Flag }

/**
 * Types of data that can be shared, in display order. `key` and `info` are translation keys. An
 * edit flag has an effect only together with its view flag.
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

/** Presets for existing mechanics. None of them allows editing sessions. */
export const permissionPresets = {
  viewOnly,
  maintenance,
  fullAccess: { ...everything, canWriteSessions: false },
}

/** Templates for inviting a mechanic. */
export const permissionTemplates = {
  'read-only': viewOnly,
  maintenance,
  'full-access': everything,
}

/**
 * The changes for a clicked checkbox: enabling "edit" also enables "view", and disabling "view"
 * also disables "edit".
 */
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

/** Adds the view flag to each new edit flag, in case it was removed elsewhere meanwhile. */
export function withViews(changes: Partial<SharingPermissionFlags>) {
  const complete = { ...changes }
  for (const { viewFlag, editFlag } of sharingResources)
    if (viewFlag && changes[editFlag]) complete[viewFlag] = true
  return complete
}

/** Summarises a permission in one word. */
export function accessOf(flags: SharingPermissionFlags) {
  const mayView = viewFlags.some((flag) => flags[flag])
  if (mayView) return editFlags.some((flag) => flags[flag]) ? 'viewAndEdit' : 'viewOnly'
  return flags.canAddMaintenance ? 'maintenanceOnly' : 'none'
}
