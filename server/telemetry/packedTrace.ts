/*
 * Turns samples into gzipped 64-bit floats and back. Both directions rely on one layout: all
 * values of one member, then all of the next, in the order of `members`, which `unpack` addresses
 * by position.
 */
import { gunzipSync, gzipSync } from 'node:zlib'
import type { TrajectoryPoint } from '@/contract/telemetry'
import { trajectoryDigits } from '@/contract/trajectory'

const members = [
  'timestamp',
  'lat',
  'lng',
  'speed',
  'heading',
  'lean',
  'gLateral',
  'gLongitudinal',
  'distance',
  'heartRateBpm',
] as const

/**
 * Compresses the samples of a recording. Stored column by column, as that halves the size once
 * more.
 */
export function pack(points: Iterable<TrajectoryPoint>, length: number) {
  const values = new Float64Array(length * members.length)
  let row = 0
  for (const point of points) {
    for (const [column, member] of members.entries()) {
      const scale = 10 ** trajectoryDigits[member]
      // A missing value is stored as NaN, which `unpack` turns back into null for the heart rate.
      // With 100 samples, the speed (column 3) of row 5 lands at index 305.
      values[column * length + row] = Math.round((point[member] ?? NaN) * scale) / scale
    }
    row++
  }
  return gzipSync(values, { level: 1 })
}

export function unpack(packed: Uint8Array): TrajectoryPoint[] {
  const bytes = gunzipSync(packed)
  // A Float64Array has to start at a multiple of 8 bytes, which the Buffer's offset need not be;
  // the slice is a copy that starts at 0.
  const values = new Float64Array(
    bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length),
  )
  const length = values.length / members.length
  const at = (column: number, row: number) => values[column * length + row]!
  return Array.from({ length }, (_, row) => {
    const heartRate = at(9, row)
    return {
      timestamp: at(0, row),
      lat: at(1, row),
      lng: at(2, row),
      speed: at(3, row),
      heading: at(4, row),
      lean: at(5, row),
      gLateral: at(6, row),
      gLongitudinal: at(7, row),
      distance: at(8, row),
      heartRateBpm: Number.isNaN(heartRate) ? null : heartRate,
    }
  })
}
