/*
 * Lists the dashboard's requests for an early start. The queries are exported, so that later reads
 * can ask with the same parameters. The team's details wait for the team itself, because their
 * paths need its id.
 */
import { after, type EarlyRead, readWith } from '@/client/api/earlyRead'
import { today } from '@/client/ui/formats/calendarDay'

/** Query for events that end on this day or later. */
export const nextEventsFrom = (day: string) => ({
  startDate: new Date(`${day}T00:00`).toISOString(),
})
export const thisSeason = () => ({ year: new Date().getFullYear() })
export const latestSessions = { limit: 3 }

export const dashboardReads = (): EarlyRead[] => [
  readWith('/stats/next-events', nextEventsFrom(today())),
  '/stats/oil-services',
  '/spare-parts/stats',
  readWith('/stats/dashboard', thisSeason()),
  readWith('/sessions', latestSessions),
  after(
    '/teams/my-team',
    ({ team }) => team?.id,
    () => ['/teams/:id/tasks', '/teams/:id/members', '/teams/:id/stats'],
  ),
]
