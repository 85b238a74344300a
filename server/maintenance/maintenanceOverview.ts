import type { MaintenanceType } from '@/contract/maintenance'
import {
  type MaintenanceOverviewEntry,
  maintenancePriorities,
  type MaintenancePriority,
} from '@/contract/sharing'
import { convertDistance } from '@/contract/units'
import type { Owner } from '../lib/access'
import type { MaintenanceStore, OilRow, PlannedRow } from './maintenanceStore'
import { oilService } from './oilService'

/** Maintenance appears in the mechanic's list this long before it is due. */
const soon = { days: 30, kilometres: 500 }

type Job = { type: MaintenanceType; priority: MaintenancePriority }

const urgencyOf = ({ priority }: Job) => maintenancePriorities.indexOf(priority)

/** Whether planned maintenance is due, due soon, or due later. */
export function priorityOf(
  { nextServiceDate, nextServiceMileage, odometer }: PlannedRow,
  now: Date,
) {
  const days = nextServiceDate
    ? (Date.parse(nextServiceDate) - now.getTime()) / 86_400_000
    : Infinity
  const distance = nextServiceMileage === null ? Infinity : nextServiceMileage - odometer
  if (days <= 0 || distance <= 0) return 'high'
  return days <= soon.days || distance <= soon.kilometres ? 'medium' : 'low'
}

function oilEntry(row: OilRow) {
  const { distance, unit, percentageLeft, priority } = oilService(row)
  const percentage = Math.min(100, Math.max(0, 100 - percentageLeft))
  return { priority, percentage, distance: convertDistance(distance, unit, 'km'), unit }
}

/**
 * Oil service and planned maintenance of each active motorcycle, by its id, for the mechanic's
 * garage.
 */
export function maintenanceOverview(records: MaintenanceStore, owner: Owner, now: Date) {
  const planned = records.planned(owner)
  return records.oilRows(owner).map((row): [string, MaintenanceOverviewEntry] => {
    const jobs = planned
      .filter(({ motorcycleId }) => motorcycleId === row.motorcycleId)
      .map((job): Job => ({ type: job.type, priority: priorityOf(job, now) }))
      .sort((one, other) => urgencyOf(one) - urgencyOf(other))
    return [
      row.motorcycleId,
      {
        nextOilService: oilEntry(row),
        upcomingMaintenance: jobs, // includes overdue maintenance, which comes first
        dueMaintenance: jobs.filter(({ priority }) => priority === 'high'),
      },
    ]
  })
}
