/*
 * Wraps the delete mutation and reports its outcome in a snackbar. Callers start it with run and
 * can use isPending to block a second deletion meanwhile.
 */
import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import { useDeleteTrack } from '../trackService'

/** One at a time, at once: an archived track can be imported again. */
export function useDeletion() {
  const { t } = useTranslation('tracks')
  const { enqueueSnackbar } = useSnackbar()
  const { mutate, isPending } = useDeleteTrack()
  const notice = { autoHideDuration: 6000 }
  const run = (id: string) =>
    mutate(id, {
      onSuccess: () =>
        enqueueSnackbar(t('deleteSuccess', 'Track deleted successfully'), {
          ...notice,
          variant: 'success',
        }),
      onError: ({ message }) => {
        // An error with an empty message falls back to the general text, so the notice does not
        // end after the colon.
        const reason = message || t('common:message.fetchError', 'Failed to fetch data')
        enqueueSnackbar(`${t('deleteError', 'Failed to delete track')}: ${reason}`, {
          ...notice,
          variant: 'error',
        })
      },
    })
  return { run, isPending }
}

/**
 * Lets components take the result of the hook as a prop without repeating its shape.
 */
export type Deletion = ReturnType<typeof useDeletion>
