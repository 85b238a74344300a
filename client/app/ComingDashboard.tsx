import { Navigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { FeatureUnavailable } from '@/client/ui/FeatureUnavailable'

/** Holds the place of the rider's home; the other roles go on to theirs. */
export function ComingDashboard() {
  const role = useAppSelector(selectUser)?.role
  if (role === 'MECHANIC') return <Navigate to="/mechanic/dashboard" replace />
  if (role === 'TEAM_MANAGER') return <Navigate to="/team-manager/dashboard" replace />
  return <FeatureUnavailable />
}
