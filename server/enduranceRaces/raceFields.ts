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

const number = z.number().int().positive().optional()
const started = { actualStartTime: moment('Actual start time is required').optional() }
export const raceStart = z.object(started)
export const stintStart = z.object({
  ...started,
  riderId: z.string().optional(),
  plannedStintId: z.string().optional(),
  pressedSecondsAgo: z.number().min(0).max(86_400).optional(),
})
export const pitStopStart = z.object({ ...started, stintNumber: number })

const text = z.string().max(5000, 'This text is too long').nullish()
const liters = z.number().min(0).max(1000).nullish()
const form = z.string().max(100).optional()
export const stintResults = z.object({
  form,
  stintNumber: number,
  actualEndTime: moment('This end time is not understood').optional(),
  actualLaps: z
    .number('Final lap count is required')
    .int('Final lap count is required')
    .min(0, 'Final lap count is required')
    .max(5000, 'Nobody rides so many laps'),
  actualFuelUsedLiters: liters,
  actualBestLapMs: z.number().int().positive().max(3_600_000).nullish(),
  notes: text,
})
export const pitStopResults = z.object({
  form,
  pitStopNumber: number,
  actualDurationSeconds: z.number().min(0),
  wasRefueling: z.boolean(),
  refuelAmountLiters: liters,
  wasFrontTireChange: z.boolean(),
  wasRearTireChange: z.boolean(),
  wasBrakeService: z.boolean(),
  wasDiscChange: z.boolean(),
  actualTasks: z.array(z.string().max(500)).max(100).optional(),
  newFrontTireId: text,
  newRearTireId: text,
  notes: text,
  issues: text,
})
