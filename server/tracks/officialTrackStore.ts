import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { AdminTrackDraft, UserCreatedTrack } from '@/contract/adminTracks'
import type { OfficialTrack, Track } from '@/contract/tracks'
import { assignments } from '../lib/assignments'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { circuits } from './circuits'
import { readTracks, toColumns, toTrack, type TrackRow } from './trackRecord'

/** A row of the circuit list. */
const toCircuit = ({ name, location, country, layout, length }: Track): OfficialTrack => ({
  Circuit: name,
  Location: location,
  Country: country ?? '',
  Layout: layout ?? '',
  Length: length ? `${length / 1000} km` : '',
})

/** Rider's tracks with something drawn on them that the official one does not have. */
const drawn = `
  SELECT tracks.*, track.ownerId AS userId, user.name AS userName, user.email,
    (SELECT count(*) FROM session WHERE session.trackId = track.id) AS sessions
  FROM (${readTracks}) AS tracks
  JOIN track USING (id)
  JOIN user ON user.id = track.ownerId
  LEFT JOIN track AS official ON official.ownerId IS NULL AND official.sourceId = track.sourceId
  WHERE track.isArchived = 0
    AND coalesce(track.startFinishLat1, track.gpsPolyline, track.sectors) IS NOT NULL
    AND (track.startFinishLat1, track.startFinishLng1, track.gpsPolyline, track.sectors) IS NOT
      (official.startFinishLat1, official.startFinishLng1, official.gpsPolyline, official.sectors)
  ORDER BY track.updatedAt DESC`

export type OfficialTrackStore = ReturnType<typeof officialTrackStore>

/** The tracks that all riders can import, and those that administrators prepare for it. */
export function officialTrackStore(database: Database, clock: () => Date) {
  /** Those that a database has already keep what administrators made of them. */
  function addCircuits() {
    const add = database.prepare(
      `INSERT INTO track (id, sourceId, name, location, country, layout, length, latitude, longitude, createdAt, updatedAt)
       VALUES (@id, @sourceId, @name, @location, @country, @layout, @length, @latitude, @longitude, @now, @now)
       ON CONFLICT DO NOTHING`,
    )
    const now = clock().toISOString()
    transaction(database, () => {
      for (const circuit of circuits) add.run({ ...circuit, id: randomUUID(), now })
    })
  }
  addCircuits()

  const read = (more: string, adminId = '', id = '') =>
    database
      .prepare<object, TrackRow>(`${readTracks} WHERE isArchived = 0 AND ${more}`)
      .all({ readerId: adminId, notedById: adminId, id })
      .map(toTrack)

  const list = () => read('track.ownerId IS NULL ORDER BY country, name')

  function get(adminId: string, id: string) {
    const isHis = '(track.ownerId IS NULL OR track.ownerId = @readerId)'
    const [track] = read(`track.id = @id AND ${isHis}`, adminId, id)
    if (!track) throw new Refusal(404, 'Track not found')
    return track
  }

  /** Name and place are all that tells two rows of the circuit list apart. */
  function checkUnique({ id, name, location }: Pick<Track, 'id' | 'name' | 'location'>) {
    const isTaken = list().some(
      (track) => track.id !== id && track.name === name && track.location === location,
    )
    if (isTaken)
      throw new Refusal(409, `There is an official track “${name}” in ${location} already`)
  }

  const isOfficial = (id: string) => list().some((track) => track.id === id)

  return {
    list,
    get,
    circuitList: () => list().map(toCircuit),

    userCreated: () =>
      database
        .prepare<
          object,
          TrackRow & { userId: string; userName: string; email: string; sessions: number }
        >(drawn)
        .all({ readerId: '', notedById: '' })
        .map(({ userName, email, sessions, ...row }): UserCreatedTrack => ({
          ...toTrack(row),
          userId: row.userId,
          user: { name: userName, email },
          _count: { sessions },
        })),

    change(adminId: string, id: string, draft: AdminTrackDraft) {
      const track = get(adminId, id)
      if (isOfficial(id)) checkUnique({ ...track, ...draft })
      const columns = { ...toColumns(draft), updatedAt: clock().toISOString() }
      database
        .prepare(`UPDATE track SET ${assignments(columns)} WHERE id = @id`)
        .run({ ...columns, id })
      return get(adminId, id)
    },

    archive(adminId: string, id: string) {
      get(adminId, id)
      database
        .prepare('UPDATE track SET isArchived = 1, updatedAt = ? WHERE id = ?')
        .run(clock().toISOString(), id)
    },

    /** The administrator's copy becomes everybody's. */
    promote(adminId: string, id: string) {
      checkUnique(get(adminId, id))
      database
        .prepare('UPDATE track SET ownerId = NULL, sourceId = id, updatedAt = ? WHERE id = ?')
        .run(clock().toISOString(), id)
      return get(adminId, id)
    },
  }
}
