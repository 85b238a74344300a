import ArrowBack from '@mui/icons-material/ArrowBack'
import Print from '@mui/icons-material/Print'
import { Button, GlobalStyles, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useParams } from 'react-router'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useCornerNotesPrint } from '../cornerNotesService'
import { CornerNotesSheet } from './CornerNotesSheet'

/** Print version of the notes, to tape to the tank. */
export default function TrackCornerNotesPrint() {
  const { t } = useTranslation('tracks')
  const { id } = useParams()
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
      <Loaded
        reads={useCornerNotesPrint(id)}
        failure={t('cornerNotes.loadError', 'Failed to load corner notes')}
      >
        {(sheet) => <CornerNotesSheet {...sheet} />}
      </Loaded>
    </>
  )
}

const controls = { justifyContent: 'space-between', maxWidth: 900, mx: 'auto', mb: 2 }
