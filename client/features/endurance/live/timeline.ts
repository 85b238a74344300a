/*
 * Merges what has happened in a race and what is planned into one list for display. Finished pit
 * stops and all begun stints come from the course, a pit stop that still runs comes from the race
 * facts, and planned stints follow at the end. Each entry carries its kind, status and number
 * beside the untouched source record.
 */
import type { ActualPitStop, ActualStint } from '@/contract/enduranceRaces'
import type { PitStopFact } from '@/contract/raceFacts'
import type { RaceRecord } from '@/contract/followedPlan'
import type { courseOf } from '@/contract/pitWall'
import type { ComingStint } from '@/contract/raceAhead'
import { isRunning } from '@/contract/raceClocks'

/**
 * Checking `type` and `status` together narrows `data`: a running pit stop holds a `PitStopFact`,
 * a completed one an `ActualPitStop`.
 */
export type TimelineItem = { number: number } & (
  | { type: 'stint'; status: 'completed' | 'in_progress'; data: ActualStint }
  | { type: 'stint'; status: 'upcoming'; data: ComingStint }
  | { type: 'pitstop'; status: 'completed'; data: ActualPitStop }
  | { type: 'pitstop'; status: 'in_progress'; data: PitStopFact }
)

type Course = Pick<ReturnType<typeof courseOf>, 'actualStints' | 'actualPitStops' | 'ahead'>

/** Past and current stints and pit stops in chronological order, then the planned ones. */
export function timelineOf({ facts }: Pick<RaceRecord, 'facts'>, course: Course): TimelineItem[] {
  // `flatMap` sees every stop of the facts, so a running stop at index 2 gets number 3 even though
  // the ones before it are dropped here.
  const happened: { at: string; item: TimelineItem }[] = [
    ...course.actualStints.map((data) => ({
      at: data.actualStartTime,
      item: {
        type: 'stint' as const,
        status: data.endTime ? ('completed' as const) : ('in_progress' as const),
        number: data.stintNumber,
        data,
      },
    })),
    ...course.actualPitStops.map((data) => ({
      at: data.startTime,
      item: { type: 'pitstop', status: 'completed', number: data.pitStopNumber, data } as const,
    })),
    ...facts.pitStops.flatMap((data, index) =>
      isRunning(data)
        ? [
            {
              at: data.actualStartTime,
              item: { type: 'pitstop', status: 'in_progress', number: index + 1, data } as const,
            },
          ]
        : [],
    ),
  ]
  const coming = course.ahead.coming.map(
    (data) => ({ type: 'stint', status: 'upcoming', number: data.stintNumber, data }) as const,
  )
  // The sort is stable: at equal times a stint stays before a pit stop, as collected above.
  const inOrder = happened.toSorted((a, b) => Date.parse(a.at) - Date.parse(b.at))
  return [...inOrder.map(({ item }) => item), ...coming]
}
