import type { MenuEntry } from './menu'

const homes = ['/dashboard', '/mechanic/dashboard', '/team-manager/dashboard']

const withLists = (entries: MenuEntry[]): MenuEntry[] =>
  entries.flatMap((entry) => [entry, ...withLists(entry.subItems ?? [])])

/** The menu's closest way to a screen: '/events/calendar' is an entry of its own, not one of '/events'. */
export function closestPath(entries: MenuEntry[], currentPath: string) {
  const leads = (path: string) =>
    path === currentPath || (!homes.includes(path) && currentPath.startsWith(`${path}/`))
  const ways = withLists(entries).flatMap(({ path, root = path }) =>
    path && root && leads(root) ? { path, root } : [],
  )
  return ways.toSorted((a, b) => b.root.length - a.root.length)[0]?.path ?? ''
}

/** Whether an entry or one of its list is the one with this path. */
export const isActive = ({ path, subItems }: MenuEntry, activePath: string): boolean =>
  (!!path && path === activePath) || !!subItems?.some((item) => isActive(item, activePath))

/** A wider test, which opens lists on the way to a screen: '/team' also leads to '/teams/7'. */
export const leadsTo = ({ path, root = path, subItems }: MenuEntry, currentPath: string): boolean =>
  (!!root && currentPath.startsWith(root)) || !!subItems?.some((item) => leadsTo(item, currentPath))
