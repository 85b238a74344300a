/*
 * Serves the restock predictions, for one rider or for all riders who share spare parts with a
 * mechanic. The mechanic's routes all start from byRider and differ only in how they sum up its
 * result.
 */
import type { MechanicRestockApi, RestockApi, RestockUrgency } from '@/contract/spareParts'
import { type Caller, type Handlers, ok } from '../lib/routes'
import type { Sharing } from '../sharing/sharing'
import { shoppingList } from './predictions'
import type { RestockStore } from './restockStore'

export const restockRoutes = (restockOf: RestockStore): Handlers<RestockApi> => ({
  'GET /analytics/spare-parts-reorder-predictions': { run: ({ rider }) => ok(restockOf(rider)) },
})

/** Covers all riders of a mechanic, not only the one chosen at the moment. */
export function mechanicRestockRoutes(
  restockOf: RestockStore,
  sharing: Sharing,
): Handlers<MechanicRestockApi> {
  // ridersOf has already dropped riders whose grant doesn't open spare parts. A rider without a
  // name is shown by e-mail address.
  const byRider = (user: Caller) =>
    sharing.ridersOf(user, 'spareParts').map(({ rider, grant }) => ({
      riderId: rider.id,
      riderName: rider.name || rider.email,
      predictions: restockOf({ id: rider.id, grant }),
    }))

  // Mixes the parts of all riders, so the entries no longer tell whose they are; byRider in the
  // same reply does.
  function byUrgency(shelves: ReturnType<typeof byRider>) {
    const all = shelves.flatMap((shelf) => shelf.predictions)
    const those = (wanted: RestockUrgency) => all.filter(({ urgency }) => urgency === wanted)
    return {
      critical: those('CRITICAL'),
      sufficient: those('SUFFICIENT'),
      surplus: those('SURPLUS'),
    }
  }

  return {
    'GET /analytics/spare-parts-reorder-predictions/mechanic': {
      run({ user }) {
        const shelves = byRider(user)
        return ok({ byRider: shelves, byUrgency: byUrgency(shelves) })
      },
    },
    'GET /analytics/spare-parts-shopping-list/mechanic': {
      run: ({ user }) => ok(shoppingList(byRider(user))),
    },
    'GET /spare-parts/predictions/summary': {
      // Counts predictions, not distinct parts: brake pads critical for two riders count as 2.
      run: ({ user }) => ({
        success: true,
        criticalCount: byUrgency(byRider(user)).critical.length,
      }),
    },
  }
}
