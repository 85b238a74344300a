import { dayText } from '@/client/ui/formats/calendarDay'
import type { EnduranceRaceSummary } from '@/contract/enduranceRaces'

/** An empty member leaves nothing out. Days like "2026-06-14"; one still being typed is no day yet. */
export type RaceFilter = { phase: string; from: string; to: string }

export const noFilter: RaceFilter = { phase: '', from: '', to: '' }

const isDay = (text: string) => !Number.isNaN(Date.parse(text))

/** A race belongs to the day on which it starts where the reader is: the one that its card names. */
export const passes = (
  { phase, raceDate }: Pick<EnduranceRaceSummary, 'phase' | 'raceDate'>,
  filter: RaceFilter,
) =>
  (!filter.phase || filter.phase === phase) &&
  (!isDay(filter.from) || dayText(raceDate) >= filter.from) &&
  (!isDay(filter.to) || dayText(raceDate) <= filter.to)
