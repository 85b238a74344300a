/*
 * Declares the zod schemas that session bodies must pass, with the limits for laps, times and
 * pressures. `sessionDraft` is the base from which the shapes for a new session and for a change
 * are derived, so a rule set there holds for both. The keys of the drafts also serve as column
 * names in the SQL of the session store.
 */
import { z } from 'zod'
import { longestNotes } from '@/contract/lengths'
import { sessionTypes } from '@/contract/sessions'
import { message } from '../lib/checked'
import { givenId } from '../lib/givenId'
import { moment } from '../lib/moment'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

export const mostLaps = 5000
const dayMs = 86_400_000

/**
 * Has no upper limit of its own: a session's count stops at 5000, a lap's number at 1,000,000.
 */
const laps = z.int(message(sharedTexts.wholeLaps)).min(0, message(sharedTexts.lapsBelow0))
const lapMs = z
  .int(message(texts.wholeMilliseconds))
  .min(1, message(texts.lapTimeAbove0))
  .max(dayMs, message(texts.lapOfADay))
const bar = z.number().min(0, message(texts.pressureBelow0)).max(10, message(texts.pressureTooHigh))
const text = z.string().max(longestNotes, message(sharedTexts.notesTooLong))

/**
 * A member added here is also selected and written as a column of `session`, so the table needs it
 * too.
 */
export const sessionDraft = z.object({
  trackId: z.uuid(message(texts.chooseTrack)),
  setupId: z.uuid(message(texts.chooseSetup)).nullable(),
  frontTireId: z.uuid().nullable(),
  rearTireId: z.uuid().nullable(),
  eventId: z.uuid().nullable(),
  date: moment(message(texts.enterDateAndTime)),
  type: z.enum(sessionTypes, message(texts.chooseSessionType)),
  isWet: z.boolean(),
  bestLapTime: lapMs.nullable(),
  numberOfLaps: laps.max(mostLaps, message(texts.tooManyLaps(mostLaps))),
  airTemperature: z
    .number()
    .min(-50, message(texts.airTooCold))
    .max(70, message(texts.airTooHot))
    .nullable(),
  notes: text.nullable(),
  tirePressureIn: bar.nullable(),
  tirePressureOut: bar.nullable(),
  tirePressureRearIn: bar.nullable(),
  tirePressureRearOut: bar.nullable(),
})

export const lapDraft = z.object({
  id: z.uuid().optional().catch(undefined), // a missing or invalid id is replaced by a new one
  lapNumber: laps.max(1_000_000, message(texts.noSuchLap)),
  time: lapMs,
  averageSpeed: z.number().min(0).max(1000).nullish(),
  notes: text.nullish(),
})

const tooManyLaps = message(texts.tooManyLaps(mostLaps))
export const lapTimes = z.array(lapDraft).max(mostLaps, tooManyLaps)

const lapChanges = z.object({
  changed: z.array(z.object({ id: givenId, time: lapMs })).max(mostLaps, tooManyLaps),
  added: lapTimes,
  removed: z.array(givenId).max(mostLaps, tooManyLaps),
})

/**
 * A member left out stays as it is, while null clears one that is nullable.
 */
export const sessionChange = sessionDraft.partial().extend({ laps: lapChanges.optional() })

/**
 * Only track, date and type must be given.
 */
export const newSession = sessionDraft
  .partial()
  .required({ trackId: true, date: true, type: true })
  .extend({ importedLapTimes: lapTimes.optional() })
