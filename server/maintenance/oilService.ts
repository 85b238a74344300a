import type { DistanceUnit } from '@/contract/settings'
import type { MaintenancePriority } from '@/contract/sharing'
import { convertDistance } from '@/contract/units'

export type OilReadings = {
  /** Odometer in kilometres at the last oil change, or when the motorcycle was added. */
  lastOdometer: number
  odometer: number
  interval: number
  unit: DistanceUnit
}

/**
 * The distance left until the next oil change, for all screens. `shownIn` is the unit of the
 * result; by default that of the interval.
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
