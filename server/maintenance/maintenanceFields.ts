import { z } from 'zod'
import { maintenanceTypes } from '@/contract/maintenance'

const day = z.union([z.iso.date(), z.iso.datetime({ offset: true })], 'Enter a date')
const amount = z.number().nonnegative('Enter 0 or more').nullish()
const text = z.string().max(2000).nullish()

export const maintenanceDraft = z.object({
  motorcycleId: z.uuid('Choose a motorcycle'),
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
