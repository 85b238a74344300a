import { Button, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import type { Event, EventPhase } from '@/contract/events'
import { AddSessionButton } from '../hub/AddSessionButton'
import { ScreenshotButton } from './ScreenshotButton'

/** The most used actions. Adding a session is possible from the first day on. */
export function EventActions({ event, phase }: { event: Event; phase: EventPhase }) {
  const { t } = useTranslation('events')
  return (
    <Stack direction="row" sx={row}>
      {phase !== 'preparation' && (
        <>
          <AddSessionButton eventId={event.id} variant="contained" />
          <ScreenshotButton event={event} />
        </>
      )}
      <Button component={Link} to={`/events/${event.id}/edit`} variant="outlined">
        {t('detailPage.editEvent', 'Edit Event')}
      </Button>
    </Stack>
  )
}

/** On phones, the main button has a row of its own. */
const row = {
  flexWrap: 'wrap',
  gap: { xs: 1, sm: 2 },
  '& > *': { flexGrow: { xs: 1, sm: 0 } },
  '& > .MuiButton-contained': { flexBasis: { xs: '100%', sm: 'auto' } },
}
