/*
 * Parses GeoJSON text and lazily yields the points and lines that a track can use. The schemas
 * check the outer shape loosely and coordinates strictly, and just for geometries that are used,
 * so a polygon is skipped without a look at its coordinates.
 */
import { z } from 'zod'
import type { GeoLine, GeoPoint } from '../trackGeometry'

export type Imported = { startFinish: GeoLine } | { outline: GeoPoint[] } | { centre: GeoPoint }

/** [longitude, latitude], with an optional altitude. */
const position = z
  .tuple([z.number().min(-180).max(180), z.number().min(-90).max(90)], z.unknown())
  .transform(([lng, lat]): GeoPoint => ({ lat, lng }))

const lineString = z.array(position).min(2)

const anything = z.unknown().optional()
const file = z.object({ type: anything, features: anything })
/**
 * Serves both geometry and properties, as the reader needs the type of each.
 */
const typed = z.object({ type: anything, coordinates: anything })
const feature = z.object({ geometry: typed.nullish(), properties: typed.nullish() })

/** Reads the parts of a track from GeoJSON, in their order. Throws if the text is invalid. */
export function* readGeoJson(text: string): Generator<Imported> {
  // A generator body starts with the first read, so even a syntax error surfaces while iterating,
  // not at the call.
  const json: unknown = JSON.parse(text)
  const { type, features } = file.parse(json)
  // Anything but a collection is treated as a single feature.
  for (const item of type === 'FeatureCollection' ? z.array(z.unknown()).parse(features) : [json]) {
    const { geometry, properties } = feature.parse(item)
    if (geometry?.type === 'Point') yield { centre: position.parse(geometry.coordinates) }
    if (geometry?.type !== 'LineString') continue
    const points = lineString.parse(geometry.coordinates)
    const [point1, point2] = points
    // Two points make a start/finish line; a longer line needs the mark in its properties, and
    // then its points after the second are dropped.
    const isStartFinish = properties?.type === 'startFinish' || points.length === 2
    if (isStartFinish && point1 && point2) yield { startFinish: { point1, point2 } }
    else yield { outline: points }
  }
}
