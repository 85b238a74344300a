import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { OfficialTrack, TrackDraft } from '@/contract/tracks'
import type { Owner } from '../lib/access'
import { assignments } from '../lib/assignments'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { plain } from './plainText'
import { copiedColumns, readTracks, toColumns, toTrack, type TrackRow } from './trackRecord'

/** What a form leaves empty. */
const blank = {
  imageUrl: null,
  country: null,
  layout: null,
  latitude: null,
  longitude: null,
  trackDirection: null,
}

type Filter = { includeArchived: boolean; location?: string; country?: string }

export type TrackStore = ReturnType<typeof trackStore>

/** The tracks of riders. `readerId` is who asks: the owner, his mechanic or a team mate. */
export function trackStore(database: Database, clock: () => Date) {
  const read = (owner: Owner, readerId: string, more: string, values = {}) =>
    database
      .prepare<object, TrackRow>(`${readTracks} WHERE track.ownerId = @ownerId AND ${more}`)
      .all({
        ...values,
        ownerId: owner.id,
        readerId,
        notedById: owner.grant ? owner.id : readerId,
      })
      .map(toTrack)

  function get(owner: Owner, id: string, readerId: string) {
    const [track] = read(owner, readerId, 'track.id = @id', { id })
    if (!track) throw new Refusal(404, 'Track not found')
    return track
  }

  return {
    get,

    list: (owner: Owner, readerId: string, { includeArchived, location, country }: Filter) =>
      read(owner, readerId, 'isArchived <= @isArchived ORDER BY createdAt, track.rowid', {
        isArchived: Number(includeArchived),
      }).filter(
        (track) =>
          plain(track.location).includes(plain(location ?? '')) &&
          plain(track.country ?? '').includes(plain(country ?? '')),
      ),

    add(owner: Owner, readerId: string, draft: TrackDraft) {
      const id = randomUUID()
      const columns = toColumns({ ...blank, ...draft })
      const names = Object.keys(columns)
      database
        .prepare(
          `INSERT INTO track (id, ownerId, createdAt, updatedAt, ${names.join()})
           VALUES (@id, @ownerId, @now, @now, ${names.map((name) => `@${name}`).join()})`,
        )
        .run({ ...columns, id, ownerId: owner.id, now: clock().toISOString() })
      return get(owner, id, readerId)
    },

    change(owner: Owner, id: string, readerId: string, draft: TrackDraft) {
      if (get(owner, id, readerId).isArchived)
        throw new Refusal(409, 'This track is archived and cannot be edited.')
      const columns = { ...toColumns({ ...blank, ...draft }), updatedAt: clock().toISOString() }
      database
        .prepare(`UPDATE track SET ${assignments(columns)} WHERE id = @id`)
        .run({ ...columns, id })
      return get(owner, id, readerId)
    },

    /** Sessions and events go on naming it. */
    archive(owner: Owner, id: string) {
      get(owner, id, owner.id)
      database
        .prepare('UPDATE track SET isArchived = 1, updatedAt = ? WHERE id = ?')
        .run(clock().toISOString(), id)
    },

    /** Copies an official track. One that was archived comes back as it is now, with its sessions. */
    addOfficial: (
      owner: Owner,
      { Circuit, Location }: Pick<OfficialTrack, 'Circuit' | 'Location'>,
    ) =>
      transaction(database, () => {
        const official = database
          .prepare<[string, string], { id: string; sourceId: string }>(
            `SELECT id, sourceId FROM track
             WHERE ownerId IS NULL AND isArchived = 0 AND name = ? AND location = ?`,
          )
          .get(Circuit, Location)
        if (!official)
          throw new Refusal(404, 'This track is not in the official list', { status: 'error' })
        const own = database
          .prepare<[string, string], { id: string; isArchived: 0 | 1 }>(
            'SELECT id, isArchived FROM track WHERE ownerId = ? AND sourceId = ? ORDER BY isArchived',
          )
          .get(owner.id, official.sourceId)
        if (own && !own.isArchived) return 'skipped'

        const copy = { officialId: official.id, now: clock().toISOString() }
        if (own)
          database
            .prepare(
              `UPDATE track SET isArchived = 0, updatedAt = @now, (${copiedColumns}) =
                 (SELECT ${copiedColumns} FROM track WHERE id = @officialId) WHERE id = @id`,
            )
            .run({ ...copy, id: own.id })
        else
          database
            .prepare(
              `INSERT INTO track (id, ownerId, createdAt, updatedAt, ${copiedColumns})
               SELECT @id, @ownerId, @now, @now, ${copiedColumns} FROM track WHERE id = @officialId`,
            )
            .run({ ...copy, id: randomUUID(), ownerId: owner.id })
        return 'added'
      }),
  }
}
