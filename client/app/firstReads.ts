import { askAhead } from '@/client/api/ahead'
import type { Api, Read } from '@/client/api/call'
import { readsAround } from '@/client/features/events/eventReads'

/** Reads of a record that another read names. */
type Chain = {
  first: Read
  idIn: (reply: never) => string | undefined
  reads: (reply: never) => Read[]
}

const after = <Path extends Read & PathOfReply>(
  first: Path,
  idIn: (reply: Api[`GET ${Path}`]['reply']) => string | undefined,
  reads: (reply: Api[`GET ${Path}`]['reply']) => Read[],
): Chain => ({ first, idIn, reads })

type PathOfReply = keyof Api extends infer Route
  ? Route extends `GET ${infer Path}`
    ? Path
    : never
  : never

/** What the frame around every screen reads: the menu's badge, the footer, the team. */
const frame: Read[] = ['/teams/my-team', '/teams/invitations', '/sharing/invitations']

function midnight() {
  const day = new Date()
  day.setHours(0, 0, 0, 0)
  return encodeURIComponent(day.toISOString())
}

/**
 * What screens read as soon as they are drawn, for those that somebody opens in a pit lane. `:id` is the
 * address's own. An entry that its screen no longer reads costs a call; a test finds it.
 */
const firstReads: Partial<Record<string, (Read | Chain)[]>> = {
  '/dashboard': [
    `/stats/next-events?startDate=${midnight()}`,
    '/stats/oil-services',
    '/spare-parts/stats',
    '/stats/dashboard',
    '/sessions?limit=3',
    after(
      '/teams/my-team',
      ({ team }) => team?.id,
      () => ['/teams/:id/tasks', '/teams/:id/members', '/teams/:id/stats'],
    ),
  ],
  '/mechanic/dashboard': [
    '/sharing/permissions/mechanic',
    '/sharing/shared/motorcycles',
    '/sharing/shared/maintenance-overview',
    '/sharing/shared/events',
  ],
  '/sessions': ['/sessions?limit=40'],
  '/events/:id': [
    after(
      '/events/:id',
      ({ data }) => data?.trackId,
      ({ data }) => (data ? readsAround(data) : []),
    ),
    '/events/:id/equipment',
    '/events/:id/checklist',
    '/events/:id/notes',
    '/events/:id/stats',
    '/events/:id/track-stats',
    '/sessions?eventId=:id',
    '/settings',
    // long lists last: they come while the first panels are drawn
    '/motorcycles?includeArchived=true',
    '/tires?includeArchived=true',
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

/** Asks for what the screen behind an address reads first; `pattern` is the address as the routes have it. */
export function askFirstReads(path: string, pattern: string) {
  const [, id = ''] = new RegExp(`^${pattern.replace(':id', '([^/]+)')}`, 'i').exec(path) ?? []
  // a long ride takes its time on a weak line: given up, it would begin anew
  const patienceMs = (read: Read) => (read.includes('trajectory') ? 120_000 : undefined)
  const ask = (read: Read, of: string) => askAhead(read.replace(/:\w+/, of), patienceMs(read))
  async function askInTurn({ first, idIn, reads }: Chain) {
    const reply = await ask(first, id)
    const next = reply && idIn(reply.data as never)
    if (next) for (const read of reads(reply.data as never)) void ask(read, next)
  }
  for (const read of [...(firstReads[pattern] ?? []), ...frame])
    void (typeof read === 'string' ? ask(read, id) : askInTurn(read))
}
