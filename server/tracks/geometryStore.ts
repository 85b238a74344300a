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
import { texts } from './texts'

/** The official track that `@trackId` of `@ownerId` is a copy of. */
const official = `
  official.ownerId IS NULL AND official.isArchived = 0 AND official.sourceId =
    (SELECT sourceId FROM track WHERE id = @trackId AND ownerId = @ownerId)`

export type GeometryStore = ReturnType<typeof geometryStore>

/** Corners and sector lines in two layers: the rider's own over those of the official track. */
export function geometryStore(database: Database) {
  const ownCorners = database.prepare<object, Omit<TrackCorner, 'isOfficial'>>(
    `SELECT cornerNumber, direction, apexLat, apexLng, cornerName, ownerId AS userId
     FROM trackCorner JOIN track ON track.id = trackId
     WHERE trackId = @trackId AND ownerId = @ownerId`,
  )
  const officialCorners = database.prepare<object, Omit<TrackCorner, 'isOfficial'>>(
    `SELECT cornerNumber, direction, apexLat, apexLng, cornerName, NULL AS userId
     FROM trackCorner JOIN track AS official ON official.id = trackId WHERE ${official}`,
  )
  const ownSectors = database.prepare<object, Sector>(
    `SELECT sectorNumber, lat1, lng1, lat2, lng2, personalSector.name, ownerId AS userId
     FROM personalSector JOIN track ON track.id = trackId
     WHERE trackId = @trackId AND ownerId = @ownerId ORDER BY sectorNumber`,
  )
  const officialSectors = database
    .prepare<object, string | null>(`SELECT sectors FROM track AS official WHERE ${official}`)
    .pluck()

  function corners({ id: ownerId }: Owner, trackId: string): CornerGeometry {
    const own = ownCorners.all({ trackId, ownerId })
    const numbers = own.map((corner) => corner.cornerNumber)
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
    if (own.length) return { source: 'own', sectors: own }
    const lines = JSON.parse(officialSectors.get({ trackId, ownerId }) ?? '[]') as Sector[]
    return { source: lines.length ? 'official' : 'none', sectors: lines }
  }

  return {
    corners,
    sectors,

    saveCorners(owner: Owner, trackId: string, drafts: TrackCornerDraft[]) {
      const save = database.prepare(
        `REPLACE INTO trackCorner (trackId, cornerNumber, direction, apexLat, apexLng, cornerName)
         SELECT id, @cornerNumber, @direction, @apexLat, @apexLng, @cornerName
         FROM track WHERE id = @trackId AND ownerId = @ownerId`,
      )
      transaction(database, () => {
        for (const draft of drafts)
          save.run({ cornerName: null, ...draft, trackId, ownerId: owner.id })
      })
      return corners(owner, trackId)
    },

    /** An official corner that the rider's own had covered shows again. */
    deleteCorner(owner: Owner, trackId: string, cornerNumber: number) {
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
      const save = database.prepare(
        `REPLACE INTO personalSector (trackId, sectorNumber, lat1, lng1, lat2, lng2, name)
         SELECT id, @sectorNumber, @lat1, @lng1, @lat2, @lng2, @name
         FROM track WHERE id = @trackId AND ownerId = @ownerId`,
      )
      transaction(database, () => {
        for (const line of lines) save.run({ name: null, ...line, trackId, ownerId: owner.id })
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
      if (!changes) throw new Refusal(404, texts.noOwnSector(sectorNumber))
      return sectors(owner, trackId)
    },
  }
}
