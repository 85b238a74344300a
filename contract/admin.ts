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

export type AdminTeamRow = {
  id: string
  name: string
  description?: string
  /** Teams keep one as long as they live; only a damaged one has none. */
  manager: { name: string; email: string } | null
  _count: { members: number }
  /** Guests, who race without an account, have no address. */
  members: { id: string; role: TeamRole; user: { name: string; email: string } }[]
  /** Whether anybody of it was here within half a year: teams sleep in winter. */
  isActive: boolean
  createdAt: string
}

/** `page` counts from 0, unlike that of the accounts; `search`: part of a name or of its manager. */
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

/** Accounts, without the guests of teams. Months are written "2026-05"; the largest counts come first. */
export type AdminUserAnalytics = {
  totalUsers: number
  /** Whoever was here within the range. */
  activeUsers: number
  /** In the running calendar month, whatever the range. */
  newUsersThisMonth: number
  usersByRole: { role: UserRole; count: number }[]
  usersByCountry: { country: string; count: number }[]
  /** How many there were at the end of each month that the range touches. */
  userGrowth: { month: string; users: number }[]
}

/** What riders keep; official and archived records are not counted. */
export type AdminUsageAnalytics = {
  /** Ridden within the range, like those of the months. */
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
