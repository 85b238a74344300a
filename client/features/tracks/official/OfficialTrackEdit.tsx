/*
 * Guards and loads the edit screen of one official track. The role decides first whether a track
 * is requested at all; the loaded track then goes to OfficialTrackForm, which does the editing.
 */
import { Box } from '@mui/material'
import { Navigate, useNavigate, useParams } from 'react-router'
import { useAuth } from '@/client/api/useAuth'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { useAdminTrack } from '../adminTrackService'
import { OfficialTrackForm } from './OfficialTrackForm'

/** Lets an administrator edit an official track, which all riders can import. */
export default function OfficialTrackEdit() {
  const isAdmin = useAuth().user?.role === 'ADMIN'
  const { id } = useParams()
  const navigate = useNavigate()
  // Hooks must run on every render, so this one precedes the redirect and gets no id for other
  // users.
  const track = useAdminTrack(isAdmin ? id : undefined)
  if (!isAdmin) return <Navigate to="/dashboard" replace />
  // The form brings its own header, so this one shows only while there is no data. The key
  // remounts the form for another track, because the form copies the track into state once.
  return (
    <Box sx={room}>
      {!track.data && <PageHeader title="Edit Track" onBack={() => void navigate('/admin')} />}
      <Loaded
        reads={track}
        skeleton={<LoadingState />}
        failure="Failed to fetch track"
        notFound="Track not found"
        isFresh
      >
        {(stored) => <OfficialTrackForm key={stored.id} track={stored} />}
      </Loaded>
    </Box>
  )
}

const room = { maxWidth: 1600, mx: 'auto', px: { xs: 2, sm: 4 }, py: { xs: 2, sm: 3.5 } }
