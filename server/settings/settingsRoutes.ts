import { z } from 'zod'
import {
  distanceUnits,
  pressureUnits,
  type SettingsApi,
  temperatureUnits,
} from '@/contract/settings'
import { message } from '../lib/checked'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { SettingsStore } from './settingsStore'

const settingsPatch = z.object({
  distanceUnit: z.enum(distanceUnits).optional(),
  temperatureUnit: z.enum(temperatureUnits).optional(),
  pressureUnit: z.enum(pressureUnits).optional(),
  displayCurrency: z
    .string()
    .regex(/^[A-Z]{3}$/, message(sharedTexts.currencyCode))
    .optional(),
})

export const settingsRoutes = (settings: SettingsStore): Handlers<SettingsApi> => ({
  'GET /settings': { run: ({ user }) => ok(settings.get(user.id)) },
  'PUT /settings': {
    body: settingsPatch,
    run: ({ user, body }) => ok(settings.change(user.id, body)),
  },
})
