/*
 * Asks for confirmation, then copies a user's track into a new one and opens the copy in the
 * editor. The dialog runs copy as its action and shows the failure text if that fails.
 */
import { Typography } from '@mui/material'
import { useNavigate } from 'react-router'
import { adminTrackService } from '@/client/features/tracks/adminTrackService'
import { trackService } from '@/client/features/tracks/trackService'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'
import type { UserCreatedTrack } from '@/contract/adminTracks'
import { toReviewCopy } from './reviewCopy'
import { TrackSummary } from './TrackSummary'

type Props = { track: UserCreatedTrack; onClose: () => void }

export function CopyDialog({ track, onClose }: Props) {
  const navigate = useNavigate()

  async function copy() {
    // The full track is fetched first and the copy is made from it, not from the list row in the
    // props. If either request fails, the navigation below is not reached.
    const { id } = await trackService.create(toReviewCopy(await adminTrackService.get(track.id)))
    // This id is that of the new copy, so the user's original is not what gets edited.
    void navigate(`/admin/tracks/${id}/edit`)
  }
  return (
    <ActionDialog
      open
      title="Create Copy for Review"
      intro={`Create your own copy of "${track.name}" for review and editing?`}
      action="Create Copy & Edit"
      act={copy}
      failed="Failed to create copy"
      onDone={onClose}
      onClose={onClose}
    >
      <Typography color="textSecondary">
        This will create a track in your "My Tracks" with all GPS data (S/F line, sectors, outline).
        You can then adjust the data and promote it to an official track.
      </Typography>
      <TrackSummary
        track={track}
        facts={['country', 'length', 'startFinish', 'sectors', 'outline', 'creator']}
      />
    </ActionDialog>
  )
}
