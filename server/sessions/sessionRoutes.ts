/*
 * Maps the HTTP routes of sessions and their laps to the session store. Bodies are described by
 * the schemas of `sessionFields`, and the query of the list is parsed here by `readFilter`. The
 * handlers hold no rules of their own: refusals for records out of reach come from the store.
 */
import { z } from 'zod'
import { type SessionsApi, sessionTypes } from '@/contract/sessions'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { lapTimes, newSession, sessionChange } from './sessionFields'
import type { SessionStore } from './sessionStore'

const id = z.string().optional()
/**
 * A bare date such as 2026-06-02, since the store compares it with days and not with moments.
 */
const day = z.iso.date().optional()

const sessionFilter = z.object({
  trackId: id,
  motorcycleId: id,
  eventId: id,
  type: z.enum(sessionTypes).optional(),
  isWet: z.stringbool({ truthy: ['true'], falsy: ['false'] }).optional(),
  startDate: day,
  endDate: day,
  limit: z.coerce.number().int().min(0).optional(),
  order: z.enum(['asc', 'desc']).optional(),
})

/** Ignores empty filters. */
function readFilter(query: Record<string, string | undefined>) {
  // The values are still strings here, so `limit=0` is kept and only an empty one is dropped.
  const given = Object.fromEntries(Object.entries(query).filter(([, value]) => value))
  const { data, error } = sessionFilter.safeParse(given)
  if (error) throw new Refusal(400, sharedTexts.unknownValue(error.issues[0]!.path.join()))
  return data
}

/**
 * 2 MiB leaves about 419 bytes for each of 5000 laps.
 */
const lapsLimit = 2 * 1024 * 1024

export const sessionRoutes = (sessions: SessionStore): Handlers<SessionsApi> => ({
  'GET /sessions': { run: ({ rider, query }) => ok(sessions.longList(rider, readFilter(query))) },
  'GET /sessions/:id': { run: ({ rider, params }) => ok(sessions.get(rider, params.id)) },
  'POST /sessions': {
    body: newSession,
    bodyLimit: lapsLimit,
    // The session belongs to `rider`, while `user` is recorded as the one who entered it.
    run: ({ rider, user, body }) => ok(sessions.add(rider, user.id, body)),
  },
  'PUT /sessions/:id': {
    body: sessionChange,
    bodyLimit: lapsLimit,
    run: ({ rider, params, body }) => ok(sessions.change(rider, params.id, body)),
  },
  'DELETE /sessions/:id': {
    need: 'write', // a mechanic can delete what was entered by mistake
    run({ rider, params }) {
      sessions.delete(rider, params.id)
      return { success: true }
    },
  },
  'GET /sessions/:id/laptimes': { run: ({ rider, params }) => ok(sessions.laps(rider, params.id)) },
  'PUT /sessions/:id/laptimes': {
    body: z.object({ lapTimes }),
    bodyLimit: lapsLimit,
    run: ({ rider, params, body }) => ok(sessions.replaceLaps(rider, params.id, body.lapTimes)),
  },
})
