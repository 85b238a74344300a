/*
 * Derives the figures of a corner from the passes through it, and ranks the corners by time lost.
 * toFact and toCorner each describe a single pass, the first rounded, the second unrounded.
 * topIssues groups the passes by corner and picks a reference pass for each; issueOf then measures
 * every pass against it, causesOf splits each loss, and labelOf names the main cause. Passes carry
 * milliseconds, while the issues report seconds.
 */
import type {
  CornerFact,
  CornerGeometrySource,
  IssueBaseline,
  TelemetryCorner,
  TopIssue,
  TopIssueLabel,
} from '@/contract/telemetry'
import { type CornerPass, parts } from './cornerPasses'

const round = (value: number, digits: number) => Number(value.toFixed(digits))
/**
 * Gives -Infinity for an empty list, so a pass needs at least one point.
 */
const highest = (values: number[]) => Math.max(...values)

export const peakLean = ({ points }: CornerPass) =>
  highest(points.map(({ lean }) => Math.abs(lean)))
/**
 * Braking is negative gLongitudinal: samples of 0.2 and -0.9 give 0.9. A pass without braking
 * gives 0, not a negative peak.
 */
export const peakBraking = ({ points }: CornerPass) =>
  Math.max(0, highest(points.map(({ gLongitudinal }) => -gLongitudinal)))
const peakLateral = ({ points }: CornerPass) =>
  highest(points.map(({ gLateral }) => Math.abs(gLateral)))

/**
 * Too few samples a second for reliable figures. The limit is below 10 because phones set to 10 Hz
 * deliver some samples late.
 */
const isCoarse = ({ points, timeMs }: CornerPass) => points.length / (timeMs / 1000) < 9

/**
 * The limits belong to the faster class: 80 km/h is medium, 140 is fast.
 */
const typeOf = (speed: number) =>
  speed < 80 ? 'slow_corner' : speed < 140 ? 'medium_corner' : 'fast_corner'

export function toFact(pass: CornerPass, geometrySource: CornerGeometrySource): CornerFact {
  const { apex, lapNumber, timeMs, slowest } = pass
  const notes = [
    ...(isCoarse(pass) ? ['low_confidence_phone_rate'] : []),
    ...(geometrySource === 'auto_detected_fallback' ? ['auto_detected_geometry'] : []),
  ]
  return {
    cornerNum: apex.number,
    lapNumber,
    cornerTimeS: round(timeMs / 1000, 3),
    vMinKmh: round(slowest.speed, 1),
    entrySpeedKmh: round(pass.entrySpeed, 1),
    exitSpeedKmh: round(pass.exitSpeed, 1),
    maxLeanAngleDeg: round(peakLean(pass), 1),
    maxGLat: round(peakLateral(pass), 2),
    peakGLonBrake: round(peakBraking(pass), 2),
    brakeStartDistToApexM: Math.round(pass.brakeStart),
    cornerType: typeOf(slowest.speed),
    calculationNotes: notes.join() || null,
    geometrySource,
  }
}

/**
 * The sign of the lean gives the direction, negative being left, and maxLean keeps it. The radius
 * is v² / (g · lateral): 90 km/h is 25 m/s, so at 1 g it is 625 / 9.81, about 64 m.
 */
export function toCorner(pass: CornerPass): TelemetryCorner {
  const { apex, slowest, points } = pass
  const leaned = points.reduce((most, point) =>
    Math.abs(point.lean) > Math.abs(most.lean) ? point : most,
  )
  const lateral = peakLateral(pass)
  return {
    id: `corner-${apex.number}`,
    number: apex.number,
    direction: leaned.lean < 0 ? 'left' : 'right',
    apexLat: apex.lat,
    apexLng: apex.lng,
    entrySpeed: pass.entrySpeed,
    apexSpeed: slowest.speed,
    exitSpeed: pass.exitSpeed,
    maxLean: leaned.lean,
    maxGLateral: lateral,
    radius: lateral > 0 ? (slowest.speed / 3.6) ** 2 / 9.81 / lateral : 0,
  }
}

type Baseline = { baseline: IssueBaseline; bestLapNumber: number }

/** The corners with the highest time loss, largest loss first. */
export function topIssues(
  passes: CornerPass[],
  { baseline, bestLapNumber }: Baseline,
  geometrySource: CornerGeometrySource,
): TopIssue[] {
  const numbers = [...new Set(passes.map(({ apex }) => apex.number))]
  return numbers
    .flatMap((number) => {
      const own = passes.filter(({ apex }) => apex.number === number)
      const best = own.toSorted((one, other) => one.timeMs - other.timeMs)[0]
      const inBestLap = own.find(({ lapNumber }) => lapNumber === bestLapNumber)
      // The best lap may have no pass in this corner; the fastest pass then serves as reference.
      const reference = (baseline === 'session_best' && inBestLap) || best
      return reference ? [issueOf(own, reference, geometrySource)] : []
    })
    .filter(({ sumLossTotalS }) => sumLossTotalS >= 0.01)
    .sort((one, other) => other.sumLossTotalS - one.sumLossTotalS)
}

function issueOf(
  passes: CornerPass[],
  reference: CornerPass,
  geometrySource: CornerGeometrySource,
): TopIssue {
  // With the best lap as reference, other passes can be faster; they count as 0 and do not offset
  // losses. Times of 5000, 5200 and 5400 ms against 5000 give a mean of 0.2 s and a sum of 0.6 s.
  const losses = passes.map((pass) => Math.max(0, pass.timeMs - reference.timeMs))
  const causes = passes.map((pass, index) => causesOf(pass, reference, losses[index]!))
  const mean = (values: number[]) =>
    values.reduce((sum, value) => sum + value, 0) / passes.length / 1000
  // The names only supply five positions, which must match the order causesOf returns: the four
  // parts, then the longer line.
  const [brakeS = 0, entryS = 0, apexS = 0, exitS = 0, residualS = 0] = [...parts, 'way'].map(
    (_, cause) => mean(causes.map((shares) => shares[cause]!)),
  )
  const avgLossPerLapS = mean(losses)
  const attribution = { brakeS, apexS, entryS, exitS, residualS }
  return {
    cornerNum: reference.apex.number,
    primaryLabel: labelOf(attribution, { passes, reference, losses }),
    lowConfidenceResidual: residualS > avgLossPerLapS * 0.3,
    avgLossPerLapS,
    sumLossTotalS: avgLossPerLapS * passes.length,
    sampleSize: passes.length,
    attribution,
    geometrySource,
  }
}

/**
 * Splits a lap's time loss in a corner into its causes: time lost in each part of the corner, and
 * the longer line. Faster parts count as 0. The causes add up to the loss, in milliseconds.
 */
function causesOf(pass: CornerPass, reference: CornerPass, loss: number) {
  // Compares pace over the reference's distance. With 1100 ms for 22 m against 1000 ms for 20 m,
  // the pace is equal, so this cause is 0 and the extra 2 m at 50 ms each count as way.
  const slower = pass.parts.map(({ ms, metres }, index) => {
    const usual = reference.parts[index]!
    return Math.max(0, (ms / metres) * usual.metres - usual.ms)
  })
  const way = pass.parts.reduce(
    (sum, { ms, metres }, index) => sum + (metres - reference.parts[index]!.metres) * (ms / metres),
    0,
  )
  const causes = [...slower, Math.max(0, way)]
  const sum = causes.reduce((total, cause) => total + cause, 0)
  // Since faster parts were cut to 0, the causes can exceed the loss and are scaled down: 300 and
  // 100 for a loss of 200 become 150 and 50.
  return causes.map((cause) => (sum > 0 ? (cause / sum) * loss : 0))
}

/**
 * Losses are in milliseconds and in the order of the passes, unlike the attribution, which is in
 * mean seconds.
 */
type Evidence = { passes: CornerPass[]; reference: CornerPass; losses: number[] }

/**
 * A cause is named when it explains at least half of the loss. A loss in a single lap is reported
 * as such, not as a habit.
 */
function labelOf(
  { brakeS, apexS, entryS, exitS, residualS }: TopIssue['attribution'],
  { passes, reference, losses }: Evidence,
): TopIssueLabel {
  const loss = brakeS + apexS + entryS + exitS + residualS
  // Losses of 0, 50, 50 and 900 ms add up to 1000, and 900 exceeds 70% of that.
  if (losses.length > 3 && highest(losses) / 1000 > loss * losses.length * 0.7)
    return 'inconsistent'
  const others = passes.filter((pass) => pass !== reference)
  const earlier = others.reduce((sum, { brakeStart }) => sum + brakeStart, 0) / others.length
  // brakeStart counts back from the apex, so a larger value means earlier braking: 84 m on average
  // against 80 is too early, 83 is not.
  const causes = [
    [earlier > reference.brakeStart + 3 ? 'brakes_too_early' : 'weak_brake', brakeS],
    ['slow_apex', apexS],
    ['slow_entry', entryS],
    ['slow_exit', exitS],
  ] as const
  const [label, most] = causes.reduce((one, other) => (other[1] > one[1] ? other : one))
  // The longer line counts in the loss but has no label, so a corner lost mainly through it ends
  // up as mixed.
  return most >= loss * 0.4 ? label : 'mixed'
}
