/*
 * Serves mechanics the events of their riders, as one merged list or singly. Both ways go through
 * `shared`, which finds the riders or refuses, and adds `rider` to what the event store returns.
 */
import type { SharedEventsApi } from '@/contract/events'
import type { EventStore } from '../events/eventStore'
import { type Handlers, ok } from '../lib/routes'
import type { SharedRecords } from './sharedRecords'

type List = 'GET /sharing/shared/events'

/** The events of all riders in one list, the earliest first. */
export const sharedEventListRoutes = (
  shared: SharedRecords,
  events: EventStore,
): Handlers<Pick<SharedEventsApi, List>> => ({
  'GET /sharing/shared/events': {
    // Sorted only after the lists of the riders are joined, as they arrive rider by rider.
    run: async ({ user }) => ({
      success: true,
      events: (await shared.all(user, 'events', (owner) => events.longList(owner, {}))).sort(
        (one, other) => one.startDate.localeCompare(other.startDate),
      ),
    }),
  },
})

export const sharedEventRoutes = (
  shared: SharedRecords,
  events: EventStore,
): Handlers<Omit<SharedEventsApi, List>> => ({
  'GET /sharing/shared/events/:id': {
    // The lookup is passed as a function, so that it runs only once `shared.one` has accepted the
    // request.
    run: ({ rider, params }) => ok(shared.one(rider, () => events.get(rider, params.id))),
  },
})
