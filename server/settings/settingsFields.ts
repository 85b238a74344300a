import { z } from 'zod'
import { distanceUnits, pressureUnits, temperatureUnits } from '@/contract/settings'

export const userSettings = z.object({
  distanceUnit: z.enum(distanceUnits),
  temperatureUnit: z.enum(temperatureUnits),
  pressureUnit: z.enum(pressureUnits),
  displayCurrency: z.string().regex(/^[A-Z]{3}$/, 'A currency has three capital letters'),
})
