import { z } from 'zod'
import { mostNewTires, tireOrientations, tireStatuses, tireTypes } from '@/contract/tires'

const text = z.string().trim().max(200, 'This text is too long')
const figure = z.number().max(1_000_000)

export const tireDraft = z.object({
  make: text.min(1, 'Enter the make'),
  model: text.min(1, 'Enter the model'),
  compound: text.nullable(),
  size: text.nullable(),
  dot: text.nullable(),
  type: z.enum(tireTypes).nullable(),
  orientation: z.enum(tireOrientations).nullable(),
  status: z.enum(tireStatuses),
  purchasePrice: figure.min(0, 'A price cannot be below 0').nullable(),
  currency: z.string().regex(/^[A-Z]{3}$/, 'A currency has three capital letters'),
})

export const newTire = tireDraft
  .partial()
  .required({ make: true, model: true })
  .extend({
    laps: figure.int('Laps are a whole number').min(0, 'Laps cannot be below 0').optional(),
    distance: figure.min(0, 'The distance cannot be below 0').optional(),
    quantity: z
      .int('The quantity is a whole number')
      .min(1, 'Add at least one tire')
      .max(mostNewTires, `Add at most ${mostNewTires} tires at once`)
      .optional(),
  })
  .refine(
    ({ status = 'New', laps, distance }) => status !== 'New' || (!laps && !distance),
    'A new tire has no laps and no distance yet',
  )
