/*
 * Carries stints and pit stops between stored facts and the text fields of their dialogs. Facts
 * become fields when a dialog opens, the schemas check the typed text, and the fields then become
 * a draft to be saved. The conversion back also takes the fact that was shown, because the fields
 * hold less than it does, such as no seconds in a start time. It reports no errors: an unreadable
 * time, for instance, falls back to the stored one, so the messages have to come from the schemas.
 */
import { z } from 'zod'
import { parseDuration, withColon } from '@/client/features/sessions/parseLapTime'
import { isoDateTime, dateTimeText } from '@/client/ui/formats/calendarDay'
import { isDecimalOrEmpty, readDecimal } from '@/client/ui/formats/decimalNumber'
import { formatLapTime, numberText } from '@/client/ui/formats/unitFormatters'
import type { PlannedPitStop } from '@/contract/enduranceRaces'
import type { PitStopDraft, PitStopFact, StintDraft, StintFact } from '@/contract/raceFacts'
import { lengthMs } from '@/contract/raceClocks'
import { formatPitTime, parsePitTime } from '../pitTimeFormat'
import { type Ridden, readLaps } from './stintLaps'

/**
 * Minutes count only if seconds from 0 to 59 follow the colon, so 1:75 does not match at all.
 * Without minutes the seconds may exceed 59, as in 94.2.
 */
const lapForm = /^(?:(\d+):(?=[0-5]?\d(?:\D|$)))?(\d+)(?:[.,](\d+))?$/

/** Parses "1:34.200", "1.34,2" or "94.2" into milliseconds; undefined for anything else. */
export function readBestLap(text: string) {
  // This reading has to come first: lapForm alone would take 1.34 for 1.34 seconds instead of one
  // minute and 34 seconds.
  const lapMs = parseDuration(withColon(text))
  if (lapMs) return lapMs
  const [, minutes = 0, seconds, fraction = ''] = lapForm.exec(text.trim()) ?? []
  // The fraction is filled up or cut to three digits, never rounded: "2" and "2000" both give 200
  // ms.
  const thousandths = Number(fraction.padEnd(3, '0').slice(0, 3))
  // Without a match the seconds are undefined and the sum is NaN, which becomes undefined here, as
  // does a time of zero.
  return (Number(minutes) * 60 + Number(seconds)) * 1000 + thousandths || undefined
}

const isMoment = (text: string) => !Number.isNaN(Date.parse(text))

/** The field has no seconds. An unchanged time keeps those of the stored value. */
function momentIn(text: string, shown: string | null) {
  // The text is compared with what the field showed at first. A stored 10:20:37 appears as 10:20
  // and, left alone, is saved with its 37 seconds.
  const isTyped = isMoment(text) && dateTimeText(shown) !== text
  return isTyped ? isoDateTime(text) : (shown ?? '')
}

/**
 * Unknown fuel leaves the field empty, while a stored 0 is shown as a number.
 */
const litersText = (liters: number | null, locale: string) =>
  liters === null ? '' : numberText(liters, locale, { least: 0, most: 2 })

export type StintFields = {
  riderId: string
  /** In local time, like "2026-06-14T10:20". */
  start: string
  /**
   * Empty while the stint has no end; the draft then gets null.
   */
  end: string
  /**
   * Either the laps of the stint or the race's total, as read off the timing screen.
   */
  laps: string
  /** The reading chosen by the user, if the number of laps was ambiguous. */
  chosenLaps: string
  fuel: string
  bestLap: string
  notes: string
}

/**
 * The stored laps also fill chosenLaps, so a number that could be read in two ways keeps its
 * stored meaning until the user changes it.
 */
export const toStintFields = (stint: StintFact, locale: string): StintFields => ({
  riderId: stint.riderId,
  start: dateTimeText(stint.actualStartTime),
  end: dateTimeText(stint.actualEndTime),
  laps: String(stint.actualLaps ?? ''),
  chosenLaps: String(stint.actualLaps ?? ''),
  fuel: litersText(stint.actualFuelUsedLiters, locale),
  bestLap: stint.actualBestLapMs ? formatLapTime(stint.actualBestLapMs, locale) : '',
  notes: stint.notes ?? '',
})

/** The number of laps to save; undefined if it is ambiguous and nothing was chosen. */
export function lapsOf(
  { laps, chosenLaps }: Pick<StintFields, 'laps' | 'chosenLaps'>,
  ridden: Ridden,
) {
  const { choices = [], laps: likely } = readLaps(laps, ridden) ?? {}
  // A choice counts only while it is among the readings of the current text. One made for an
  // earlier number is ignored.
  const chosen = choices.find((choice) => String(choice) === chosenLaps)
  // The user's choice goes before the likely reading, and a single possible reading is taken even
  // when it is not likely.
  return chosen ?? likely ?? (choices.length === 1 ? choices[0] : undefined)
}

/** `ridden` is needed to convert the race's total of laps into the laps of the stint. */
export const toStintDraft = (
  fields: StintFields,
  shown: StintFact,
  ridden: Ridden,
): StintDraft => ({
  riderId: fields.riderId,
  actualStartTime: momentIn(fields.start, shown.actualStartTime),
  actualEndTime: fields.end ? momentIn(fields.end, shown.actualEndTime) : null,
  actualLaps: lapsOf(fields, ridden) ?? null,
  actualFuelUsedLiters: readDecimal(fields.fuel) ?? null,
  actualBestLapMs: readBestLap(fields.bestLap) ?? null,
  notes: fields.notes,
})

type Messages = Record<'time' | 'number', string>

/**
 * The second check is written as "not below zero" so that an empty field, which yields no number
 * to compare, passes as well.
 */
const amount = (message: string) =>
  z
    .string()
    .refine(isDecimalOrEmpty, message)
    .refine((text) => !(readDecimal(text)! < 0), message)

/**
 * Laps must be a whole number as soon as the stint has an end or something was typed. Both may
 * stay empty for a stint that is still running.
 */
export const stintSchema = (messages: Messages & Record<'laps' | 'lapTime', string>) =>
  z
    .object({
      riderId: z.string(),
      start: z.string().refine(isMoment, messages.time),
      end: z.string().refine((text) => !text || isMoment(text), messages.time),
      laps: z.string(),
      chosenLaps: z.string(),
      fuel: amount(messages.number),
      bestLap: z
        .string()
        .refine((text) => !text.trim() || readBestLap(text) !== undefined, messages.lapTime),
      notes: z.string(),
    })
    .refine(({ end, laps }) => /^\s*\d+\s*$/.test(laps) || (!end && !laps.trim()), {
      path: ['laps'],
      message: messages.laps,
    })

export type PitStopFields = {
  start: string
  /** "3:50" */
  duration: string
  refueling: boolean
  rearTire: boolean
  frontTire: boolean
  brakes: boolean
  discs: boolean
  /**
   * Saved only while refueling is ticked, though it is checked in either case.
   */
  refuelAmount: string
  rearTireId: string
  frontTireId: string
  tasks: string
  notes: string
  issues: string
}

/**
 * Both callers make sure that the stop has ended before they ask for its length. Whole seconds are
 * what the duration field is compared with.
 */
const secondsOf = (stop: PitStopFact) => Math.floor(lengthMs(stop, 0) / 1000)

/** Planned work is ticked by default. */
export const toPitStopFields = (
  stop: PitStopFact,
  locale: string,
  planned?: PlannedPitStop,
): PitStopFields => ({
  start: dateTimeText(stop.actualStartTime),
  duration: stop.actualEndTime ? formatPitTime(secondsOf(stop)) : '',
  refueling: stop.wasRefueling || !!planned?.isRefueling,
  rearTire: stop.wasRearTireChange,
  frontTire: stop.wasFrontTireChange,
  brakes: stop.wasBrakeService || !!planned?.isBrakePadsChange,
  discs: stop.wasDiscChange,
  refuelAmount: litersText(stop.refuelAmountLiters, locale),
  rearTireId: stop.newRearTireId ?? '',
  frontTireId: stop.newFrontTireId ?? '',
  tasks: stop.actualTasks?.join(', ') ?? '',
  notes: stop.notes ?? '',
  issues: stop.issues ?? '',
})

/**
 * The end is derived from start and duration, so moving the start moves the end too: 10:00:00 with
 * 3:50 ends at 10:03:50.
 */
function stopTimes({ start, duration }: PitStopFields, shown: PitStopFact) {
  const actualStartTime = momentIn(start, shown.actualStartTime)
  const seconds = parsePitTime(duration)
  // If neither field has changed, the stored end is returned as it is. Calculating it again would
  // lose its fraction of a second.
  const isSame =
    actualStartTime === shown.actualStartTime && shown.actualEndTime && seconds === secondsOf(shown)
  // Without a duration the stop has no end, even if one was stored before.
  if (isSame || seconds === undefined)
    return { actualStartTime, actualEndTime: isSame ? shown.actualEndTime : null }
  const end = Date.parse(actualStartTime) + seconds * 1000
  return { actualStartTime, actualEndTime: new Date(end).toISOString() }
}

/**
 * Unticking a job drops the details typed for it, so a tire ID or fuel amount left in its field is
 * not saved. A fuel amount of 0 becomes null, and empty tasks become an empty list instead of a
 * list with one empty task.
 */
export const toPitStopDraft = (fields: PitStopFields, shown: PitStopFact): PitStopDraft => ({
  ...stopTimes(fields, shown),
  wasRefueling: fields.refueling,
  refuelAmountLiters: (fields.refueling && readDecimal(fields.refuelAmount)) || null,
  wasFrontTireChange: fields.frontTire,
  wasRearTireChange: fields.rearTire,
  wasBrakeService: fields.brakes,
  wasDiscChange: fields.discs,
  actualTasks: fields.tasks ? fields.tasks.split(',').map((task) => task.trim()) : [],
  newFrontTireId: fields.frontTire ? fields.frontTireId.trim() : null,
  newRearTireId: fields.rearTire ? fields.rearTireId.trim() : null,
  notes: fields.notes,
  issues: fields.issues.trim() || null,
})

/**
 * An empty duration is accepted, for a stop that is still running. A ticked tire needs an ID that
 * is more than spaces, and the message appears at the ID field instead of the tick box.
 */
export const pitStopSchema = (messages: Messages & Record<'frontTire' | 'rearTire', string>) =>
  z
    .object({
      start: z.string().refine(isMoment, messages.time),
      duration: z
        .string()
        .refine((text) => !text.trim() || parsePitTime(text) !== undefined, messages.time),
      refueling: z.boolean(),
      rearTire: z.boolean(),
      frontTire: z.boolean(),
      brakes: z.boolean(),
      discs: z.boolean(),
      refuelAmount: amount(messages.number),
      rearTireId: z.string(),
      frontTireId: z.string(),
      tasks: z.string(),
      notes: z.string(),
      issues: z.string(),
    })
    .refine(({ frontTire, frontTireId }) => !frontTire || frontTireId.trim(), {
      path: ['frontTireId'],
      message: messages.frontTire,
    })
    .refine(({ rearTire, rearTireId }) => !rearTire || rearTireId.trim(), {
      path: ['rearTireId'],
      message: messages.rearTire,
    })
