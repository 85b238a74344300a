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
import { keptTireChanges } from './keptTireChanges'

type Writing = Mutation<MaintenanceRecord, Error, WaitingRecord>

/** What is gone for good, or no longer this person's business, is not asked for again after a reload. */
const isHopeless = (error: unknown) =>
  error instanceof Refused && (error.status === 403 || error.status === 404)

const mutationKeyOf = (eventId: string) => ['tireChange', eventId]

/** What fails is kept until it is written: in the browser too, for phones drop pages. */
function writing(eventId: string) {
  const userId = selectUser(store.getState())?.id ?? ''
  const kept = keptTireChanges({ userId, eventId })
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

/** Writes a tire change into the records of the motorcycle. */
export const useWriteTireChange = (eventId: string) => useMutation(writing(eventId).options)

/** Takes up what a page before this one could not write. */
function recall(client: QueryClient, eventId: string) {
  const { options, kept } = writing(eventId)
  const cache = client.getMutationCache()
  const { mutationKey } = options
  const known = cache.findAll({ mutationKey }).map((mutation) => (mutation as Writing).state)
  for (const { key, record } of kept.list())
    if (!known.some(({ variables }) => variables?.key === key))
      cache.build(client, options, failedBefore({ key, record }))
}

/** The changes that could not be written yet, also when the rider was elsewhere meanwhile. */
export function useUnwrittenTireChanges(eventId: string) {
  const client = useQueryClient()
  useEffect(() => recall(client, eventId), [client, eventId])
  return useMutationState({
    filters: { mutationKey: mutationKeyOf(eventId), status: 'error' },
    select: (mutation) => mutation as Writing, // the key is that of the one above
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
