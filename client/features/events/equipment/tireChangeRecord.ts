import {
  type Mutation,
  type MutationOptions,
  type QueryClient,
  useMutation,
  useMutationState,
  useQueryClient,
} from '@tanstack/react-query'
import { useEffect } from 'react'
import { selectUser } from '@/client/api/authSlice'
import { Refused } from '@/client/api/call'
import {
  maintenanceRecordService,
  type WaitingRecord,
} from '@/client/features/maintenance/maintenanceRecordService'
import { store } from '@/client/state/store'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { pendingTireChanges } from './pendingTireChanges'

type Writing = Mutation<MaintenanceRecord, Error, WaitingRecord>

/** Whether a retry is pointless: the motorcycle was deleted, or is no longer shared. */
const isHopeless = (error: unknown) =>
  error instanceof Refused && (error.status === 403 || error.status === 404)

const mutationKeyOf = (eventId: string) => ['tireChange', eventId]

/** Failed records are persisted in local storage, because phones discard background pages. */
function writing(eventId: string) {
  const userId = selectUser(store.getState())?.id ?? ''
  const kept = pendingTireChanges({ userId, eventId })
  const options: MutationOptions<MaintenanceRecord, Error, WaitingRecord> = {
    mutationKey: mutationKeyOf(eventId),
    async mutationFn(waiting) {
      kept.add(waiting)
      try {
        const stored = await maintenanceRecordService.createWaiting(waiting)
        kept.remove(waiting.key)
        return stored
      } catch (error) {
        if (isHopeless(error)) kept.remove(waiting.key)
        throw error
      }
    },
    gcTime: Infinity,
  }
  return { options, kept }
}

/** Saves a tire change as a maintenance record of the motorcycle. */
export const useWriteTireChange = (eventId: string) => useMutation(writing(eventId).options)

/** Restores the failed records of an earlier page load. */
function recall(client: QueryClient, eventId: string) {
  const { options, kept } = writing(eventId)
  const cache = client.getMutationCache()
  const { mutationKey } = options
  const known = cache.findAll({ mutationKey }).map((mutation) => (mutation as Writing).state)
  for (const { key, record } of kept.list())
    if (!known.some(({ variables }) => variables?.key === key))
      cache.build(client, options, failedBefore({ key, record }))
}

/**
 * Tire changes that could not be saved yet. They are found again after leaving the screen or a
 * reload.
 */
export function useUnwrittenTireChanges(eventId: string) {
  const client = useQueryClient()
  useEffect(() => recall(client, eventId), [client, eventId])
  return useMutationState({
    filters: { mutationKey: mutationKeyOf(eventId), status: 'error' },
    select: (mutation) => mutation as Writing, // the mutation key matches only this type of mutation
  })
}

const failedBefore = (variables: WaitingRecord): Writing['state'] => ({
  variables,
  status: 'error',
  error: null,
  data: undefined,
  context: undefined,
  failureCount: 1,
  failureReason: null,
  isPaused: false,
  submittedAt: Date.now(),
})
