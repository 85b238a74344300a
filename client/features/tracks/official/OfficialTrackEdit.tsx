import { Navigate, useParams } from 'react-router'
import { useAuth } from '@/client/api/useAuth'
import { Loaded } from '@/client/ui/Loaded'
import { LoadingState } from '@/client/ui/LoadingState'
import { useAdminTrack } from '../adminTrackService'
import { OfficialTrackForm } from './OfficialTrackForm'

/** Where an administrator draws what all riders import. */
export default function OfficialTrackEdit() {
  const isAdmin = useAuth().user?.role === 'ADMIN'
  const { id } = useParams()
  const track = useAdminTrack(isAdmin ? id : undefined)
  if (!isAdmin) return <Navigate to="/dashboard" replace />
  return (
    <Loaded
      reads={track}
      skeleton={<LoadingState />}
      failure="Failed to fetch track"
      notFound="Track not found"
      isFresh
    >
      {(stored) => <OfficialTrackForm key={stored.id} track={stored} />}
    </Loaded>
  )
}
