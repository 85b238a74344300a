import type { OfficialTrack } from '@/contract/tracks'

/** Names are compared by their letters a to z and their digits alone. */
const reduced = (text: string | null | undefined) =>
  (text ?? '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()

const has = (name: string | null | undefined, typed: string) =>
  reduced(name).includes(reduced(typed))

/** The rider's tracks that may be meant by what an offer calls its track. */
export const ownMatches = <Track extends { name: string }>(typed: string, tracks: Track[]) =>
  typed.trim() ? tracks.filter(({ name }) => has(name, typed)) : []

/** The same among the official ones, which are also known by their place. */
export const officialMatches = (typed: string, circuits: OfficialTrack[]) =>
  typed.trim()
    ? circuits.filter(({ Circuit, Location }) => has(Circuit, typed) || has(Location, typed))
    : []
