/*
 * Answers the dashboard and the two lists of the home screen. The handlers keep nothing between
 * requests: they ask the stores for figures and reshape them for the client. Records are looked up
 * for `rider`, but the distance unit comes from the settings of `user`, so it follows the person
 * who is looking.
 */
import type { HomeApi, StatsApi } from '@/contract/stats'
import { convertDistance } from '@/contract/units'
import type { EventEquipmentStore } from '../events/eventEquipmentStore'
import { readEventFilter } from '../events/eventRoutes'
import type { EventStore } from '../events/eventStore'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { MaintenanceStore } from '../maintenance/maintenanceStore'
import { oilService } from '../maintenance/oilService'
import type { SettingsStore } from '../settings/settingsStore'
import type { StatsStore } from './statsStore'

export const statsRoutes = (stats: StatsStore, settings: SettingsStore): Handlers<StatsApi> => ({
  'GET /stats/dashboard': {
    run({ rider, user, query: { year } }) {
      // The store compares the year with the first four characters of a day, so anything but four
      // digits could never match.
      if (year && !/^\d{4}$/.test(year)) throw new Refusal(400, sharedTexts.unknownValue('year'))
      // `kilometres` is split off so that the reply carries only the converted distance.
      const { kilometres, ...totals } = stats.totals(rider, year)
      const { distanceUnit } = settings.get(user.id)
      const totalDistance = convertDistance(kilometres, 'km', distanceUnit)
      return { success: true, stats: { ...totals, totalDistance, distanceUnit } }
    },
  },
})

/**
 * The home screen shows three events. The client gets more, because it removes past ones by the
 * local calendar.
 */
const enoughEvents = 6

type Stores = {
  events: EventStore
  equipment: EventEquipmentStore
  records: MaintenanceStore
  settings: SettingsStore
}

export const homeRoutes = ({
  events,
  equipment,
  records,
  settings,
}: Stores): Handlers<HomeApi> => ({
  'GET /stats/next-events': {
    run({ rider, query: { startDate } }) {
      const next = events.list(rider, readEventFilter({ startDate }), enoughEvents)
      // one entry for each track, even if several events are there
      const tracks = new Map(next.map(({ trackId, id }) => [trackId, id]))
      // The map above keeps one event id for each track, the last one, and any of them leads to
      // the same track. Six events at two tracks thus need two calls. Every `trackId` in `next` is
      // a key here, which is why the `!` below holds.
      const stats = new Map([...tracks].map(([at, id]) => [at, events.trackStats(rider, id)]))
      return ok(
        next.map((event) => {
          // The planned motorcycle goes first. A plan without one falls through to the actual
          // equipment, and then to null.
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
    run({ rider, user }) {
      const { distanceUnit } = settings.get(user.id)
      return ok(
        records.oilRows(rider).map((row) => {
          const { motorcycleId: id, nickname, bikeMake, bikeModel } = row
          // `percentageLeft` is renamed so that `remaining` has the same shape as in the reply of
          // the next service route.
          const { distance, unit, percentageLeft: percentage } = oilService(row, distanceUnit)
          return { id, nickname, bikeMake, bikeModel, remaining: { distance, unit, percentage } }
        }),
      )
    },
  },
})
