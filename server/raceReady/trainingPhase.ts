/*
 * Derives the training phase of a day from a rider's events: the days until the next one choose
 * the phase, and a race just ended can turn it into recovery.
 */
import type { Event } from '@/contract/events'
import type { TrainingPhase, TrainingPhaseName } from '@/contract/raceReady'

const dayMs = 86_400_000

type Dates = Pick<Event<string>, 'startDate' | 'endDate' | 'organizer' | 'track'>

/**
 * Cutting off the time leaves midnight UTC, so differences are whole days.
 */
const dayOf = (date: string) => Date.parse(date.slice(0, 10))
const beginOf = ({ startDate }: Dates) => dayOf(startDate ?? '')
const endOf = ({ startDate, endDate }: Dates) => dayOf(endDate ?? startDate ?? '')

/** How many days before an event each phase begins. Before that it is `base`. */
export const phaseStartDays = { race_week: 7, taper: 14, build: 56 }

const recoveryDays = 3

function phaseBefore(days: number | undefined): TrainingPhaseName {
  // Each limit belongs to the later phase: 57 days before is `base`, 56 `build`, 14 `taper` and 7
  // `race_week`.
  if (days === undefined || days > phaseStartDays.build) return 'base'
  if (days > phaseStartDays.taper) return 'build'
  return days > phaseStartDays.race_week ? 'taper' : 'race_week'
}

/** The training phase on a day like "2026-06-14". `events` must be sorted by date. */
export function trainingPhase(events: Dates[], today: string): TrainingPhase {
  const now = dayOf(today)
  const dated = events.filter(({ startDate }) => startDate)
  const next = dated.find((event) => endOf(event) >= now)
  // An event under way began in the past; it counts as 0 days off, not as a negative number.
  const days = next && Math.max(0, (beginOf(next) - now) / dayMs)
  const isRecovering = dated.some(
    (event) => endOf(event) < now && now - endOf(event) <= recoveryDays * dayMs,
  )
  // A race within a week goes before recovery.
  const isFarOff = days === undefined || days > phaseStartDays.race_week
  return {
    phase: isRecovering && isFarOff ? 'recovery' : phaseBefore(days),
    daysToEvent: days ?? null,
    event: next ? { name: next.organizer ?? '', trackName: next.track?.name ?? '' } : null,
  }
}
