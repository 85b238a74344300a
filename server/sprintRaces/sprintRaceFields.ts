import { z } from 'zod'
import { moment } from '../lib/moment'

const from1 = (complaint: string, most: number) =>
  z.number(complaint).int(complaint).min(1, complaint).max(most, complaint).nullish()
const position = from1('Positions are whole numbers from 1', 999)
const minutes = from1('A duration is a whole number of minutes, 1440 at most', 1440)
const seconds = z
  .number('A time is a number of seconds')
  .min(0, 'A time is a number of seconds')
  .max(86_400, 'This time is too long')
  .transform((time) => Math.round(time * 1000) / 1000)
  .nullish()
const text = z.string().max(10_000, 'This text is too long').nullish()

export const raceDraft = z.object({
  raceName: z
    .string('Race name is required')
    .trim()
    .min(3, 'The race name needs at least 3 characters')
    .max(200, 'The name is too long'),
  trackId: z.string('Track is required').min(1, 'Track is required'),
  raceDate: moment('Race date is required'),
  calendarEventId: z.uuid().nullish(),
  qualifyingDuration: minutes,
  numberOfLaps: from1('Number of laps must be greater than 0', 999),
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
  riderId: z.string('Rider is required').min(1, 'Rider is required'),
  isMainRider: z.boolean(),
  riderNumber: z.string().max(50, 'The number is too long').nullish(),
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
