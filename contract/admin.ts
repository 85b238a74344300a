import type { Outcome } from './api'
import type { UserRole } from './auth'

export type AdminUserRow = {
  id: string
  name?: string
  email: string
  role: UserRole
  country: string
  createdAt: string
}

export type AdminUserQuery = {
  /** From 1. */
  page: number
  limit: number
  /** Part of a name or an address. */
  search: string
  role: UserRole | ''
  sortBy: 'name' | 'email' | 'role' | 'country' | 'createdAt'
  sortOrder: 'asc' | 'desc'
}

export type AdminUserDraft = Pick<AdminUserRow, 'email' | 'role'> & { name: string }

export type AdminUsersApi = {
  'GET /admin/users': {
    query: AdminUserQuery
    reply: Outcome & { users: AdminUserRow[]; pagination: { total: number } }
  }
  'PUT /admin/users/:id': { body: Partial<AdminUserDraft>; reply: Outcome }
  'DELETE /admin/users/:id': { reply: Outcome }
}
