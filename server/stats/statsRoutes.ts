import type { HomeApi, StatsApi } from '@/contract/stats'
import { convertDistance } from '@/contract/units'
import type { EventEquipmentStore } from '../events/eventEquipmentStore'
import { readEventFilter } from '../events/eventRoutes'
import type { EventStore } from '../events/eventStore'
import { type Handlers, ok } from '../lib/routes'
import type { MaintenanceStore } from '../maintenance/maintenanceStore'
import { oilService } from '../maintenance/oilService'
import type { SettingsStore } from '../settings/settingsStore'
import type { StatsStore } from './statsStore'

export const statsRoutes = (stats: StatsStore, settings: SettingsStore): Handlers<StatsApi> => ({
  'GET /stats/dashboard': {
    run({ rider, user }) {
      const { kilometres, ...totals } = stats.totals(rider)
      const { distanceUnit } = settings.get(user.id)
      const totalDistance = convertDistance(kilometres, 'km', distanceUnit)
      return { success: true, stats: { ...totals, totalDistance, distanceUnit } }
    },
  },
})

/** The home shows three; which of them are over is for the reader's calendar to say. */
const enoughEvents = 6

type Stores = {
  events: EventStore
  equipment: EventEquipmentStore
  records: MaintenanceStore
}

export const homeRoutes = ({ events, equipment, records }: Stores): Handlers<HomeApi> => ({
  'GET /stats/next-events': {
    run({ rider, query: { startDate } }) {
      const next = events.list(rider, readEventFilter({ startDate }), enoughEvents)
      // several are often at one track
      const tracks = new Map(next.map(({ trackId, id }) => [trackId, id]))
      const stats = new Map([...tracks].map(([at, id]) => [at, events.trackStats(rider, id)]))
      return ok(
        next.map((event) => {
          const { planned, actual } = equipment.get(rider, event.id)
          return {
            ...event,
            trackStats: stats.get(event.trackId)!,
            motorcycleId: planned?.motorcycleId ?? actual?.motorcycleId ?? null,
          }
        }),
      )
    },
  },

  'GET /stats/oil-services': {
    run: ({ rider }) =>
      ok(
        records
          .oilRows(rider)
          .filter(({ isArchived }) => !isArchived)
          .map((row) => {
            const { motorcycleId: id, nickname, bikeMake, bikeModel } = row
            const { distance, unit, percentageLeft: percentage } = oilService(row)
            return { id, nickname, bikeMake, bikeModel, remaining: { distance, unit, percentage } }
          }),
      ),
  },
})
