/*
 * Converts a sprint race between its stored form, the text in the wizard's inputs and the draft to
 * be sent, and builds the schema that checks this text. toRaceFields fills the form, raceSchema
 * judges it and toRaceDraft makes the draft. Numbers stay text while they are edited. Schema and
 * draft both read them through the same helper, so the number that is checked is the number that
 * is saved.
 */
import { z } from 'zod'
import { isoDateTime, dateTimeText } from '@/client/ui/formats/calendarDay'
import { readDecimal } from '@/client/ui/formats/decimalNumber'
import type { SprintRace, SprintRaceDraft } from '@/contract/sprintRaces'

export type RaceFields = {
  raceName: string
  trackId: string
  /** In local time, like "2026-06-14T10:20". */
  raceDate: string
  /**
   * Decides whether calendarEventId goes into the draft; switching it off leaves the id in the
   * form.
   */
  linkToCalendar: boolean
  calendarEventId: string
  /**
   * Picks which of numberOfLaps and raceDuration counts. The other one is neither checked nor
   * sent, so its text may be anything.
   */
  durationType: 'laps' | 'minutes'
  numberOfLaps: string
  raceDuration: string
  qualifyingDuration: string
  targetQualifyingPosition: string
  targetRacePosition: string
  preRaceNotes: string
}

/** The fields to validate in the first two steps. */
export const stepFields = [
  ['raceName', 'trackId', 'raceDate', 'numberOfLaps', 'raceDuration', 'qualifyingDuration'],
  ['targetQualifyingPosition', 'targetRacePosition'],
] as const satisfies (keyof RaceFields)[][]

/**
 * Null and undefined become an empty input, while 0 stays "0".
 */
const textOf = (value: number | null | undefined) => String(value ?? '')

/** Form values of a stored race, or of a new one that starts now. */
export const toRaceFields = (race?: SprintRace, now = new Date()): RaceFields => ({
  raceName: race?.raceName ?? '',
  trackId: race?.trackId ?? '',
  raceDate: dateTimeText(race?.raceDate ?? now),
  linkToCalendar: !!race?.calendarEventId,
  calendarEventId: race?.calendarEventId ?? '',
  durationType: race?.numberOfLaps ? 'laps' : 'minutes',
  numberOfLaps: textOf(race?.numberOfLaps),
  raceDuration: textOf(race?.raceDuration),
  qualifyingDuration: textOf(race?.qualifyingDuration),
  targetQualifyingPosition: textOf(race?.targetQualifyingPosition),
  targetRacePosition: textOf(race?.targetRacePosition),
  preRaceNotes: race?.preRaceNotes ?? '',
})

/** Cuts off decimals. */
const whole = (text: string) => {
  const value = readDecimal(text)
  // Math.trunc passes NaN on, so callers can still tell unreadable text from a number.
  return value === undefined ? undefined : Math.trunc(value)
}

/** The text of a number as it will be saved. */
export const wholeText = (text: string) => {
  const value = whole(text)
  // Text that gives no number is returned as it was typed; "2.7" becomes "2".
  return value === undefined || Number.isNaN(value) ? text : String(value)
}

/**
 * Expects fields that raceSchema has accepted, as nothing is checked again here. An unlinked or
 * empty calendar event and blank notes become undefined instead of empty text.
 */
export const toRaceDraft = (fields: RaceFields): SprintRaceDraft => ({
  raceName: fields.raceName.trim(),
  trackId: fields.trackId,
  raceDate: isoDateTime(fields.raceDate),
  calendarEventId: (fields.linkToCalendar && fields.calendarEventId) || undefined,
  qualifyingDuration: whole(fields.qualifyingDuration),
  raceDuration: fields.durationType === 'minutes' ? whole(fields.raceDuration) : undefined,
  numberOfLaps: fields.durationType === 'laps' ? whole(fields.numberOfLaps) : undefined,
  targetQualifyingPosition: whole(fields.targetQualifyingPosition),
  targetRacePosition: whole(fields.targetRacePosition),
  preRaceNotes: fields.preRaceNotes.trim() || undefined,
})

type Messages = Record<
  | 'raceName'
  | 'trackId'
  | 'raceDate'
  | 'numberOfLaps'
  | 'raceDuration'
  | 'qualifyingDuration'
  | 'targetQualifyingPosition'
  | 'targetRacePosition',
  string
>

/**
 * The caller supplies the messages, so the rules don't depend on translations; the test simply
 * passes the field names.
 */
export function raceSchema(messages: Messages) {
  // For optional numbers: blank text passes, any other must be at least 1 once its decimals are
  // cut off. "0.5" is cut to 0 and refused.
  const from1 = (message: string) =>
    z.string().refine((text) => !text.trim() || whole(text)! > 0, message)
  return z
    .object({
      raceName: z.string().refine((text) => text.trim().length >= 3, messages.raceName),
      trackId: z.string().refine(Boolean, messages.trackId),
      raceDate: z.string().refine((text) => !Number.isNaN(Date.parse(text)), messages.raceDate),
      linkToCalendar: z.boolean(),
      calendarEventId: z.string(),
      durationType: z.enum(['laps', 'minutes']),
      numberOfLaps: z.string(),
      raceDuration: z.string(),
      qualifyingDuration: from1(messages.qualifyingDuration),
      targetQualifyingPosition: from1(messages.targetQualifyingPosition),
      targetRacePosition: from1(messages.targetRacePosition),
      preRaceNotes: z.string(),
    })
    .superRefine((fields, context) => {
      // The issue gets the path of the chosen length, so its message appears at that input.
      const name = fields.durationType === 'laps' ? 'numberOfLaps' : 'raceDuration'
      // The comparison is negated because `undefined > 0` and `NaN > 0` are both false: missing
      // and unreadable text is refused along with 0, whereas a test for `<= 0` would let it
      // through.
      if (!(whole(fields[name])! > 0))
        context.addIssue({ code: 'custom', path: [name], message: messages[name] })
    })
}
