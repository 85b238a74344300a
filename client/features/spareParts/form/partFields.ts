/*
 * Translates between a stored part and the form, whose inputs hold mostly text. toFields fills the
 * form, the schema judges what was typed, and toDraft turns it into the values to save. Schema and
 * toDraft read numbers with the same helpers, so a text means the same number in both. toDraft
 * reports no errors itself and relies on the schema for that.
 */
import type { TFunction } from 'i18next'
import { z } from 'zod'
import { dayText } from '@/client/ui/formats/calendarDay'
import { decimalText, readDecimal, withoutGrouping } from '@/client/ui/formats/decimalNumber'
import {
  type NewSparePart,
  type SparePart,
  sparePartCategories,
  type SparePartStatus,
} from '@/contract/spareParts'
import { stockStatuses } from '../stockStatuses'

/**
 * The type follows toFields, but a new field also has to be added by hand to stepFields, the
 * schema and toDraft.
 */
export type PartFields = ReturnType<typeof toFields>

/** The fields to validate in each step. */
export const stepFields = [
  ['name', 'category', 'quantity', 'minQuantity', 'motorcycleId', 'universalPart'],
  ['partNumber', 'manufacturer', 'subcategory', 'maxQuantity', 'location', 'status'],
  ['unitCost', 'supplier', 'supplierPartNumber', 'purchaseDate', 'warrantyExpiry', 'notes'],
] satisfies (keyof PartFields)[][]

/**
 * The comparison by some accepts any SparePartStatus, including those outside the narrower list
 * stockStatuses.
 */
const onOffer = (status: SparePartStatus) => stockStatuses.some((known) => known === status)

/** A status that only the server sets is left empty, so that the user selects another. */
const statusIn = ({ status }: SparePart): SparePartStatus | '' => (onOffer(status) ? status : '')

/**
 * Null and missing values become empty text, since the inputs need a string. The currency argument
 * counts only if the part has none. A new part starts with quantity 1, minimum 1 and AVAILABLE,
 * which is consistent because 1 is not below 1.
 */
export function toFields(part: SparePart | undefined, currency: string) {
  return {
    name: part?.name ?? '',
    category: part?.category ?? ('OTHER' as const),
    quantity: String(part?.quantity ?? 1),
    minQuantity: String(part?.minQuantity ?? 1),
    motorcycleId: part?.motorcycleId ?? '',
    universalPart: part?.universalPart ?? false,
    partNumber: part?.partNumber ?? '',
    manufacturer: part?.manufacturer ?? '',
    subcategory: part?.subcategory ?? '',
    maxQuantity: decimalText(part?.maxQuantity),
    location: part?.location ?? '',
    status: part ? statusIn(part) : ('AVAILABLE' as const),
    unitCost: decimalText(part?.unitCost),
    currency: part?.currency ?? currency,
    supplier: part?.supplier ?? '',
    supplierPartNumber: part?.supplierPartNumber ?? '',
    purchaseDate: dayText(part?.purchaseDate),
    warrantyExpiry: dayText(part?.warrantyExpiry),
    notes: part?.notes ?? '',
  }
}

/**
 * Blank text becomes null, so a field with only spaces is stored as having no value.
 */
const text = (typed: string) => typed.trim() || null
/** Dates without a time are stored as midnight UTC, the same day in every time zone. */
const midnight = (day: string) => (day ? `${day}T00:00:00.000Z` : null)

/** "Available" is the default, so the status is then derived from the quantity. */
function statusFor({ status }: PartFields, quantity: number, minQuantity: number) {
  // A status other than AVAILABLE is the user's decision and stays whatever the quantity: ORDERED
  // with 0 pieces remains ORDERED. The empty choice becomes undefined, which the schema prevents
  // from being saved.
  if (status !== 'AVAILABLE') return status || undefined
  // Zero has to be tested first, because 0 is also below a minimum of 1 and would otherwise give
  // LOW_STOCK. With a minimum of 4, a quantity of 2 is LOW_STOCK and 4 is still AVAILABLE.
  return quantity === 0 ? 'OUT_OF_STOCK' : quantity < minQuantity ? 'LOW_STOCK' : status
}

/** An empty quantity is saved as 0. */
export function toDraft(fields: PartFields): NewSparePart {
  // Both numbers are read before the object is built, because the status depends on them as well.
  const quantity = readDecimal(fields.quantity) ?? 0
  const minQuantity = readDecimal(fields.minQuantity) ?? 0
  return {
    name: fields.name.trim(),
    category: fields.category,
    quantity,
    minQuantity,
    motorcycleId: fields.motorcycleId || null,
    universalPart: fields.universalPart,
    partNumber: text(fields.partNumber),
    manufacturer: text(fields.manufacturer),
    subcategory: text(fields.subcategory),
    maxQuantity: readDecimal(fields.maxQuantity) ?? null,
    location: text(fields.location),
    status: statusFor(fields, quantity, minQuantity),
    unitCost: readDecimal(withoutGrouping(fields.unitCost)) ?? null,
    currency: fields.currency,
    supplier: text(fields.supplier),
    supplierPartNumber: text(fields.supplierPartNumber),
    purchaseDate: midnight(fields.purchaseDate),
    warrantyExpiry: midnight(fields.warrantyExpiry),
    notes: text(fields.notes),
  }
}

/** If several checks fail, the field shows the first error. */
const wholeNumber = (
  least: number,
  isOptional: boolean,
  messages: [whole: string, least: string],
) =>
  z
    .string()
    .refine((typed) => Number.isInteger(readDecimal(typed) ?? 0), messages[0])
    .refine((typed) => {
      // An empty optional field passes; an empty required one counts as 0, which is enough for a
      // least value of 0 but not of 1. The negated comparison lets NaN through, so text that is no
      // number is reported by the first check alone.
      const value = readDecimal(typed)
      return (value === undefined && isOptional) || !((value ?? 0) < least)
    }, messages[1])

/**
 * A function rather than a constant, because the messages need the translation of the current
 * language. The unit cost loses its grouping before it is read, exactly as in toDraft.
 */
export const sparePartFormSchema = (t: TFunction<'spare-parts'>) =>
  z.object({
    name: z.string().trim().min(1, t('form.validation.nameRequired', 'Name is required')),
    category: z.enum(sparePartCategories),
    quantity: wholeNumber(0, false, [
      t('form.validation.quantityWhole', 'Quantity must be an integer'),
      t('form.validation.quantityMin', 'Quantity must be non-negative'),
    ]),
    minQuantity: wholeNumber(1, false, [
      t('form.validation.minWhole', 'Min quantity must be an integer'),
      t('form.validation.minQuantityMin', 'Min quantity must be positive'),
    ]),
    motorcycleId: z.string(),
    universalPart: z.boolean(),
    partNumber: z.string(),
    manufacturer: z.string(),
    subcategory: z.string(),
    maxQuantity: wholeNumber(1, true, [
      t('form.validation.maxWhole', 'Max quantity must be an integer'),
      t('form.validation.maxPositive', 'Max quantity must be positive'),
    ]),
    location: z.string(),
    status: z.enum(stockStatuses, t('form.validation.status', 'Choose a status')),
    unitCost: z
      .string()
      .refine(
        (typed) => (readDecimal(withoutGrouping(typed)) ?? 0) >= 0,
        t('form.validation.unitCostMin', 'Unit cost must be non-negative'),
      ),
    currency: z.string(),
    supplier: z.string(),
    supplierPartNumber: z.string(),
    purchaseDate: dayField(t),
    warrantyExpiry: dayField(t),
    notes: z.string(),
  })

/**
 * Both dates are optional, so empty text passes. The constant may stand below the schema because
 * it is read when sparePartFormSchema is called, after the module has loaded.
 */
const dayField = (t: TFunction<'spare-parts'>) =>
  z
    .string()
    .refine(
      (day) => !day || !Number.isNaN(Date.parse(day)),
      t('form.validation.date', 'Invalid date'),
    )
