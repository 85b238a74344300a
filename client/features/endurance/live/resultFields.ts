import { z } from 'zod'
import { isDecimalOrEmpty, readDecimal } from '@/client/ui/formats/decimalNumber'
import type {
  EnduranceRace,
  PitStopResults,
  PlannedPitStop,
  StintResults,
} from '@/contract/enduranceRaces'
import { type Ridden, readLaps } from './stintLaps'

/** What is being noted, as it stood when its end was pressed. Meanwhile others may go on. */
export type Ending = {
  what: 'endStint' | 'endPitStop'
  race: EnduranceRace
  /** Seconds. */
  elapsed: { stint: number; pitStop: number }
}

const lapForm = /^(?:(\d+):(?=[0-5]?\d(?:\D|$)))?(\d+)(?:[.,](\d+))?$/

/** Milliseconds of "1:34.200" or "94.2"; nothing for a text that is no lap. */
export function readBestLap(text: string) {
  const [, minutes = 0, seconds, fraction = ''] = lapForm.exec(text.trim()) ?? []
  const thousandths = Number(fraction.padEnd(3, '0').slice(0, 3))
  return (Number(minutes) * 60 + Number(seconds)) * 1000 + thousandths || undefined
}

const orNone = (text: string) => text.trim() || undefined

export type StintFields = {
  laps: string
  /** Which reading of them holds, where that was asked. */
  chosenLaps: string
  fuel: string
  bestLap: string
  notes: string
}

export const noStintFields: StintFields = {
  laps: '',
  chosenLaps: '',
  fuel: '',
  bestLap: '',
  notes: '',
}

/** The laps that will be stored; nothing while that is still a question. */
export function lapsOf(
  { laps, chosenLaps }: Pick<StintFields, 'laps' | 'chosenLaps'>,
  ridden: Ridden,
) {
  const reading = readLaps(laps, ridden)
  return reading?.choices.find((choice) => String(choice) === chosenLaps) ?? reading?.laps
}

type Stint = {
  stintNumber?: number
  ridden: Ridden
  /** When the button was pressed. */ endTime?: string
}

export const toStintResults =
  ({ stintNumber, ridden, endTime }: Stint) =>
  (fields: StintFields): StintResults => ({
    stintNumber,
    actualEndTime: endTime,
    actualLaps: lapsOf(fields, ridden) ?? 0,
    actualFuelUsedLiters: readDecimal(fields.fuel),
    actualBestLapMs: readBestLap(fields.bestLap),
    notes: fields.notes,
  })

type StintMessages = Record<'laps' | 'number' | 'lapTime', string>

const amount = (message: string) =>
  z
    .string()
    .refine(isDecimalOrEmpty, message)
    .refine((text) => !(readDecimal(text)! < 0), message)

export const stintSchema = (messages: StintMessages) =>
  z.object({
    laps: z.string().refine((text) => /^\s*\d+\s*$/.test(text), messages.laps),
    chosenLaps: z.string(),
    fuel: amount(messages.number),
    bestLap: z
      .string()
      .refine((text) => !text.trim() || readBestLap(text) !== undefined, messages.lapTime),
    notes: z.string(),
  })

export type PitStopFields = {
  refueling: boolean
  rearTire: boolean
  frontTire: boolean
  brakes: boolean
  discs: boolean
  refuelAmount: string
  rearTireId: string
  frontTireId: string
  tasks: string
  notes: string
  issues: string
}

const noPitStopFields: PitStopFields = {
  refueling: false,
  rearTire: false,
  frontTire: false,
  brakes: false,
  discs: false,
  refuelAmount: '',
  rearTireId: '',
  frontTireId: '',
  tasks: '',
  notes: '',
  issues: '',
}

/** What was planned counts as done, unless there is more to say about it. */
export const plannedFields = (planned?: PlannedPitStop): PitStopFields => ({
  ...noPitStopFields,
  refueling: !!planned?.isRefueling,
  brakes: !!planned?.isBrakePadsChange,
})

type Stop = Pick<PitStopResults, 'pitStopNumber' | 'actualDurationSeconds'>

export const toPitStopResults =
  (stop: Stop) =>
  (fields: PitStopFields): PitStopResults => ({
    ...stop,
    wasRefueling: fields.refueling,
    refuelAmountLiters: fields.refueling ? readDecimal(fields.refuelAmount) : undefined,
    wasFrontTireChange: fields.frontTire,
    wasRearTireChange: fields.rearTire,
    wasBrakeService: fields.brakes,
    wasDiscChange: fields.discs,
    actualTasks: fields.tasks ? fields.tasks.split(',').map((task) => task.trim()) : [],
    newFrontTireId: fields.frontTire ? fields.frontTireId.trim() : undefined,
    newRearTireId: fields.rearTire ? fields.rearTireId.trim() : undefined,
    notes: fields.notes,
    issues: orNone(fields.issues),
  })

type PitStopMessages = Record<'number' | 'frontTire' | 'rearTire', string>

export const pitStopSchema = (messages: PitStopMessages) =>
  z
    .object({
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
