import { type SetStateAction, useCallback, useRef, useState } from 'react'
import { storedUser } from '@/client/api/authSlice'

/**
 * What was typed and not sent, put by in this browser: it outlives its screen, a reload and a session
 * that ran out, and goes with a Logout. Nobody finds what another user typed.
 */
type Kept = { value: unknown; until?: number }

const prefix = 'typed '
const ofUser = (id = '') => `${prefix}${id} `
const keyOf = (name: string) => ofUser(storedUser()?.id) + name

/** What belongs to one tab alone outlives a reload there, and that a phone closed the page. */
const storages = () => [sessionStorage, localStorage]

function read(key: string) {
  try {
    const text = storages().map((storage) => storage.getItem(key))
    const kept = JSON.parse(text.find(Boolean) ?? 'null') as Kept | null // written below
    return kept && (kept.until ?? Infinity) > Date.now() ? kept : undefined
  } catch {
    return undefined
  }
}

export const typedBefore = (name: string) => read(keyOf(name))?.value

const remove = (key: string) => storages().forEach((storage) => storage.removeItem(key))

export const forget = (name: string) => remove(keyOf(name))

/** `forMs`: how long anybody will still know what it was about. */
export function keep(name: string, value: unknown, forMs?: number, storage = localStorage) {
  const kept: Kept = { value, ...(forMs && { until: Date.now() + forMs }) }
  try {
    storage.setItem(keyOf(name), JSON.stringify(kept, withoutFiles))
  } catch {
    // a full storage: it lasts as long as its screen
  }
}

const withoutFiles = (_name: string, value: unknown) => (value instanceof Blob ? undefined : value)

const keys = () =>
  storages()
    .flatMap((storage) => Object.keys(storage))
    .filter((key) => key.startsWith(prefix))

export const hasTyped = () => keys().some(read)

/** Whoever is signed in now keeps what is his. */
export function forgetTyped(userId?: string) {
  for (const key of keys()) if (!userId || !key.startsWith(ofUser(userId))) remove(key)
}

/** A text, or several, that wait while somebody looks elsewhere. `empty`, when there is nothing to keep. */
export function useTyped<Draft>(name: string, empty: Draft) {
  const [draft, setDraft] = useState(() => (typedBefore(name) ?? empty) as Draft) // kept by this hook
  const latest = useRef(draft)
  const change = useCallback(
    (next: SetStateAction<Draft>) => {
      latest.current = next instanceof Function ? next(latest.current) : next
      setDraft(latest.current)
      if (JSON.stringify(latest.current) === JSON.stringify(empty)) forget(name)
      else keep(name, latest.current)
    },
    [name, empty],
  )
  return [draft, change] as const
}
