import { useRef } from 'react'
import { countOnce, newKey } from '@/client/api/formKey'
import { readDecimal, withoutGrouping } from '@/client/ui/decimalNumber'
import type { EquipmentDraft } from '@/contract/events'
import type { MaintenanceDraft } from '@/contract/maintenance'
import { useSaveEventEquipment } from '../eventEquipmentService'
import type { PlannerMode } from './EventEquipmentPlanner'
import { type TireChange, writeTireChange } from './tireChange'
import type { ChangeNote } from './TireChangeBox'
import { useWriteTireChange } from './tireChangeRecord'

type Change = { changes: TireChange[]; note: ChangeNote }

export const readCost = (typed: string) => readDecimal(withoutGrouping(typed))

/** The reading is not asked for in the pit lane: 0 stands for none. */
const recordOf = (motorcycleId: string, { changes, note }: Change): MaintenanceDraft => ({
  motorcycleId,
  type: 'TIRE_CHANGE',
  date: new Date().toISOString(),
  odometer: 0,
  description: writeTireChange(changes, note.reason.trim()),
  cost: readCost(note.cost),
})

/** Saves a selection. Only once it is stored, a tire change goes into the motorcycle's records. */
export function useSaveEquipment(eventId: string, mode: PlannerMode) {
  const { mutateAsync, isPending, isSuccess, error } = useSaveEventEquipment()
  const writing = useWriteTireChange(eventId)
  const isSending = useRef(false)

  async function save(data: EquipmentDraft, change: Change) {
    if (isSending.current) return false
    isSending.current = true
    try {
      const type = mode === 'active' ? 'actual' : 'planned'
      await mutateAsync({ eventId, type, data })
      if (change.changes.length > 0 && data.motorcycleId)
        writing.mutate(countOnce(recordOf(data.motorcycleId, change), newKey()))
      return true
    } catch {
      return false // the form shows `error`
    } finally {
      isSending.current = false
    }
  }
  return { save, isPending, isSuccess, error }
}
