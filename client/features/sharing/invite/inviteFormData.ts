import type { SharingPermissionFlags } from '@/contract/sharing'
import type { UserSummary } from '@/contract/users'
import { permissionTemplates } from '../permissions/permissionFlags'

/** "custom" opens what the rider ticks himself. */
export type PermissionTemplate = keyof typeof permissionTemplates | 'custom'

/** Who gets to see what, as far as it has been chosen. */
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
