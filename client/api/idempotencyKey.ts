import type { Api } from './call'
import { newId } from './newId'

type Post = Extract<keyof Api, `POST ${string}`>

/** These change what is there, or only ask. Every other POST makes a new record. */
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

/** What tells one body from another; the server compares the contents of files. */
function contentOf(body: unknown) {
  if (body instanceof Blob) return String(body.size)
  if (!(body instanceof FormData)) return JSON.stringify(body)
  const fields = [...body].map(([name, value]) =>
    typeof value === 'string' ? [name, value] : [name, value.name, value.size],
  )
  return JSON.stringify(fields)
}

/** The keys of creates whose answer did not come. */
const unanswered = new Map<string, string>()

/**
 * Sends a create under a key, by which the server knows a repetition and gives its first answer again.
 * The same once more, while the answer is out or lost, is a repetition; after an answer it is a new record.
 */
export async function withKey<Reply>(
  path: string,
  body: unknown,
  send: (key: string) => Promise<Reply>,
) {
  const create = `${path} ${contentOf(body)}`
  const key = unanswered.get(create) ?? newId()
  unanswered.set(create, key)
  const reply = await send(key)
  unanswered.delete(create)
  return reply
}
