import { prefetch } from '@/client/api/prefetch'
import type { Chain, EarlyRead } from '@/client/api/earlyRead'
import type { Read } from '@/client/api/call'
import { dashboardReads } from '@/client/features/dashboard/dashboardReads'
import { eventReads } from '@/client/features/events/eventReads'
import { sessionListReads } from '@/client/features/sessions/sessionReads'
import { recordingReads } from '@/client/features/telemetry/telemetryReads'

/** What the frame around every screen reads: the menu's badge, the footer, the team. */
const frame: Read[] = ['/teams/my-team', '/teams/invitations', '/sharing/invitations']

/**
 * For the screens that somebody opens in a pit lane. Addresses with a query come from the feature whose
 * service asks for them; plain ones are held to the contract. An entry that its screen no longer reads costs
 * a call; a test finds it.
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
    '/endurance-races/:id/timer-status',
  ],
  '/telemetry/sessions/:id': recordingReads,
  '/maintenance': () => ['/motorcycles'],
  '/checklist': () => ['/checklist'],
}

/** Asks for what the screen behind an address reads first; `pattern` is the address as the routes have it. */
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
