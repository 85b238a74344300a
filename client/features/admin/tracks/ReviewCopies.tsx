/*
 * Lists the review copies with actions to edit, promote and delete them. Editing is a link to
 * another page, while the other two open a dialog for the chosen track. Both dialogs are rendered
 * beside the list and not inside a row, so one of each serves all tracks.
 */
import Verified from '@mui/icons-material/VerifiedOutlined'
import { useState } from 'react'
import { adminTrackService } from '@/client/features/tracks/adminTrackService'
import { hasStartFinishLine } from '@/client/features/tracks/trackCompleteness'
import type { QueryState } from '@/client/ui/loading/queryState'
import { RowActions } from '@/client/ui/tables/RowActions'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { Track } from '@/contract/tracks'
import { PromoteDialog } from './PromoteDialog'
import { TrackList } from './TrackList'
import { TrackSummary } from './TrackSummary'

/** The administrator's own copies of tracks, until they are published or deleted. */
export function ReviewCopies({ reads }: { reads: QueryState<Track[]> }) {
  // The track whose promotion is being confirmed; undefined keeps the dialog unmounted.
  const [promoted, setPromoted] = useState<Track>()
  const deletion = useDeletion<Track>({
    remove: adminTrackService.delete,
    title: 'Delete Review Copy',
    // Receives the track that was passed to deletion.ask, so the question can name it and sum up
    // its data.
    message: (track) => (
      <>
        Are you sure you want to delete "{track.name}"? This will archive your review copy of this
        track.
        <TrackSummary track={track} facts={['country', 'length', 'startFinish']} />
      </>
    ),
    deleted: 'Track deleted successfully.',
    failed: 'Failed to delete track',
  })

  // Promotion is disabled until the copy has a start/finish line, while editing stays possible, so
  // the line can be added first.
  return (
    <>
      <TrackList
        reads={reads}
        hint="Your review copies. Click Edit to adjust, then Promote to make official."
        empty='No review copies yet. Copy a user track from the "User Submitted" tab.'
        actionsOf={(track) => (
          <RowActions
            edit={{ to: `/admin/tracks/${track.id}/edit`, label: 'Edit Track' }}
            others={[
              {
                label: 'Promote to Official',
                icon: <Verified fontSize="small" />,
                disabled: !hasStartFinishLine(track),
                // Only opens the dialog; the request is sent from there after confirmation.
                onClick: () => setPromoted(track),
              },
            ]}
            remove={{ label: 'Delete Review Copy', onClick: () => deletion.ask(track) }}
          />
        )}
      />
      {promoted && <PromoteDialog track={promoted} onClose={() => setPromoted(undefined)} />}
      {deletion.question}
    </>
  )
}
