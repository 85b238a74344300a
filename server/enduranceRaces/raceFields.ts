/*
 * Holds the zod schemas that check what is entered for races, race riders, driven stints and pit
 * stops. The full drafts come first; the forms for forgotten entries, corrections, starts and
 * results are derived from them, so a limit changed in a draft reaches these too. The order of
 * partial and extend matters: partial makes every field optional, and extend afterwards puts back
 * the ones that must be there.
 */
import { z } from 'zod'
import { plannedDates } from '@/contract/dates'
import { longestNotes, longestRiderNumber } from '@/contract/lengths'
import { message } from '../lib/checked'
import { chosenId, givenId } from '../lib/givenId'
import { moment } from '../lib/moment'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

const duration = message(texts.raceDurationRange)
/**
 * The store takes its column names from the keys of this schema and of riderDraft, so a key
 * renamed or added here changes the SQL as well.
 */
export const raceDraft = z.object({
  raceName: z
    .string(message(sharedTexts.raceNameRequired))
    .trim()
    .min(1, message(sharedTexts.raceNameRequired))
    .max(200, message(sharedTexts.nameTooLong)),
  trackId: chosenId(message(sharedTexts.trackRequired)),
  raceDate: moment(message(sharedTexts.raceDateRequired), plannedDates),
  raceDurationMinutes: z.number(duration).int(duration).min(1, duration).max(2880, duration),
  trackLengthKm: z
    .number(message(texts.trackLengthRequired))
    .positive(message(texts.trackLengthRequired))
    .max(200, message(texts.trackTooLong)),
  calendarEventId: z.uuid().nullish(),
  strategyNotes: z.string().max(50_000, message(sharedTexts.notesTooLong)).nullish(),
})

/**
 * One complaint covers a missing number, zero or less, and a value above the limit.
 */
const above0 = (complaint: string, most: number) =>
  z.number(complaint).positive(complaint).max(most, complaint)
export const riderDraft = z.object({
  riderId: chosenId(message(sharedTexts.chooseRider)),
  motorcycleId: z.uuid().nullish(),
  orderPosition: z.number().int().min(1).max(1000),
  riderNumber: z.string().max(longestRiderNumber, message(sharedTexts.numberTooLong)).nullish(),
  averageLapTimeMs: above0(message(texts.lapUpTo30Minutes), 1_800_000),
  stintDurationMinutes: above0(message(texts.stintAbove0), 2880),
  fuelConsumptionL100km: above0(message(texts.consumptionAbove0), 1000),
})

const pressed = { pressedAt: moment(message(texts.invalidTime)).optional() }
const start = moment(message(texts.startTimeRequired))
const end = moment(message(texts.invalidEndTime))
const text = z.string().max(longestNotes, message(sharedTexts.textTooLong)).nullable()
const liters = z.number().min(0).max(1000).nullable()
const laps = z
  .number(message(texts.lapCountRequired))
  .int(message(texts.lapCountRequired))
  .min(0, message(texts.lapCountRequired))
  .max(5000, message(texts.tooManyLapsRidden))

export const stintDraft = z.object({
  riderId: givenId,
  actualStartTime: start,
  actualEndTime: end.nullable(),
  actualLaps: laps.nullable(),
  actualFuelUsedLiters: liters,
  actualBestLapMs: z.number().int().positive().max(3_600_000).nullable(),
  notes: text,
})
export const pitStopDraft = z.object({
  actualStartTime: start,
  actualEndTime: end.nullable(),
  wasRefueling: z.boolean(),
  refuelAmountLiters: liters,
  wasFrontTireChange: z.boolean(),
  wasRearTireChange: z.boolean(),
  wasBrakeService: z.boolean(),
  wasDiscChange: z.boolean(),
  actualTasks: z.array(z.string().max(500)).max(100).nullable(),
  newFrontTireId: text,
  newRearTireId: text,
  notes: text,
  issues: text,
})

/**
 * All fields may be missing except the start time.
 */
export const forgottenStint = stintDraft.partial().extend({ actualStartTime: start })
export const forgottenPitStop = pitStopDraft.partial().extend({ actualStartTime: start })

const raceTimes = raceDraft.pick({ raceDurationMinutes: true }).extend({ actualStartTime: start })
/**
 * `was` takes the same fields as the correction itself, each optional, and puts them through the
 * same checks.
 */
export const timesCorrection = raceTimes.partial().extend({ was: raceTimes.partial().optional() })
export const stintCorrection = stintDraft.partial().extend({ was: stintDraft.partial().optional() })
export const pitStopCorrection = pitStopDraft
  .partial()
  .extend({ was: pitStopDraft.partial().optional() })

export const pitStopStart = z.object(pressed)
/**
 * Without a riderId the pit wall takes the rider of the planned stint.
 */
export const stintStart = z.object({
  ...pressed,
  riderId: givenId.optional(),
  plannedStintId: givenId.optional(),
})

/**
 * The lap count is required and may not be null, unlike in stintDraft. The end time may be left
 * out, but null is refused.
 */
export const stintResults = stintDraft
  .partial()
  .extend({ ...pressed, actualEndTime: end.optional(), actualLaps: laps })
/**
 * A stop is ended by its length instead of an end time, which the pit wall adds to the start. The
 * limit of 172,800 seconds is 48 hours.
 */
export const pitStopResults = pitStopDraft
  .omit({ actualEndTime: true })
  .partial()
  .extend({ ...pressed, actualDurationSeconds: z.number().min(0).max(172_800) })
