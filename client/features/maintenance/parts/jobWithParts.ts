import { Refused } from '@/client/api/call'
import { sparePartsService } from '@/client/features/spareParts/sparePartsService'
import { changesOf } from '@/client/ui/forms/changesOf'
import type { MaintenanceDraft, MaintenanceRecord, SparePartUsage } from '@/contract/maintenance'
import type { NewSparePartUsage } from '@/contract/spareParts'
import { maintenanceRecordService } from '../maintenanceRecordService'
import { toStored, type UsageStep, usageSteps, type WantedPart } from './partEntries'

export type JobDraft = MaintenanceDraft & { parts: WantedPart[] }

type Addition = { part: WantedPart; body: NewSparePartUsage }

/** Writes the parts of one form, and knows what is stored of them: another try goes on from there. */
function partsWriter(opened: SparePartUsage[]) {
  const stored = toStored(opened)
  const unanswered = new Map<string, Addition>()

  async function add(key: string, addition: Addition) {
    unanswered.set(key, addition)
    try {
      const { id } = await sparePartsService.recordUsage(addition.body)
      stored.set(key, { id, part: addition.part })
    } catch (error) {
      if (!(error instanceof Refused)) throw error // it may be stored all the same
      unanswered.delete(key)
      throw error
    }
    unanswered.delete(key)
  }

  async function take(step: UsageStep, { id, date }: MaintenanceRecord) {
    if ('remove' in step) {
      await sparePartsService.deleteUsage(step.remove)
      stored.delete(step.key)
    } else if ('change' in step) {
      const { quantity, cost, billablePrice = null } = step.part // an emptied price is none
      const data = { quantity, cost, billablePrice }
      await sparePartsService.changeUsage({ id: step.change, data })
      stored.set(step.key, { id: step.change, part: step.part })
    } else {
      const { usageId: _none, ...use } = step.add
      const body = { ...use, maintenanceRecordId: id, usedAt: date }
      await add(step.key, { part: step.add, body })
    }
  }

  return async (record: MaintenanceRecord, wanted: WantedPart[]) => {
    for (const [key, addition] of unanswered)
      await add(key, addition).catch((error: unknown) => {
        if (!(error instanceof Refused)) throw error
      })
    for (const step of usageSteps(stored, wanted)) await take(step, record)
  }
}

/**
 * Stores a job and then the parts it took, and stops at the first that is refused. Pressed again, it
 * goes on where it stopped: what was made is changed, not made twice.
 */
export function jobWithParts(opened: SparePartUsage[] = []) {
  const writeParts = partsWriter(opened)
  let made: { record: MaintenanceRecord; body: MaintenanceDraft } | undefined

  return {
    async create(draft: JobDraft) {
      const { parts, ...body } = draft
      if (made) {
        const { id } = made.record
        const data = changesOf(made.body, body)
        if (Object.keys(data).length)
          made = { record: await maintenanceRecordService.update({ id, data }), body }
      } else {
        const record = await maintenanceRecordService.create(body)
        made = { record, body }
      }
      await writeParts(made.record, parts)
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
