import { Navigate, useParams } from 'react-router'
import { useAuth } from '@/client/api/useAuth'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { useAdminTrack } from '../adminTrackService'
import { OfficialTrackForm } from './OfficialTrackForm'

/** Where an administrator draws what all riders import. */
export default function OfficialTrackEdit() {
  const isAdmin = useAuth().user?.role === 'ADMIN'
  const { id } = useParams()
  const { data: track, isPending, error, refetch } = useAdminTrack(isAdmin ? id : undefined)

  if (!isAdmin) return <Navigate to="/dashboard" replace />
  if (id && isPending) return <LoadingState />
  if (!track)
    return <ErrorAlert error={error ?? 'Track not found'} onRetry={refetch} sx={{ m: 4 }} />
  return <OfficialTrackForm key={track.id} track={track} />
}
