import type { Envelope } from './api'

export const distanceUnits = ['km', 'mi'] as const
export type DistanceUnit = (typeof distanceUnits)[number]

export const temperatureUnits = ['C', 'F'] as const
export type TemperatureUnit = (typeof temperatureUnits)[number]

export const pressureUnits = ['bar', 'psi'] as const
export type PressureUnit = (typeof pressureUnits)[number]

/** In which units and currency somebody reads figures; they are stored in km, °C, bar. */
export type UserSettings = {
  distanceUnit: DistanceUnit
  temperatureUnit: TemperatureUnit
  pressureUnit: PressureUnit
  /** Three capital letters. */
  displayCurrency: string
}

/** Until somebody chooses. */
export const standardSettings: UserSettings = {
  distanceUnit: 'km',
  temperatureUnit: 'C',
  pressureUnit: 'bar',
  displayCurrency: 'EUR',
}

export type SettingsApi = {
  'GET /settings': { reply: Envelope<UserSettings> }
  'PUT /settings': { body: Partial<UserSettings>; reply: Envelope<UserSettings> }
}
