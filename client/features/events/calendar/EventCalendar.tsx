/*
 * Loads the rider's events and shows them as counts above a month view, with an invitation to
 * create one if the calendar is empty. Screen receives the query and passes the loaded events to
 * Season, which converts them to calendar entries and gives these to MonthView. The button in the
 * header and the one in the empty state share the same callback, so both open the page for a new
 * event.
 */
import Add from '@mui/icons-material/Add'
import EventOutlined from '@mui/icons-material/EventOutlined'
import { Chip, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Screen } from '@/client/ui/screen/Screen'
import type { Event } from '@/contract/events'
import { useEvents } from '../eventService'
import { MonthView } from './MonthView'
import { useCalendarEntries } from './calendarEntries'

/** The rider's events by month. */
export default function EventCalendar() {
  const { t } = useTranslation('events')
  const navigate = useNavigate()
  const add = () => void navigate('/events/new')
  return (
    <Screen
      title={t('calendarPage.title', 'Event Calendar')}
      intro={t('calendarPage.subtitle', 'View and manage your racing schedule')}
      actionButton={{
        text: t('addEventButton', 'Create Custom Event'),
        icon: <Add />,
        onClick: add,
      }}
      reads={useEvents()}
      failure={t('fetchErrorPrefix', 'Error loading events: ')}
    >
      {(events) => <Season events={events} onAdd={add} />}
    </Screen>
  )
}

/**
 * A component of its own, so that the useCalendarEntries hook can run on loaded events. The counts
 * depend on the events but the empty state on the entries, so both would appear if there were
 * events and none of them yielded an entry. The month grid is shown in either case.
 */
function Season({ events, onAdd }: { events: Event[]; onAdd: () => void }) {
  const { t } = useTranslation('events')
  const entries = useCalendarEntries(events)
  return (
    <>
      {events.length > 0 && <Counts events={events} />}
      <MonthView entries={entries} />
      {entries.length === 0 && (
        <EmptyState
          icon={<EventOutlined />}
          title={t('calendarPage.emptyStateTitle', 'No Events Scheduled')}
          message={t('calendarPage.emptyStateSubtitle', 'Start planning your racing season')}
          actionLabel={t('addEventButton', 'Create Custom Event')}
          onAction={onAdd}
        />
      )}
    </>
  )
}

/**
 * The total is the sum of the two statuses and not the length of the list. Of 5 events with 2
 * booked, 1 interested and 2 of another status, the chips show 3, 2 and 1.
 */
function Counts({ events }: { events: Event[] }) {
  const { t } = useTranslation('events')
  const booked = events.filter(({ status }) => status === 'booked').length
  const interested = events.filter(({ status }) => status === 'interested').length
  const count = booked + interested
  return (
    <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, mb: 2 }}>
      <Chip label={t('calendarPage.totalEvents', '{{count}} Total Events', { count })} />
      <Chip
        color="success"
        label={t('calendarPage.bookedEvents', '{{count}} Booked', { count: booked })}
      />
      <Chip
        color="info"
        label={t('calendarPage.interestedEvents', '{{count}} Interested', { count: interested })}
      />
    </Stack>
  )
}
