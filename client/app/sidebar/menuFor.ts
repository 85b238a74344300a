/*
 * Chooses the menu builder by role; a role that is neither mechanic nor team manager, or is still
 * undefined, gets the rider menu.
 */
import type { UserRole } from '@/contract/auth'
import { mechanicMenu } from './mechanicMenu'
import type { Menu, MenuData } from './menu'
import { riderMenu } from './riderMenu'
import { teamManagerMenu } from './teamManagerMenu'

export function menuFor(role: UserRole | undefined, data: MenuData): Menu {
  if (role === 'MECHANIC') return mechanicMenu(data)
  if (role === 'TEAM_MANAGER') return teamManagerMenu(data)
  return riderMenu(data)
}
