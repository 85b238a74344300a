import type { Database } from 'better-sqlite3'
import type { MechanicRestockApi, RestockApi, RestockUrgency } from '@/contract/spareParts'
import { inSight, opens, type Owner, scope } from '../lib/access'
import { type Caller, type Handlers, ok } from '../lib/routes'
import type { Sharing } from '../sharing/sharing'
import { predictions, type Season, shoppingList } from './predictions'

/** A part is used up wherever its owner rides; uses of a mechanic's parts are not from this shelf. */
const parts = `
  SELECT id, name, category, quantity, motorcycleId,
    (SELECT coalesce(sum(use.quantity), 0) FROM sparePartUsage AS use WHERE sparePartId = sparePart.id) AS used
  FROM sparePart WHERE isArchived = 0 AND ${inSight('spareParts')}
  ORDER BY name COLLATE NOCASE, createdAt`
const rides = `
  SELECT motorcycleId, substr(date, 1, 10) AS day FROM session WHERE ${inSight('sessions')}`
const events = `
  SELECT concat_ws(' · ', track.name, nullif(organizer, '')) AS name,
    substr(startDate, 1, 10) AS firstDay, substr(coalesce(endDate, startDate), 1, 10) AS lastDay
  FROM event JOIN track ON track.id = trackId
  WHERE ${inSight('events')} AND coalesce(endDate, startDate) >= @today ORDER BY startDate`

/** The figures are worked out from the shelf, the rides and the events: who may not see one, gets none. */
const maySee = ({ grant }: Owner) => !grant || (opens(grant, 'sessions') && opens(grant, 'events'))

export function restock(database: Database, clock: () => Date) {
  const read = <Name extends keyof Season>(sql: string, owner: Owner) =>
    database
      .prepare<object, Season[Name][number]>(sql)
      .all({ ...scope(owner), today: clock().toISOString().slice(0, 10) })

  return (owner: Owner) => {
    if (!maySee(owner)) return []
    const season = {
      parts: read<'parts'>(parts, owner),
      rides: read<'rides'>(rides, owner),
      events: read<'events'>(events, owner),
    }
    return predictions(season, clock())
  }
}

type Restock = ReturnType<typeof restock>

export const restockRoutes = (restockOf: Restock): Handlers<RestockApi> => ({
  'GET /analytics/spare-parts-reorder-predictions': { run: ({ rider }) => ok(restockOf(rider)) },
})

/** What a mechanic prepares for all his riders, whomever he has chosen to work for. */
export function mechanicRestockRoutes(
  restockOf: Restock,
  sharing: Sharing,
): Handlers<MechanicRestockApi> {
  const byRider = (user: Caller) =>
    sharing.ridersOf(user, 'spareParts').map(({ rider, grant }) => ({
      riderId: rider.id,
      riderName: rider.name || rider.email,
      predictions: restockOf({ id: rider.id, grant }),
    }))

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
      run: ({ user }) => ({
        success: true,
        criticalCount: byUrgency(byRider(user)).critical.length,
      }),
    },
  }
}
