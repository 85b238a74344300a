import type { Database } from 'better-sqlite3'
import type { UserSettings } from '@/contract/settings'

const defaults: UserSettings = {
  distanceUnit: 'km',
  temperatureUnit: 'C',
  pressureUnit: 'bar',
  displayCurrency: 'EUR',
}

export type SettingsStore = ReturnType<typeof settingsStore>

export function settingsStore(database: Database) {
  const read = database.prepare<[string], UserSettings>(
    `SELECT distanceUnit, temperatureUnit, pressureUnit, displayCurrency
     FROM userSettings WHERE userId = ?`,
  )
  const write = database.prepare(
    `REPLACE INTO userSettings (userId, distanceUnit, temperatureUnit, pressureUnit, displayCurrency)
     VALUES (@userId, @distanceUnit, @temperatureUnit, @pressureUnit, @displayCurrency)`,
  )
  const get = (userId: string) => read.get(userId) ?? defaults

  return {
    get,
    change(userId: string, patch: Partial<UserSettings>) {
      const settings = { ...get(userId), ...patch }
      write.run({ userId, ...settings })
      return settings
    },
  }
}
