import type { QueuedPress } from './presses'

const storageKey = 'dovezido-presses'

function stored(): QueuedPress[] {
  try {
    const kept: unknown = JSON.parse(localStorage.getItem(storageKey) ?? '')
    return Array.isArray(kept) ? kept : []
  } catch {
    return []
  }
}

let kept = stored()
const listeners = new Set<() => void>()

export const queuedPresses = () => kept

function take(presses: QueuedPress[]) {
  kept = presses
  for (const listener of listeners) listener()
}

/** Changes the offline queue and persists it in local storage, so that it survives a reload. */
export function changeQueue(change: (presses: QueuedPress[]) => QueuedPress[]) {
  take(change(kept))
  try {
    localStorage.setItem(storageKey, JSON.stringify(kept))
  } catch {
    // when the storage is full, the queue lasts until the page is closed
  }
}

export function onPresses(listener: () => void) {
  const readAgain = ({ key }: StorageEvent) => key === storageKey && take(stored()) // another tab has changed the queue
  listeners.add(listener)
  window.addEventListener('storage', readAgain)
  return () => {
    listeners.delete(listener)
    window.removeEventListener('storage', readAgain)
  }
}
