import { newId } from '@/client/api/newId'
import { changesOf } from '@/client/ui/forms/changesOf'
import { useSingleFlight } from '@/client/ui/forms/useSingleFlight'
import { readDecimal, withoutGrouping } from '@/client/ui/formats/decimalNumber'
import type { EquipmentDraft } from '@/contract/events'
import type { MaintenanceDraft } from '@/contract/maintenance'
import { useSaveEventEquipment } from '../eventEquipmentService'
import type { PlannerMode } from './EventEquipmentPlanner'
import { type TireChange, writeTireChange } from './tireChange'
import type { ChangeNote } from './TireChangeBox'
import { useWriteTireChange } from './tireChangeRecord'

type Change = { changes: TireChange[]; note: ChangeNote }

export const readCost = (typed: string) => readDecimal(withoutGrouping(typed))

/** The form does not ask for the odometer; 0 means unknown. */
const recordOf = (motorcycleId: string, { changes, note }: Change): MaintenanceDraft => ({
  motorcycleId,
  type: 'TIRE_CHANGE',
  date: new Date().toISOString(),
  odometer: 0,
  description: writeTireChange(changes, note.reason.trim()),
  cost: readCost(note.cost),
})

/** Saves the equipment, then the maintenance record of a tire change, if there is one. */
export function useSaveEquipment(eventId: string, mode: PlannerMode) {
  const { mutateAsync, isPending, isSuccess, error } = useSaveEventEquipment()
  const writing = useWriteTireChange(eventId)
  const once = useSingleFlight()

  /**
   * `before` is the stored equipment. Only differences are sent, since somebody else may have
   * changed other members.
   */
  async function send(chosen: EquipmentDraft, before: EquipmentDraft | null, change: Change) {
    try {
      const type = mode === 'active' ? 'actual' : 'planned'
      const data = before ? changesOf(before, chosen) : chosen
      await mutateAsync({ eventId, type, data })
      if (change.changes.length > 0 && chosen.motorcycleId)
        writing.mutate({ key: newId(), record: recordOf(chosen.motorcycleId, change) })
      return true
    } catch {
      return false // the form displays `error`
    }
  }
  const save = async (...input: Parameters<typeof send>) =>
    (await once(() => send(...input))) ?? false
  return { save, isPending, isSuccess, error }
}
