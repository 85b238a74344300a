/*
 * Translates one rider between the wizard's numbers and the texts of the rider form, with a schema
 * that judges the texts in between. `toRiderFields` also fills the form for a new rider, from
 * defaults. `fromRiderFields` turns a required number it cannot read into 0, so it counts on
 * `riderSchema` having refused such a text first.
 */
import { z } from 'zod'
import { readTypedLap } from '@/client/features/sessions/parseLapTime'
import { readDecimal } from '@/client/ui/formats/decimalNumber'
import { formatLapTime, numberText } from '@/client/ui/formats/unitFormatters'
import type { RiderRow } from './wizardData'

export type RiderFields = {
  riderId: string
  riderNumber: string
  dryLap: string
  wetLap: string
  dryingLap: string
  stamina: string
  fuel: string
}

/**
 * A lap of 0 is shown as an empty field, just like a missing one.
 */
const lapText = (lapMs: number | undefined, locale: string) =>
  lapMs ? formatLapTime(lapMs, locale) : ''

export const toRiderFields = (row: RiderRow | undefined, locale: string): RiderFields => ({
  riderId: row?.riderId ?? '',
  riderNumber: row?.riderNumber ?? '',
  dryLap: lapText(row?.averageLapTimeMs, locale),
  wetLap: lapText(row?.wetLapTimeMs, locale),
  dryingLap: lapText(row?.dryingLapTimeMs, locale),
  stamina: String(row?.stintDurationMinutes ?? 60),
  fuel: numberText(row?.fuelConsumptionL100km ?? 12.5, locale, { least: 0, most: 2 }),
})

/** `row` has the previous values of members without a field. */
export const fromRiderFields = (fields: RiderFields, row?: RiderRow): RiderRow => ({
  riderId: fields.riderId,
  motorcycleId: row?.motorcycleId,
  riderNumber: fields.riderNumber.trim() || undefined,
  averageLapTimeMs: readTypedLap(fields.dryLap) ?? 0,
  wetLapTimeMs: readTypedLap(fields.wetLap) ?? undefined,
  dryingLapTimeMs: readTypedLap(fields.dryingLap) ?? undefined,
  stintDurationMinutes: Math.trunc(readDecimal(fields.stamina) ?? 0),
  fuelConsumptionL100km: readDecimal(fields.fuel) ?? 0,
})

/**
 * Matches texts made up only of spaces, zeros and separators, so both an empty field and
 * "0:00.000" count as no lap.
 */
const isNothing = (text: string) => /^[\s0:.,]*$/.test(text)

type Messages = Record<'rider' | 'lap' | 'lapFormat' | 'stamina' | 'fuel', string>

export function riderSchema(messages: Messages) {
  // No lap is accepted here, because the wet and drying laps are optional. The dry lap refuses it
  // in a further check with a message of its own.
  const lap = z
    .string()
    .refine((text) => isNothing(text) || readTypedLap(text) !== null, messages.lapFormat)
  // A stamina of at least 1 is still at least 1 after `fromRiderFields` cuts off the fraction,
  // which keeps the divisor in `raceEstimate` above 0.
  return z.object({
    riderId: z.string().min(1, messages.rider),
    riderNumber: z.string(),
    dryLap: lap.refine((text) => !isNothing(text), messages.lap),
    wetLap: lap,
    dryingLap: lap,
    stamina: z.string().refine((text) => readDecimal(text)! >= 1, messages.stamina),
    fuel: z.string().refine((text) => readDecimal(text)! > 0, messages.fuel),
  })
}
