/*
 * Wraps creating and updating a track in one mutation, so that the form deals with a single state
 * whichever of the two runs. The id decides which request is sent and which success text is shown.
 * Both outcomes end in a notice with shared options and its own close button.
 */
import Close from '@mui/icons-material/Close'
import { IconButton } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { closeSnackbar, type SnackbarKey, useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import type { TrackDraft } from '@/contract/tracks'
import { useCreateTrack, useUpdateTrack } from '../trackService'

/** Saves a new or a changed track and says how it went, also when its dialog is gone by then. */
export function useSaveTrack(id: string | undefined) {
  const { t } = useTranslation('tracks')
  const { enqueueSnackbar } = useSnackbar()
  const create = useCreateTrack()
  const update = useUpdateTrack()
  return useMutation({
    mutationFn: (data: TrackDraft) =>
      id ? update.mutateAsync({ id, data }) : create.mutateAsync(data),
    // The notices are set here and not in the call to mutate, whose callbacks are skipped once the
    // component has unmounted.
    onSuccess: () => {
      const text = id
        ? t('form.snackbar.updateSuccess', 'Track updated successfully')
        : t('form.snackbar.createSuccess', 'Track created successfully')
      enqueueSnackbar(text, { ...notice, variant: 'success' })
    },
    onError: ({ message }) => {
      const item = t('form.label.trackName', 'Track Name')
      // An error without a message gets a general text that names the item.
      const text = message || t('common:message.saveError', 'Failed to save: {{item}}', { item })
      enqueueSnackbar(text, { ...notice, variant: 'error' })
    },
  })
}

const CloseButton = ({ notice }: { notice: SnackbarKey }) => {
  const { t } = useTranslation('common')
  return (
    <IconButton
      color="inherit"
      aria-label={t('button.close', 'Close')}
      onClick={() => closeSnackbar(notice)}
    >
      <Close />
    </IconButton>
  )
}

/**
 * The literal types from "as const" are needed for the position, which accepts certain words and
 * not any string.
 */
const notice = {
  autoHideDuration: 6000,
  style: { flexWrap: 'nowrap' }, // on phones the button would get a line of its own
  // The key belongs to this one notice, so the button leaves others open.
  action: (key: SnackbarKey) => <CloseButton notice={key} />,
  anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
} as const
