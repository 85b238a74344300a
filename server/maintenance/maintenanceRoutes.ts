import { z } from 'zod'
import {
  type MaintenanceApi,
  type MaintenanceRecordsApi,
  maintenanceTypes,
} from '@/contract/maintenance'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import type { MaintenanceStore } from './maintenanceStore'
import { oilService } from './oilService'

const day = z.union([z.iso.date(), z.iso.datetime({ offset: true })], 'Enter a date')
const amount = z.number().nonnegative('Enter 0 or more').nullish()
const text = z.string().max(2000).nullish()

export const maintenanceDraft = z.object({
  motorcycleId: z.uuid('Choose a motorcycle'),
  type: z.enum(maintenanceTypes),
  date: day,
  odometer: amount,
  cost: amount,
  serviceProvider: text,
  description: text,
  notes: text,
  nextServiceMileage: amount,
  nextServiceDate: day.nullish(),
  isRecurring: z.boolean().optional(),
  recurringFrequency: text,
})

export const maintenanceRecordRoutes = (
  records: MaintenanceStore,
): Handlers<MaintenanceRecordsApi> => ({
  'POST /maintenance-records': {
    body: maintenanceDraft,
    run: ({ rider, user, body }) => ok(records.add(rider, user.id, body)),
  },
  'GET /maintenance-records/motorcycle/:id': {
    names: 'motorcycles',
    run: ({ rider, params }) => ok(records.ofMotorcycle(rider, params.id)),
  },
  'GET /maintenance-records/:id': { run: ({ rider, params }) => ok(records.get(rider, params.id)) },
  'PUT /maintenance-records/:id': {
    body: maintenanceDraft.partial(),
    run: ({ rider, params, body }) => ok(records.change(rider, params.id, body)),
  },
  'DELETE /maintenance-records/:id': {
    need: 'write', // whoever may add a record may take it back
    run({ rider, params }) {
      records.remove(rider, params.id)
      return { success: true }
    },
  },
})

export const maintenanceRoutes = (records: MaintenanceStore): Handlers<MaintenanceApi> => ({
  'GET /maintenance/next-service/:id': {
    names: 'motorcycles',
    run({ rider, params }) {
      const [row] = records.oilRows(rider, params.id)
      if (!row) throw new Refusal(404, 'Motorcycle not found')
      const { distance, unit, percentageLeft } = oilService(row)
      return {
        remaining: { distance, unit, percentage: percentageLeft },
        last_service: { date: row.lastDate ?? undefined, odometer: row.lastOdometer },
        next_due: {},
      }
    },
  },
})
