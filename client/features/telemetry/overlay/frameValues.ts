import { clockText } from '@/contract/clockText'
import type { Channel, OverlayData, TelemetryMarker } from '@/contract/telemetry'

/** The values displayed in one frame; undefined if not measured. */
export type FrameValues = {
  /** In km/h. */
  speed?: number
  lapNumber?: number
  /** Seconds since the start of the lap. */
  lapTime?: number
  /** In degrees and g. */
  lean?: number
  gLat?: number
  gLon?: number
  /** In beats per minute, revolutions per minute and percent. */
  hr?: number
  rpm?: number
  throttle?: number
}

/** Binary search: the index of the first item at or after this time. */
function indexFrom<Item>(items: Item[], timeOf: (item: Item) => number, t: number) {
  let [low, high] = [0, items.length]
  while (low < high) {
    const middle = (low + high) >> 1
    if (timeOf(items[middle]!) < t) low = middle + 1
    else high = middle
  }
  return low
}

/** In the middle between two samples, the later one is used. */
export function nearestSample<Sample extends { t: number }>(samples: Sample[], t: number) {
  const index = indexFrom(samples, (sample) => sample.t, t)
  const [before, after] = [samples[index - 1], samples[index]]
  if (!before || !after) return before ?? after
  return t - before.t < after.t - t ? before : after
}

/** Linear interpolation between two samples. */
export function channelValue(channel: Channel = [], t: number) {
  const index = indexFrom(channel, ([time]) => time, t)
  const [before, after] = [channel[index - 1], channel[index]]
  if (!before || !after) return (before ?? after)?.[1]
  return before[1] + ((after[1] - before[1]) * (t - before[0])) / (after[0] - before[0])
}

/** The lap at this time. Undefined without lap markers; before the first one it is the out-lap. */
export function lapAt(markers: TelemetryMarker[], t: number) {
  if (markers.length === 0 || t < 0) return {} // the camera started before the phone
  const passed = markers.filter((marker) => marker.t <= t)
  const since = passed.at(-1)?.t ?? 0
  return { lapNumber: passed.length || undefined, lapTime: (t - since) / 1000 }
}

/** Higher values are caused by knocks on the camera, not by riding. */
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
