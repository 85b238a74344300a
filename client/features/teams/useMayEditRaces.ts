import { useMayInTeam } from './teamQueries'

/** Whether the reader plans and runs the races of his team, or only looks on. */
export const useMayEditRaces = () => useMayInTeam('canEditRaceStrategy')
