/*
 * Validates sprint races and their riders, with plans and results in separate schemas. The routes
 * merge each pair for updates, yet look up the draft's keys to decide whether a change is allowed
 * only during preparation. Moving a field from one schema to the other therefore changes when it
 * can be edited.
 */
import { z } from 'zod'
import { plannedDates } from '@/contract/dates'
import { longestNotes, longestRiderNumber } from '@/contract/lengths'
import { message } from '../lib/checked'
import { chosenId } from '../lib/givenId'
import { moment } from '../lib/moment'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

/**
 * Gives the same complaint whether the value is no number, fractional or out of range. Null and
 * missing values pass.
 */
const from1 = (complaint: string, most: number) =>
  z.number(complaint).int(complaint).min(1, complaint).max(most, complaint).nullish()
const position = from1(message(texts.positionsFrom1), 999)
const minutes = from1(message(texts.wholeMinutes), 1440)
/**
 * The limits apply before rounding to milliseconds: 83.45678 becomes 83.457. Null skips the
 * rounding and stays null.
 */
const seconds = z
  .number(message(texts.timeInSeconds))
  .min(0, message(texts.timeInSeconds))
  .max(86_400, message(texts.timeTooLong))
  .transform((time) => Math.round(time * 1000) / 1000)
  .nullish()
const text = z.string().max(longestNotes, message(sharedTexts.textTooLong)).nullish()

/**
 * The name is trimmed before it is measured, so spaces cannot fill it up to three characters. That
 * exactly one of laps and duration is set is not checked here but by `checkLength`, because a
 * partial update must first be merged with the stored race.
 */
export const raceDraft = z.object({
  raceName: z
    .string(message(sharedTexts.raceNameRequired))
    .trim()
    .min(3, message(texts.raceNameTooShort))
    .max(200, message(sharedTexts.nameTooLong)),
  trackId: chosenId(message(sharedTexts.trackRequired)),
  raceDate: moment(message(sharedTexts.raceDateRequired), plannedDates),
  calendarEventId: z.uuid().nullish(),
  qualifyingDuration: minutes,
  numberOfLaps: from1(message(texts.lapCountAbove0), 999),
  raceDuration: minutes,
  targetQualifyingPosition: position,
  targetRacePosition: position,
  preRaceNotes: text,
})
export const raceResults = z.object({
  actualQualifyingPosition: position,
  actualGridPosition: position,
  actualFinishPosition: position,
  postRaceDebrief: text,
})
export const riderDraft = z.object({
  riderId: chosenId(message(sharedTexts.chooseRider)),
  isMainRider: z.boolean(),
  riderNumber: z.string().max(longestRiderNumber, message(sharedTexts.numberTooLong)).nullish(),
  motorcycleId: z.uuid().nullish(),
  setupId: z.uuid().nullish(),
  frontTireId: z.uuid().nullish(),
  rearTireId: z.uuid().nullish(),
  qualifyingStrategy: text,
  targetQualifyingTime: seconds,
  raceStrategy: text,
  targetRaceTime: seconds,
})
export const riderResults = z.object({
  qualifyingPosition: position,
  actualBestQualifyingTime: seconds,
  qualifyingNotes: text,
  finishPosition: position,
  actualBestRaceTime: seconds,
  raceNotes: text,
})
