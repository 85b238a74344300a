/*
 * Reads and changes the corners and sector lines of a rider's track. A track copied from an
 * official one shares its sourceId, and through this the official geometry is looked up on each
 * read. Corners of both layers are merged by number, while sectors come from one layer only.
 * Writes touch just the rider's layer and answer with a fresh read.
 */
import type { Database } from 'better-sqlite3'
import type {
  CornerGeometry,
  Sector,
  SectorOverride,
  TrackCorner,
  TrackCornerDraft,
} from '@/contract/tracks'
import type { Owner } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { texts } from './texts'
import { corner as cornerDraft, sector } from './trackFields'

/**
 * The column names are the keys of the schema, so a field added there needs a column of the same
 * name in trackCorner.
 */
const cornerColumns = cornerDraft.keyof().options
const sectorColumns = sector.keyof().options

/** SQL for the official track that `@trackId` of `@ownerId` was copied from. */
const official = `
  official.ownerId IS NULL AND official.isArchived = 0 AND official.sourceId =
    (SELECT sourceId FROM track WHERE id = @trackId AND ownerId = @ownerId)`

export type GeometryStore = ReturnType<typeof geometryStore>

/** Corners and sector lines in two layers: the rider's own override those of the official track. */
export function geometryStore(database: Database) {
  const ownCorners = database.prepare<object, Omit<TrackCorner, 'isOfficial'>>(
    `SELECT ${cornerColumns.join()}, ownerId AS userId
     FROM trackCorner JOIN track ON track.id = trackId
     WHERE trackId = @trackId AND ownerId = @ownerId`,
  )
  // The userId is NULL here, and corners derives isOfficial from that. A track without a sourceId
  // finds no rows, as a comparison with NULL is not true in SQL.
  const officialCorners = database.prepare<object, Omit<TrackCorner, 'isOfficial'>>(
    `SELECT ${cornerColumns.join()}, NULL AS userId
     FROM trackCorner JOIN track AS official ON official.id = trackId WHERE ${official}`,
  )
  // The prefix is needed because track has a name column too, which would make a bare name
  // ambiguous.
  const ownSectors = database.prepare<object, Sector>(
    `SELECT ${sectorColumns.map((column) => `personalSector.${column}`).join()}, ownerId AS userId
     FROM personalSector JOIN track ON track.id = trackId
     WHERE trackId = @trackId AND ownerId = @ownerId ORDER BY sectorNumber`,
  )
  // The sectors of an official track are JSON text in one column, so pluck returns that text
  // instead of a row object.
  const officialSectors = database
    .prepare<object, string | null>(`SELECT sectors FROM track AS official WHERE ${official}`)
    .pluck()

  const ownTrack = database.prepare('SELECT 1 FROM track WHERE id = ? AND ownerId = ?')
  const isOwn = ({ id }: Owner, trackId: string) => !!ownTrack.get(trackId, id)

  function corners({ id: ownerId }: Owner, trackId: string): CornerGeometry {
    const own = ownCorners.all({ trackId, ownerId })
    const numbers = own.map((corner) => corner.cornerNumber)
    // With own corners 2 and 3 and official corners 1 and 2, only official corner 1 is left here,
    // and the result is 1, 2, 3. A single own corner is enough for the source to be 'own'.
    const others = officialCorners
      .all({ trackId, ownerId })
      .filter((corner) => !numbers.includes(corner.cornerNumber))
    return {
      source: own.length ? 'own' : others.length ? 'official' : 'none',
      corners: [...own, ...others]
        .map((corner) => ({ ...corner, isOfficial: corner.userId === null }))
        .sort((one, other) => one.cornerNumber - other.cornerNumber),
    }
  }

  function sectors({ id: ownerId }: Owner, trackId: string): SectorOverride {
    const own = ownSectors.all({ trackId, ownerId })
    // One own sector hides all the official ones; nothing is merged as it is for corners.
    if (own.length) return { source: 'own', sectors: own }
    // The fallback covers both a missing official track (undefined) and one without sectors
    // (null).
    const lines = JSON.parse(officialSectors.get({ trackId, ownerId }) ?? '[]') as Sector[]
    return { source: lines.length ? 'official' : 'none', sectors: lines }
  }

  return {
    corners,
    sectors,

    saveCorners(owner: Owner, trackId: string, drafts: TrackCornerDraft[]) {
      const rows = table(database, 'trackCorner', cornerColumns)
      transaction(database, () => {
        // Nothing is written for a track that the rider does not own. The null default makes a
        // draft without a name clear a stored one, since put leaves alone the fields it is not
        // given.
        if (isOwn(owner, trackId))
          for (const draft of drafts) rows.put({ trackId }, { cornerName: null, ...draft })
      })
      return corners(owner, trackId)
    },

    /** The official corner that it overrode is visible again. */
    deleteCorner(owner: Owner, trackId: string, cornerNumber: number) {
      // Searches the merged view, so a corner that is found and not official is on a track of this
      // owner. The DELETE below relies on that, as it does not check the owner itself.
      const corner = corners(owner, trackId).corners.find(
        (candidate) => candidate.cornerNumber === cornerNumber,
      )
      if (!corner) throw new Refusal(404, texts.noSuchCorner(cornerNumber))
      if (corner.isOfficial) throw new Refusal(409, texts.officialCornerStays(cornerNumber))
      database
        .prepare('DELETE FROM trackCorner WHERE trackId = ? AND cornerNumber = ?')
        .run(trackId, cornerNumber)
      return corners(owner, trackId)
    },

    saveSectors(owner: Owner, trackId: string, lines: Sector[]) {
      const rows = table(database, 'personalSector', sectorColumns)
      transaction(database, () => {
        if (isOwn(owner, trackId))
          for (const line of lines) rows.put({ trackId }, { name: null, ...line })
      })
      return sectors(owner, trackId)
    },

    deleteSector(owner: Owner, trackId: string, sectorNumber: number) {
      const { changes } = database
        .prepare(
          `DELETE FROM personalSector WHERE sectorNumber = @sectorNumber
             AND trackId = (SELECT id FROM track WHERE id = @trackId AND ownerId = @ownerId)`,
        )
        .run({ trackId, sectorNumber, ownerId: owner.id })
      // No row changes either when the rider has no such sector or when the track is not his, so
      // both end in the same 404.
      if (!changes) throw new Refusal(404, texts.noOwnSector(sectorNumber))
      return sectors(owner, trackId)
    },
  }
}
