/*
 * Checks what readGeoJson yields for points, lines, unsupported shapes and broken input. The
 * helpers build GeoJSON objects, read collects the parts and records a thrown error as 'invalid',
 * and the table compares the result. Because parts collected before an error are kept, the order
 * of yielding and failing is tested too.
 */
import { expect, test } from 'vitest'
import { type Imported, readGeoJson } from './geoJson'

const a = { lat: 52.42, lng: 16.81 }
const b = { lat: 52.43, lng: 16.82 }
const c = { lat: 52.44, lng: 16.83 }
/**
 * GeoJSON puts longitude first, the reverse of how points are named here, so a swap in the reader
 * would show up in the results.
 */
const [toA, toB, toC] = [a, b, c].map(({ lat, lng }) => [lng, lat])

const feature = (type: string, coordinates: unknown, properties = {}) => ({
  type: 'Feature',
  properties,
  geometry: { type, coordinates },
})
const line = (...positions: unknown[]) => feature('LineString', positions)
const collection = (...features: unknown[]) => ({ type: 'FeatureCollection', features })

/** Everything that was read before the end of the text or an error. */
function read(json: unknown) {
  const found: Imported[] = []
  try {
    // Strings go in as raw text, which allows input that is not JSON at all; other values are
    // serialised first.
    for (const part of readGeoJson(typeof json === 'string' ? json : JSON.stringify(json)))
      found.push(part)
    return found
  } catch {
    // The generator throws in the middle of the loop, so found holds whatever came before the
    // fault.
    return [...found, 'invalid']
  }
}

// Unsupported shapes give an empty list, whereas malformed ones give 'invalid'. In the swapped
// case 152.4 stands in the place of the latitude and exceeds 90. The marked line has three points,
// of which the first two become the start/finish line.
test.each([
  ['a point', feature('Point', toA), [{ centre: a }]],
  [
    'a short and a long line',
    collection(line(toA, toB), line(toA, toB, toC)),
    [{ startFinish: { point1: a, point2: b } }, { outline: [a, b, c] }],
  ],
  [
    'a long line marked as start/finish',
    feature('LineString', [toB, toC, toA], { type: 'startFinish' }),
    [{ startFinish: { point1: b, point2: c } }],
  ],
  [
    'positions with heights',
    line([...toA!, 94], [...toB!, 95]),
    [{ startFinish: { point1: a, point2: b } }],
  ],
  ['a geometry without its feature', { type: 'LineString', coordinates: [toA, toB] }, []],
  [
    'areas',
    collection(feature('Polygon', [[toA, toB, toC, toA]]), { type: 'Feature', geometry: null }),
    [],
  ],
  [
    'a fault after a point',
    collection(feature('Point', toA), line(toA, ['16.8', '52.4'])),
    [{ centre: a }, 'invalid'],
  ],
  ['latitude and longitude the wrong way round', feature('Point', [16.81, 152.4]), ['invalid']],
  ['a line of one point', line(toA), ['invalid']],
  ['a collection of nothing', { type: 'FeatureCollection' }, ['invalid']],
  ['null', 'null', ['invalid']],
  ['other text', 'Brno', ['invalid']],
])('reads %s', (_what, json, expected) => expect(read(json)).toEqual(expected))
