import { addFor } from '@/client/api/forTeam'
import { useSaid } from '../screen/returnPath'

/** Creates what a form holds: for the team, where that was what the form was opened for. */
export function useForTeam<Draft extends object, Reply>(create: (draft: Draft) => Promise<Reply>) {
  const teamId = useSaid('forTeam')
  return (draft: Draft) => create(teamId ? addFor(teamId, draft) : draft)
}
