import { useMayInTeam } from '@/client/features/teams/teamQueries'

/** Whether the reader plans and runs the races of his team, or only looks on. */
export const useMayEditRaces = () => useMayInTeam('canEditRaceStrategy')
