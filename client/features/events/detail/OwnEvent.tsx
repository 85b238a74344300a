import Delete from '@mui/icons-material/DeleteOutlined'
import { Box, Button } from '@mui/material'
import { Fragment, lazy } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ShareLine } from '@/client/features/share/ShareLine'
import { Figures } from '@/client/ui/Figures'
import { useDeletion } from '@/client/ui/useDeletion'
import type { Event } from '@/contract/events'
import { phaseOf } from '../eventDays'
import { eventService, useEventStats } from '../eventService'
import { EventPhaseHub } from '../hub/EventPhaseHub'
import { useEventFigures } from '../hub/useEventFigures'
import { EventActions } from './EventActions'
import { EventTrackInfoPanel } from './EventTrackInfoPanel'
import { EventWeather } from './EventWeather'
import { GeneralPanel } from './GeneralPanel'
import { panelPairs } from './panelPairs'
import { SectionLabel } from './SectionLabel'
import { TrackPanel } from './TrackPanel'

const EventShareModal = lazy(() => import('@/client/features/share/EventShareModal'))

/** On the day itself the asphalt and the hub come first; otherwise what the event is. */
export function OwnEvent({ event }: { event: Event }) {
  const { t } = useTranslation('events')
  const phase = phaseOf(event)
  const parts = {
    statistics: <Statistics event={event} />,
    information: (
      <>
        <SectionLabel>{t('detailPage.generalInfo', 'General Information')}</SectionLabel>
        <Box sx={panelPairs}>
          <GeneralPanel event={event} isForMechanic={false} />
          <TrackPanel event={event} isForMechanic={false} />
        </Box>
      </>
    ),
    weather: <EventWeather event={event} isForMechanic={false} />,
    atTrack: event.track && (
      <Box sx={{ mt: 2 }}>
        <EventTrackInfoPanel eventId={event.id} trackId={event.track.id} />
      </Box>
    ),
    hub: (
      <Box sx={{ mt: 2 }}>
        <EventPhaseHub eventId={event.id} phase={phase} />
      </Box>
    ),
  }
  const order =
    phase === 'active'
      ? (['weather', 'hub', 'statistics', 'information', 'atTrack'] as const)
      : (['statistics', 'information', 'weather', 'atTrack', 'hub'] as const)
  return (
    <>
      <EventActions event={event} phase={phase} />
      {order.map((part) => (
        <Fragment key={part}>{parts[part]}</Fragment>
      ))}
      <DeleteButton event={event} />
    </>
  )
}

/** Shown once there is something to count; the hub says so where there is nothing. */
function Statistics({ event }: { event: Event }) {
  const { t } = useTranslation('events')
  const figuresOf = useEventFigures()
  const stats = useEventStats(event.id).data
  if (!stats || stats.sessionCount === 0) return null
  return (
    <section>
      <SectionLabel>{t('detailPage.eventStats', 'Event Statistics')}</SectionLabel>
      <Figures figures={figuresOf(stats)} />
      <ShareLine>{(dialog) => <EventShareModal {...dialog} event={event} />}</ShareLine>
    </section>
  )
}

function DeleteButton({ event }: { event: Event }) {
  const { t } = useTranslation('events')
  const navigate = useNavigate()
  const title = t('deleteConfirmTitle', 'Delete Event')
  const deletion = useDeletion<Event>({
    remove: eventService.delete,
    title,
    nameOf: ({ track, organizer }) =>
      [track?.name ?? t('unknownTrack', 'Unknown Track'), organizer]
        .filter(Boolean)
        .join(t('listItemSeparator', ' - ')),
    message: () => t('deleteConfirm', 'Are you sure you want to delete this event?'),
    deleted: t('deleteSuccess', 'Event deleted successfully'),
    failed: t('deleteError', 'Failed to delete event'),
    onDeleted: () => void navigate('/events', { replace: true }), // the way back leads to nothing
  })
  return (
    <>
      <Button
        variant="outlined"
        color="error"
        startIcon={<Delete />}
        onClick={() => deletion.ask(event)}
        sx={{ mt: 3, width: { xs: '100%', sm: 'auto' }, borderColor: 'error.main' }}
      >
        {title}
      </Button>
      {deletion.question}
    </>
  )
}
