import { useLocation } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { OwnMotorcycles } from './OwnMotorcycles'
import { SharedMotorcycles } from './SharedMotorcycles'

/** The same address book for riders and for their mechanics. */
export default function MotorcyclesPageGlass() {
  const { pathname } = useLocation()
  const role = useAppSelector(selectUser)?.role
  const isForMechanic = pathname === '/shared/motorcycles' && role === 'MECHANIC'
  return isForMechanic ? <SharedMotorcycles /> : <OwnMotorcycles />
}
