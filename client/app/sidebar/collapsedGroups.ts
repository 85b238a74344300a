import { useEffect, useState } from 'react'
import { leadsTo } from './activeEntry'
import type { MenuGroup } from './menu'

const storageKey = 'dovezido-sidebar-groups'

/** By the id of the group. */
export type Collapsed = Record<string, boolean>

/** Parses the stored state. Groups that were never expanded are collapsed. */
export function readCollapsed(text: string | null, groups: MenuGroup[]): Collapsed {
  const stored = new Map(Object.entries(parsed(text)))
  return Object.fromEntries(groups.map(({ id }) => [id, stored.get(id) !== false]))
}

function parsed(text: string | null): object {
  try {
    const value: unknown = JSON.parse(text ?? '')
    return typeof value === 'object' && value ? value : {}
  } catch {
    return {}
  }
}

/** Expands the groups that contain the current screen. Only the user collapses a group. */
export function revealCurrent(collapsed: Collapsed, groups: MenuGroup[], currentPath: string) {
  const current = groups.filter(({ items }) => items.some((item) => leadsTo(item, currentPath)))
  return { ...collapsed, ...Object.fromEntries(current.map(({ id }) => [id, false])) }
}

/** Which groups are collapsed, stored on this device. Opening a screen expands its group. */
export function useCollapsedGroups(groups: MenuGroup[], currentPath: string) {
  const reveal = (collapsed: Collapsed) => ({
    path: currentPath,
    collapsed: revealCurrent(collapsed, groups, currentPath),
  })
  const [state, setState] = useState(() =>
    reveal(readCollapsed(localStorage.getItem(storageKey), groups)),
  )
  const { path, collapsed } = state
  if (path !== currentPath) setState(reveal(collapsed))

  useEffect(() => {
    try {
      localStorage.setItem(storageKey, JSON.stringify(collapsed))
    } catch {
      // storage is full: the state lasts until the next reload
    }
  }, [collapsed])

  const toggle = (id: string) =>
    setState({ path, collapsed: { ...collapsed, [id]: !collapsed[id] } })
  return { collapsed, toggle }
}
