import { z } from 'zod'
import { readDecimal } from '@/client/ui/decimalNumber'
import type { Setup, SetupDraft, SetupExtendedData } from '@/contract/setups'

/** Whole numbers, each with the name of its unit. */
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

const wholeFields = Object.keys(wholeUnits) as WholeField[] // Object.keys knows only texts

/** For each whole number of a sheet, what `value` makes of it. */
const each = <Value>(value: (name: WholeField) => Value) =>
  Object.fromEntries(wholeFields.map((name) => [name, value(name)])) as Record<WholeField, Value> // one each

/** Numbers are typed as text; the extended data is the record's own, unknown names included. */
export type SetupFields = {
  name: string
  motorcycleId: string
  notes: string
  extendedData: SetupExtendedData
} & Record<WholeField, string>

const noData = (): SetupExtendedData => ({
  suspension: { front: {}, rear: {} },
  geometry: {},
  misc: {},
})

export const toFields = (setup: Setup | undefined): SetupFields => ({
  name: setup?.name ?? '',
  motorcycleId: setup?.motorcycleId ?? '',
  notes: setup?.notes ?? '',
  extendedData: setup ? (setup.extendedData ?? {}) : noData(),
  ...each((name) => String(setup?.[name] ?? 0)),
})

/** An empty field is 0; what is no number is NaN. */
const readWhole = (text: string) => readDecimal(text) ?? 0

/** Extended data that nobody touched goes back as it was stored, also when there was none. */
export const toDraft = (
  fields: SetupFields,
  setup: Setup | undefined,
  isDataTyped: boolean,
): SetupDraft => ({
  name: fields.name,
  motorcycleId: fields.motorcycleId || null,
  notes: fields.notes || null,
  extendedData: setup && !isDataTyped ? (setup.extendedData ?? null) : fields.extendedData,
  ...each((name) => readWhole(fields[name])),
})

const idOrNothing = /^([\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12})?$/i

type Messages = Record<'name' | 'motorcycle' | 'whole', string>

export const setupSchema = (messages: Messages) =>
  z.object({
    name: z.string().min(1, messages.name),
    motorcycleId: z.string().regex(idOrNothing, messages.motorcycle),
    notes: z.string(),
    extendedData: z.custom<SetupExtendedData>(), // free text, of which nothing may get lost
    ...each(() =>
      z.string().refine((text) => Number.isInteger(readWhole(text)), { error: messages.whole }),
    ),
  })
