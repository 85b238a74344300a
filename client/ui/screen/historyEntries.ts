/** The addresses in the browser history since the page was loaded, by their index. */
const addresses: string[] = []

/** React Router stores the index and a key in the state of each history entry. */
function currentEntry(): { idx?: number; key?: string } {
  return window.history.state ?? {}
}

export function recordHistoryEntry({
  key,
  pathname,
  search,
}: Record<'key' | 'pathname' | 'search', string>) {
  const { idx, key: current = 'default' } = currentEntry()
  if (idx !== undefined && key === current) addresses[idx] = pathname + search
}

/**
 * Listeners that can cancel a `popstate` event. They must run before the router's own listener, which would
 * show the other screen. Therefore the event listener is added here, when this module is loaded.
 */
export const popstateGuards = new Set<(event: PopStateEvent) => void>()
window.addEventListener('popstate', (event) => popstateGuards.forEach((guard) => guard(event)))

/**
 * Whether the previous history entry has this address. Going back to it, instead of adding a new entry,
 * restores the open tab and the scroll position.
 */
export function isPreviousEntry(address: string) {
  const previous = addresses[(currentEntry().idx ?? 0) - 1]
  return previous !== undefined && (previous === address || previous.split('?')[0] === address)
}
