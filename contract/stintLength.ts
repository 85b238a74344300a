import type { EnduranceRaceRider } from './enduranceRaces'
import { raceClasses, type StrategyConfig } from './strategyConfig'

/** Nobody rides longer at a stretch. */
export const stintLimitMs = 120 * 60_000
/** 24 litres are 40 laps of 0.6, whatever a computer says. */
const grain = 1e-9

export const tankLitersOf = ({ raceClass, fuelTankCapacityLiters }: StrategyConfig) =>
  Math.min(fuelTankCapacityLiters, raceClasses[raceClass].tankLiters)

/** How many laps last so many litres. */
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
  /** What the tank lacks when he leaves. */
  usedLiters?: number
}

/** How many laps a rider does at a stretch: until his tank, his strength or the rules end them. */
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
