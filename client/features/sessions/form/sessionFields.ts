import { z } from 'zod'
import { isoDateTime, dateTimeText } from '@/client/ui/formats/calendarDay'
import { isDecimalOrEmpty, readDecimal } from '@/client/ui/formats/decimalNumber'
import {
  formatPressure,
  formatTemperature,
  parsePressureInput,
  parseTemperatureInput,
} from '@/client/ui/formats/unitFormatters'
import {
  type LapDraft,
  type NewSession,
  type SessionRecord,
  type SessionType,
  sessionTypes,
} from '@/contract/sessions'
import type { UserSettings } from '@/contract/settings'
import { lapTimeToText, parseLapTime } from '../parseLapTime'
import { fastestOf, timedLaps } from './lapList'

/** Form values of a session. Numbers are strings in the user's units. */
export type SessionFields = {
  trackId: string
  setupId: string
  frontTireId: string
  rearTireId: string
  /** In local time, like "2026-06-14T10:20". */
  date: string
  type: SessionType
  conditions: 'dry' | 'wet'
  timedLaps: string
  /** Whether out-lap and in-lap are added to the timed laps, which makes two more. */
  hasInOutLaps: boolean
  bestLap: string
  airTemperature: string
  notes: string
  /** Single laps. A typed number of laps or best lap counts only beyond these. */
  laps: LapDraft[]
} & Record<PressureField, string>

/** The pressure fields, with their members in the record. */
export const pressures = {
  frontIn: 'tirePressureIn',
  frontOut: 'tirePressureOut',
  rearIn: 'tirePressureRearIn',
  rearOut: 'tirePressureRearOut',
} as const

export type PressureField = keyof typeof pressures
type PressureMember = (typeof pressures)[PressureField]

export const pressureFields = Object.keys(pressures) as PressureField[] // TypeScript types the keys as string

/**
 * The units when the form was opened. They must not change while it is open, or typed numbers would
 * get another meaning.
 */
export type Reader = Pick<UserSettings, 'temperatureUnit' | 'pressureUnit'> & { language: string }

/** Removes the unit from a formatted number. */
const bare = (text: string) => text.replace(/[^\d.,-]/g, '')

/** Formats the four pressures in the user's unit; unknown ones are empty. */
export const pressureTexts = (
  stored: Record<PressureMember, number | null> | undefined,
  { pressureUnit, language }: Reader,
) =>
  Object.fromEntries(
    pressureFields.map((field) => {
      const bar = stored?.[pressures[field]] ?? null
      return [field, bar === null ? '' : bare(formatPressure(bar, pressureUnit, language, 2))]
    }),
  ) as Record<PressureField, string> // has a member for every field

/** Default values: the current time, everything else empty. */
export const emptyFields = (now: Date, reader: Reader): SessionFields => ({
  trackId: '',
  setupId: '',
  frontTireId: '',
  rearTireId: '',
  date: dateTimeText(now),
  type: 'practice',
  conditions: 'dry',
  timedLaps: '',
  hasInOutLaps: true,
  bestLap: '',
  airTemperature: '',
  notes: '',
  laps: [],
  ...pressureTexts(undefined, reader),
})

/** Subtracts out-lap and in-lap from a total, unless it is too small. */
const countedLaps = (total: number) =>
  total < 2
    ? { timedLaps: String(total), hasInOutLaps: false }
    : { timedLaps: String(total - 2), hasInOutLaps: true }

export function toFields(session: SessionRecord, reader: Reader): SessionFields {
  const { airTemperature, bestLapTime } = session
  const { lapTimes: laps } = session
  return {
    trackId: session.trackId,
    setupId: session.setupId ?? '',
    frontTireId: session.frontTireId ?? '',
    rearTireId: session.rearTireId ?? '',
    date: dateTimeText(session.date),
    type: session.type,
    conditions: session.isWet ? 'wet' : 'dry',
    ...(laps.length && session.numberOfLaps <= laps.length
      ? { timedLaps: '', hasInOutLaps: false }
      : countedLaps(session.numberOfLaps)),
    bestLap: bestLapTime && bestLapTime < fastestOf(laps) ? lapTimeToText(bestLapTime) : '',
    airTemperature:
      airTemperature === null
        ? ''
        : bare(formatTemperature(airTemperature, reader.temperatureUnit, reader.language)),
    notes: session.notes ?? '',
    laps,
    ...pressureTexts(session, reader),
  }
}

type LapFigures = Pick<SessionFields, 'laps' | 'timedLaps' | 'hasInOutLaps' | 'bestLap'>

/** Typed values that exceed the single laps; 0 and null if there are none. */
export function beyondLaps({ laps, hasInOutLaps, ...typed }: LapFigures) {
  const timed = timedLaps(laps)
  const isCounted = typed.timedLaps !== '' || timed.length === 0
  const counted = (readDecimal(typed.timedLaps) ?? 0) + (hasInOutLaps ? 2 : 0)
  const best = parseLapTime(typed.bestLap)
  return {
    numberOfLaps: isCounted && counted > timed.length ? counted : 0,
    bestLapTime: best !== null && best < fastestOf(laps) ? best : null,
  }
}

/** Converts validated form values to the request body. */
export function toDraft(fields: SessionFields, { temperatureUnit, pressureUnit }: Reader) {
  const laps = timedLaps(fields.laps)
  const typed = pressureFields.map((field) => [
    pressures[field],
    parsePressureInput(fields[field], pressureUnit),
  ])
  return {
    trackId: fields.trackId,
    setupId: fields.setupId || null,
    frontTireId: fields.frontTireId || null,
    rearTireId: fields.rearTireId || null,
    date: isoDateTime(fields.date),
    type: fields.type,
    isWet: fields.conditions === 'wet',
    ...beyondLaps(fields),
    airTemperature: parseTemperatureInput(fields.airTemperature, temperatureUnit),
    notes: fields.notes.trim() || null,
    ...(Object.fromEntries(typed) as Record<PressureMember, number | null>), // has a member for every pressure
    ...(laps.length > 0 && { importedLapTimes: laps }),
  } satisfies NewSession
}

type Message = 'track' | 'setup' | 'date' | 'type' | 'laps' | 'bestLap' | 'temperature' | 'number'

const isCount = (text: string) => {
  const count = readDecimal(text) ?? 0
  return Number.isInteger(count) && count >= 0
}

export function sessionSchema(messages: Record<Message, string>) {
  const number = (message: string) => z.string().refine(isDecimalOrEmpty, message)
  return z.object({
    trackId: z.string().min(1, messages.track),
    setupId: z.string().min(1, messages.setup),
    frontTireId: z.string(),
    rearTireId: z.string(),
    date: z.string().refine((date) => !Number.isNaN(Date.parse(date)), messages.date),
    type: z.enum(sessionTypes, messages.type),
    conditions: z.enum(['dry', 'wet']),
    timedLaps: z.string().refine(isCount, messages.laps),
    hasInOutLaps: z.boolean(),
    bestLap: z.string().refine((text) => !text || parseLapTime(text) !== null, messages.bestLap),
    airTemperature: number(messages.temperature),
    notes: z.string(),
    laps: z.custom<LapDraft[]>(), // each lap was validated in its own cell
    frontIn: number(messages.number),
    frontOut: number(messages.number),
    rearIn: number(messages.number),
    rearOut: number(messages.number),
  })
}
