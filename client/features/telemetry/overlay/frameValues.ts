import { clockText } from '@/contract/clockText'
import type { Channel, OverlayData, TelemetryMarker } from '@/contract/telemetry'

/** What stands in the picture at one moment; missing figures were not measured. */
export type FrameValues = {
  /** km/h. */
  speed?: number
  lapNumber?: number
  /** Seconds since the lap began. */
  lapTime?: number
  /** Degrees and g. */
  lean?: number
  gLat?: number
  gLon?: number
  /** Beats and turns a minute, and percent. */
  hr?: number
  rpm?: number
  throttle?: number
}

/** The index of the first item that is not before the moment. */
function indexFrom<Item>(items: Item[], timeOf: (item: Item) => number, t: number) {
  let [low, high] = [0, items.length]
  while (low < high) {
    const middle = (low + high) >> 1
    if (timeOf(items[middle]!) < t) low = middle + 1
    else high = middle
  }
  return low
}

/** Half-way between two samples the later one counts. */
export function nearestSample<Sample extends { t: number }>(samples: Sample[], t: number) {
  const index = indexFrom(samples, (sample) => sample.t, t)
  const [before, after] = [samples[index - 1], samples[index]]
  if (!before || !after) return before ?? after
  return t - before.t < after.t - t ? before : after
}

/** In proportion between two values. */
export function channelValue(channel: Channel = [], t: number) {
  const index = indexFrom(channel, ([time]) => time, t)
  const [before, after] = [channel[index - 1], channel[index]]
  if (!before || !after) return (before ?? after)?.[1]
  return before[1] + ((after[1] - before[1]) * (t - before[0])) / (after[0] - before[0])
}

/** Without any marker nobody knows of laps; before the first one the way out runs. */
export function lapAt(markers: TelemetryMarker[], t: number) {
  if (markers.length === 0 || t < 0) return {} // the camera ran before the phone did
  const passed = markers.filter((marker) => marker.t <= t)
  const since = passed.at(-1)?.t ?? 0
  return { lapNumber: passed.length || undefined, lapTime: (t - since) / 1000 }
}

/** No motorcycle corners harder; what does is a knock on the camera. */
const mostG = 3

export function frameValues(data: OverlayData, videoSeconds: number): FrameValues {
  const t = videoSeconds * 1000 + data.syncOffsetMs
  const felt = nearestSample(data.imu, t)
  const gLat = felt && felt.ay_ms2 / 9.81
  const isLean = gLat !== undefined && Math.abs(gLat) <= mostG
  return {
    speed: nearestSample(data.gps, t)?.speed_kmh,
    ...lapAt(data.markers, t),
    lean: isLean ? (Math.atan(gLat) * 180) / Math.PI : undefined,
    gLat,
    gLon: felt && felt.ax_ms2 / 9.81,
    hr: channelValue(data.channels?.hr, t),
    rpm: channelValue(data.channels?.rpm, t),
    throttle: channelValue(data.channels?.throttlePct, t),
  }
}

/** "1:23.46" */
export const lapTimeText = (seconds: number | undefined) =>
  seconds === undefined ? '—:—' : clockText(Math.round(seconds * 100) * 10, 2)
