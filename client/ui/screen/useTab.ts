import { useLocation, useNavigate } from 'react-router'
import { leave } from '../forms/unsaved'

/**
 * Which tab of a screen is open. It belongs to the place: a reload and the way back find it again.
 * What was typed in a tab goes with it, so leaving one asks.
 */
export function useTab<Tab extends string | number>(first: Tab) {
  const navigate = useNavigate()
  const { pathname, search, hash, state } = useLocation()
  // this screen wrote it, or whoever leads here with a tab in mind
  const tab: Tab = typeof state?.tab === typeof first ? state.tab : first
  const open = (next: Tab) =>
    leave(() =>
      navigate({ pathname, search, hash }, { replace: true, state: { ...state, tab: next } }),
    )
  return [tab, open] as const
}
