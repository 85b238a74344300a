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

/** How far it is to the next oil change, in the unit of the interval. The one rule for all screens. */
export function oilService({ lastOdometer, odometer, interval, unit }: OilReadings) {
  const ridden = convertDistance(odometer - lastOdometer, 'km', unit)
  const distance = interval - ridden
  const percentageLeft = (distance / interval) * 100
  return { distance, unit, percentageLeft, priority: priorityOf(percentageLeft) }
}

const priorityOf = (percentageLeft: number): MaintenancePriority =>
  percentageLeft <= 0 ? 'high' : percentageLeft <= 20 ? 'medium' : 'low'
