import { useLocation } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from './store'

/**
 * Whether the current address is one of the mechanic's screens for shared records. The same
 * components show these and the rider's own records.
 */
export function useIsForMechanic() {
  const { pathname } = useLocation()
  const role = useAppSelector(selectUser)?.role
  return pathname.startsWith('/shared/') && role === 'MECHANIC'
}
