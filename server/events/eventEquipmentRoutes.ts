/*
 * Connects the requests for an event's equipment with the store, where the path decides between
 * the planned and the actual set.
 */
import type { EventEquipmentApi } from '@/contract/events'
import type { Handlers } from '../lib/routes'
import type { EventEquipmentStore } from './eventEquipmentStore'
import { equipment } from './eventFields'

export const eventEquipmentRoutes = (sets: EventEquipmentStore): Handlers<EventEquipmentApi> => ({
  'GET /events/:id/equipment': { run: ({ rider, params }) => sets.get(rider, params.id) },
  'POST /events/:id/equipment/planned': {
    body: equipment.partial(),
    // The body may be partial: the store keeps the stored value of a field that is missing.
    run: ({ rider, params, body }) => sets.save(rider, params.id, 'planned', body),
  },
  'POST /events/:id/equipment/actual': {
    body: equipment.partial(),
    run: ({ rider, params, body }) => sets.save(rider, params.id, 'actual', body),
  },
})
