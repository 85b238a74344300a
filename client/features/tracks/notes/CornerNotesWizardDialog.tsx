import EditNote from '@mui/icons-material/EditNote'
import { Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { CornerNoteType } from '@/contract/tracks'
import { CornerNotesSetup } from './CornerNotesSetup'

type Props = {
  open: boolean
  onClose: () => void
  onComplete: (numberOfCorners: number, noteType: CornerNoteType) => void
  isLoading?: boolean
  error?: string | null
  trackName: string
  /** The current number of corners; undefined when notes are set up for the first time. */
  initialCorners?: number
  initialNoteType?: CornerNoteType
}

/** Sets the number of corners and the type of notes. It is reset each time it opens. */
export function CornerNotesWizardDialog({ open, onClose, isLoading = false, ...props }: Props) {
  const { t } = useTranslation('tracks')
  const close = () => {
    if (!isLoading) onClose()
  }
  return (
    <ResponsiveDialog
      open={open}
      onClose={close}
      title={
        <Stack direction="row" component="span" sx={{ gap: 1, alignItems: 'center' }}>
          <EditNote />
          {t('cornerNotes.wizard.title', 'Configure Corner Notes')}
        </Stack>
      }
    >
      <CornerNotesSetup
        key={`${props.initialCorners} ${props.initialNoteType}`}
        {...props}
        isLoading={isLoading}
        onCancel={close}
      />
    </ResponsiveDialog>
  )
}
