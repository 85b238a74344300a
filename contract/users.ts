import type { Outcome } from './api'
import type { User } from './auth'

/** Of a person, in characters. */
export const longestName = 100

/** How a person appears in the records of others. */
export type UserSummary = { id: string; name: string; email: string }

export type UsersApi = {
  /** At most twenty; a `q` of less than two characters finds nobody. */
  'GET /users/search': {
    query: { role: 'MECHANIC'; q: string }
    reply: Outcome & { users: UserSummary[] }
  }
  /** The changed user's members stand beside `success`. */
  'PUT /users/profile': { body: { name: string }; reply: Outcome & Partial<User> }
}
