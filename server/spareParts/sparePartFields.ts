import { z } from 'zod'
import { sparePartCategories, sparePartStatuses } from '@/contract/spareParts'

const text = z.string().trim().max(200, 'This text is too long').nullable()
const units = z.int('Quantities are whole numbers').max(1_000_000, 'This quantity is too high')
const day = z
  .union([z.iso.date(), z.iso.datetime({ offset: true })], 'Enter a date')
  .transform((date) => new Date(date).toISOString())
  .nullable()

export const sparePartDraft = z.object({
  name: z.string().trim().min(1, 'Name is required').max(200, 'This name is too long'),
  category: z.enum(sparePartCategories, 'Category is required'),
  quantity: units.min(0, 'Quantity must be non-negative'),
  minQuantity: units.min(1, 'Min quantity must be positive'),
  maxQuantity: units.min(1, 'Max quantity must be positive').nullable(),
  motorcycleId: z.uuid('Choose a motorcycle').nullable(),
  universalPart: z.boolean(),
  partNumber: text,
  manufacturer: text,
  subcategory: text,
  location: text,
  status: z.enum(sparePartStatuses, 'Choose a status'),
  unitCost: z.number().min(0, 'Unit cost must be non-negative').max(1e9).nullable(),
  currency: z.string().regex(/^[A-Z]{3}$/, 'A currency has three capital letters'),
  supplier: text,
  supplierPartNumber: text,
  purchaseDate: day,
  warrantyExpiry: day,
  notes: z.string().max(20_000, 'The notes are too long').nullable(),
})
