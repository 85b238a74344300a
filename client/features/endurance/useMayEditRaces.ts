import { useAuth } from '@/client/api/useAuth'
import { useTeam } from '@/client/state/useTeam'
import { useTeamMembers } from '@/client/features/teams/teamQueries'

/** Whether the reader plans and runs the races of his team, or only looks on. */
export function useMayEditRaces() {
  const { team } = useTeam()
  const { user } = useAuth()
  const own = useTeamMembers().data?.find(({ userId, isActive }) => isActive && userId === user?.id)
  return !!team?.isManager || !!own?.canEditRaceStrategy
}
