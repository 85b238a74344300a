/*
 * Checks the wizard's fields step by step and turns them into the draft to save. Unlike `toDraft`
 * alone, it trims the texts and leaves out what is empty.
 */
import type { MotorcycleDraft } from '@/contract/motorcycles'
import type { DistanceUnit } from '@/contract/settings'
import {
  fittedParts,
  type MotorcycleFields,
  readReading,
  readWhole,
  suspensionParts,
  toDraft,
} from './motorcycleFields'

/** Validates a step and returns the first error. */
export function faultIn(step: number, fields: MotorcycleFields) {
  if (step === 0 && !fields.bikeMake.trim()) return 'make'
  if (step === 0 && !fields.bikeModel.trim()) return 'model'
  // An empty year is allowed: it reads as undefined, not NaN.
  if (step === 0 && Number.isNaN(readWhole(fields.productionYear))) return 'year'
  if (step === 1 && Number.isNaN(readReading(fields.odometer))) return 'odometer'
  // Written as "not above 0", so that NaN fails too; `<= 0` would let it through.
  if (step === 1 && !((readWhole(fields.oil_change_interval) ?? 0) > 0)) return 'interval'
  return undefined
}

/** Trims texts and leaves out empty ones; empty parts are saved as "stock". */
export function toWizardDraft(fields: MotorcycleFields, unit: DistanceUnit): MotorcycleDraft {
  // These five may be empty, so they are taken out here and put back below only if filled. An
  // odometer of 0 is kept, a year of 0 is not.
  const { nickname, variant, notes, productionYear, odometer, ...draft } = toDraft(fields, unit)
  // Replaces the parts in `draft`, which are still as typed.
  const parts = [...fittedParts, ...suspensionParts].map((part) => [
    part,
    fields[part].trim() || 'stock',
  ])
  const texts = Object.entries({ nickname, variant, notes }).flatMap(([name, text]) =>
    text?.trim() ? [[name, text.trim()]] : [],
  )
  return {
    ...draft,
    bikeMake: fields.bikeMake.trim(),
    bikeModel: fields.bikeModel.trim(),
    ...(productionYear && { productionYear }),
    ...(typeof odometer === 'number' && { odometer }),
    ...Object.fromEntries([...parts, ...texts]),
  }
}
