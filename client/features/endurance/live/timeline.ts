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

/** Driven, running and coming, in the order of the race. A stop follows the stint of its number. */
export function timelineOf(race: EnduranceRace): TimelineItem[] {
  const driven = race.actualStints.filter(({ endTime }) => endTime)
  const drivenNumbers = new Set(driven.map(({ stintNumber }) => stintNumber))
  const current = race.currentStintNumber
  const isRunning = race.phase === 'IN_PROGRESS' && !!current && !drivenNumbers.has(current)

  const items: TimelineItem[] = [
    ...driven.map(
      (data) => ({ type: 'stint', status: 'completed', number: data.stintNumber, data }) as const,
    ),
    ...race.actualPitStops.map(
      (data) =>
        ({ type: 'pitstop', status: 'completed', number: data.pitStopNumber, data }) as const,
    ),
    ...(isRunning ? [{ type: 'stint', status: 'in_progress', number: current } as const] : []),
    ...race.stints
      .filter(({ stintNumber }) => !drivenNumbers.has(stintNumber) && stintNumber !== current)
      .slice(0, mostUpcoming)
      .map(
        (data) => ({ type: 'stint', status: 'upcoming', number: data.stintNumber, data }) as const,
      ),
  ]
  return items.toSorted((a, b) => a.number - b.number)
}
