import type { UserRole } from '@/contract/auth'
import { mechanicMenu } from './mechanicMenu'
import type { Menu, MenuFacts } from './menu'
import { riderMenu } from './riderMenu'
import { teamManagerMenu } from './teamManagerMenu'

export function menuFor(role: UserRole | undefined, facts: MenuFacts): Menu {
  if (role === 'MECHANIC') return mechanicMenu(facts)
  if (role === 'TEAM_MANAGER') return teamManagerMenu(facts)
  return riderMenu(facts)
}
