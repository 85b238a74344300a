import type { Track } from '@/contract/tracks'

/**
 * A coordinate of 0 counts as missing: there is no circuit on the equator or the prime meridian.
 */
export const hasStartFinishLine = (track: Track) =>
  Boolean(
    track.startFinishLat1 &&
    track.startFinishLng1 &&
    track.startFinishLat2 &&
    track.startFinishLng2,
  )

export const hasTrackOutline = ({ outlinePoints }: Track) => outlinePoints > 1

/** The share of relevant data that a track has, in percent. */
export function trackCompleteness(track: Track) {
  const facts = [
    track.name,
    track.country,
    track.length,
    hasStartFinishLine(track),
    hasTrackOutline(track),
    track.sectors?.length,
    track.trackDirection,
  ]
  return Math.round((facts.filter(Boolean).length / facts.length) * 100)
}
