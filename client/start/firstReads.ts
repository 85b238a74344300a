import { prefetch } from '@/client/api/prefetch'
import type { Chain, EarlyRead } from '@/client/api/earlyRead'
import type { Read } from '@/client/api/call'
import { dashboardReads } from '@/client/features/dashboard/dashboardReads'
import { eventReads } from '@/client/features/events/eventReads'
import { sessionListReads } from '@/client/features/sessions/sessionReads'
import { recordingReads } from '@/client/features/telemetry/telemetryReads'

/** Requests made on every screen, by the menu, the footer and the banners. */
const frame: Read[] = ['/teams/my-team', '/teams/invitations', '/sharing/invitations']

/**
 * Data to prefetch for each route, for the screens that are opened in a pit lane. Requests with a
 * query are defined in the feature that sends them, so that the address is the same; the others are
 * typed by the contract. A test finds entries that their screen no longer requests.
 */
const firstReads: Partial<Record<string, () => EarlyRead[]>> = {
  '/dashboard': dashboardReads,
  '/mechanic/dashboard': () => [
    '/sharing/permissions/mechanic',
    '/sharing/shared/motorcycles',
    '/sharing/shared/maintenance-overview',
    '/sharing/shared/events',
  ],
  '/sessions': sessionListReads,
  '/events/:id': eventReads,
  '/endurance-races/:id/live': () => [
    '/endurance-races/:id',
    '/endurance-races/:id/pit-stops/planned',
    // not the timer: its reply tells the server's time, and has to be read when it arrives
  ],
  '/telemetry/sessions/:id': recordingReads,
  '/maintenance': () => ['/motorcycles'],
  '/checklist': () => ['/checklist'],
}

/**
 * Prefetches the data of a screen. `path` is the current address, `pattern` is its route, like
 * `/events/:id`.
 */
export function askFirstReads(path: string, pattern: string) {
  const [, id = ''] = new RegExp(`^${pattern.replace(':id', '([^/]+)')}`, 'i').exec(path) ?? []
  const ask = (read: Read, of: string, timeout?: number) =>
    prefetch(read.replace(/:\w+/, of), timeout)
  async function askInTurn({ first, idIn, reads }: Chain) {
    const reply = await ask(first, id)
    const next = reply && idIn(reply.data as never)
    if (next) for (const read of reads(reply.data as never)) void ask(read, next)
  }
  for (const read of [...(firstReads[pattern]?.() ?? []), ...frame]) {
    if (typeof read === 'string') void ask(read, id)
    else if ('read' in read) void ask(read.read, id, read.timeout)
    else void askInTurn(read)
  }
}
