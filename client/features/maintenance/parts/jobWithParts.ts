import { withKeyOf } from '@/client/api/formKey'
import { sparePartsService } from '@/client/features/spareParts/sparePartsService'
import { changesOf } from '@/client/ui/changesOf'
import type { MaintenanceDraft, MaintenanceRecord } from '@/contract/maintenance'
import { maintenanceRecordService } from '../maintenanceRecordService'
import { type UsageStep, usageSteps, type WantedPart } from './partEntries'

export type JobDraft = MaintenanceDraft & { parts: WantedPart[] }

function take(step: UsageStep) {
  if ('remove' in step) return sparePartsService.deleteUsage(step.remove)
  if ('change' in step) return sparePartsService.changeUsage({ id: step.change, data: step.data })
  return sparePartsService.recordUsage(step.add)
}

/** Against what the server has now: an earlier try may have come half way. */
async function writeParts({ id }: MaintenanceRecord, wanted: WantedPart[]) {
  const { sparePartUsages, date } = await maintenanceRecordService.get(id)
  const job = { maintenanceRecordId: id, usedAt: date }
  for (const step of usageSteps(sparePartUsages, wanted, job)) await take(step)
}

/**
 * Stores a job and then the parts it took, and stops at the first that is refused. Pressed again, a
 * new job goes on where it stopped: what was made is changed, not made twice.
 */
export function jobWithParts() {
  let made: { record: MaintenanceRecord; body: MaintenanceDraft } | undefined

  return {
    async create(draft: JobDraft) {
      const { parts, ...body } = draft
      const isRetry = !!made
      if (made) {
        const { id } = made.record
        const data = changesOf(made.body, body)
        if (Object.keys(data).length) await maintenanceRecordService.update({ id, data })
        made.body = body
      } else {
        const record = await maintenanceRecordService.create(withKeyOf(draft, body))
        made = { record, body }
      }
      if (isRetry || parts.length) await writeParts(made.record, parts)
      return made.record
    },

    async update({ id, data }: { id: string; data: Partial<JobDraft> }) {
      const { parts, ...body } = data
      const record = Object.keys(body).length
        ? await maintenanceRecordService.update({ id, data: body })
        : await maintenanceRecordService.get(id)
      if (parts) await writeParts(record, parts)
      return record
    },
  }
}
