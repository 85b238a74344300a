import type { CameraGps, CameraSeries, DisplaySeries } from '@/contract/telemetry'

const [mostPlaces, samplesPerSecond] = [2000, 10]

/**
 * Downsamples GPS data to at most `most` points. Keeps the fastest and the slowest point of each
 * interval in turn, so that straights and corners remain.
 */
export function outlined(places: CameraGps[], most: number) {
  if (places.length <= most) return places
  const startOf = (stretch: number) => Math.floor((stretch * places.length) / most)
  return Array.from({ length: most }, (_, index) => {
    const way = index % 2 === 0 ? 1 : -1
    const rank = ({ speed_kmh: speed = 0 }: CameraGps) => speed * way
    return places
      .slice(startOf(index), startOf(index + 1))
      .reduce((first, place) => (rank(place) > rank(first) ? place : first))
  })
}

/** Downsamples a series to about this many samples a second; keeps the last one. */
export function thinned<Sample extends { t: number }>(samples: Sample[], perSecond: number) {
  const last = samples.length - 1
  const span = last > 0 ? samples[last]!.t - samples[0]!.t : 0
  const step = span > 0 ? Math.floor((samples.length * 1000) / span / perSecond) : 0
  return step > 1 ? samples.filter((_, index) => index % step === 0 || index === last) : samples
}

/** A downsampled copy for drawing. */
export const toDisplay = (series: CameraSeries): DisplaySeries => ({
  gps: outlined(series.gps ?? [], mostPlaces),
  imu: thinned(series.imu ?? [], samplesPerSecond),
  orientation: series.orientation && thinned(series.orientation, samplesPerSecond),
  markers: series.markers ?? [],
  channels: [],
})
