import type { Database } from 'better-sqlite3'
import type { SessionFilter } from '@/contract/sessions'
import { type Owner, scope } from '../lib/access'
import { sessionsInScope } from './figures'
import { sessionColumns, type SessionRow, toSession } from './sessionRecord'

export type SessionStore = ReturnType<typeof sessionStore>

export const sessionStore = (database: Database) => ({
  list: (owner: Owner, { isWet, limit, order, ...filter }: SessionFilter) =>
    database
      .prepare<object, SessionRow>(
        `SELECT ${sessionColumns} FROM ${sessionsInScope}
           AND (@trackId IS NULL OR trackId = @trackId)
           AND (@motorcycleId IS NULL OR setup.motorcycleId = @motorcycleId)
           AND (@eventId IS NULL OR eventId = @eventId)
           AND (@type IS NULL OR type = @type)
           AND (@isWet IS NULL OR isWet = @isWet)
           AND (@startDate IS NULL OR date >= @startDate)
           AND (@endDate IS NULL OR substr(date, 1, 10) <= @endDate)
         ORDER BY date ${order === 'asc' ? 'ASC' : 'DESC'}, session.createdAt DESC
         LIMIT @limit`,
      )
      .all({
        ...anything,
        ...filter,
        ...scope(owner),
        isWet: isWet === undefined ? null : Number(isWet),
        limit: limit ?? -1, // all of them
      })
      .map(toSession),
})

const anything = {
  trackId: null,
  motorcycleId: null,
  eventId: null,
  type: null,
  startDate: null,
  endDate: null,
}
