import { z } from 'zod'
import { distanceUnits } from '@/contract/settings'

const text = z.string().max(500)
const part = text.optional()

export const motorcycleDraft = z.object({
  nickname: text.nullish(),
  bikeMake: text.min(1, 'Enter the make'),
  bikeModel: text.min(1, 'Enter the model'),
  productionYear: z.int().positive('Enter a year after 0').nullish(),
  variant: text.nullish(),
  odometer: z.number().nonnegative('The odometer cannot be negative').nullish(),
  notes: z.string().max(20_000).nullish(),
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
  oil_change_interval: z.int().min(1, 'The oil change interval must be at least 1').optional(),
  oil_change_unit: z.enum(distanceUnits).optional(),
})
