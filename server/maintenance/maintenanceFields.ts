import { z } from 'zod'
import { maintenanceTypes } from '@/contract/maintenance'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'

const day = z.union(
  [z.iso.date(), z.iso.datetime({ offset: true })],
  message(sharedTexts.enterDate),
)
const amount = z.number().nonnegative(message(sharedTexts.enter0OrMore)).nullish()
const text = z.string().max(2000).nullish()

export const maintenanceDraft = z.object({
  motorcycleId: z.uuid(message(sharedTexts.chooseMotorcycle)),
  type: z.enum(maintenanceTypes),
  date: day,
  odometer: amount,
  cost: amount,
  serviceProvider: text,
  description: text,
  notes: text,
  nextServiceMileage: amount,
  nextServiceDate: day.nullish(),
  isRecurring: z.boolean().optional(),
  recurringFrequency: text,
})
