import type { RaceFacts } from '@/contract/raceFacts'

type Run = { actualStartTime: string; actualEndTime: string | null }

/** What cannot be true together, each in words that say what to change. */
export function contradictions({ stints, pitStops }: RaceFacts, raceStart: string | null) {
  const startsEarly = stints[0] && raceStart && stints[0].actualStartTime < raceStart
  return [
    ...(startsEarly
      ? ['Stint 1 would start before the race. Change its start, or that of the race']
      : []),
    ...timesOf(stints, {
      ends: (number) => `Stint ${number} would end before it starts. Change one of its times`,
      overlap: (number) =>
        `Stints ${number} and ${number + 1} would overlap. Change the times of one of them first`,
    }),
    ...timesOf(pitStops, {
      ends: (number) => `Pit stop ${number} would end before it starts. Change one of its times`,
      overlap: (number) =>
        `Pit stops ${number} and ${number + 1} would overlap. Change the times of one of them first`,
    }),
  ]
}

type Words = Record<'ends' | 'overlap', (number: number) => string>

/** `runs` in the order of their starts. */
const timesOf = (runs: Run[], words: Words) =>
  runs.flatMap(({ actualStartTime, actualEndTime }, index) => {
    const next = runs[index + 1]
    if (actualEndTime && actualEndTime < actualStartTime) return [words.ends(index + 1)]
    const overlaps = next && (!actualEndTime || actualEndTime > next.actualStartTime)
    return overlaps ? [words.overlap(index + 1)] : []
  })
