import type { Database } from 'better-sqlite3'
import { inSight, opens, type Owner, scope } from '../lib/access'
import { dayAtTrack } from '../sessions/dayAtTrack'
import { predictions, type Season } from './predictions'

/** `since`: the day on which the part was bought, entered or first used, whichever came first. */
const parts = `
  SELECT sparePart.id, name, category, sparePart.quantity, sparePart.motorcycleId,
    coalesce(sum(use.quantity), 0) AS used,
    substr(min(sparePart.createdAt, coalesce(purchaseDate, sparePart.createdAt),
      coalesce(min(usedAt), sparePart.createdAt)), 1, 10) AS since
  FROM sparePart LEFT JOIN sparePartUsage AS use ON sparePartId = sparePart.id
  WHERE isArchived = 0 AND ${inSight('spareParts')}
  GROUP BY sparePart.id ORDER BY name COLLATE NOCASE, sparePart.createdAt`
const sessions = `
  SELECT motorcycleId, ${dayAtTrack('date')} AS day
  FROM session JOIN track ON track.id = trackId WHERE ${inSight('sessions')}`
/** Only booked events: a rider who is merely interested may not go. */
const events = `
  SELECT concat_ws(' · ', track.name, nullif(organizer, '')) AS name,
    substr(startDate, 1, 10) AS firstDay, substr(coalesce(endDate, startDate), 1, 10) AS lastDay,
    (SELECT eventEquipment.motorcycleId FROM eventEquipment
      WHERE eventId = event.id AND eventEquipment.motorcycleId IS NOT NULL
      ORDER BY kind = 'planned' DESC) AS motorcycleId
  FROM event JOIN track ON track.id = trackId
  WHERE ${inSight('events')} AND status = 'booked' AND coalesce(endDate, startDate) >= @today ORDER BY startDate`

export type RestockStore = ReturnType<typeof restockStore>

export function restockStore(database: Database, clock: () => Date) {
  const read = <Name extends keyof Season>(sql: string, owner: Owner) =>
    database
      .prepare<object, Season[Name][number]>(sql)
      .all({ ...scope(owner), today: clock().toISOString().slice(0, 10) })

  /**
   * Predicts how long the stock lasts. A mechanic gets the same figures as the owner, but the list of the
   * owner's events only if they are shared with him.
   */
  return (owner: Owner) => {
    const rider = { id: owner.id }
    const season = {
      parts: read<'parts'>(parts, owner),
      sessions: read<'sessions'>(sessions, rider),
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
