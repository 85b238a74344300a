/*
 * Takes the event's id from the route, loads the event and hands the result to Screen, which is
 * given the texts for failure and for a missing event. The header uses whatever data is there so
 * far, while the body is a function that receives the event read. That body splits by reader: a
 * mechanic gets panels without actions, the rider gets OwnEvent. The latter is keyed by the
 * event's id, so its state starts afresh when the route moves on to another event.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { Screen } from '@/client/ui/screen/Screen'
import { useEventDaysText } from '../useEventDaysText'
import { useAnyEvent } from '../eventService'
import { EventChips } from './EventChips'
import { EventInfo, GeneralPanel } from './GeneralPanel'
import { EventWeather } from './EventWeather'
import { OwnEvent } from './OwnEvent'
import { panelPairs } from './panelPairs'
import { TrackPanel } from './TrackPanel'

/**
 * Large, to be readable at arm's length; longer names get a smaller font to avoid wrapping on
 * phones.
 */
const largeName = { '& h1': { fontSize: { xs: '2.25rem', md: '2.5rem' }, lineHeight: 0.95 } }

/** One event: the full screen for its rider, a read-only view for a mechanic. */
export default function EventDetail() {
  const { t } = useTranslation('events')
  const { id } = useParams()
  const isForMechanic = useIsForMechanic()
  const reads = useAnyEvent(id)
  const event = reads.data
  const daysText = useEventDaysText({ isLong: true })
  // Stands in as the heading until the event is there, and remains the label of the screen
  // afterwards.
  const title = t('detailPage.title', 'Event Details')
  // A name of 19 characters still gets the large font, one of 20 doesn't; without a track the
  // length counts as 0.
  const isLong = (event?.track?.name.length ?? 0) > 19
  return (
    <Box className="event-detail-race" sx={isLong ? undefined : largeName}>
      <Screen
        label={title}
        title={event ? (event.track?.name ?? t('unknownTrack', 'Unknown Track')) : title}
        subtitle={event && [daysText(event), event.organizer].filter(Boolean).join(' • ')}
        aside={event && <EventChips {...{ event, isForMechanic }} />}
        reads={reads}
        failure={t('detailPage.fetchErrorPrefix', 'Error loading event details: ')}
        notFound={t('detailPage.notFoundWarning', 'Event not found.')}
      >
        {(read) =>
          isForMechanic ? (
            <>
              <Box sx={panelPairs}>
                <GeneralPanel event={read} isForMechanic />
                <TrackPanel event={read} isForMechanic />
              </Box>
              <EventWeather event={read} isForMechanic />
              <EventInfo event={read} />
            </>
          ) : (
            <OwnEvent key={read.id} event={read} />
          )
        }
      </Screen>
    </Box>
  )
}
