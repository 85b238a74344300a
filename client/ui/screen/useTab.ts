import { useLocation, useNavigate } from 'react-router'
import { leave } from '../forms/unsavedChanges'

/**
 * The open tab of a screen. It is stored in the router's location state, so a reload and the back button
 * restore it. Changing the tab unmounts its forms, so it asks first if there are unsaved changes.
 */
export function useTab<Tab extends string | number>(first: Tab) {
  const navigate = useNavigate()
  const { pathname, search, hash, state } = useLocation()
  // set by this hook, or by a link to a certain tab
  const tab: Tab = typeof state?.tab === typeof first ? state.tab : first
  const open = (next: Tab) =>
    leave(() =>
      navigate({ pathname, search, hash }, { replace: true, state: { ...state, tab: next } }),
    )
  return [tab, open] as const
}
