/*
 * Lists tracks created by users and offers to copy one for review. Choosing a track stores it in
 * state, which mounts the copy dialog; closing the dialog clears the state again.
 */
import ContentCopy from '@mui/icons-material/ContentCopy'
import { useState } from 'react'
import { hasStartFinishLine } from '@/client/features/tracks/trackCompleteness'
import type { QueryState } from '@/client/ui/loading/queryState'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { UserCreatedTrack } from '@/contract/adminTracks'
import { CopyDialog } from './CopyDialog'
import { TrackList } from './TrackList'

export function SubmittedTracks({ reads }: { reads: QueryState<UserCreatedTrack[]> }) {
  // Holds the track to be copied, set before any copy exists.
  const [copied, setCopied] = useState<UserCreatedTrack>()
  // A track without a start/finish line can't be copied: its action is shown but disabled. The
  // list is also told to show creators, since these tracks come from different users.
  return (
    <>
      <TrackList
        reads={reads}
        hint='User-created tracks. Click "Copy for Review" to create your own editable copy, adjust S/F line, sectors, or outline, then promote to official.'
        empty="No user-created tracks with GPS data found"
        hasCreators
        actionsOf={(track) => (
          <RowActions
            others={[
              {
                label: 'Copy for Review',
                icon: <ContentCopy fontSize="small" />,
                disabled: !hasStartFinishLine(track),
                onClick: () => setCopied(track),
              },
            ]}
          />
        )}
      />
      {copied && <CopyDialog track={copied} onClose={() => setCopied(undefined)} />}
    </>
  )
}
