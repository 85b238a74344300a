import type { Read } from '@/client/api/call'

/** What the frame around every screen reads: the menu's badge, the footer, the team. */
const frame: Read[] = ['/teams/my-team', '/teams/invitations', '/sharing/invitations']

function midnight() {
  const day = new Date()
  day.setHours(0, 0, 0, 0)
  return day.toISOString()
}

/**
 * What screens read as soon as they are drawn, for those that somebody opens in a pit lane. `:id` is the
 * address's own. An entry that its screen no longer reads costs a call; a test finds it.
 */
const reads: Partial<Record<string, Read[]>> = {
  '/dashboard': [
    `/stats/next-events?startDate=${midnight()}`,
    '/stats/oil-services',
    '/spare-parts/stats',
    '/stats/dashboard',
    '/sessions?limit=3',
  ],
  '/mechanic/dashboard': [
    '/sharing/permissions/mechanic',
    '/sharing/shared/motorcycles',
    '/sharing/shared/maintenance-overview',
    '/sharing/shared/events',
  ],
  '/sessions': ['/sessions?limit=40'],
  '/events/:id': [
    '/events/:id',
    '/events/:id/equipment',
    '/events/:id/checklist',
    '/events/:id/notes',
    '/events/:id/stats',
    '/events/:id/track-stats',
    '/sessions?eventId=:id',
    // long lists last: they come while the first panels are drawn
    '/motorcycles?includeArchived=true',
    '/tires?includeArchived=true',
    '/setups?includeArchived=true',
  ],
  '/endurance-races/:id/live': [
    '/endurance-races/:id',
    '/endurance-races/:id/pit-stops/planned',
    '/endurance-races/:id/timer-status',
  ],
  '/telemetry/sessions/:id': [
    '/telemetry/sessions/:id?trajectory=changes',
    '/telemetry/sessions/:id/corner-facts',
    '/telemetry/sessions/:id/top-issues?baseline=per_corner_best&topN=3',
    '/telemetry/sessions/:id/sources',
    '/settings',
  ],
  '/maintenance': ['/motorcycles'],
  '/checklist': ['/checklist'],
}

/** What the screen behind an address reads first; `pattern` is the address as the routes have it. */
export function firstReads(path: string, pattern: string) {
  const ids = new RegExp(`^${pattern.replace(':id', '([^/]+)')}`, 'i').exec(path)
  return [...(reads[pattern] ?? []), ...frame].map((read) => read.replace(':id', ids?.[1] ?? ''))
}
