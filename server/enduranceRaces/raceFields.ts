import { z } from 'zod'
import { moment } from '../lib/moment'

const duration = 'A race lasts from 1 minute to 48 hours'
export const raceDraft = z.object({
  raceName: z
    .string('Race name is required')
    .trim()
    .min(1, 'Race name is required')
    .max(200, 'The name is too long'),
  trackId: z.string('Track is required').min(1, 'Track is required'),
  raceDate: moment('Race date is required'),
  raceDurationMinutes: z.number(duration).int(duration).min(1, duration).max(2880, duration),
  trackLengthKm: z
    .number('Track length is required')
    .positive('Track length is required')
    .max(200, 'This track is too long'),
  calendarEventId: z.uuid().nullish(),
  strategyNotes: z.string().max(50_000, 'The notes are too long').nullish(),
})

const above0 = (complaint: string, most: number) =>
  z.number(complaint).positive(complaint).max(most, complaint)
export const riderDraft = z.object({
  riderId: z.string('Rider is required').min(1, 'Rider is required'),
  motorcycleId: z.uuid().nullish(),
  orderPosition: z.number().int().min(1).max(1000),
  riderNumber: z.string().max(50, 'The number is too long').nullish(),
  averageLapTimeMs: above0('A lap takes up to 30 minutes', 1_800_000),
  stintDurationMinutes: above0('Stint duration must be positive', 2880),
  fuelConsumptionL100km: above0('Fuel consumption must be positive', 1000),
})

const pressed = { pressedAt: moment('This time is not understood').optional() }
const start = moment('Actual start time is required')
const end = moment('This end time is not understood')
const text = z.string().max(5000, 'This text is too long').nullable()
const liters = z.number().min(0).max(1000).nullable()
const laps = z
  .number('Final lap count is required')
  .int('Final lap count is required')
  .min(0, 'Final lap count is required')
  .max(5000, 'Nobody rides so many laps')

export const stintDraft = z.object({
  riderId: z.string(),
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

export const forgottenStint = stintDraft.partial().extend({ actualStartTime: start })
export const forgottenPitStop = pitStopDraft.partial().extend({ actualStartTime: start })

const startDraft = z.object({ actualStartTime: start })
export const startCorrection = startDraft.partial().extend({ was: startDraft.partial().optional() })
export const stintCorrection = stintDraft.partial().extend({ was: stintDraft.partial().optional() })
export const pitStopCorrection = pitStopDraft
  .partial()
  .extend({ was: pitStopDraft.partial().optional() })

export const pitStopStart = z.object(pressed)
export const stintStart = z.object({
  ...pressed,
  riderId: z.string().optional(),
  plannedStintId: z.string().optional(),
})

export const stintResults = stintDraft
  .partial()
  .extend({ ...pressed, actualEndTime: end.optional(), actualLaps: laps })
export const pitStopResults = pitStopDraft
  .omit({ actualEndTime: true })
  .partial()
  .extend({ ...pressed, actualDurationSeconds: z.number().min(0).max(172_800) })
