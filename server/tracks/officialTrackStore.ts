import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { AdminTrackDraft, UserCreatedTrack } from '@/contract/adminTracks'
import type { OfficialTrack, Track } from '@/contract/tracks'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { circuits } from './circuits'
import { plain } from '../lib/plainText'
import { texts } from './texts'
import {
  following,
  readTracks,
  readDrawn,
  toColumns,
  toTrack,
  toDrawn,
  trackColumns,
  type DrawnRow,
  type TrackRow,
} from './trackRecord'

/** A track in the format of the circuit list. */
const toCircuit = ({ name, location, country, layout, length }: Track): OfficialTrack => ({
  Circuit: name,
  Location: location,
  Country: country ?? '',
  Layout: layout ?? '',
  Length: length ? `${length / 1000} km` : '',
})

/**
 * SQL for riders' tracks that are of use to administrators: those with a position at least, without
 * unchanged imports of official tracks.
 */
const drawn = `
  SELECT tracks.*, track.ownerId AS userId, user.name AS userName, user.email,
    (SELECT count(*) FROM session WHERE session.trackId = track.id) AS sessions
  FROM (${readTracks}) AS tracks
  JOIN track USING (id)
  JOIN user ON user.id = track.ownerId
  LEFT JOIN track AS official ON official.ownerId IS NULL AND official.sourceId = track.sourceId
  WHERE track.isArchived = 0 AND user.role <> 'ADMIN'
    AND coalesce(track.latitude, track.startFinishLat1, track.gpsPolyline, track.sectors) IS NOT NULL
    AND (official.id IS NULL OR track.updatedAt <> track.createdAt
      AND (track.startFinishLat1, track.startFinishLng1, track.gpsPolyline, track.sectors) IS NOT
        (official.startFinishLat1, official.startFinishLng1, official.gpsPolyline, official.sectors))
  ORDER BY track.updatedAt DESC`

export type OfficialTrackStore = ReturnType<typeof officialTrackStore>

/**
 * Official tracks, which all riders can import, and the copies that administrators prepare for
 * publication.
 */
export function officialTrackStore(database: Database, clock: () => Date) {
  const tracks = table(database, 'track', trackColumns)
  const now = () => clock().toISOString()

  /** Adds missing circuits only; those that administrators have changed stay as they are. */
  function addCircuits() {
    const add = database.prepare(
      `INSERT INTO track (id, sourceId, name, location, country, layout, length, latitude, longitude, createdAt, updatedAt)
       VALUES (@id, @sourceId, @name, @location, @country, @layout, @length, @latitude, @longitude, @now, @now)
       ON CONFLICT DO NOTHING`,
    )
    transaction(database, () => {
      for (const circuit of circuits) add.run({ ...circuit, id: randomUUID(), now: now() })
    })
  }
  addCircuits()

  const nobody = { readerId: '', notedById: '' }

  const list = () =>
    database
      .prepare<object, TrackRow>(
        `${readTracks} WHERE isArchived = 0 AND track.ownerId IS NULL ORDER BY country, name`,
      )
      .all(nobody)
      .map(toTrack)

  function read(adminId: string, id: string, which: string) {
    const row = database
      .prepare<object, DrawnRow>(
        `${readDrawn} WHERE isArchived = 0 AND track.id = @id AND ${which}`,
      )
      .get({ readerId: adminId, notedById: adminId, id })
    if (!row) throw new Refusal(404, texts.trackNotFound)
    return toDrawn(row)
  }

  const isHis = '(track.ownerId IS NULL OR track.ownerId = @readerId)'
  const get = (adminId: string, id: string) => read(adminId, id, isHis)

  /**
   * Two circuits are the same when name and location are equal: the circuit list has no other
   * identity.
   */
  const namesake = ({ id, name, location }: Pick<Track, 'id' | 'name' | 'location'>) =>
    list().find((track) => track.id !== id && track.name === name && track.location === location)

  const taken = ({ name, location }: Track) =>
    new Refusal(409, texts.officialTrackExists(name, location))

  /**
   * Copies a correction to all riders who imported the track. A database trigger then queues new
   * lap times for their recordings.
   */
  const passOn = (id: string) =>
    database
      .prepare(
        `UPDATE track SET ${following}
         FROM track AS official
         WHERE official.id = ? AND track.sourceId = official.sourceId AND track.id <> official.id`,
      )
      .run(id)

  const isOfficial = (id: string) => list().some((track) => track.id === id)

  const putAway = (id: string) => tracks.update(id, {}, { isArchived: true, updatedAt: now() })
  const isPutAway = (adminId: string, id: string) =>
    database
      .prepare('SELECT 1 FROM track WHERE id = ? AND ownerId = ? AND isArchived = 1')
      .get(id, adminId) !== undefined

  return {
    list,

    /** Also those of riders that he is shown. */
    see: (adminId: string, id: string) =>
      read(adminId, id, `(${isHis} OR track.id IN (SELECT id FROM (${drawn})))`),

    circuitList: () => list().map(toCircuit),

    userCreated: () =>
      database
        .prepare<
          object,
          TrackRow & { userId: string; userName: string; email: string; sessions: number }
        >(drawn)
        .all(nobody)
        .map(({ userName, email, sessions, ...row }): UserCreatedTrack => ({
          ...toTrack(row),
          userId: row.userId,
          user: { name: userName, email },
          _count: { sessions },
        })),

    change: (adminId: string, id: string, changes: AdminTrackDraft) =>
      transaction(database, () => {
        const track = get(adminId, id)
        const other = isOfficial(id) && namesake({ ...track, ...changes })
        if (other) throw taken(other)
        tracks.update(id, toColumns(changes, track), { updatedAt: now() })
        if (isOfficial(id)) passOn(id)
        return get(adminId, id)
      }),

    /**
     * Archives an administrator's own track; official tracks can't be archived, since riders import
     * them.
     */
    archive(adminId: string, id: string) {
      get(adminId, id)
      if (isOfficial(id)) throw new Refusal(409, texts.officialTrackStays)
      putAway(id)
    },

    /**
     * Publishes an administrator's copy as an official track and archives the copy. A circuit with
     * the same name that has no geometry yet is completed instead, as two entries could not be told
     * apart.
     */
    promote: (adminId: string, id: string) =>
      transaction(database, () => {
        if (isOfficial(id) || isPutAway(adminId, id)) throw new Refusal(409, texts.trackPromoted)
        const copy = get(adminId, id)
        if (copy.startFinishLat1 === null) throw new Refusal(400, texts.drawFinishLineFirst)

        const track = { ...copy, name: copy.name.replace(reviewMark, '') }
        const circuit = namesake(track)
        if (circuit && circuit.startFinishLat1 !== null) throw taken(circuit)
        const known = Object.fromEntries(
          Object.entries(toColumns(track)).filter(([, value]) => value !== null),
        )
        const at = now()
        if (circuit) tracks.update(circuit.id, known, { updatedAt: at })
        const officialId =
          circuit?.id ??
          tracks.insert(known, { sourceId: sourceIdOf(track), createdAt: at, updatedAt: at })
        passOn(officialId)
        putAway(id)
        return get(adminId, officialId)
      }),
  }
}

/** A readable id for administrators; the suffix keeps two tracks with the same name apart. */
const sourceIdOf = ({ id, name }: Track) => `${plain(name).replaceAll(' ', '-')}-${id.slice(0, 8)}`

/** The default name of a copy ends like this; it is removed on publication. */
const reviewMark = / \(Review Copy\)$/
