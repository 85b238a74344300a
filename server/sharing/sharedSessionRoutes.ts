/*
 * Serves mechanics the training and other sessions of their riders exactly as the session store
 * returns them, with `rider` added by `shared`. The list is merged across riders and then sorted,
 * while a single session is looked up for the rider of the request.
 */
import type { SharedSessionsApi } from '@/contract/sessions'
import { type Handlers, ok } from '../lib/routes'
import type { SessionStore } from '../sessions/sessionStore'
import type { SharedRecords } from './sharedRecords'

type List = 'GET /sharing/shared/sessions'

/** The sessions of all riders in one list, the latest first. */
export const sharedSessionListRoutes = (
  shared: SharedRecords,
  sessions: SessionStore,
): Handlers<Pick<SharedSessionsApi, List>> => ({
  'GET /sharing/shared/sessions': {
    // Compares dates as text: for '2026-05-01' against '2026-05-02' the result is 1, which puts
    // the later one first. Equal dates give 0 and keep their merged order.
    run: async ({ user }) => ({
      success: true,
      sessions: (await shared.all(user, 'sessions', (owner) => sessions.longList(owner, {}))).sort(
        (a, b) => (a.date < b.date ? 1 : a.date > b.date ? -1 : 0),
      ),
    }),
  },
})

export const sharedSessionRoutes = (
  shared: SharedRecords,
  sessions: SessionStore,
): Handlers<Omit<SharedSessionsApi, List>> => ({
  'GET /sharing/shared/sessions/:id': {
    // `sessions.get` waits inside the function until `shared.one` has found both account and
    // grant.
    run: ({ rider, params }) => ok(shared.one(rider, () => sessions.get(rider, params.id))),
  },
})
