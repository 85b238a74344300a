import type { MaintenanceApi, MaintenanceRecordsApi } from '@/contract/maintenance'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { SettingsStore } from '../settings/settingsStore'
import { jobParts } from '../spareParts/usageFields'
import { maintenanceDraft } from './maintenanceFields'
import type { MaintenanceStore } from './maintenanceStore'
import { oilService } from './oilService'

const job = maintenanceDraft.extend({ parts: jobParts.optional() })

export const maintenanceRecordRoutes = (
  records: MaintenanceStore,
): Handlers<MaintenanceRecordsApi> => ({
  'POST /maintenance-records': {
    body: job,
    run: ({ rider, user, body }) => ok(records.add(rider, user.id, body)),
  },
  'GET /maintenance-records/motorcycle/:id': {
    names: 'motorcycles',
    run: ({ rider, params }) => ok(records.ofMotorcycle(rider, params.id)),
  },
  'GET /maintenance-records/:id': { run: ({ rider, params }) => ok(records.get(rider, params.id)) },
  'PUT /maintenance-records/:id': {
    body: job.partial(),
    run: ({ rider, params, body }) => ok(records.change(rider, params.id, body)),
  },
  'DELETE /maintenance-records/:id': {
    need: 'write', // whoever may add a record may also delete it
    run({ rider, params }) {
      records.remove(rider, params.id)
      return { success: true }
    },
  },
})

export const maintenanceRoutes = (
  records: MaintenanceStore,
  settings: SettingsStore,
): Handlers<MaintenanceApi> => ({
  'GET /maintenance/next-service/:id': {
    names: 'motorcycles',
    run({ rider, user, params }) {
      const [row] = records.oilRows(rider, params.id)
      if (!row) throw new Refusal(404, sharedTexts.motorcycleNotFound)
      const { distance, unit, percentageLeft } = oilService(row, settings.get(user.id).distanceUnit)
      return {
        remaining: { distance, unit, percentage: percentageLeft },
        last_service: { date: row.lastDate ?? undefined, odometer: row.lastOdometer },
        next_due: {},
      }
    },
  },
})
