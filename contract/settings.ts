import type { Envelope } from './api'

export type DistanceUnit = 'km' | 'mi'
export type TemperatureUnit = 'C' | 'F'
export type PressureUnit = 'bar' | 'psi'

/** In which units and currency somebody reads figures; they are stored in km, °C, bar. */
export type UserSettings = {
  distanceUnit: DistanceUnit
  temperatureUnit: TemperatureUnit
  pressureUnit: PressureUnit
  /** Three capital letters. */
  displayCurrency: string
}

export type SettingsApi = {
  'GET /settings': { reply: Envelope<UserSettings> }
  'PUT /settings': { body: Partial<UserSettings>; reply: Envelope<UserSettings> }
}
