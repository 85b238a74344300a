import { z } from 'zod'
import { readDecimal } from '@/client/ui/formats/decimalNumber'
import type { Setup, SetupDraft, SetupExtendedData } from '@/contract/setups'

/** Integer fields with their units. */
export const wholeUnits = {
  frontCompression: 'clicks',
  frontRebound: 'clicks',
  frontSpring: 'nm',
  rearCompression: 'clicks',
  rearRebound: 'clicks',
  rearSpring: 'nm',
  sprocketFront: 'teeth',
  sprocketRear: 'teeth',
} as const

export type WholeField = keyof typeof wholeUnits

const wholeFields = Object.keys(wholeUnits) as WholeField[] // TypeScript types the keys as string

/** Builds an object with a member for every integer field. */
const each = <Value>(value: (name: WholeField) => Value) =>
  Object.fromEntries(wholeFields.map((name) => [name, value(name)])) as Record<WholeField, Value> // has a member for every field

/**
 * Numbers are strings, as typed. `extendedData` is taken from the record, including unknown
 * members.
 */
export type SetupFields = {
  name: string
  motorcycleId: string
  notes: string
  extendedData: SetupExtendedData
} & Record<WholeField, string>

export const toFields = (setup: Setup | undefined): SetupFields => ({
  name: setup?.name ?? '',
  motorcycleId: setup?.motorcycleId ?? '',
  notes: setup?.notes ?? '',
  extendedData: setup?.extendedData ?? {},
  ...each((name) => String(setup?.[name] ?? 0)),
})

/** An empty field gives 0, an invalid number NaN. */
const readWhole = (text: string) => readDecimal(text) ?? 0

/** Extended data always has four groups; empty fields are removed from them. */
function typedData(data: SetupExtendedData): SetupExtendedData {
  const typed: SetupExtendedData = JSON.parse(
    JSON.stringify(data, (_name, value: unknown) => (value === '' ? undefined : value)),
  )
  return {
    ...typed,
    suspension: { front: {}, rear: {}, ...typed.suspension },
    geometry: typed.geometry ?? {},
    misc: typed.misc ?? {},
  }
}

export const toDraft = (fields: SetupFields): SetupDraft => ({
  name: fields.name,
  motorcycleId: fields.motorcycleId || null,
  notes: fields.notes || null,
  extendedData: typedData(fields.extendedData),
  ...each((name) => readWhole(fields[name])),
})

const idOrNothing = /^([\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12})?$/i

type Messages = Record<'name' | 'motorcycle' | 'whole', string>

export const setupSchema = (messages: Messages, needsMotorcycle = false) =>
  z.object({
    name: z.string().trim().min(1, messages.name),
    motorcycleId: z
      .string()
      .regex(idOrNothing, messages.motorcycle)
      .min(needsMotorcycle ? 1 : 0, messages.motorcycle),
    notes: z.string(),
    extendedData: z.custom<SetupExtendedData>(), // free text, and unknown members must be kept
    ...each(() =>
      z.string().refine((text) => Number.isInteger(readWhole(text)), { error: messages.whole }),
    ),
  })
