/*
 * Switches between the tracks that riders submitted and the administrator's own review copies.
 * Both lists are queried here whichever is in view, so both buttons can show a count. The chosen
 * list gets its query passed down and does not start its own.
 */
import { Box } from '@mui/material'
import { useState } from 'react'
import { useAdminUserCreatedTracks } from '@/client/features/tracks/adminTrackService'
import { useTracks } from '@/client/features/tracks/trackService'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import { ReviewCopies } from './ReviewCopies'
import { SubmittedTracks } from './SubmittedTracks'

/**
 * Tracks drawn by riders. An administrator copies one, corrects the copy and publishes it as
 * official.
 */
export default function UserTracksTab() {
  const [view, setView] = useState<'submitted' | 'reviews'>('submitted')
  const submitted = useAdminUserCreatedTracks()
  const copies = useTracks()
  return (
    <>
      <Box sx={{ mb: 2 }}>
        <ToggleChoice
          layout="bare"
          label="User Tracks"
          value={view}
          onChange={setView}
          choices={{
            submitted: counted('User Submitted', submitted.data),
            reviews: counted('My Reviews', copies.data),
          }}
        />
      </Box>
      {view === 'submitted' ? (
        <SubmittedTracks reads={submitted} />
      ) : (
        <ReviewCopies reads={copies} />
      )}
    </>
  )
}

/**
 * Leaves the count out until the list is read; an empty list reads "(0)", which tells it apart
 * from one still loading.
 */
const counted = (label: string, tracks?: unknown[]) =>
  tracks ? `${label} (${tracks.length})` : label
