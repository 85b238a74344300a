import type { Outcome } from './api'
import type { UserRole } from './auth'
import type { TeamDraft, TeamRole } from './teams'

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
  /** Part of a name or an email address. */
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

export type AdminTeamRow = {
  id: string
  name: string
  description?: string
  /** Null only in damaged data: every team has a manager. */
  manager: { name: string; email: string } | null
  _count: { members: number }
  /** The email address is empty for guest riders, who have no account. */
  members: { id: string; role: TeamRole; user: { name: string; email: string } }[]
  /** Whether a member was signed in within the last six months. Teams are less active in winter. */
  isActive: boolean
  createdAt: string
}

/** `page` begins at 0, that of `AdminUserQuery` at 1. `search`: part of the name of a team or its manager. */
export type AdminTeamQuery = { page: number; limit: number; search?: string }

export type AdminTeamsApi = {
  'GET /admin/teams': {
    query: AdminTeamQuery
    reply: Outcome & { teams: AdminTeamRow[]; total: number }
  }
  'PUT /admin/teams/:id': { body: Partial<TeamDraft>; reply: Outcome }
  'DELETE /admin/teams/:id': { reply: Outcome }
}

/** The last 7, 30, 90 or 365 days, or everything. */
export const timeRanges = ['week', 'month', 'quarter', 'year', 'all'] as const
export type TimeRange = (typeof timeRanges)[number]

/** Without guest riders. Months are written "2026-05"; the largest counts come first. */
export type AdminUserAnalytics = {
  totalUsers: number
  /** Users who were signed in within the range. */
  activeUsers: number
  /** In the current calendar month, independent of the range. */
  newUsersThisMonth: number
  usersByRole: { role: UserRole; count: number }[]
  usersByCountry: { country: string; count: number }[]
  /** The total number of users at the end of each month. */
  userGrowth: { month: string; users: number }[]
}

/** The records of riders. Official and archived ones are not counted. */
export type AdminUsageAnalytics = {
  /** With a date within the range. */
  totalSessions: number
  totalMotorcycles: number
  totalTracks: number
  motorcyclesByMake: { make: string; count: number }[]
  tracksByCountry: { country: string; count: number }[]
  sessionsPerMonth: { month: string; sessions: number }[]
}

export type AdminAnalyticsApi = {
  'GET /admin/analytics/users': { query: { timeRange: TimeRange }; reply: AdminUserAnalytics }
  'GET /admin/analytics/usage': { query: { timeRange: TimeRange }; reply: AdminUsageAnalytics }
}
