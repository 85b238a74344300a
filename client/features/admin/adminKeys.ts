/*
 * Builds query keys as nested prefixes: a user page is ['admin', 'users', query], so matching on
 * userLists() covers each cached page and search, but no teams.
 */
import type { AdminTeamQuery, AdminUserQuery, TimeRange } from '@/contract/admin'

export const adminKeys = {
  all: ['admin'] as const,
  userLists: () => [...adminKeys.all, 'users'] as const,
  userList: (query: AdminUserQuery) => [...adminKeys.userLists(), query] as const,
  teamLists: () => [...adminKeys.all, 'teams'] as const,
  teamList: (query: AdminTeamQuery) => [...adminKeys.teamLists(), query] as const,
  analytics: (of: 'users' | 'usage', range: TimeRange) =>
    [...adminKeys.all, 'analytics', of, range] as const,
}
