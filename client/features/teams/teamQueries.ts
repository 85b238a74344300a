import { useQuery } from '@tanstack/react-query'
import { selectUser } from '@/client/api/authSlice'
import { teamService } from '@/client/state/teamService'
import { useAppSelector } from '@/client/state/store'
import { useTeam } from '@/client/state/useTeam'
import type { TeamFlag } from '@/contract/teams'
import { teamQueryKeys } from './teamKeys'

/** Current and former members of the user's team, guests included; empty without a team. */
export function useTeamMembers(enabled = true) {
  const teamId = useTeam().team?.id ?? ''
  return useQuery({
    enabled,
    queryKey: teamQueryKeys.members(teamId),
    queryFn: () => (teamId ? teamService.getAllTeamMembers(teamId) : []),
  })
}

/** Whether the user has a permission in the team; managers have all. */
export function useMayInTeam(flag: TeamFlag) {
  const { canManageTeam } = useTeam()
  const ownId = useAppSelector(selectUser)?.id
  const { data } = useTeamMembers(!canManageTeam)
  const own = data?.find(({ userId, isActive }) => isActive && userId === ownId)
  return canManageTeam || !!own?.[flag]
}

export const useTeamStats = (teamId: string) =>
  useQuery({
    queryKey: teamQueryKeys.stats(teamId),
    queryFn: () => teamService.getTeamStats(teamId),
  })

/** Records that are shared with a team. */
export const useTeamResources = (teamId: string) =>
  useQuery({
    queryKey: teamQueryKeys.resources(teamId),
    queryFn: () => teamService.getTeamResources(teamId),
  })

export const useTeamResourceStats = (teamId: string) =>
  useQuery({
    queryKey: teamQueryKeys.resourceStats(teamId),
    queryFn: () => teamService.getTeamResourceStats(teamId),
  })

export const useSentInvitations = () =>
  useQuery({
    queryKey: teamQueryKeys.sentInvitations(),
    queryFn: teamService.getTeamInvitations,
  })
