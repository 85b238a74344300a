import type { Outcome } from './api'
import type { User } from './auth'

/** In characters. */
export const longestName = 100

/** A user as shown to others. */
export type UserSummary = { id: string; name: string; email: string }

export type UsersApi = {
  /** Returns up to 20 users; none if `q` has fewer than two characters. */
  'GET /users/search': {
    query: { role: 'MECHANIC'; q: string }
    reply: Outcome & { users: UserSummary[] }
  }
  /** The members of the changed user are next to `success`. */
  'PUT /users/profile': { body: { name: string }; reply: Outcome & Partial<User> }
}
