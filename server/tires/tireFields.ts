/*
 * Checks the bodies of tire requests. `tireDraft` has the fields that can be edited later, and
 * `newTire` is derived from it for creation: only make and model stay required, while starting
 * usage and a quantity are added.
 */
import { z } from 'zod'
import { mostNewTires, tireOrientations, tireStatuses, tireTypes } from '@/contract/tires'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

/**
 * Trimmed before the lengths are checked, so a make of " " becomes "" and fails `min(1)`.
 */
const text = z.string().trim().max(200, message(sharedTexts.textTooLong))
const figure = z.number().max(1_000_000)

export const tireDraft = z.object({
  make: text.min(1, message(sharedTexts.enterMake)),
  model: text.min(1, message(sharedTexts.enterModel)),
  compound: text.nullable(),
  size: text.nullable(),
  dot: text.nullable(),
  type: z.enum(tireTypes).nullable(),
  orientation: z.enum(tireOrientations).nullable(),
  status: z.enum(tireStatuses),
  purchasePrice: figure.min(0, message(texts.priceBelow0)).nullable(),
  currency: z.string().regex(/^[A-Z]{3}$/, message(sharedTexts.currencyCode)),
})

/**
 * A missing status counts as "New" in the last check, so `{ laps: 3 }` alone is refused, while
 * laps of 0 pass.
 */
export const newTire = tireDraft
  .partial()
  .required({ make: true, model: true })
  .extend({
    laps: figure
      .int(message(sharedTexts.wholeLaps))
      .min(0, message(sharedTexts.lapsBelow0))
      .optional(),
    distance: figure.min(0, message(texts.distanceBelow0)).optional(),
    quantity: z
      .int(message(texts.wholeQuantity))
      .min(1, message(texts.oneTireAtLeast))
      .max(mostNewTires, message(texts.mostTires(mostNewTires)))
      .optional(),
  })
  .refine(
    ({ status = 'New', laps, distance }) => status !== 'New' || (!laps && !distance),
    message(texts.newTireUnused),
  )
