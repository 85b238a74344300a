import { readUnsentData, removeUnsentData, storeUnsentData } from '@/client/ui/forms/unsentData'
import type { Api } from './call'
import { newId } from './newId'

type Post = Extract<keyof Api, `POST ${string}`>

/** POST requests that create no record. All others get an idempotency key. */
const makeNothing = new Set<string>([
  'POST /admin/tracks/:id/promote',
  'POST /calendar/events/:id/participants',
  'POST /checklist/cleanup',
  'POST /checklist/reset',
  'POST /conversations',
  'POST /conversations/:id/archive',
  'POST /conversations/:id/read',
  'POST /conversations/:id/unarchive',
  'POST /endurance-races/:id/approve-benchmark',
  'POST /endurance-races/:id/calculate-stints',
  'POST /endurance-races/:id/reject-benchmark',
  'POST /endurance-races/:id/saved-plans/:planId/apply',
  'POST /endurance-races/:id/start',
  'POST /events/:id/checklist/:itemId/toggle',
  'POST /events/:id/checklist/copy-global',
  'POST /events/:id/equipment/actual',
  'POST /events/:id/equipment/planned',
  'POST /events/:id/notes/:noteId/pin',
  'POST /sessions/parse-screenshot',
  'POST /setups/compare',
  'POST /sharing/invitations/:id/accept',
  'POST /sharing/invitations/:id/reject',
  'POST /sharing/permissions/archive/:riderId',
  'POST /sharing/permissions/unarchive/:riderId',
  'POST /teams/:id/members/:memberId/terminate',
  'POST /teams/invitations/:id/accept',
  'POST /teams/invitations/:id/reject',
  'POST /tracks/:id/corner-notes/configure',
  'POST /tracks/geocode',
] satisfies Post[])

export const isCreate = (route: string) =>
  route.startsWith('POST ') && !route.startsWith('POST /auth/') && !makeNothing.has(route)

/** Identifies a body. For files the size is enough here: the server compares their content. */
function contentOf(body: unknown) {
  if (body instanceof Blob) return String(body.size)
  if (!(body instanceof FormData)) return JSON.stringify(body)
  const fields = [...body].map(([name, value]) =>
    typeof value === 'string' ? [name, value] : [name, value.name, value.size],
  )
  return JSON.stringify(fields)
}

/** The keys of requests without a reply so far. They are kept in the tab's storage: a form survives a reload. */
const unanswered = new Map<string, string>()
const hour = 3_600_000

/**
 * Sends a create with an idempotency key. The same request again, while the reply is pending or lost,
 * gets the same key, and the server repeats its first reply. After a reply it creates a new record.
 */
export async function withKey<Reply>(
  path: string,
  body: unknown,
  send: (key: string) => Promise<Reply>,
) {
  const create = `${path} ${contentOf(body)}`
  const key = unanswered.get(create) ?? (readUnsentData(create) as string | undefined) ?? newId()
  unanswered.set(create, key)
  storeUnsentData(create, key, hour, sessionStorage)
  const reply = await send(key)
  unanswered.delete(create)
  removeUnsentData(create)
  return reply
}
