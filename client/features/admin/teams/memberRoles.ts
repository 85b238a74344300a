/*
 * Gives each team role a translation key, an English fallback text and a chip colour.
 */
import type { ChipProps } from '@mui/material'
import type { TeamRole } from '@/contract/teams'

type RoleText = { key: string; text: string; color: ChipProps['color'] }

/**
 * Shared by OWNER and MANAGER, which therefore look the same in lists; a change here affects both.
 */
const manager: RoleText = { key: 'teamManagement.roles.manager', text: 'Manager', color: 'warning' }

/** Names and colours of team roles. */
export const memberRoles: Record<TeamRole, RoleText> = {
  OWNER: manager,
  MANAGER: manager,
  ADMIN: { key: 'teamManagement.roles.admin', text: 'Admin', color: 'error' },
  RIDER: { key: 'teamManagement.roles.rider', text: 'Rider', color: 'default' },
  MECHANIC: { key: 'teamManagement.roles.mechanic', text: 'Mechanic', color: 'default' },
  OBSERVER: { key: 'teamManagement.roles.observer', text: 'Observer', color: 'default' },
}
