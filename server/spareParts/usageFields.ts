/*
 * Validates what callers send about used spare parts. `usageDraft` holds the rules for each field,
 * and the other schemas pick from it or loosen it, so a changed rule there reaches single uses and
 * the parts listed in a job alike. Its keys also give `usageStore` its column names.
 */
import { z } from 'zod'
import { longestNotes } from '@/contract/lengths'
import { message } from '../lib/checked'
import { day } from '../lib/moment'
import { sharedTexts } from '../lib/sharedTexts'
import { maintenanceDraft } from '../maintenance/maintenanceFields'
import { texts } from './texts'

/**
 * Trimming comes before the length check, so surrounding spaces do not count towards the limit.
 */
const text = z.string().trim().max(longestNotes, message(sharedTexts.textTooLong)).nullable()
const amount = z.number().min(0, message(sharedTexts.enter0OrMore)).max(1e9).nullable()

export const usageDraft = z.object({
  sparePartId: z.uuid(message(texts.choosePart)),
  quantity: z.int(message(texts.wholeQuantities)).min(1, message(texts.quantityAbove0)),
  usedAt: day(message(texts.invalidDate)).transform((date) => new Date(date).toISOString()),
  useOwnInventory: z.boolean(),
  reason: text,
  notes: text,
  performedBy: text,
  cost: amount,
  billablePrice: amount,
  serviceCost: amount,
  maintenanceRecordId: z.uuid().nullable(),
  createMaintenanceRecord: z.boolean(),
  maintenanceData: maintenanceDraft.pick({
    motorcycleId: true,
    type: true,
    date: true,
    description: true,
    odometer: true,
    serviceProvider: true,
  }),
})

/**
 * Counts the keys of the record, including those whose value is null.
 */
const mostParts = 200

/** The keys are the ids of the recorded uses. */
export const jobParts = z
  .record(
    z.uuid(),
    usageDraft
      .pick({ quantity: true, useOwnInventory: true, cost: true, billablePrice: true })
      .extend({ sparePartId: usageDraft.shape.sparePartId.nullable() })
      .partial()
      .nullable(),
  )
  .refine((parts) => Object.keys(parts).length <= mostParts, message(texts.tooManyParts(mostParts)))

/**
 * Only the part, the quantity and the day must be given. Without `createMaintenanceRecord` both
 * refinements pass; with it, `maintenanceData` must be present and `maintenanceRecordId` empty, so
 * a use never names both a new and an existing record.
 */
export const newUsage = usageDraft
  .partial()
  .required({ sparePartId: true, quantity: true, usedAt: true })
  .refine(
    ({ createMaintenanceRecord, maintenanceData }) => !createMaintenanceRecord || maintenanceData,
    message(texts.maintenanceNeedsMotorcycle),
  )
  .refine(
    ({ createMaintenanceRecord, maintenanceRecordId }) =>
      !createMaintenanceRecord || !maintenanceRecordId,
    message(texts.existingOrNewMaintenance),
  )
