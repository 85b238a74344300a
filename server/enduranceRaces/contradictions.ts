import type { RaceFacts } from '@/contract/raceFacts'
import type { Texts } from '../lib/language'
import { texts } from './texts'

type Run = { actualStartTime: string; actualEndTime: string | null }

/**
 * Checks that the recorded times are consistent. Returns a message for each contradiction, such as two
 * stints that overlap.
 */
export function contradictions({ stints, pitStops }: RaceFacts, raceStart: string | null): Texts[] {
  const startsEarly = stints[0] && raceStart && stints[0].actualStartTime < raceStart
  return [
    ...(startsEarly ? [texts.stintBeforeRace] : []),
    ...timesOf(stints, texts.Stint),
    ...timesOf(pitStops, texts['Pit stop']),
  ]
}

type Words = Record<'endsEarly' | 'overlap', (number: number) => Texts>

/** `runs`: sorted by start time. */
const timesOf = (runs: Run[], words: Words) =>
  runs.flatMap(({ actualStartTime, actualEndTime }, index) => {
    const next = runs[index + 1]
    if (actualEndTime && actualEndTime < actualStartTime) return [words.endsEarly(index + 1)]
    const overlaps = next && (!actualEndTime || actualEndTime > next.actualStartTime)
    return overlaps ? [words.overlap(index + 1)] : []
  })
