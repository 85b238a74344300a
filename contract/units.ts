/*
 * Converts distances and pressures through one table of factors, and temperatures by formula,
 * since their scales have different zero points.
 */
import type { DistanceUnit, PressureUnit, TemperatureUnit } from './settings'

export const kilometresPerMile = 1.60934

/** The same factor is used for both directions, so that an entered value is shown unchanged. */
const perUnit = { km: 1, mi: kilometresPerMile, bar: 1, psi: 0.0689476 }
type ScaledUnit = keyof typeof perUnit

/**
 * Goes through km or bar: 30 psi * 0.0689476 / 1 = 2.068428 bar. Equal units skip the arithmetic
 * and its rounding.
 */
const scaled = (value: number, from: ScaledUnit, to: ScaledUnit) =>
  from === to ? value : (value * perUnit[from]) / perUnit[to]

export const convertDistance = (value: number, from: DistanceUnit, to: DistanceUnit) =>
  scaled(value, from, to)

export const convertPressure = (value: number, from: PressureUnit, to: PressureUnit) =>
  scaled(value, from, to)

export const convertTemperature = (value: number, from: TemperatureUnit, to: TemperatureUnit) => {
  if (from === to) return value
  return to === 'F' ? (value * 9) / 5 + 32 : ((value - 32) * 5) / 9
}
