/*
 * Shows the next events in a full-width panel, with a placeholder while they load and an
 * invitation to add one if there are none. The loaded events pass through `hubEvents`, and
 * `Events` then splits the result into the first, shown large, and the rest, shown as small cards.
 */
import EventIcon from '@mui/icons-material/EventOutlined'
import { Box, Button, Skeleton } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import type { NextEvent } from '@/contract/stats'
import { useNextEvents } from '../dashboardStatsService'
import { HeadLink } from './HeadLink'
import { hubEvents } from './hubEvents'
import { LaterEventCard } from './LaterEventCard'
import { NextEventCard } from './NextEventCard'
import { NothingHere } from './NothingHere'

/** The current or next event as a large card, and up to two more below it. */
export function EventHub() {
  const { t } = useTranslation('dashboard')
  const reads = useNextEvents()
  // The heading offers its link only when there are events, since the empty panel has its own
  // button for that. `!!` turns a length of 0 into false, which React does not render, whereas a
  // bare 0 would appear as text.
  return (
    <Panel
      sx={{ gridColumn: '1 / -1' }}
      title={t('eventHub.title', 'Event Hub')}
      action={
        !!reads.data?.length && (
          <HeadLink to="/events/new">{`+ ${t('eventHub.addEvent', 'Add Event')}`}</HeadLink>
        )
      }
    >
      <Loaded
        reads={reads}
        failure={t('eventHub.error', 'Failed to load events')}
        skeleton={
          <Skeleton variant="rounded" sx={{ height: { xs: 332, sm: 210 } }} aria-busy="true" />
        }
      >
        {(events) => <Events events={hubEvents(events)} />}
      </Loaded>
    </Panel>
  )
}

function Events({ events: [next, ...later] }: { events: NextEvent[] }) {
  const { t } = useTranslation('dashboard')
  if (!next)
    return (
      <NothingHere
        icon={<EventIcon />}
        action={
          <Button component={Link} to="/events/new" variant="contained">
            {`+ ${t('eventHub.addNextEvent', 'Add Your Next Event')}`}
          </Button>
        }
      >
        {t('eventHub.noEvents', 'No upcoming events')}
      </NothingHere>
    )
  // A single event gets no grid, so its card keeps the full width instead of leaving an empty
  // column.
  return (
    <Box sx={later.length > 0 ? columns : undefined}>
      <NextEventCard event={next} />
      {later.length > 0 && (
        <Box sx={laterOnes}>
          {later.map((event) => (
            <LaterEventCard key={event.id} event={event} />
          ))}
        </Box>
      )}
    </Box>
  )
}

/**
 * From 1024 px the later events stand beside the large card, at 7 to 3; below that they follow
 * under it.
 */
const wide = '@media (min-width: 1024px)'
const columns = {
  display: 'grid',
  gap: 1.5,
  [wide]: { gap: 4, gridTemplateColumns: 'minmax(0, 7fr) minmax(0, 3fr)' },
}
const laterOnes = {
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'space-between',
  gap: 1.5,
}
