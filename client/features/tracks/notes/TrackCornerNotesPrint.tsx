import ArrowBack from '@mui/icons-material/ArrowBack'
import Print from '@mui/icons-material/Print'
import { Button, GlobalStyles, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { useCornerNotesPrint } from '../cornerNotesService'
import { CornerNotesSheet } from './CornerNotesSheet'

/** The notes on paper, to be taped to the tank. */
export default function TrackCornerNotesPrint() {
  const { t } = useTranslation('tracks')
  const { id } = useParams()
  const { data, isPending, error } = useCornerNotesPrint(id)

  if (data)
    return (
      <>
        <GlobalStyles styles={{ '@page': { margin: '1cm' } }} />
        <Stack direction="row" className="no-print" sx={controls}>
          <Button
            component={Link}
            to={`/tracks/${id}/notes`}
            variant="outlined"
            startIcon={<ArrowBack />}
          >
            {t('common:back', 'Back')}
          </Button>
          <Button variant="contained" startIcon={<Print />} onClick={() => window.print()}>
            {t('cornerNotes.print', 'Print')}
          </Button>
        </Stack>
        <CornerNotesSheet {...data} />
      </>
    )
  if (isPending) return <LoadingState />
  return (
    <ErrorAlert
      error={error?.message || t('cornerNotes.loadError', 'Failed to load corner notes')}
    />
  )
}

const controls = { justifyContent: 'space-between', maxWidth: 900, mx: 'auto', mb: 2 }
