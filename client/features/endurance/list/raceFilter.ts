import { dayText } from '@/client/ui/formats/calendarDay'
import type { EnduranceRaceSummary } from '@/contract/enduranceRaces'

/** Empty members don't filter. Days are written like "2026-06-14"; an incomplete day is ignored. */
export type RaceFilter = { phase: string; from: string; to: string }

export const noFilter: RaceFilter = { phase: '', from: '', to: '' }

const isDay = (text: string) => !Number.isNaN(Date.parse(text))

/** Filters by the day on which a race starts in the user's time zone, as shown on its card. */
export const passes = (
  { phase, raceDate }: Pick<EnduranceRaceSummary, 'phase' | 'raceDate'>,
  filter: RaceFilter,
) =>
  (!filter.phase || filter.phase === phase) &&
  (!isDay(filter.from) || dayText(raceDate) >= filter.from) &&
  (!isDay(filter.to) || dayText(raceDate) <= filter.to)
