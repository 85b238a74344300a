import type { KeptPress } from './presses'

const storageKey = 'dovezido-presses'

function stored(): KeptPress[] {
  try {
    const kept: unknown = JSON.parse(localStorage.getItem(storageKey) ?? '')
    return Array.isArray(kept) ? kept : []
  } catch {
    return []
  }
}

let kept = stored()
const listeners = new Set<() => void>()

export const keptPresses = () => kept

function take(presses: KeptPress[]) {
  kept = presses
  for (const listener of listeners) listener()
}

/** They outlive a reload, and a phone that went dark. */
export function changePresses(change: (presses: KeptPress[]) => KeptPress[]) {
  take(change(kept))
  try {
    localStorage.setItem(storageKey, JSON.stringify(kept))
  } catch {
    // what a full storage does not take lasts until the page is closed
  }
}

export function onPresses(listener: () => void) {
  const readAgain = ({ key }: StorageEvent) => key === storageKey && take(stored()) // another tab
  listeners.add(listener)
  window.addEventListener('storage', readAgain)
  return () => {
    listeners.delete(listener)
    window.removeEventListener('storage', readAgain)
  }
}
