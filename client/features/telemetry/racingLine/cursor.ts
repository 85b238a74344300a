import { useSyncExternalStore } from 'react'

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

export const useCursor = ({ subscribe, get }: Cursor) => useSyncExternalStore(subscribe, get)
