import type { MenuEntry } from './menu'

const homes = ['/dashboard', '/mechanic/dashboard', '/team-manager/dashboard']

/** Whether an entry or one below it leads to the current screen, or to the list that it belongs to. */
export function isActive({ path, subItems }: MenuEntry, currentPath: string): boolean {
  if (subItems?.some((item) => isActive(item, currentPath))) return true
  if (!path) return false
  return path === currentPath || (!homes.includes(path) && currentPath.startsWith(`${path}/`))
}

/** A wider test, which opens lists on the way to a screen: '/team' also leads to '/teams/7'. */
export const leadsTo = ({ path, subItems }: MenuEntry, currentPath: string): boolean =>
  (!!path && currentPath.startsWith(path)) || !!subItems?.some((item) => leadsTo(item, currentPath))
