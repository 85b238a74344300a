import { useLocation } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from './store'

/** Whether the screen shows records that riders share: one screen serves them and the rider's own. */
export function useIsForMechanic() {
  const { pathname } = useLocation()
  const role = useAppSelector(selectUser)?.role
  return pathname.startsWith('/shared/') && role === 'MECHANIC'
}
