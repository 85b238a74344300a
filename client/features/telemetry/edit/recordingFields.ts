/*
 * Translates between a stored recording and the text fields of its edit form, and validates what
 * is typed. The table of limits drives everything numeric: types, conversions and schema are built
 * from its keys. Stored values are in bar, °C and percent, the fields in the user's units, so all
 * three exported functions need the same units. Drafts do not check ranges; that is the schema's
 * task.
 */
import { z } from 'zod'
import { decimalText, readDecimal } from '@/client/ui/formats/decimalNumber'
import { convertPressure, convertTemperature } from '@/contract/units'
import type { UserSettings } from '@/contract/settings'
import type { TelemetryDraft, TelemetrySession } from '@/contract/telemetry'

/** Number fields with their valid range, in stored units: bar, °C and percent. */
export const limits = {
  tirePressureFrontIn: [0, 5],
  tirePressureFrontOut: [0, 5],
  tirePressureRearIn: [0, 5],
  tirePressureRearOut: [0, 5],
  airTemperature: [-20, 60],
  trackTemperature: [-20, 80],
  humidity: [0, 100],
} as const satisfies Partial<Record<keyof TelemetryDraft, readonly [number, number]>>

/**
 * Derived from the table, so a field added there also joins the form's types, both conversions and
 * the schema.
 */
export type NumberField = keyof typeof limits
const numberFields = Object.keys(limits) as NumberField[] // TypeScript types the keys as string

/**
 * Builds an object with one member per number field. Object.fromEntries forgets the key names, so
 * the cast restores them.
 */
const each = <Value>(make: (field: NumberField) => Value) =>
  Object.fromEntries(numberFields.map((field) => [field, make(field)])) as Record<
    NumberField,
    Value
  > // has a member for every field

/**
 * Numbers stay text while they are edited, so half-typed input survives.
 */
export type RecordingFields = Record<
  NumberField | 'setupId' | 'frontTireId' | 'rearTireId' | 'notes',
  string
> & { conditions: 'dry' | 'wet' }

export type Units = Pick<UserSettings, 'pressureUnit' | 'temperatureUnit'>

/** Converts a stored value to the user's unit. */
function shown(field: NumberField, value: number, { pressureUnit, temperatureUnit }: Units) {
  if (field.startsWith('tirePressure')) return convertPressure(value, 'bar', pressureUnit)
  // Whatever is neither a pressure nor humidity counts as a temperature, here and in `stored`. A
  // new number field of another kind needs its own case in both.
  return field === 'humidity' ? value : convertTemperature(value, 'C', temperatureUnit)
}

/**
 * The inverse of `shown`: 34 psi become about 2.344 bar, and 32 °F become 0 °C.
 */
function stored(field: NumberField, value: number, { pressureUnit, temperatureUnit }: Units) {
  if (field.startsWith('tirePressure')) return convertPressure(value, pressureUnit, 'bar')
  return field === 'humidity' ? value : convertTemperature(value, temperatureUnit, 'C')
}

export const toFields = (session: TelemetrySession, units: Units): RecordingFields => ({
  setupId: session.setupId ?? '',
  frontTireId: session.frontTireId ?? '',
  rearTireId: session.rearTireId ?? '',
  conditions: session.isWet ? 'wet' : 'dry',
  notes: session.notes ?? '',
  ...each((field) => {
    // The type test sorts out missing values but keeps 0, so 0 °C is shown as 32 in °F.
    const value = session[field]
    return decimalText(typeof value === 'number' ? shown(field, value, units) : null)
  }),
})

export const toDraft = (fields: RecordingFields, units: Units): TelemetryDraft => ({
  setupId: fields.setupId || null,
  frontTireId: fields.frontTireId || null,
  rearTireId: fields.rearTireId || null,
  isWet: fields.conditions === 'wet',
  notes: fields.notes.trim() || null,
  ...each((field) => {
    // Undefined stands for a blank field and is sent as null, which clears the stored value. A
    // typed 0 is kept and converted.
    const typed = readDecimal(fields[field])
    return typed === undefined ? null : stored(field, typed, units)
  }),
})

/** `message` returns the error for a value out of range. */
export function recordingSchema(message: (least: number, most: number) => string, units: Units) {
  const numbers = each((field) => {
    // The limits are converted and rounded before they are used, so the check and the message
    // agree: 5 bar are about 72.5 psi and become 73, and -20 to 60 °C become -4 to 140 °F.
    const [least, most] = limits[field].map((limit) => Math.round(shown(field, limit, units)))
    return z.string().refine(
      (typed) => {
        const value = readDecimal(typed)
        // Blank fields pass, as none of the numbers is required. Both limits are inclusive. NaN
        // fails both comparisons, so text that is no number gets the range message too.
        return value === undefined || (value >= least! && value <= most!)
      },
      message(least!, most!),
    )
  })
  return z.object({
    setupId: z.string(),
    frontTireId: z.string(),
    rearTireId: z.string(),
    conditions: z.enum(['dry', 'wet']),
    notes: z.string(),
    ...numbers,
  })
}
