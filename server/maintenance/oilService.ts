import type { DistanceUnit } from '@/contract/settings'
import type { MaintenancePriority } from '@/contract/sharing'
import { convertDistance } from '@/contract/units'

export type OilReadings = {
  /** Kilometres at the last oil change, else when the motorcycle was entered. */
  lastOdometer: number
  odometer: number
  interval: number
  unit: DistanceUnit
}

/**
 * How far it is to the next oil change: the one rule for all screens. `shownIn` is the reader's unit; without
 * it the distance comes in that of the interval.
 */
export function oilService(
  { lastOdometer, odometer, interval, unit }: OilReadings,
  shownIn: DistanceUnit = unit,
) {
  const ridden = convertDistance(odometer - lastOdometer, 'km', unit)
  const left = interval - ridden
  const percentageLeft = (left / interval) * 100
  return {
    distance: convertDistance(left, unit, shownIn),
    unit: shownIn,
    percentageLeft,
    priority: priorityOf(percentageLeft),
  }
}

const priorityOf = (percentageLeft: number): MaintenancePriority =>
  percentageLeft <= 0 ? 'high' : percentageLeft <= 20 ? 'medium' : 'low'
