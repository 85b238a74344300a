import type { Outcome } from './api'
import type { User } from './auth'

/** How a person appears in the records of others. */
export type UserSummary = { id: string; name: string; email: string }

export type UsersApi = {
  /** The changed user's members stand beside `success`. */
  'PUT /users/profile': { body: { name: string }; reply: Outcome & Partial<User> }
}
