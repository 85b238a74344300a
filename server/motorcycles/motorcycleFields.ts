/*
 * Checks the fields of a motorcycle as a client sends them and attaches translated messages to the
 * errors a rider is likely to cause.
 */
import { z } from 'zod'
import { longestNotes } from '@/contract/lengths'
import { distanceUnits } from '@/contract/settings'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

const text = z.string().max(500)
const part = text.optional()

/**
 * Fields with `nullish` accept null, which lets a client clear them; parts and the oil interval
 * may be left out but not be null. The odometer may be 0, the year and the interval may not.
 */
export const motorcycleDraft = z.object({
  nickname: text.nullish(),
  bikeMake: text.min(1, message(sharedTexts.enterMake)),
  bikeModel: text.min(1, message(sharedTexts.enterModel)),
  productionYear: z.int().positive(message(texts.enterYear)).nullish(),
  variant: text.nullish(),
  odometer: z.number().nonnegative(message(texts.odometerNegative)).nullish(),
  notes: z.string().max(longestNotes).nullish(),
  brakeCalipers: part,
  brakePads: part,
  chain: part,
  ecu: part,
  exhaustSystem: part,
  throttle: part,
  frontSuspensionMake: part,
  frontSuspensionModel: part,
  rearSuspensionMake: part,
  rearSuspensionModel: part,
  oil_change_interval: z.int().min(1, message(texts.oilIntervalTooShort)).optional(),
  oil_change_unit: z.enum(distanceUnits).optional(),
})
