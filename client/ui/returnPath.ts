import { useLocation, useNavigate } from 'react-router'

/** Where the page before asked to return to. */
export function useReturnPath() {
  const { state }: { state: unknown } = useLocation()
  return typeof state === 'object' &&
    state &&
    'returnTo' in state &&
    typeof state.returnTo === 'string'
    ? state.returnTo
    : undefined
}

/** Leaves a form: for the one that lacked this record, as it was left, else for the list. */
export function useLeave(list: string) {
  const navigate = useNavigate()
  const returnTo = useReturnPath()
  return () => void (returnTo ? navigate(-1) : navigate(list))
}
