/*
 * Describes the user settings in one schema, from which both the check of a change and the column
 * list of the store are derived.
 */
import { z } from 'zod'
import { distanceUnits, pressureUnits, temperatureUnits } from '@/contract/settings'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'

export const userSettings = z.object({
  distanceUnit: z.enum(distanceUnits),
  temperatureUnit: z.enum(temperatureUnits),
  pressureUnit: z.enum(pressureUnits),
  displayCurrency: z.string().regex(/^[A-Z]{3}$/, message(sharedTexts.currencyCode)),
})
