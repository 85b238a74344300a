/**
 * Builds the query keys for team data, which share the prefix 'teams', so invalidating
 * teamQueryKeys.all reaches them together.
 */
export const teamQueryKeys = {
  all: ['teams'] as const,
  members: (teamId: string) => [...teamQueryKeys.all, teamId, 'members'] as const,
  stats: (teamId: string) => [...teamQueryKeys.all, teamId, 'stats'] as const,
  resources: (teamId: string) => [...teamQueryKeys.all, teamId, 'resources'] as const,
  resourceStats: (teamId: string) => [...teamQueryKeys.all, teamId, 'resourceStats'] as const,
  sentInvitations: () => [...teamQueryKeys.all, 'sentInvitations'] as const,
}
