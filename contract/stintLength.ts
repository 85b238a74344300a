import type { EnduranceRaceRider } from './enduranceRaces'
import { raceClasses, type StrategyConfig } from './strategyConfig'

/** The longest stint that is allowed: two hours. */
export const stintLimitMs = 120 * 60_000
/** Tolerance for rounding errors: 24 / 0.6 is slightly less than 40 in floating point. */
const grain = 1e-9

export const tankLitersOf = ({ raceClass, fuelTankCapacityLiters }: StrategyConfig) =>
  Math.min(fuelTankCapacityLiters, raceClasses[raceClass].tankLiters)

/** The number of laps for so much fuel. */
export const lapsOfFuel = (liters: number, litersPerLap: number) =>
  Math.floor(liters / litersPerLap + grain)

export const litersPerLapOf = (
  { fuelConsumptionL100km }: Pick<EnduranceRaceRider, 'fuelConsumptionL100km'>,
  trackLengthKm: number,
) => (trackLengthKm * fuelConsumptionL100km) / 100

type Rider = Pick<EnduranceRaceRider, 'stintDurationMinutes' | 'fuelConsumptionL100km'>

type Machine = {
  settings: StrategyConfig
  trackLengthKm: number
  /** Missing in the tank at the start of the stint. */
  usedLiters?: number
}

/** The longest stint of a rider in laps, limited by fuel, stamina and the rules. */
export function fullStintLaps(
  rider: Rider,
  lapMs: number,
  { settings, trackLengthKm, usedLiters = 0 }: Machine,
) {
  const liters = tankLitersOf(settings) - usedLiters
  const inTank = lapsOfFuel(liters, litersPerLapOf(rider, trackLengthKm))
  const laps = Math.min(
    inTank - settings.fuelSafetyMarginLaps,
    Math.floor((rider.stintDurationMinutes * 60_000) / lapMs),
    Math.floor(stintLimitMs / lapMs),
  )
  return Math.max(1, Math.floor(laps))
}
