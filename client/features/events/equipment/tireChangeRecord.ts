import { type Mutation, useMutation, useMutationState } from '@tanstack/react-query'
import { maintenanceRecordService } from '@/client/features/maintenance/maintenanceRecordService'
import type { MaintenanceDraft, MaintenanceRecord } from '@/contract/maintenance'

const keyOf = (eventId: string) => ['tireChange', eventId]

/** Writes a tire change into the records of the motorcycle. What fails is kept until it is written. */
export const useWriteTireChange = (eventId: string) =>
  useMutation({
    mutationKey: keyOf(eventId),
    mutationFn: maintenanceRecordService.create,
    gcTime: Infinity,
  })

type Writing = Mutation<MaintenanceRecord, Error, MaintenanceDraft>

/** The changes that could not be written yet, also when the rider was elsewhere meanwhile. */
export const useUnwrittenTireChanges = (eventId: string) =>
  useMutationState({
    filters: { mutationKey: keyOf(eventId), status: 'error' },
    select: (writing) => writing as Writing, // the key is that of the one above
  })
