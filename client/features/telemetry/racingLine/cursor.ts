import { useState, useSyncExternalStore } from 'react'

/** Update interval, the same as the phone's sample rate. Faster updates would be unreadable. */
export const stepMs = 100

/** A shared position on the lap, in metres from its start, for map, chart and playback. */
export type Cursor = ReturnType<typeof newCursor>

/** An external store instead of React state, so that only subscribed components re-render. */
export function newCursor() {
  let metres: number | undefined
  let isGliding = false
  const followers = new Set<() => void>()
  return {
    get: () => metres,
    set(next: number | undefined, glides = false) {
      metres = next
      isGliding = glides
      for (const follow of followers) follow()
    },
    /**
     * CSS transition for markers. During playback, the browser animates them from one position to
     * the next. It lasts slightly longer than a step, so that they never stop in between.
     */
    transition: () => (isGliding ? `transform ${stepMs * 1.3}ms linear` : 'none'),
    subscribe: (follow: () => void) => {
      followers.add(follow)
      return () => void followers.delete(follow)
    },
  }
}

/**
 * The current position, throttled for displayed values. Moving elements subscribe to the cursor
 * themselves.
 */
export function useCursor(cursor: Cursor) {
  const [subscribe] = useState(() => (follow: () => void) => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const leave = cursor.subscribe(() => {
      timer ??= setTimeout(() => {
        timer = undefined
        follow()
      }, stepMs)
    })
    return () => {
      leave()
      clearTimeout(timer)
    }
  })
  return useSyncExternalStore(subscribe, cursor.get)
}
