import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { OfficialTrack, TrackDraft } from '@/contract/tracks'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { plain } from '../lib/plainText'
import { texts } from './texts'
import {
  copiedColumns,
  filledUp,
  type TrackRow,
  readTracks,
  readDrawn,
  toColumns,
  toTrack,
  toDrawn,
  trackColumns,
  type DrawnRow,
} from './trackRecord'

type Filter = { includeArchived: boolean; location?: string; country?: string }

export type TrackStore = ReturnType<typeof trackStore>

/** The tracks of riders. `readerId` is who asks: the owner, his mechanic or a team mate. */
export function trackStore(database: Database, clock: () => Date) {
  const tracks = table(database, 'track', trackColumns)
  const now = () => clock().toISOString()

  const readAs = (owner: Owner, readerId: string) => ({
    ...scope(owner),
    readerId,
    notedById: owner.grant ? owner.id : readerId,
  })

  function get(owner: Owner, id: string, readerId: string) {
    const row = database
      .prepare<object, DrawnRow>(`${readDrawn} WHERE ${inSight('tracks')} AND track.id = @id`)
      .get({ ...readAs(owner, readerId), id })
    if (!row) throw new Refusal(404, texts.trackNotFound)
    return toDrawn(row)
  }

  return {
    get,

    list: (owner: Owner, readerId: string, { includeArchived, location, country }: Filter) =>
      database
        .prepare<object, TrackRow>(
          `${readTracks} WHERE ${inSight('tracks')} AND isArchived <= @isArchived
           ORDER BY createdAt, track.rowid`,
        )
        .all({ ...readAs(owner, readerId), isArchived: Number(includeArchived) })
        .map(toTrack)
        .filter(
          (track) =>
            plain(track.location).includes(plain(location ?? '')) &&
            plain(track.country ?? '').includes(plain(country ?? '')),
        ),

    add(owner: Owner, readerId: string, draft: TrackDraft) {
      const at = now()
      const { id: ownerId, forTeamId } = owner
      const ours = { ownerId, forTeamId, createdAt: at, updatedAt: at }
      return get(owner, tracks.insert(toColumns(draft), ours), readerId)
    },

    change(owner: Owner, id: string, readerId: string, changes: Partial<TrackDraft>) {
      const track = get(owner, id, readerId)
      if (track.isArchived) throw new Refusal(409, texts.trackArchived)
      tracks.update(id, toColumns(changes, track), { updatedAt: now() })
      return get(owner, id, readerId)
    },

    /** Sessions and events go on naming it. */
    archive(owner: Owner, id: string) {
      get(owner, id, owner.id)
      tracks.update(id, {}, { isArchived: true, updatedAt: now() })
    },

    /**
     * Copies an official track. One that was archived comes back as the rider had it, with its sessions;
     * one that he has is shown to the team for which he takes it now.
     */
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
        if (!official) throw new Refusal(404, texts.notOfficial, { status: 'error' })
        const own = database
          .prepare<[string, string], { id: string; isArchived: 0 | 1 }>(
            'SELECT id, isArchived FROM track WHERE ownerId = ? AND sourceId = ? ORDER BY isArchived',
          )
          .get(owner.id, official.sourceId)
        const showTo = (id: string) =>
          !!owner.forTeamId &&
          !!database
            .prepare('UPDATE track SET forTeamId = @team WHERE id = @id AND forTeamId IS NOT @team')
            .run({ id, team: owner.forTeamId }).changes
        if (own && !own.isArchived)
          return { id: own.id, status: showTo(own.id) ? ('added' as const) : ('skipped' as const) }

        const id = own?.id ?? randomUUID()
        const copy = { id, officialId: official.id, now: now() }
        if (own)
          database
            .prepare(
              `UPDATE track SET isArchived = 0, forTeamId = NULL, updatedAt = @now,
                 ${filledUp(copiedColumns)}
               FROM track AS official WHERE official.id = @officialId AND track.id = @id`,
            )
            .run(copy)
        else
          database
            .prepare(
              `INSERT INTO track (id, ownerId, createdAt, updatedAt, ${copiedColumns.join()})
               SELECT @id, @ownerId, @now, @now, ${copiedColumns.join()} FROM track WHERE id = @officialId`,
            )
            .run({ ...copy, ownerId: owner.id })
        showTo(id)
        return { id, status: 'added' as const }
      }),
  }
}
