/*
 * Keeps the settings of users by user id and answers with the standard ones while a user has no
 * row. A change is merged over the current settings, stored and read back.
 */
import type { Database } from 'better-sqlite3'
import { standardSettings, type UserSettings } from '@/contract/settings'
import { table } from '../lib/table'
import { userSettings } from './settingsFields'

const columns = userSettings.keyof().options

export type SettingsStore = ReturnType<typeof settingsStore>

export function settingsStore(database: Database) {
  const rows = table(database, 'userSettings', columns)
  const read = database.prepare<[string], UserSettings>(
    `SELECT ${columns.join()} FROM userSettings WHERE userId = ?`,
  )
  const get = (userId: string) => read.get(userId) ?? standardSettings

  return {
    get,
    change(userId: string, changes: Partial<UserSettings>) {
      // Later spreads win, so with no row yet { pressureUnit: 'psi' } is stored together with the
      // standard values of the other settings.
      rows.put({ userId }, { ...get(userId), ...changes })
      return get(userId)
    },
  }
}
