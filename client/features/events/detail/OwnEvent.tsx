/*
 * Puts together the rider's full screen for one event: actions, weather and phase hub on top, then
 * statistics, details and deletion. The phase is worked out once here and handed to the actions
 * and the hub, so both follow the same one. Statistics and DeleteButton are components of their
 * own, which keeps their hooks and dialogs apart from the layout. The figures for the track appear
 * only if the event has one, since their link needs its id.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import { useNavigate } from 'react-router'
import { ShareLine } from '@/client/features/pictures/ShareLine'
import { DeleteRecordButton } from '@/client/ui/screen/DeleteRecordButton'
import { Figures } from '@/client/ui/figures/Figures'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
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

/**
 * The dynamic import lets the bundler put the dialog into a chunk of its own.
 */
const EventShareModal = lazyDialog(() => import('@/client/features/pictures/EventShareModal'))

/** Checklist, notes and forecast come first in every phase, then the event's details. */
export function OwnEvent({ event }: { event: Event }) {
  const { t } = useTranslation('events')
  const phase = phaseOf(event)
  return (
    <>
      <EventActions event={event} phase={phase} />
      <EventWeather event={event} isForMechanic={false} />
      <Box sx={{ mt: 2 }}>
        <EventPhaseHub event={event} phase={phase} />
      </Box>
      <Statistics event={event} />
      <SectionLabel>{t('detailPage.generalInfo', 'General Information')}</SectionLabel>
      <Box sx={panelPairs}>
        <GeneralPanel event={event} isForMechanic={false} />
        <TrackPanel event={event} isForMechanic={false} />
      </Box>
      {event.track && (
        <Box sx={{ mt: 2 }}>
          <EventTrackInfoPanel eventId={event.id} trackId={event.track.id} />
        </Box>
      )}
      <DeleteButton event={event} />
    </>
  )
}

/** Hidden while there are no sessions; the panel above already says so. */
function Statistics({ event }: { event: Event }) {
  const { t } = useTranslation('events')
  const figuresOf = useEventFigures()
  // Only the data is looked at: while it loads, or if the request fails without any, the section
  // is absent rather than showing a placeholder or an error.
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
  // Serves as the label of the button and as the title of the question.
  const title = t('deleteConfirmTitle', 'Delete Event')
  // The button merely calls `ask` with the event. The question is rendered beside it from
  // `deletion.question`; without that element there would be nothing to confirm.
  const deletion = useDeletion<Event>({
    remove: eventService.delete,
    title,
    // With track "Brno" and organizer "Club" this gives "Brno - Club" under the default separator.
    // A missing organizer is filtered out together with its separator, and a missing track gets a
    // substitute name.
    nameOf: ({ track, organizer }) =>
      [track?.name ?? t('unknownTrack', 'Unknown Track'), organizer]
        .filter(Boolean)
        .join(t('listItemSeparator', ' - ')),
    message: () => t('deleteConfirm', 'Are you sure you want to delete this event?'),
    deleted: t('deleteSuccess', 'Event deleted successfully'),
    failed: t('deleteError', 'Failed to delete event'),
    onDeleted: () => void navigate('/events', { replace: true }), // `replace`, because going back would open the deleted event
  })
  return (
    <>
      <DeleteRecordButton onClick={() => deletion.ask(event)}>{title}</DeleteRecordButton>
      {deletion.question}
    </>
  )
}
