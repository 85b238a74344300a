import type { OfficialTrack } from '@/contract/tracks'

/** Normalises names for comparison: only the letters a to z and digits count. */
const reduced = (text: string | null | undefined) =>
  (text ?? '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()

const has = (name: string | null | undefined, typed: string) =>
  reduced(name).includes(reduced(typed))

/** The rider's tracks that match the track name of an available event. */
export const ownMatches = <Track extends { name: string }>(typed: string, tracks: Track[]) =>
  typed.trim() ? tracks.filter(({ name }) => has(name, typed)) : []

/** The official tracks that match, by name or location. */
export const officialMatches = (typed: string, circuits: OfficialTrack[]) =>
  typed.trim()
    ? circuits.filter(({ Circuit, Location }) => has(Circuit, typed) || has(Location, typed))
    : []
