import type { SharingPermissionFlags } from '@/contract/sharing'
import type { UserSummary } from '@/contract/users'
import { permissionTemplates } from '../permissions/permissionFlags'

/** With "custom", the rider selects each permission. */
export type PermissionTemplate = keyof typeof permissionTemplates | 'custom'

/** The data collected by the wizard. */
export type InviteFormData = {
  mechanic: UserSummary | null
  motorcycleIds: string[]
  permissionTemplate: PermissionTemplate
  customPermissions: SharingPermissionFlags
}

export const emptyInvitation: InviteFormData = {
  mechanic: null,
  motorcycleIds: [],
  permissionTemplate: 'read-only',
  customPermissions: permissionTemplates['read-only'],
}
