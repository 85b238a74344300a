import type { WaitingRecord } from '@/client/features/maintenance/maintenanceRecordService'

type Place = { userId: string; eventId: string }

const storageKey = 'dovezido-tire-changes'

function stored(): (WaitingRecord & Place)[] {
  try {
    const kept: unknown = JSON.parse(localStorage.getItem(storageKey) ?? '')
    return Array.isArray(kept) ? kept : []
  } catch {
    return []
  }
}

function store(kept: (WaitingRecord & Place)[]) {
  try {
    if (kept.length) localStorage.setItem(storageKey, JSON.stringify(kept))
    else localStorage.removeItem(storageKey)
  } catch {
    // when the storage is full, the changes are lost on reload
  }
}

/**
 * Tire changes that are not saved as maintenance records yet, persisted in local storage for each
 * user and event.
 */
export function pendingTireChanges({ userId, eventId }: Place) {
  const remove = (key: string) => store(stored().filter((kept) => kept.key !== key))
  return {
    list: () => stored().filter((kept) => kept.userId === userId && kept.eventId === eventId),
    add({ key, record }: WaitingRecord) {
      remove(key)
      store([...stored(), { key, record, userId, eventId }])
    },
    remove,
  }
}
