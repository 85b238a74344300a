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
import { countOnce, keyOf } from '@/client/api/formKey'
import { maintenanceRecordService } from '@/client/features/maintenance/maintenanceRecordService'
import { store } from '@/client/state/store'
import type { MaintenanceDraft, MaintenanceRecord } from '@/contract/maintenance'
import { keptTireChanges } from './keptTireChanges'

type Writing = Mutation<MaintenanceRecord, Error, MaintenanceDraft>

/** What is gone for good, or no longer this person's business, is not asked for again after a reload. */
const isHopeless = (error: unknown) =>
  error instanceof Refused && (error.status === 403 || error.status === 404)

const mutationKeyOf = (eventId: string) => ['tireChange', eventId]

/** What fails is kept until it is written: in the browser too, for phones drop pages. */
function writing(eventId: string) {
  const userId = selectUser(store.getState())?.id ?? ''
  const kept = keptTireChanges({ userId, eventId })
  const options: MutationOptions<MaintenanceRecord, Error, MaintenanceDraft> = {
    mutationKey: mutationKeyOf(eventId),
    async mutationFn(record) {
      const key = keyOf(record) ?? ''
      kept.add({ key, record })
      try {
        const stored = await maintenanceRecordService.create(record)
        kept.remove(key)
        return stored
      } catch (error) {
        if (isHopeless(error)) kept.remove(key)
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
  const known = cache.findAll({ mutationKey }).map(({ state }) => keyOf(state.variables))
  for (const { key, record } of kept.list())
    if (!known.includes(key)) cache.build(client, options, failedBefore(countOnce(record, key)))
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

const failedBefore = (variables: MaintenanceDraft): Writing['state'] => ({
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
