/*
 * Times the telemetry steps on one generated ride of 28 laps and prints the milliseconds; it
 * asserts nothing, so it fails only if a step throws. Each step feeds the next: completed samples
 * are packed and unpacked, cut into laps, and the best lap's trace is searched for apexes. The
 * last four steps work on those unpacked points.
 */
import { test } from 'vitest'
import { circuit, drawn, record } from '@/test/recording'
import { pack, unpack } from '@/server/telemetry/packedTrace'
import { completed } from '@/server/telemetry/trace'
import { timeLaps, lapTraces, bestOf, lapFigures } from '@/server/telemetry/lapTiming'
import { detectApexes } from '@/server/telemetry/cornerPasses'
import { cornersOf, cornerFactsOf } from '@/server/telemetry/rideAnalysis'
test('x', () => {
  const outline = drawn(circuit, [49.2032, 16.445], 5403)
  const ride = record({ outline, startsAt: '2026-05-14T12:30:00Z', laps: 28, grip: 1.05, seed: 77 })
  const [[a, b], [c, d]] = ride.lineAcross(0)
  const line = [{ lat: a, lng: b }, { lat: c, lng: d }] as any
  // Runs `f` five times and prints each duration, which shows warm-up apart from the later runs.
  // The last result is returned for the next step.
  const time = (name: string, f: () => any) => { let r; const ts = []; for (let i = 0; i < 5; i++) { const t = performance.now(); r = f(); ts.push(performance.now() - t) } console.log(name, ts.map((x) => x.toFixed(0)).join(' ')); return r }
  const points = time('completed', () => completed(ride.samples))
  const packed = time('pack', () => pack(points))
  const un = time('unpack', () => unpack(packed))
  const laps = time('timeLaps', () => timeLaps(un, line))
  const [trace] = time('lapTraces', () => lapTraces(un, [bestOf(laps)!]))
  const apexes = time('detect', () => detectApexes(trace))
  const r = { points: un, laps, sectors: [], apexes, geometrySource: 'user_marked' as const }
  time('figures', () => lapFigures(un, laps, []))
  time('corners', () => cornersOf(r))
  time('facts', () => cornerFactsOf(r))
  time('json', () => JSON.stringify(un).length)
})
