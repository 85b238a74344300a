import type { Database } from 'better-sqlite3'
import type { MechanicRestockApi, RestockApi, RestockUrgency } from '@/contract/spareParts'
import { inSight, opens, type Owner, scope } from '../lib/access'
import { type Caller, type Handlers, ok } from '../lib/routes'
import type { Sharing } from '../sharing/sharing'
import { dayAtTrack } from '../sessions/rideDay'
import { predictions, type Season, shoppingList } from './predictions'

/**
 * A part is used up wherever its owner rides; uses of a mechanic's parts are not from this shelf. It has
 * been there since it was bought, entered or first used, whichever came first.
 */
const parts = `
  SELECT sparePart.id, name, category, sparePart.quantity, sparePart.motorcycleId,
    coalesce(sum(use.quantity), 0) AS used,
    substr(min(sparePart.createdAt, coalesce(purchaseDate, sparePart.createdAt),
      coalesce(min(usedAt), sparePart.createdAt)), 1, 10) AS since
  FROM sparePart LEFT JOIN sparePartUsage AS use ON sparePartId = sparePart.id
  WHERE isArchived = 0 AND ${inSight('spareParts')}
  GROUP BY sparePart.id ORDER BY name COLLATE NOCASE, sparePart.createdAt`
const rides = `
  SELECT motorcycleId, ${dayAtTrack('date')} AS day
  FROM session JOIN track ON track.id = trackId WHERE ${inSight('sessions')}`
/** Who is merely interested may stay at home. */
const events = `
  SELECT concat_ws(' · ', track.name, nullif(organizer, '')) AS name,
    substr(startDate, 1, 10) AS firstDay, substr(coalesce(endDate, startDate), 1, 10) AS lastDay,
    (SELECT eventEquipment.motorcycleId FROM eventEquipment
      WHERE eventId = event.id AND eventEquipment.motorcycleId IS NOT NULL
      ORDER BY kind = 'planned' DESC) AS motorcycleId
  FROM event JOIN track ON track.id = trackId
  WHERE ${inSight('events')} AND status = 'booked' AND coalesce(endDate, startDate) >= @today ORDER BY startDate`

export function restock(database: Database, clock: () => Date) {
  const read = <Name extends keyof Season>(sql: string, owner: Owner) =>
    database
      .prepare<object, Season[Name][number]>(sql)
      .all({ ...scope(owner), today: clock().toISOString().slice(0, 10) })

  /** Whoever sees a shelf learns what it will lack, the same as its owner; when and where he rides is another matter. */
  return (owner: Owner) => {
    const rider = { id: owner.id }
    const season = {
      parts: read<'parts'>(parts, owner),
      rides: read<'rides'>(rides, rider),
      events: read<'events'>(events, rider),
    }
    const maySeeEvents = !owner.grant || opens(owner.grant, 'events')
    return predictions(season, clock()).map(({ upcomingEvents, ...need }) => ({
      ...need,
      upcomingEvents: {
        ...upcomingEvents,
        allEvents: maySeeEvents ? upcomingEvents.allEvents : [],
      },
    }))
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
