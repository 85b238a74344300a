import type { MenuEntry } from './menu'

const homePaths = ['/dashboard', '/mechanic/dashboard', '/team-manager/dashboard']

const withSubItems = (entries: MenuEntry[]): MenuEntry[] =>
  entries.flatMap((entry) => [entry, ...withSubItems(entry.subItems ?? [])])

/**
 * The paths of all entries that match the current screen, the longest first: `/analytics/tires`
 * also matches `/analytics`. Of a submenu only the longest match counts.
 */
export function activePaths(entries: MenuEntry[], currentPath: string) {
  const matches = (path: string) =>
    path === currentPath || (!homePaths.includes(path) && currentPath.startsWith(`${path}/`))
  const found = (isMatch: (entry: MenuEntry) => boolean) => {
    const all = withSubItems(entries).flatMap((entry) =>
      entry.path && isMatch(entry) ? entry.path : [],
    )
    return [...new Set(all)].sort((a, b) => b.length - a.length)
  }
  const paths = found(({ path = '' }) => matches(path))
  const shorter = entries.flatMap(({ subItems = [] }) =>
    paths.filter((path) => subItems.some((item) => item.path === path)).slice(1),
  )
  const longest = paths.filter((path) => !shorter.includes(path))
  return longest.length ? longest : found(({ root }) => !!root && matches(root))
}

/** Whether an entry or its submenu contains one of these paths. */
export const isActive = ({ path, subItems }: MenuEntry, active: string[]): boolean =>
  (!!path && active.includes(path)) || !!subItems?.some((item) => isActive(item, active))

/**
 * Whether to expand an entry for the current screen. Matches more than `activePaths`: `/team` also
 * matches `/teams/7`.
 */
export const leadsTo = ({ path, root = path, subItems }: MenuEntry, currentPath: string): boolean =>
  (!!root && currentPath.startsWith(root)) || !!subItems?.some((item) => leadsTo(item, currentPath))
