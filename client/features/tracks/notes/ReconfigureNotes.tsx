import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import type { CornerNoteType } from '@/contract/tracks'
import { useConfigureCornerNotes } from '../cornerNotesService'
import { CornerNotesWizardDialog } from './CornerNotesWizardDialog'

type Props = {
  trackId: string
  trackName: string
  cornerCount: number
  noteType: CornerNoteType
  open: boolean
  onClose: () => void
}

/** Changes the number of corners or the type of notes. Existing notes are kept. */
export function ReconfigureNotes({ trackId, cornerCount, noteType, onClose, ...dialog }: Props) {
  const { t } = useTranslation('tracks')
  const { enqueueSnackbar } = useSnackbar()
  const { mutate, isPending } = useConfigureCornerNotes()
  const notices = {
    onSuccess() {
      onClose()
      enqueueSnackbar(t('cornerNotes.reconfigureSuccess', 'Corner notes configuration updated'), {
        variant: 'success',
      })
    },
    onError: ({ message }: Error) =>
      enqueueSnackbar(
        message || t('cornerNotes.configureError', 'Failed to configure corner notes'),
        { variant: 'error' },
      ),
  }
  return (
    <CornerNotesWizardDialog
      {...dialog}
      initialCorners={cornerCount}
      initialNoteType={noteType}
      isLoading={isPending}
      onClose={onClose}
      onComplete={(numberOfCorners, cornerNoteType) =>
        mutate({ trackId, config: { numberOfCorners, cornerNoteType } }, notices)
      }
    />
  )
}
