/*
 * Puts past events behind a button that shows their number and opens or closes the list; without
 * entries nothing is rendered.
 */
import History from '@mui/icons-material/History'
import { Button, Box } from '@mui/material'
import { type ComponentProps, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EventEntries } from './EventEntries'

/** Past events, collapsed by default. */
export function PastEvents(props: Omit<ComponentProps<typeof EventEntries>, 'title' | 'isOver'>) {
  const { t } = useTranslation('events')
  const [isShown, setShown] = useState(false)
  // This return has to stay below the hooks. React needs them to run in the same order when the
  // list becomes empty, for instance after its last event is deleted.
  if (props.entries.length === 0) return null
  const text = isShown
    ? t('hidePastEvents', 'Hide Past Events')
    : t('showPastEvents', 'Show Past Events')
  return (
    <>
      <Button startIcon={<History />} aria-expanded={isShown} onClick={() => setShown(!isShown)}>
        {`${text} (${props.entries.length})`}
      </Button>
      {isShown && (
        <Box sx={{ opacity: 0.75 }}>
          <EventEntries {...props} title={t('pastEventsHeader', 'Past Events')} isOver />
        </Box>
      )}
    </>
  )
}
