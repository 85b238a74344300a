/*
 * Gives components a set of formatting functions already tied to the user's language and units.
 * The hook reads both and hands them to formattersFor, which needs no React and can be called with
 * any language and units. Input is in the stored units: km, km/h, °C, bar and milliseconds. The
 * result is either text with its unit or, from the functions starting with `in`, a number for
 * further use.
 */
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import type { UserSettings } from '@/contract/settings'
import { convertPressure } from '@/contract/units'
import {
  convertDistance,
  convertTemperature,
  formatDistance,
  formatLapTime,
  formatPressure,
  formatSpeed,
  formatTemperature,
  numberText,
  speedUnits,
} from './unitFormatters'
import { useUnits } from './userSettingsService'

/**
 * Follows the return value of formattersFor, so the two cannot drift apart.
 */
export type Formatters = ReturnType<typeof formattersFor>

type Units = Pick<UserSettings, 'distanceUnit' | 'temperatureUnit' | 'pressureUnit'>
type Value = number | null | undefined

export function formattersFor(
  language: string,
  { distanceUnit, temperatureUnit, pressureUnit }: Units,
) {
  // The digits are fixed, not a maximum: number(3.14159, 2) is "3.14" and number(3, 2) is "3.00"
  // in English.
  const number = (value: number, digits = 0) =>
    numberText(value, language, { least: digits, most: digits })
  return {
    number,
    /** For differences: positive numbers have a plus sign. */
    signed: (value: number, digits = 0) => (value > 0 ? '+' : '') + number(value, digits),
    distanceUnit,
    temperatureUnit,
    pressureUnit,
    speedUnit: speedUnits[distanceUnit],
    /** The next functions convert to the user's unit and return a number. */
    inDistanceUnit: (km: number) => convertDistance(km, 'km', distanceUnit),
    // Uses the distance factor, so 100 km/h becomes about 62.1 for a user with miles.
    inSpeedUnit: (kmh: number) => convertDistance(kmh, 'km', distanceUnit),
    inTemperatureUnit: (celsius: number) => convertTemperature(celsius, 'C', temperatureUnit),
    /** Converts a difference between two temperatures, so without the offset of 32 °F. */
    inDegrees: (celsius: number) => (temperatureUnit === 'F' ? celsius * 1.8 : celsius),
    // The result is not rounded; 2 bar gives about 29.0076 psi, so round it before showing it.
    inPressureUnit: (bar: number) => convertPressure(bar, 'bar', pressureUnit),
    // Lap times depend on the language alone, for the decimal separator; no unit setting affects
    // them.
    lapTime: (lapMs: Value) => formatLapTime(lapMs, language),
    distance: (km: Value, most?: number) => formatDistance(km, distanceUnit, language, most),
    speed: (kmh: Value, digits?: number) => formatSpeed(kmh, distanceUnit, language, digits),
    temperature: (celsius: Value, digits?: number) =>
      formatTemperature(celsius, temperatureUnit, language, digits),
    pressure: (bar: Value, digits?: number) => formatPressure(bar, pressureUnit, language, digits),
  }
}

/** Formats numbers in the user's units and language. */
export function useFormatters() {
  const { language } = useTranslation().i18n
  const { distanceUnit, temperatureUnit, pressureUnit } = useUnits()
  // The dependencies are plain values, so the same object is returned until the language or a unit
  // changes. Effects and memos can therefore depend on it.
  return useMemo(
    () => formattersFor(language, { distanceUnit, temperatureUnit, pressureUnit }),
    [language, distanceUnit, temperatureUnit, pressureUnit],
  )
}
