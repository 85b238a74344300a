import type { ChipProps } from '@mui/material'
import type { UserRole } from '@/contract/auth'

type RoleText = { key: string; text: string; color: ChipProps['color'] }

/** Names and colours of the roles, in the order of the menu. */
export const userRoles: Record<UserRole, RoleText> = {
  RIDER: { key: 'roles.rider', text: 'Rider', color: 'success' },
  MECHANIC: { key: 'roles.mechanic', text: 'Mechanic', color: 'info' },
  TEAM_MANAGER: { key: 'roles.manager', text: 'Manager', color: 'warning' },
  ADMIN: { key: 'roles.admin', text: 'Admin', color: 'error' },
}
