/*
 * Translates between a stored motorcycle and the texts of its form. `toFields` converts the
 * odometer from kilometres to the user's unit and rounds it; `toDraft` parses the texts and
 * converts back to kilometres. Because of the rounding, a round trip can change the number, so
 * look for edits by comparing two drafts, not a draft with the stored record. `motorcycleSchema`
 * checks the texts with the same parsers but leaves them as texts.
 */
import { z } from 'zod'
import { decimalText, readDecimal, withoutGrouping } from '@/client/ui/formats/decimalNumber'
import { convertDistance, parseDistanceInput } from '@/client/ui/formats/unitFormatters'
import type { Motorcycle, MotorcycleDraft } from '@/contract/motorcycles'
import { type DistanceUnit, distanceUnits } from '@/contract/settings'

/** Parts with the default value "stock". */
export const fittedParts = [
  'brakeCalipers',
  'brakePads',
  'chain',
  'ecu',
  'exhaustSystem',
  'throttle',
] as const
/**
 * These read as "stock" too when they are empty, through `partsOf`.
 */
export const suspensionParts = [
  'frontSuspensionMake',
  'frontSuspensionModel',
  'rearSuspensionMake',
  'rearSuspensionModel',
] as const

/**
 * Derived from the two lists, so a name added there also becomes a form field; the schema below
 * has to be extended by hand.
 */
type Part = (typeof fittedParts)[number] | (typeof suspensionParts)[number]

const parts = [...fittedParts, ...suspensionParts]

/**
 * Uses `||` rather than `??`, so that an empty text becomes "stock" as well as a missing one.
 */
const partsOf = (motorcycle: Partial<Record<Part, string>> | undefined) =>
  Object.fromEntries(parts.map((part) => [part, motorcycle?.[part] || 'stock'])) as Record<
    Part,
    string
  > // has a member for every part

/** Numbers are strings, as typed. */
export type MotorcycleFields = ReturnType<typeof toFields>

/** Default interval between oil changes. */
const usualInterval: Record<DistanceUnit, number> = { km: 5000, mi: 3000 }

/**
 * Without a motorcycle this gives the fields of a blank form, with "stock" parts and the usual
 * interval of the unit: 5000 for km, 3000 for mi.
 */
export function toFields(motorcycle: Motorcycle | undefined, unit: DistanceUnit) {
  const { odometer } = motorcycle ?? {}
  // Testing the type keeps an odometer of 0, which a check for truth would lose.
  const inUnit = typeof odometer === 'number' ? convertDistance(odometer, 'km', unit) : undefined
  return {
    oil_change_interval: String(motorcycle?.oil_change_interval ?? usualInterval[unit]),
    oil_change_unit: motorcycle?.oil_change_unit ?? unit,
    nickname: motorcycle?.nickname ?? '',
    bikeMake: motorcycle?.bikeMake ?? '',
    bikeModel: motorcycle?.bikeModel ?? '',
    productionYear: decimalText(motorcycle?.productionYear),
    variant: motorcycle?.variant ?? '',
    odometer: decimalText(inUnit, unit === 'mi' ? 1 : 0),
    notes: motorcycle?.notes ?? '',
    ...partsOf(motorcycle),
  }
}

/** An empty odometer or year becomes null. */
export const toDraft = (
  { odometer, productionYear, oil_change_interval, ...texts }: MotorcycleFields,
  unit: DistanceUnit,
): MotorcycleDraft => ({
  ...texts,
  productionYear: readWhole(productionYear) ?? null,
  oil_change_interval: readWhole(oil_change_interval),
  odometer: parseDistanceInput(withoutGrouping(odometer), unit),
})

/** Parses a distance in the field's unit. */
export const readReading = (text: string) => readDecimal(withoutGrouping(text))

/** Parses an integer; decimals are cut off. */
export function readWhole(text: string) {
  // Empty text stays undefined, so that callers can choose their own default, while unreadable
  // text stays NaN through `Math.trunc`.
  const number = readReading(text)
  return number === undefined ? undefined : Math.trunc(number)
}

type Messages = Record<'make' | 'model' | 'whole' | 'unit' | 'odometer', string>

/**
 * The defaults decide whether a number may be left empty: a missing interval counts as 0 and
 * fails, a missing year counts as 1 and passes, and so does a missing odometer, as 0. Unreadable
 * text gives NaN, which fails every comparison. An interval of 2.5 passes, since it is read as 2.
 */
export const motorcycleSchema = (messages: Messages) =>
  z.object({
    bikeMake: z.string().min(1, messages.make),
    bikeModel: z.string().min(1, messages.model),
    oil_change_interval: z.string().refine((text) => (readWhole(text) ?? 0) > 0, messages.whole),
    oil_change_unit: z.enum(distanceUnits, messages.unit),
    productionYear: z.string().refine((text) => (readWhole(text) ?? 1) > 0, messages.whole),
    odometer: z.string().refine((text) => (readReading(text) ?? 0) >= 0, messages.odometer),
    nickname: z.string(),
    variant: z.string(),
    notes: z.string(),
    brakeCalipers: z.string(),
    brakePads: z.string(),
    chain: z.string(),
    ecu: z.string(),
    exhaustSystem: z.string(),
    throttle: z.string(),
    frontSuspensionMake: z.string(),
    frontSuspensionModel: z.string(),
    rearSuspensionMake: z.string(),
    rearSuspensionModel: z.string(),
  })
