import { addFor } from '@/client/api/forTeam'
import { useLocationState } from '../screen/returnPath'

/** Also adds the new record to a team's resources if the form was opened from there. */
export function useCreateForTeam<Draft extends object, Reply>(
  create: (draft: Draft) => Promise<Reply>,
) {
  const teamId = useLocationState('forTeam')
  return (draft: Draft) => create(teamId ? addFor(teamId, draft) : draft)
}
