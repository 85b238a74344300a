import { useState, useSyncExternalStore } from 'react'

/** As often as phones measure. Figures that change more often cannot be read. */
export const stepMs = 100

/** A place on the lap, in metres from its start, at which map, trace and playback look together. */
export type Cursor = ReturnType<typeof newCursor>

/** Outside of React's state: only what follows it is drawn anew. */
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
     * How marks get to the next place. While a lap plays, the screen slides them there by itself, sixty
     * times a second; a little longer than a step takes, so that they never stand still between two.
     */
    transition: () => (isGliding ? `transform ${stepMs * 1.3}ms linear` : 'none'),
    subscribe: (follow: () => void) => {
      followers.add(follow)
      return () => void followers.delete(follow)
    },
  }
}

/** Where the cursor stands, for what is read; what moves with it subscribes itself. */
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
