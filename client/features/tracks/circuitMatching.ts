/*
 * Matches free-text track names against a list of official circuits and reads their lengths.
 * matchTracks normalises the name once, scores each circuit by the first rule that fits, then
 * drops weak scores, sorts and cuts. findCircuits is the plain search beside it, without scores.
 */
import type { OfficialTrack } from '@/contract/tracks'
import { isFound } from './trackSearch'

export type CircuitMatch = OfficialTrack & { matchScore: number }

/** Parses "4.2 km", "4,2" or "4200 m" into whole metres. */
export function parseTrackLength(text: string | null | undefined) {
  // Text that doesn't start with a number leaves the digits empty, which parse to NaN and so give
  // null. A missing unit counts as kilometres: "4,2" becomes 4.2 and then 4200.
  const [, digits = '', unit = 'km'] = /^([\d.,]+)\s*(km|m)?/i.exec(text ?? '') ?? []
  const value = Number.parseFloat(digits.replace(',', '.'))
  if (Number.isNaN(value)) return null
  return Math.round(unit.toLowerCase() === 'm' ? value : value * 1000)
}

const wordsOf = (text: string) => text.split(/[\s-]+/).filter((word) => word.length > 2)

/** Score for matching words, up to 70. */
function wordScore(name: string, circuit: string) {
  const words = wordsOf(name)
  const others = wordsOf(circuit)
  const matches = words.filter((word) =>
    others.some((other) => other.includes(word) || word.includes(other)),
  )
  // Without a match this returns 0 before dividing, which also covers a name with no word longer
  // than two letters.
  return matches.length && Math.round((matches.length / words.length) * 70)
}

/**
 * Expects a name already in lower case and trimmed. The rules run from strict to loose, so their
 * order decides the score.
 */
function scoreOf(name: string, { Circuit, Location }: OfficialTrack) {
  const circuit = Circuit.toLowerCase()
  const location = (Location ?? '').toLowerCase()
  if (circuit === name) return 100
  if (circuit.includes(name)) return 90
  if (name.includes(circuit)) return 85
  if (location.includes(name) || name.includes(location)) return 75
  return wordScore(name, circuit)
}

/** Official tracks that match this name, best match first. */
export function matchTracks(name: string, circuits: OfficialTrack[], limit = 5): CircuitMatch[] {
  const wanted = name.toLowerCase().trim()
  return circuits
    .map((circuit) => ({ ...circuit, matchScore: scoreOf(wanted, circuit) }))
    .filter(({ matchScore }) => matchScore > 30)
    .sort((one, other) => other.matchScore - one.matchScore)
    .slice(0, limit)
}

/** The first ten tracks that contain the text in name, location or country. */
export function findCircuits(text: string, circuits: OfficialTrack[]) {
  if (text.trim().length < 2) return []
  return circuits
    .filter(({ Circuit, Location, Country }) => isFound(text, [Circuit, Location, Country]))
    .slice(0, 10)
}
