import Edit from '@mui/icons-material/Edit'
import EditNote from '@mui/icons-material/EditNote'
import { Button } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { ConfirmationDialog } from '@/client/ui/ConfirmationDialog'
import { PageHeader } from '@/client/ui/PageHeader'
import type { Track } from '@/contract/tracks'
import { FirstCornerNotes } from '../notes/FirstCornerNotes'
import { useDeleteTrack } from '../trackService'

/** What may be done with the track. Of one that is archived or somebody else's only notes are left. */
export function TrackHeader({ track }: { track: Track }) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const [dialog, setDialog] = useState<'delete' | 'notes'>()
  const close = () => setDialog(undefined)
  const isEditable = !track.isArchived && !track.isRemote
  const viewNotes = {
    text: t('cornerNotes.viewNotes', 'View Notes'),
    icon: <EditNote />,
    component: Link,
    to: `/tracks/${track.id}/notes`,
  }
  const addNotes = {
    text: t('cornerNotes.addNotes', 'Add Notes'),
    icon: <EditNote />,
    onClick: () => setDialog('notes'),
  }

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
      >
        {isEditable && (
          <Button color="error" onClick={() => setDialog('delete')}>
            {t('common:delete', 'Delete')}
          </Button>
        )}
      </PageHeader>
      {dialog === 'delete' && <DeleteTrack track={track} onClose={close} />}
      <FirstCornerNotes track={track} open={dialog === 'notes'} onClose={close} />
    </>
  )
}

function DeleteTrack({ track, onClose }: { track: Track; onClose: () => void }) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const { enqueueSnackbar } = useSnackbar()
  const { mutate, isPending } = useDeleteTrack()
  const remove = () =>
    mutate(track.id, {
      onSuccess() {
        enqueueSnackbar(t('deleteSuccess', 'Track deleted successfully'), { variant: 'success' })
        void navigate('/tracks')
      },
      onError: ({ message }) =>
        enqueueSnackbar(message || t('deleteError', 'Failed to delete track'), {
          variant: 'error',
        }),
      onSettled: onClose,
    })
  return (
    <ConfirmationDialog
      open
      title={t('deleteConfirm.title', 'Delete Track')}
      message={
        <>
          {t(
            'deleteConfirm.message',
            'Are you sure you want to delete this track? This action cannot be undone.',
          )}
          <br />
          <strong>{track.name}</strong>
        </>
      }
      cancelText={t('common:cancel', 'Cancel')}
      confirmText={t('common:delete', 'Delete')}
      isLoading={isPending}
      onConfirm={remove}
      onClose={onClose}
    />
  )
}
