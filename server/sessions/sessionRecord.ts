import type { Database } from 'better-sqlite3'
import type { SparePartUsage } from '@/contract/maintenance'
import type { Session, SessionPartUsage } from '@/contract/sessions'
import { inSight, type Owner, scope } from '../lib/access'
import { lapStats, lapSums } from './lapStats'

type Track = Session['track']
type Setup = NonNullable<Session['setup']>

/** The records that a session names are joined by `namedRecords`: many sessions share a few of them. */
export type SessionRow = Omit<Session, 'isWet' | 'track' | 'setup' | 'lapStats'> & {
  isWet: 0 | 1
  laps: string
}

/** Each column more costs a long list a millisecond. */
export const sessionColumns = `
  id, trackId, setupId, motorcycleId, frontTireId, rearTireId, eventId, date, type, isWet,
  bestLapTime, numberOfLaps, airTemperature, tirePressureIn, tirePressureOut, tirePressureRearIn,
  tirePressureRearOut, avgHeartRate, maxHeartRate, ${lapSums} AS laps`

type Archivable<Item> = Omit<Item, 'isArchived'> & { isArchived: 0 | 1 }

/** The tracks and setups in sight, archived ones too, as they are called today. */
export function namedRecords(database: Database, owner: Owner) {
  const tracks = database
    .prepare<object, Archivable<Track>>(
      `SELECT id, name, location, country, latitude, longitude, length, isArchived
       FROM track WHERE ${inSight('tracks')}`,
    )
    .all(scope(owner))
    .map((row): [string, Track] => [row.id, { ...row, isArchived: row.isArchived === 1 }])
  const setups = database
    .prepare<object, Archivable<Omit<Setup, 'motorcycle'>> & { motorcycle: string | null }>(
      `SELECT setup.id, name, motorcycleId, setup.isArchived,
         iif(motorcycle.id IS NULL, NULL, json_object('id', motorcycle.id, 'nickname', nickname,
           'bikeMake', bikeMake, 'bikeModel', bikeModel, 'masterMotorcycleId', masterMotorcycleId)) AS motorcycle
       FROM setup LEFT JOIN motorcycle ON motorcycle.id = motorcycleId WHERE ${inSight('setups')}`,
    )
    .all(scope(owner))
    .map(({ motorcycle, ...row }): [string, Setup] => [
      row.id,
      { ...row, isArchived: row.isArchived === 1, motorcycle: JSON.parse(motorcycle ?? 'null') },
    ])
  return { tracks: new Map(tracks), setups: new Map(setups) }
}

/** Member by member: spreading the row would take a long list longer than reading it. */
export function toSession(row: SessionRow, named: ReturnType<typeof namedRecords>): Session {
  const stats = lapStats(JSON.parse(row.laps))
  return {
    id: row.id,
    trackId: row.trackId,
    setupId: row.setupId,
    motorcycleId: row.motorcycleId,
    frontTireId: row.frontTireId,
    rearTireId: row.rearTireId,
    eventId: row.eventId,
    date: row.date,
    type: row.type,
    isWet: row.isWet === 1,
    bestLapTime: stats.min ?? row.bestLapTime,
    numberOfLaps: stats.count || row.numberOfLaps,
    airTemperature: row.airTemperature,
    tirePressureIn: row.tirePressureIn,
    tirePressureOut: row.tirePressureOut,
    tirePressureRearIn: row.tirePressureRearIn,
    tirePressureRearOut: row.tirePressureRearOut,
    avgHeartRate: row.avgHeartRate,
    maxHeartRate: row.maxHeartRate,
    track: named.tracks.get(row.trackId)!, // a session and its track have one owner
    setup: named.setups.get(row.setupId ?? '') ?? null,
    lapStats: stats,
  }
}

/** Who sees a session need not see the shelf. */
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
