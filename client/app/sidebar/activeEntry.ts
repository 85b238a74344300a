import type { MenuEntry } from './menu'

const homes = ['/dashboard', '/mechanic/dashboard', '/team-manager/dashboard']

const withLists = (entries: MenuEntry[]): MenuEntry[] =>
  entries.flatMap((entry) => [entry, ...withLists(entry.subItems ?? [])])

/**
 * The paths of all entries that lead to a screen, the closest first: '/analytics/tires' lies below
 * '/analytics' too. Of a list below an entry only the closest counts.
 */
export function activePaths(entries: MenuEntry[], currentPath: string) {
  const leads = (path: string) =>
    path === currentPath || (!homes.includes(path) && currentPath.startsWith(`${path}/`))
  const found = (leadsHere: (entry: MenuEntry) => boolean) => {
    const all = withLists(entries).flatMap((entry) =>
      entry.path && leadsHere(entry) ? entry.path : [],
    )
    return [...new Set(all)].sort((a, b) => b.length - a.length)
  }
  const paths = found(({ path = '' }) => leads(path))
  const further = entries.flatMap(({ subItems = [] }) =>
    paths.filter((path) => subItems.some((item) => item.path === path)).slice(1),
  )
  const closest = paths.filter((path) => !further.includes(path))
  return closest.length ? closest : found(({ root }) => !!root && leads(root))
}

/** Whether an entry or one of its list has one of these paths. */
export const isActive = ({ path, subItems }: MenuEntry, active: string[]): boolean =>
  (!!path && active.includes(path)) || !!subItems?.some((item) => isActive(item, active))

/** A wider test, which opens lists on the way to a screen: '/team' also leads to '/teams/7'. */
export const leadsTo = ({ path, root = path, subItems }: MenuEntry, currentPath: string): boolean =>
  (!!root && currentPath.startsWith(root)) || !!subItems?.some((item) => leadsTo(item, currentPath))
