import { z } from 'zod'
import type { SessionsApi } from '@/contract/sessions'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import type { SessionStore } from './sessionStore'

const id = z.string().optional()
const day = z.iso.date().optional()

const sessionFilter = z.object({
  trackId: id,
  motorcycleId: id,
  eventId: id,
  type: z.enum(['practice', 'qualifying', 'race']).optional(),
  isWet: z.stringbool({ truthy: ['true'], falsy: ['false'] }).optional(),
  startDate: day,
  endDate: day,
  limit: z.coerce.number().int().min(0).optional(),
  order: z.enum(['asc', 'desc']).optional(),
})

/** Filters that are left empty are none. */
function readFilter(query: Record<string, string | undefined>) {
  const given = Object.fromEntries(Object.entries(query).filter(([, value]) => value))
  const { data, error } = sessionFilter.safeParse(given)
  if (error) throw new Refusal(400, `Unknown value for ${error.issues[0]!.path.join()}`)
  return data
}

export const sessionRoutes = (sessions: SessionStore): Handlers<SessionsApi> => ({
  'GET /sessions': { run: ({ rider, query }) => ok(sessions.list(rider, readFilter(query))) },
})
