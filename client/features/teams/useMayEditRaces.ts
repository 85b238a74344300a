import { useMayInTeam } from './teamQueries'

/** Whether the user may plan and run the team's races, or only watch. */
export const useMayEditRaces = () => useMayInTeam('canEditRaceStrategy')
