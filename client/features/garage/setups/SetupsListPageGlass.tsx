import { useLocation } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { OwnSetups } from './OwnSetups'
import { SharedSetups } from './SharedSetups'

/** The same address book for riders and for their mechanics. */
export default function SetupsListPageGlass() {
  const { pathname } = useLocation()
  const role = useAppSelector(selectUser)?.role
  const isForMechanic = pathname === '/shared/setups' && role === 'MECHANIC'
  return isForMechanic ? <SharedSetups /> : <OwnSetups />
}
