/*
 * Validation rules for the editable fields of a spare part. The routes check request bodies
 * against a partial form of the object, and the store takes its column list from the object's
 * keys, so a key added here is also read and written as a column of `sparePart`.
 */
import { z } from 'zod'
import { longestNotes } from '@/contract/lengths'
import { sparePartCategories, sparePartStatuses } from '@/contract/spareParts'
import { message } from '../lib/checked'
import { day } from '../lib/moment'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

const text = z.string().trim().max(200, message(sharedTexts.textTooLong)).nullable()
/**
 * Shared upper limit; the fields add their own lower one. Stock may be 0, the two thresholds start
 * at 1.
 */
const units = z.int(message(texts.wholeQuantities)).max(1_000_000, message(texts.quantityTooHigh))
/**
 * `nullable` stands outside the transform, so null is kept: `new Date(null)` would give 1 January
 * 1970.
 */
const date = day(message(sharedTexts.enterDate))
  .transform((text) => new Date(text).toISOString())
  .nullable()

export const sparePartDraft = z.object({
  name: z
    .string()
    .trim()
    .min(1, message(texts.nameRequired))
    .max(200, message(texts.partNameTooLong)),
  category: z.enum(sparePartCategories, message(texts.categoryRequired)),
  quantity: units.min(0, message(texts.quantityNegative)),
  minQuantity: units.min(1, message(texts.minQuantityAbove0)),
  maxQuantity: units.min(1, message(texts.maxQuantityAbove0)).nullable(),
  motorcycleId: z.uuid(message(sharedTexts.chooseMotorcycle)).nullable(),
  universalPart: z.boolean(),
  partNumber: text,
  manufacturer: text,
  subcategory: text,
  location: text,
  status: z.enum(sparePartStatuses, message(texts.chooseStatus)),
  unitCost: z.number().min(0, message(texts.unitCostNegative)).max(1e9).nullable(),
  currency: z.string().regex(/^[A-Z]{3}$/, message(sharedTexts.currencyCode)),
  supplier: text,
  supplierPartNumber: text,
  purchaseDate: date,
  warrantyExpiry: date,
  notes: z.string().max(longestNotes, message(sharedTexts.notesTooLong)).nullable(),
})
