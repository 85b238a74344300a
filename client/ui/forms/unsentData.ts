import { type SetStateAction, useCallback, useRef, useState } from 'react'
import { storedUser } from '@/client/api/authSlice'

/**
 * Drafts and other data that were not sent yet, in the browser's storage. They survive a reload and an
 * expired session, and are deleted on logout. Each user has their own.
 */
type StoredItem = { value: unknown; until?: number }

const prefix = 'typed '
const ofUser = (id = '') => `${prefix}${id} `
const keyOf = (name: string) => ofUser(storedUser()?.id) + name

/** `sessionStorage` has data for one tab only. It survives when a phone discards the page. */
const storages = () => [sessionStorage, localStorage]

function read(key: string) {
  try {
    const text = storages().map((storage) => storage.getItem(key))
    const item = JSON.parse(text.find(Boolean) ?? 'null') as StoredItem | null // written below
    return item && (item.until ?? Infinity) > Date.now() ? item : undefined
  } catch {
    return undefined
  }
}

export const readUnsentData = (name: string) => read(keyOf(name))?.value

const remove = (key: string) => storages().forEach((storage) => storage.removeItem(key))

export const removeUnsentData = (name: string) => remove(keyOf(name))

/** The data expire after `forMs` milliseconds. */
export function storeUnsentData(
  name: string,
  value: unknown,
  forMs?: number,
  storage = localStorage,
) {
  const item: StoredItem = { value, ...(forMs && { until: Date.now() + forMs }) }
  try {
    storage.setItem(keyOf(name), JSON.stringify(item, withoutFiles))
  } catch {
    // the storage is full: the data are lost when the user leaves the screen
  }
}

const withoutFiles = (_name: string, value: unknown) => (value instanceof Blob ? undefined : value)

const keys = () =>
  storages()
    .flatMap((storage) => Object.keys(storage))
    .filter((key) => key.startsWith(prefix))

export const hasUnsentData = () => keys().some(read)

/** Deletes the data of all users except the given one. */
export function clearUnsentData(exceptUserId?: string) {
  for (const key of keys()) if (!exceptUserId || !key.startsWith(ofUser(exceptUserId))) remove(key)
}

/** Like `useState`, but stores the draft until it equals `empty`. */
export function useStoredDraft<Draft>(name: string, empty: Draft) {
  const [draft, setDraft] = useState(() => (readUnsentData(name) ?? empty) as Draft) // stored by this hook
  const latest = useRef(draft)
  const change = useCallback(
    (next: SetStateAction<Draft>) => {
      latest.current = next instanceof Function ? next(latest.current) : next
      setDraft(latest.current)
      if (JSON.stringify(latest.current) === JSON.stringify(empty)) removeUnsentData(name)
      else storeUnsentData(name, latest.current)
    },
    [name, empty],
  )
  return [draft, change] as const
}
