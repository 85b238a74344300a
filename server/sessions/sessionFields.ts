import { z } from 'zod'
import { sessionTypes } from '@/contract/sessions'

export const mostLaps = 5000
const dayMs = 86_400_000

const laps = z.int('Laps are a whole number').min(0, 'Laps cannot be below 0')
const lapMs = z
  .int('A lap time is a whole number of milliseconds')
  .min(1, 'A lap time must be above 0')
  .max(dayMs, 'No lap takes a day')
const bar = z
  .number()
  .min(0, 'A tire pressure cannot be below 0')
  .max(10, 'A tire pressure is at most 10 bar (145 psi)')
const text = z.string().max(20_000, 'The notes are too long')

/** Sorted as texts, moments must all be written alike. */
const moment = z.iso
  .datetime({ offset: true, error: 'Enter date and time' })
  .transform((date) => new Date(date).toISOString())

export const sessionDraft = z.object({
  trackId: z.uuid('Choose a track'),
  setupId: z.uuid('Choose a setup').nullable(),
  frontTireId: z.uuid().nullable(),
  rearTireId: z.uuid().nullable(),
  eventId: z.uuid().nullable(),
  date: moment,
  type: z.enum(sessionTypes, 'Choose practice, qualifying or race'),
  isWet: z.boolean(),
  bestLapTime: lapMs.nullable(),
  numberOfLaps: laps.max(mostLaps, `A session has at most ${mostLaps} laps`),
  airTemperature: z
    .number()
    .min(-50, 'The air temperature is at least -50 °C')
    .max(70, 'The air temperature is at most 70 °C')
    .nullable(),
  notes: text.nullable(),
  tirePressureIn: bar.nullable(),
  tirePressureOut: bar.nullable(),
  tirePressureRearIn: bar.nullable(),
  tirePressureRearOut: bar.nullable(),
})

export const lapDraft = z.object({
  id: z.uuid().optional().catch(undefined), // without a usable one it gets another
  lapNumber: laps.max(1_000_000, 'There is no such lap number'),
  time: lapMs,
  averageSpeed: z.number().min(0).max(1000).nullish(),
  notes: text.nullish(),
})

const tooManyLaps = `A session has at most ${mostLaps} laps`
export const lapTimes = z.array(lapDraft).max(mostLaps, tooManyLaps)

const lapChanges = z.object({
  changed: z.array(z.object({ id: z.string(), time: lapMs })).max(mostLaps, tooManyLaps),
  added: lapTimes,
  removed: z.array(z.string()).max(mostLaps, tooManyLaps),
})

export const sessionChange = sessionDraft.partial().extend({ laps: lapChanges.optional() })

export const newSession = sessionDraft
  .partial()
  .required({ trackId: true, date: true, type: true })
  .extend({ importedLapTimes: lapTimes.optional() })
