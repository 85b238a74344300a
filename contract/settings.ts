import type { Envelope } from './api'

export const distanceUnits = ['km', 'mi'] as const
export type DistanceUnit = (typeof distanceUnits)[number]

export const temperatureUnits = ['C', 'F'] as const
export type TemperatureUnit = (typeof temperatureUnits)[number]

export const pressureUnits = ['bar', 'psi'] as const
export type PressureUnit = (typeof pressureUnits)[number]

/** Units and currency for display. Values are always stored in km, °C and bar. */
export type UserSettings = {
  distanceUnit: DistanceUnit
  temperatureUnit: TemperatureUnit
  pressureUnit: PressureUnit
  /** Three capital letters. */
  displayCurrency: string
}

/** The defaults. */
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
