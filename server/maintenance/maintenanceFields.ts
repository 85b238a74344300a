import { z } from 'zod'
import { longestNotes } from '@/contract/lengths'
import { maintenanceTypes } from '@/contract/maintenance'
import { message } from '../lib/checked'
import { day } from '../lib/moment'
import { sharedTexts } from '../lib/sharedTexts'

const date = day(message(sharedTexts.enterDate))
const amount = z.number().nonnegative(message(sharedTexts.enter0OrMore)).nullish()
const text = z.string().max(longestNotes, message(sharedTexts.textTooLong)).nullish()

export const maintenanceDraft = z.object({
  motorcycleId: z.uuid(message(sharedTexts.chooseMotorcycle)),
  type: z.enum(maintenanceTypes),
  date,
  odometer: amount,
  cost: amount,
  serviceProvider: text,
  description: text,
  notes: text,
  nextServiceMileage: amount,
  nextServiceDate: date.nullish(),
  isRecurring: z.boolean().optional(),
  recurringFrequency: text,
})
