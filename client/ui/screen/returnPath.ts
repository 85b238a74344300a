import { useLocation, useNavigate } from 'react-router'

/** What the page before told this one: where to return to, or for which team something is added. */
export function useSaid(name: 'returnTo' | 'forTeam') {
  const { state }: { state: unknown } = useLocation()
  const said = typeof state === 'object' ? Object.entries(state ?? {}) : []
  const [, text] = said.find(([key]) => key === name) ?? []
  return typeof text === 'string' ? text : undefined
}

export const useReturnPath = () => useSaid('returnTo')

/** Leaves a form: for the one that lacked this record, as it was left, else for the list. */
export function useLeave(list: string) {
  const navigate = useNavigate()
  const returnTo = useReturnPath()
  return () => void (returnTo ? navigate(-1) : navigate(list))
}
