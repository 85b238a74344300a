import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { Track } from '@/contract/tracks'
import { useConfigureCornerNotes } from '../cornerNotesService'
import { CornerNotesWizardDialog } from './CornerNotesWizardDialog'

type Props = { track: Track; open: boolean; onClose: () => void }

/** Sets up corner notes for a track that has none, and then opens their editor. */
export function FirstCornerNotes({ track, open, onClose }: Props) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const { mutate, isPending, error, reset } = useConfigureCornerNotes()
  return (
    <CornerNotesWizardDialog
      open={open}
      trackName={track.name}
      isLoading={isPending}
      error={
        error &&
        (error.message || t('cornerNotes.configureError', 'Failed to configure corner notes'))
      }
      onClose={() => {
        reset()
        onClose()
      }}
      onComplete={(numberOfCorners, cornerNoteType) =>
        mutate(
          { trackId: track.id, config: { numberOfCorners, cornerNoteType } },
          {
            onSuccess() {
              onClose()
              void navigate(`/tracks/${track.id}/notes`)
            },
          },
        )
      }
    />
  )
}
