import type { Event } from '@/contract/events'
import type { TrainingPhase, TrainingPhaseName } from '@/contract/raceReady'

const dayMs = 86_400_000

type Dates = Pick<Event<string>, 'startDate' | 'endDate' | 'organizer' | 'track'>

const dayOf = (moment: string) => Date.parse(moment.slice(0, 10))
const beginOf = ({ startDate }: Dates) => dayOf(startDate ?? '')
const endOf = ({ startDate, endDate }: Dates) => dayOf(endDate ?? startDate ?? '')

/** How many days before an event each phase begins; further off there is only the base. */
export const phaseBegins = { race_week: 7, taper: 14, build: 56 }

const recoveryDays = 3

function phaseBefore(days: number | undefined): TrainingPhaseName {
  if (days === undefined || days > phaseBegins.build) return 'base'
  if (days > phaseBegins.taper) return 'build'
  return days > phaseBegins.race_week ? 'taper' : 'race_week'
}

/** Where a rider stands on a day like "2026-06-14", by his events in the order of their dates. */
export function trainingPhase(events: Dates[], today: string): TrainingPhase {
  const now = dayOf(today)
  const dated = events.filter(({ startDate }) => startDate)
  const next = dated.find((event) => endOf(event) >= now)
  const days = next && Math.max(0, (beginOf(next) - now) / dayMs)
  const isTired = dated.some(
    (event) => endOf(event) < now && now - endOf(event) <= recoveryDays * dayMs,
  )
  const isFree = days === undefined || days > phaseBegins.race_week
  return {
    phase: isTired && isFree ? 'recovery' : phaseBefore(days),
    daysToEvent: days ?? null,
    event: next ? { name: next.organizer ?? '', trackName: next.track?.name ?? '' } : null,
  }
}
