/*
 * Puts a track's name at the top of its page with up to two buttons beside it. The first leads to
 * the corner notes or starts them, depending on whether the track has corners yet, and the second
 * opens the edit page. The header itself holds the open state that the "Add Notes" button sets and
 * FirstCornerNotes resets through onClose.
 */
import Edit from '@mui/icons-material/Edit'
import EditNote from '@mui/icons-material/EditNote'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import type { Track } from '@/contract/tracks'
import { FirstCornerNotes } from '../notes/FirstCornerNotes'

/** Archived tracks and those of other people are read-only. */
export const mayEditTrack = ({ isArchived, isRemote }: Track) => !isArchived && !isRemote

/** The actions for a track. */
export function TrackHeader({ track }: { track: Track }) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const [isNotesOpen, setNotesOpen] = useState(false)
  const isEditable = mayEditTrack(track)
  // A link rather than a click handler. The returnTo state travels with the navigation and names
  // this track's page.
  const viewNotes = {
    text: t('cornerNotes.viewNotes', 'View Notes'),
    icon: <EditNote />,
    component: Link,
    to: `/tracks/${track.id}/notes`,
    state: { returnTo: `/tracks/${track.id}` },
  }
  const addNotes = {
    text: t('cornerNotes.addNotes', 'Add Notes'),
    icon: <EditNote />,
    onClick: () => setNotesOpen(true),
  }

  // Reading notes needs no right to edit: an archived track with 12 corners still gets "View
  // Notes". With 0 corners, an editable track gets "Add Notes" and a read-only one gets no first
  // button.
  return (
    <>
      <PageHeader
        title={track.name}
        actionButton={track.numberOfCorners ? viewNotes : isEditable ? addNotes : undefined}
        secondaryButton={
          isEditable
            ? {
                text: t('common:edit', 'Edit'),
                icon: <Edit />,
                onClick: () => void navigate(`/tracks/${track.id}/edit`),
              }
            : undefined
        }
      />
      <FirstCornerNotes track={track} open={isNotesOpen} onClose={() => setNotesOpen(false)} />
    </>
  )
}
