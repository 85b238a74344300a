/** The addresses in the browser's history since the page was loaded, by their place in it. */
const trail: string[] = []

/** As the router numbers the entries. */
function place(): { idx?: number; key?: string } {
  return window.history.state ?? {}
}

export function leaveTrail({
  key,
  pathname,
  search,
}: Record<'key' | 'pathname' | 'search', string>) {
  const { idx, key: current = 'default' } = place()
  if (idx !== undefined && key === current) trail[idx] = pathname + search
}

/**
 * Who may still stop a step in the history. Listeners are called in the order they came in, and the
 * router, which comes later than this, would have shown the other screen by then.
 */
export const stepGuards = new Set<(event: PopStateEvent) => void>()
window.addEventListener('popstate', (event) => stepGuards.forEach((guard) => guard(event)))

/** Whether one step back leads there: that way its tab, and how far down it was, are found again. */
export function isStepBack(address: string) {
  const last = trail[(place().idx ?? 0) - 1]
  return last !== undefined && (last === address || last.split('?')[0] === address)
}
