/*
 * Reads and writes tracks in the database and decides who owns them and who sees them. Reads go
 * through `readAs` and the SQL of `trackRecord.ts`, which limits them to what is in sight of the
 * owner. `change` records which columns a rider has altered, and `addOfficial` relies on that
 * record when it refreshes an import from the official track. Both run in a transaction, so their
 * reads and writes succeed or fail together.
 */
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
  following,
  ownColumns,
  readTracks,
  readDrawn,
  toColumns,
  toTrack,
  toDrawn,
  trackColumns,
  type DrawnRow,
  type TrackRow,
} from './trackRecord'

type Filter = { includeArchived: boolean; location?: string; country?: string }

export type TrackStore = ReturnType<typeof trackStore>

/** Riders' own tracks. `readerId` is the user who asks: the owner, a mechanic or a team member. */
export function trackStore(database: Database, clock: () => Date) {
  const tracks = table(database, 'track', trackColumns)
  const now = () => clock().toISOString()
  // Adds names to the JSON list of changed columns; UNION drops duplicates, so '["name"]' and
  // '["name","length"]' give two entries. The quotes around each name matter, because `following`
  // searches the list for the quoted name.
  const keepOwn = database.prepare(
    `UPDATE track SET ownColumns = (SELECT json_group_array(value) FROM (
       SELECT value FROM json_each(ownColumns) UNION SELECT value FROM json_each(@own)))
     WHERE id = @id`,
  )

  // Under a grant the corner notes are those of the owner, otherwise those of the reader.
  const readAs = (owner: Owner, readerId: string) => ({
    ...scope(owner),
    readerId,
    notedById: owner.grant ? owner.id : readerId,
  })

  // A track out of sight gives the same 404 as one that does not exist. The other methods call
  // this first, as their check of access.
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
      // Reads the new row back, so the reply has the same form as any later read.
      return get(owner, tracks.insert(toColumns(draft), ours), readerId)
    },

    change: (owner: Owner, id: string, readerId: string, changes: Partial<TrackDraft>) =>
      transaction(database, () => {
        // The old values are needed twice: to complete a half-sent start/finish line, and to tell
        // which columns really differ. A form that sends an unchanged name therefore does not
        // detach that name from the official track.
        const track = get(owner, id, readerId)
        if (track.isArchived) throw new Refusal(409, texts.trackArchived)
        tracks.update(id, toColumns(changes, track), { updatedAt: now() })
        keepOwn.run({ id, own: JSON.stringify(ownColumns(changes, track)) })
        return get(owner, id, readerId)
      }),

    /** Archives instead of deleting, because sessions and events refer to the track. */
    archive(owner: Owner, id: string) {
      // Called for its refusal alone; the result is not used.
      get(owner, id, owner.id)
      tracks.update(id, {}, { isArchived: true, updatedAt: now() })
    },

    /**
     * Imports an official track. An archived import is restored with its sessions and the rider's
     * changes; for an existing one only the team access is added.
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
        // Active imports sort before archived ones, so an archived row is taken just when there is
        // no active one.
        const own = database
          .prepare<[string, string], { id: string; isArchived: 0 | 1 }>(
            'SELECT id, isArchived FROM track WHERE ownerId = ? AND sourceId = ? ORDER BY isArchived',
          )
          .get(owner.id, official.sourceId)
        // Tells whether the team was newly given access. IS NOT also compares with NULL, so a
        // track without a team is updated, while one that has this team already counts as no
        // change.
        const showTo = (id: string) =>
          !!owner.forTeamId &&
          !!database
            .prepare('UPDATE track SET forTeamId = @team WHERE id = @id AND forTeamId IS NOT @team')
            .run({ id, team: owner.forTeamId }).changes
        // Copies the official values, leaving the rider's own columns unless they are NULL.
        const follow = (id: string) =>
          database
            .prepare(
              `UPDATE track SET ${following} FROM track AS official
               WHERE official.id = ? AND track.id = ?`,
            )
            .run(official.id, id)
        // Active and archived imports are both refreshed, before it is decided which status to
        // report.
        if (own) follow(own.id)
        if (own && !own.isArchived)
          return { id: own.id, status: showTo(own.id) ? ('added' as const) : ('skipped' as const) }

        const id = own?.id ?? randomUUID()
        // The former team is removed on restoring, so that the track is shown just to the team the
        // owner acts for now, which `showTo` sets below.
        if (own) tracks.update(id, {}, { isArchived: false, forTeamId: null, updatedAt: now() })
        else
          database
            .prepare(
              `INSERT INTO track (id, ownerId, createdAt, updatedAt, ${copiedColumns.join()})
               SELECT @id, @ownerId, @now, @now, ${copiedColumns.join()} FROM track WHERE id = @officialId`,
            )
            .run({ id, officialId: official.id, now: now(), ownerId: owner.id })
        showTo(id)
        return { id, status: 'added' as const }
      }),
  }
}
