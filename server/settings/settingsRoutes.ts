/*
 * Answers reads and changes of settings through the store, under the id of the user who asks, even
 * when he acts for a rider.
 */
import type { SettingsApi } from '@/contract/settings'
import { type Handlers, ok } from '../lib/routes'
import { userSettings } from './settingsFields'
import type { SettingsStore } from './settingsStore'

export const settingsRoutes = (settings: SettingsStore): Handlers<SettingsApi> => ({
  'GET /settings': { run: ({ user }) => ok(settings.get(user.id)) },
  'PUT /settings': {
    body: userSettings.partial(),
    run: ({ user, body }) => ok(settings.change(user.id, body)),
  },
})
