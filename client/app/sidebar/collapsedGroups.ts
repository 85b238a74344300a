import { useEffect, useState } from 'react'
import { leadsTo } from './activeEntry'
import type { MenuGroup } from './menu'

const storageKey = 'dovezido-sidebar-groups'

/** Group ids, true where a group is collapsed. */
export type Collapsed = Record<string, boolean>

/** Reads what was kept. Groups that nobody opened are collapsed. */
export function readCollapsed(text: string | null, groups: MenuGroup[]): Collapsed {
  const kept = new Map(Object.entries(parsed(text)))
  return Object.fromEntries(groups.map(({ id }) => [id, kept.get(id) !== false]))
}

function parsed(text: string | null): object {
  try {
    const value: unknown = JSON.parse(text ?? '')
    return typeof value === 'object' && value ? value : {}
  } catch {
    return {}
  }
}

/** Opens the groups that hold the current screen; none is ever closed by itself. */
export function revealCurrent(collapsed: Collapsed, groups: MenuGroup[], currentPath: string) {
  const opened = groups.filter(({ items }) => items.some((item) => leadsTo(item, currentPath)))
  return { ...collapsed, ...Object.fromEntries(opened.map(({ id }) => [id, false])) }
}

/** Which groups stand open: what this device remembers, and always the way to the current screen. */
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
      // a full storage only costs the memory of it
    }
  }, [collapsed])

  const toggle = (id: string) =>
    setState({ path, collapsed: { ...collapsed, [id]: !collapsed[id] } })
  return { collapsed, toggle }
}
