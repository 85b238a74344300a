/*
 * Binds the number formatters to one reader, so that components pass stored values without naming
 * a unit or locale. figuresFor closes over the language and the three units; the hook takes these
 * from the translation and the settings and rebuilds the object when one of them changes.
 * Functions whose names begin with `in` return bare numbers, the others return text.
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
 * Derived from the returned object, so a function added there appears in this type by itself.
 */
export type Figures = ReturnType<typeof figuresFor>

type Units = Pick<UserSettings, 'distanceUnit' | 'temperatureUnit' | 'pressureUnit'>
/**
 * Missing values are accepted by the functions that write a placeholder for them; the conversions
 * need a real number.
 */
type Value = number | null | undefined

export function figuresFor(
  language: string,
  { distanceUnit, temperatureUnit, pressureUnit }: Units,
) {
  // Least and most digits are equal, so trailing zeros stay: number(2, 1) is "2.0" in English.
  const number = (value: number, digits = 0) =>
    numberText(value, language, { least: digits, most: digits })
  return {
    number,
    /** Differences bear their sign. */
    signed: (value: number, digits = 0) => (value > 0 ? '+' : '') + number(value, digits),
    distanceUnit,
    temperatureUnit,
    pressureUnit,
    speedUnit: speedUnits[distanceUnit],
    /** As numbers in the reader's units. */
    inDistanceUnit: (km: number) => convertDistance(km, 'km', distanceUnit),
    inSpeedUnit: (kmh: number) => convertDistance(kmh, 'km', distanceUnit),
    // For readings, not differences: 20 °C gives 68 in Fahrenheit, while a difference of 20
    // degrees gives 36.
    inTemperatureUnit: (celsius: number) => convertTemperature(celsius, 'C', temperatureUnit),
    /** Of a difference: where °C and °F begin is another matter. */
    inDegrees: (celsius: number) => (temperatureUnit === 'F' ? celsius * 1.8 : celsius),
    inPressureUnit: (bar: number) => convertPressure(bar, 'bar', pressureUnit),
    lapTime: (lapMs: Value) => formatLapTime(lapMs, language),
    // An omitted `most` is passed on as undefined, so the default of formatDistance applies.
    distance: (km: Value, most?: number) => formatDistance(km, distanceUnit, language, most),
    speed: (kmh: Value, digits?: number) => formatSpeed(kmh, distanceUnit, language, digits),
    temperature: (celsius: Value, digits?: number) =>
      formatTemperature(celsius, temperatureUnit, language, digits),
    pressure: (bar: Value, digits?: number) => formatPressure(bar, pressureUnit, language, digits),
  }
}

/** Writes figures as the reader has them: in her units, and with her language's decimal sign. */
export function useFigures() {
  const { language } = useTranslation().i18n
  const { distanceUnit, temperatureUnit, pressureUnit } = useUnits()
  // useUnits returns a new object on each call. Depending on the single units instead keeps the
  // memo from being rebuilt at every render.
  return useMemo(
    () => figuresFor(language, { distanceUnit, temperatureUnit, pressureUnit }),
    [language, distanceUnit, temperatureUnit, pressureUnit],
  )
}
