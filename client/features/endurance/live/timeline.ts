import type {
  ActualPitStop,
  ActualStint,
  EnduranceRace,
  PlannedStint,
} from '@/contract/enduranceRaces'

export type TimelineItem = { number: number } & (
  | { type: 'stint'; status: 'completed'; data: ActualStint }
  | { type: 'stint'; status: 'in_progress' }
  | { type: 'stint'; status: 'upcoming'; data: PlannedStint }
  | { type: 'pitstop'; status: 'completed'; data: ActualPitStop }
)

const mostUpcoming = 5

/** Driven and running in the order in which it happened, then what comes. */
export function timelineOf(race: EnduranceRace): TimelineItem[] {
  const drivenNumbers = new Set(race.actualStints.map(({ stintNumber }) => stintNumber))
  const happened = [
    ...race.actualStints.map((data) => ({
      at: data.actualStartTime,
      item: data.endTime
        ? ({ type: 'stint', status: 'completed', number: data.stintNumber, data } as const)
        : ({ type: 'stint', status: 'in_progress', number: data.stintNumber } as const),
    })),
    ...race.actualPitStops.map((data) => ({
      at: data.startTime,
      item: { type: 'pitstop', status: 'completed', number: data.pitStopNumber, data } as const,
    })),
  ].toSorted((a, b) => Date.parse(a.at) - Date.parse(b.at))
  const coming = race.stints
    .filter(({ stintNumber }) => !drivenNumbers.has(stintNumber))
    .slice(0, mostUpcoming)
    .map((data) => ({ type: 'stint', status: 'upcoming', number: data.stintNumber, data }) as const)
  return [...happened.map(({ item }) => item), ...coming]
}
