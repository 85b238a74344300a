import { readDecimal } from '@/client/ui/formats/decimalNumber'
import type { GeoPoint } from '@/client/ui/map/geoPoint'
import type { DrawnTrack, Sector, StartFinishLine } from '@/contract/tracks'

export type { GeoPoint }

/** A line across the track, by its two ends. */
export type GeoLine = { point1: GeoPoint; point2: GeoPoint }

export type SectorLine = Pick<Sector, 'sectorNumber' | 'name'> & { line: GeoLine }

/** What a click on the map draws. */
export type TrackMapEditMode = 'none' | 'startFinish' | 'sector' | 'outline' | 'corner'

export const midpointOf = ({ point1, point2 }: GeoLine): GeoPoint => ({
  lat: (point1.lat + point2.lat) / 2,
  lng: (point1.lng + point2.lng) / 2,
})

/** The position from two text fields; undefined if one is missing or out of range. */
export function positionOf(latitude: string, longitude: string): GeoPoint | undefined {
  const lat = readDecimal(latitude)
  const lng = readDecimal(longitude)
  if (lat === undefined || lng === undefined) return
  return Math.abs(lat) <= 90 && Math.abs(lng) <= 180 ? { lat, lng } : undefined
}

/** Undefined unless all four coordinates are set; 0 is a valid coordinate. */
export function startFinishOf(track: StartFinishLine): GeoLine | undefined {
  const { startFinishLat1: lat1, startFinishLng1: lng1 } = track
  const { startFinishLat2: lat2, startFinishLng2: lng2 } = track
  if (lat1 === null || lng1 === null || lat2 === null || lng2 === null) return
  return { point1: { lat: lat1, lng: lng1 }, point2: { lat: lat2, lng: lng2 } }
}

export const toStartFinish = (line: GeoLine | undefined): StartFinishLine => ({
  startFinishLat1: line?.point1.lat ?? null,
  startFinishLng1: line?.point1.lng ?? null,
  startFinishLat2: line?.point2.lat ?? null,
  startFinishLng2: line?.point2.lng ?? null,
})

export const toSectorLine = ({ lat1, lng1, lat2, lng2, ...sector }: Sector): SectorLine => ({
  ...numbered(sector),
  line: { point1: { lat: lat1, lng: lng1 }, point2: { lat: lat2, lng: lng2 } },
})

export const toSector = ({ line: { point1, point2 }, ...sector }: SectorLine): Sector => ({
  ...numbered(sector),
  lat1: point1.lat,
  lng1: point1.lng,
  lat2: point2.lat,
  lng2: point2.lng,
})

export const outlineOf = ({ gpsPolyline }: Pick<DrawnTrack, 'gpsPolyline'>): GeoPoint[] =>
  gpsPolyline.map(([lat, lng]) => ({ lat, lng }))

/** Keeps the name of a sector line, although no form displays it. */
const numbered = ({ sectorNumber, name }: Pick<Sector, 'sectorNumber' | 'name'>) => ({
  sectorNumber,
  ...(name && { name }),
})

/** Converts drawn geometry for saving. Empty values delete the stored ones. */
export const toDrawn = (outline: GeoPoint[], sectors: SectorLine[]) => ({
  ...(outline.length > 0 && {
    gpsPolyline: outline.map(({ lat, lng }): [number, number] => [lat, lng]),
  }),
  ...(sectors.length > 0 && { sectors: sectors.map(toSector) }),
})
