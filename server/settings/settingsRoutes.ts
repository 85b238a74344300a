import { z } from 'zod'
import type { SettingsApi } from '@/contract/settings'
import { type Handlers, ok } from '../lib/routes'
import type { SettingsStore } from './settingsStore'

const settingsPatch = z.object({
  distanceUnit: z.enum(['km', 'mi']).optional(),
  temperatureUnit: z.enum(['C', 'F']).optional(),
  pressureUnit: z.enum(['bar', 'psi']).optional(),
  displayCurrency: z
    .string()
    .regex(/^[A-Z]{3}$/, 'A currency has three capital letters')
    .optional(),
})

export const settingsRoutes = (settings: SettingsStore): Handlers<SettingsApi> => ({
  'GET /settings': { run: ({ user }) => ok(settings.get(user.id)) },
  'PUT /settings': {
    body: settingsPatch,
    run: ({ user, body }) => ok(settings.change(user.id, body)),
  },
})
