import type { Database } from 'better-sqlite3'
import type { SparePartUsage } from '@/contract/maintenance'
import type { Session, SessionPartUsage } from '@/contract/sessions'
import { inSight, type Owner, scope } from '../lib/access'
import { eventOfSession } from './eventOfSession'
import { lapStats, type LapSums, lapSums } from './lapStats'
import { dayOfSession } from './dayAtTrack'
import { sessionDraft } from './sessionFields'

type Track = Session['track']
type Setup = NonNullable<Session['setup']>

/**
 * A session without the records that it refers to. These are added by `namedRecords`, since many
 * sessions share a few of them.
 */
export type SessionRow = Omit<Session, 'isWet' | 'track' | 'setup' | 'lapStats'> & {
  isWet: 0 | 1
} & LapSums

/** Only the columns that are needed: each further one makes a long list a millisecond slower. */
export const sessionColumns = `
  id, ${dayOfSession('session')} AS day, motorcycleId, ${sessionDraft.keyof().exclude(['notes', 'eventId']).options.join()},
  ${eventOfSession} AS eventId,
  avgHeartRate, maxHeartRate, ${lapSums}`

type Archivable<Item> = Omit<Item, 'isArchived'> & { isArchived: 0 | 1 }
type Motorcycle = NonNullable<Setup['motorcycle']>

/** Caches the result for each id (memoization). */
function remembered<Row, Item>(find: (id: string) => Row | undefined, toItem: (row: Row) => Item) {
  const known = new Map<string, Item | null>()
  return (id: string | null) => {
    if (!id) return null
    let item = known.get(id)
    if (item === undefined) {
      const row = find(id)
      item = row ? toItem(row) : null
      known.set(id, item)
    }
    return item
  }
}

/** Looks up tracks and setups with their current names, including archived ones. */
export function namedRecords(database: Database, owner: Owner) {
  const reader = <Row>(sql: string) => {
    const statement = database.prepare<object, Row>(sql)
    const values = scope(owner)
    return (id: string) => statement.get({ ...values, id })
  }
  const motorcycle = remembered(
    reader<Motorcycle>(
      `SELECT id, nickname, bikeMake, bikeModel, masterMotorcycleId FROM motorcycle WHERE id = @id`,
    ),
    (row) => row,
  )
  return {
    track: remembered(
      reader<Archivable<Track>>(
        `SELECT id, name, location, country, latitude, longitude, length, isArchived
         FROM track WHERE ${inSight('tracks')} AND id = @id`,
      ),
      (row): Track => ({ ...row, isArchived: row.isArchived === 1 }),
    ),
    setup: remembered(
      reader<Archivable<Omit<Setup, 'motorcycle'>>>(
        `SELECT id, name, motorcycleId, isArchived FROM setup WHERE ${inSight('setups')} AND id = @id`,
      ),
      (row): Setup => ({
        ...row,
        isArchived: row.isArchived === 1,
        motorcycle: motorcycle(row.motorcycleId),
      }),
    ),
  }
}

/**
 * Copies the members one by one: spreading each row takes longer than reading it from the database.
 */
export function toSession(row: SessionRow, named: ReturnType<typeof namedRecords>): Session {
  const stats = lapStats(row)
  return {
    id: row.id,
    trackId: row.trackId,
    setupId: row.setupId,
    motorcycleId: row.motorcycleId,
    frontTireId: row.frontTireId,
    rearTireId: row.rearTireId,
    eventId: row.eventId,
    date: row.date,
    day: row.day,
    type: row.type,
    isWet: row.isWet === 1,
    bestLapTime: row.bestLapTime || stats.min, // a typed best lap is used only when it beats the stored ones
    numberOfLaps: Math.max(stats.count, row.numberOfLaps),
    airTemperature: row.airTemperature,
    tirePressureIn: row.tirePressureIn,
    tirePressureOut: row.tirePressureOut,
    tirePressureRearIn: row.tirePressureRearIn,
    tirePressureRearOut: row.tirePressureRearOut,
    avgHeartRate: row.avgHeartRate,
    maxHeartRate: row.maxHeartRate,
    track: named.track(row.trackId)!, // always found: a session and its track have the same owner
    setup: named.setup(row.setupId),
    lapStats: stats,
  }
}

/**
 * Leaves out the part's stock and purchase price: whoever may see a session may not see the
 * inventory.
 */
export const toPartUsage = (usage: SparePartUsage): SessionPartUsage => {
  const { id, quantity, cost, notes, performedBy, sparePart } = usage
  const { name, category, manufacturer, partNumber } = sparePart
  return {
    id,
    quantity,
    cost,
    notes,
    performedBy,
    sparePart: { name, category, manufacturer, partNumber },
  }
}
