import { useState, useSyncExternalStore } from 'react'

/** A place on the lap, in metres from its start, at which map, trace and playback look together. */
export type Cursor = ReturnType<typeof newCursor>

/** Outside of React's state: it moves sixty times a second, and only what follows it is drawn anew. */
export function newCursor() {
  let metres: number | undefined
  const followers = new Set<() => void>()
  return {
    get: () => metres,
    set(next: number | undefined) {
      metres = next
      for (const follow of followers) follow()
    },
    subscribe: (follow: () => void) => {
      followers.add(follow)
      return () => void followers.delete(follow)
    },
  }
}

/** Figures that change more often cannot be read, and would take the time of what moves. */
const calmMs = 60

/** Where the cursor stands, for what is read; what moves with it subscribes itself. */
export function useCursor(cursor: Cursor) {
  const [subscribe] = useState(() => (follow: () => void) => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const leave = cursor.subscribe(() => {
      timer ??= setTimeout(() => {
        timer = undefined
        follow()
      }, calmMs)
    })
    return () => {
      leave()
      clearTimeout(timer)
    }
  })
  return useSyncExternalStore(subscribe, cursor.get)
}
