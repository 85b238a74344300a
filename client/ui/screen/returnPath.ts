import { useLocation, useNavigate } from 'react-router'

/**
 * Reads the router's location state, which is set by the link to this page. `returnTo`: the address for the
 * back button. `forTeam`: the team for which a record is created.
 */
export function useLocationState(name: 'returnTo' | 'forTeam') {
  const { state }: { state: unknown } = useLocation()
  const entries = typeof state === 'object' ? Object.entries(state ?? {}) : []
  const [, value] = entries.find(([key]) => key === name) ?? []
  return typeof value === 'string' ? value : undefined
}

export const useReturnPath = () => useLocationState('returnTo')

/**
 * Closes the form of a new record: goes back to the page that opened it, such as another form that needs
 * this record, or else to the list.
 */
export function useLeaveForm(list: string) {
  const navigate = useNavigate()
  const returnTo = useReturnPath()
  return () => void (returnTo ? navigate(-1) : navigate(list))
}
