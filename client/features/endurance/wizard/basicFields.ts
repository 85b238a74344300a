/*
 * Converts the basic data of a race between the wizard's values and the texts of a form, and
 * checks those texts. `toBasicFields` fills the form, `basicSchema` judges what was typed, and
 * `fromBasicFields` turns it back into numbers. That last step relies on the schema having passed,
 * because it asserts that the tank is readable. Both directions send the tank through
 * `fittingTank`, so it follows the race class.
 */
import { z } from 'zod'
import { decimalText, isDecimalOrEmpty, readDecimal } from '@/client/ui/formats/decimalNumber'
import { numberText } from '@/client/ui/formats/unitFormatters'
import { type RaceClass, raceClasses, raceClassNames } from '@/contract/strategyConfig'
import type { RaceTrack } from '@/client/features/teams/useRaceTracks'
import type { EnduranceWizardData } from './wizardData'

export type BasicFields = {
  raceName: string
  trackId: string
  trackLengthKm: string
  raceDate: string
  raceDurationMinutes: string
  raceClass: RaceClass
  tankLiters: string
  marginLaps: string
  notes: string
}

/**
 * Three decimals of a kilometre keep whole metres.
 */
const kmText = (km: number, locale: string) => numberText(km, locale, { least: 0, most: 3 })

/** The length in the track's record, if there is one; it has priority over a typed one. */
export const lengthOf = (trackId: string, tracks: RaceTrack[], locale: string) => {
  const metres = tracks.find(({ id }) => id === trackId)?.length
  // A missing length and a length of 0 both give undefined, so the caller falls back to its own
  // value. 5403 metres become 5.403 km.
  return metres ? kmText(metres / 1000, locale) : undefined
}

/** Limits the tank to the maximum of the race class, which is also the default. */
export function fittingTank(text: string, raceClass: RaceClass) {
  const { tankLiters } = raceClasses[raceClass]
  // A text without a number counts as 0 and so gives the maximum. A negative number passes through
  // unchanged; the schema refuses it.
  const typed = readDecimal(text) ?? 0
  return typed > tankLiters || typed === 0 ? String(tankLiters) : text
}

export const toBasicFields = (
  { strategy, ...race }: EnduranceWizardData,
  tracks: RaceTrack[],
  locale: string,
): BasicFields => ({
  raceName: race.raceName,
  trackId: race.trackId,
  trackLengthKm:
    lengthOf(race.trackId, tracks, locale) ??
    (race.trackLengthKm ? kmText(race.trackLengthKm, locale) : ''),
  raceDate: race.raceDate,
  raceDurationMinutes: String(race.raceDurationMinutes),
  raceClass: strategy.raceClass,
  tankLiters: fittingTank(decimalText(strategy.fuelTankCapacityLiters), strategy.raceClass),
  marginLaps: String(strategy.fuelSafetyMarginLaps),
  notes: strategy.notes,
})

/**
 * Members of the strategy that have no field here are carried over. An empty safety margin becomes
 * 0, and 2.9 laps become 2.
 */
export const fromBasicFields = (
  fields: BasicFields,
  { strategy }: Pick<EnduranceWizardData, 'strategy'>,
) => ({
  raceName: fields.raceName,
  trackId: fields.trackId,
  trackLengthKm: readDecimal(fields.trackLengthKm) ?? 0,
  raceDate: fields.raceDate,
  raceDurationMinutes: Number(fields.raceDurationMinutes),
  strategy: {
    ...strategy,
    raceClass: fields.raceClass,
    fuelTankCapacityLiters: readDecimal(fittingTank(fields.tankLiters, fields.raceClass))!, // validated by the schema
    fuelSafetyMarginLaps: Math.trunc(readDecimal(fields.marginLaps) ?? 0),
    notes: fields.notes,
  },
})

type Messages = Record<'name' | 'track' | 'date' | 'length' | 'number', string>

export const basicSchema = (messages: Messages) => {
  // The second check refuses only numbers below 0: without a number the comparison is false, so an
  // empty text passes it.
  const figure = z
    .string()
    .refine(isDecimalOrEmpty, messages.number)
    .refine((text) => !(readDecimal(text)! < 0), messages.number)
  // The length has to compare as greater than 0, so here an empty text fails.
  return z.object({
    raceName: z.string().refine((text) => text.trim() !== '', messages.name),
    trackId: z.string().min(1, messages.track),
    trackLengthKm: z.string().refine((text) => readDecimal(text)! > 0, messages.length),
    raceDate: z.string().refine((text) => !Number.isNaN(Date.parse(text)), messages.date),
    raceDurationMinutes: z.string(),
    raceClass: z.enum(raceClassNames),
    tankLiters: figure,
    marginLaps: figure,
    notes: z.string(),
  })
}
