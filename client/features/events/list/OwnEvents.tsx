/*
 * Shows the rider's own events together with the available ones: side by side on a wide screen, as
 * two tabs on a phone. Screen reads the data and passes the own events to MyEvents, which sorts
 * them into lists by date and status and handles deletion. AvailableEvents runs its own query,
 * both in the page and in the dialog. The chosen tab is kept in the address, while the open dialog
 * is local state.
 */
import Add from '@mui/icons-material/Add'
import EventAvailable from '@mui/icons-material/EventAvailable'
import { Box, Stack, Tab, Tabs } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useSearchParams } from 'react-router'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { RowActions } from '@/client/ui/tables/RowActions'
import { Screen } from '@/client/ui/screen/Screen'
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { Event, EventStatus } from '@/contract/events'
import { isPastEvent } from '../eventDays'
import { useEventDaysText } from '../useEventDaysText'
import { eventService, useAvailableEvents, useEvents } from '../eventService'
import { AvailableEvents } from './AvailableEvents'
import { type Entry, EventEntries } from './EventEntries'
import { PastEvents } from './PastEvents'
import { useToEntry } from './useToEntry'

type Tab = 'mine' | 'available'

/** The rider's events beside the available ones. */
export function OwnEvents() {
  const { t } = useTranslation('events')
  const navigate = useNavigate()
  const isPhone = useIsPhone()
  const [params, setParams] = useSearchParams() // the tab is in the address, so that going back from an event restores it
  // Anything but 'available' counts as 'mine', so an address without a tab or with an unknown one
  // still works.
  const tab: Tab = params.get('tab') === 'available' ? 'available' : 'mine'
  // Replaces the current history entry, so that switching tabs adds no steps to going back. The
  // object stands for the whole query string, so other parameters would be dropped.
  const setTab = (next: Tab) => setParams({ tab: next }, { replace: true })
  const [isDialogOpen, setDialogOpen] = useState(false)
  const tabs = (
    <Tabs
      value={tab}
      onChange={(_event, next: Tab) => setTab(next)}
      variant="fullWidth"
      sx={{ mb: 1.5 }}
    >
      <Tab value="mine" label={t('myEventsTab', 'My Events')} />
      <Tab value="available" label={t('availableEventsTab', 'Available Events')} />
    </Tabs>
  )

  // The available events are part of the screen's reads, but the render function takes just the
  // first result, the own events.
  return (
    <>
      <Screen
        title={t('pageTitle', 'Events')}
        intro={t('pageSubtitle', 'Manage your racing events and discover new opportunities')}
        actionButton={{
          text: t('addEventButton', 'Create Custom Event'),
          icon: <Add />,
          onClick: () => void navigate('/events/new'),
        }}
        secondaryButton={{
          text: t('addAvailableEventButton', 'Add Available Event'),
          icon: <EventAvailable />,
          // A phone switches to the tab that holds the list; a wider screen opens the dialog at
          // the end of this component.
          onClick: () => (isPhone ? setTab('available') : setDialogOpen(true)),
        }}
        reads={combineQueries(useEvents(), optionalQuery(useAvailableEvents()))}
        failure={t('fetchErrorPrefix', 'Error loading events: ')}
      >
        {([events]) => (
          // the same element for both widths, so that turning a phone does not reset the state of
          // the panels
          <Box sx={isPhone ? undefined : columns}>
            {isPhone && tabs}
            {(!isPhone || tab === 'mine') && <MyEvents events={events} />}
            {(!isPhone || tab === 'available') && <AvailableEvents />}
          </Box>
        )}
      </Screen>
      <ResponsiveDialog
        open={isDialogOpen}
        onClose={() => setDialogOpen(false)}
        title={t('availableEventsHeader', 'Available Events')}
      >
        <AvailableEvents isInDialog />
      </ResponsiveDialog>
    </>
  )
}

/**
 * A column is at least 380px wide, or as wide as the container if that is narrower, so it can't
 * overflow. Two columns need 760px plus the gap: a container of 700px stacks them, one of 1000px
 * sets them side by side.
 */
const columns = {
  display: 'grid',
  alignItems: 'start',
  gap: 2,
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(380px, 100%), 1fr))',
}

/**
 * Makes three lists: booked ahead, interested ahead and booked in the past. A past event that is
 * merely of interest appears in none of them.
 */
function MyEvents({ events }: { events: Event[] }) {
  const { t } = useTranslation('events')
  const daysText = useEventDaysText()
  // One deletion serves the three lists. The remove action of an entry calls ask with it, and the
  // question is rendered once, after the lists.
  const deletion = useDeletion<Entry>({
    remove: eventService.delete,
    title: t('deleteConfirmTitle', 'Delete Event'),
    // The days tell apart two events at the same track.
    nameOf: (event) => `${event.trackName}, ${daysText(event)}`,
    message: () => t('deleteConfirm', 'Are you sure you want to delete this event?'),
    deleted: t('deleteSuccess', 'Event deleted successfully'),
    failed: t('deleteError', 'Failed to delete event'),
  })
  const toEntry = useToEntry()
  const ahead = events.filter((event) => !isPastEvent(event))
  // Filtering and mapping keep the order of the events. Entries are made after the filter, so just
  // the chosen events are converted.
  const withStatus = (status: EventStatus, of: Event[]) =>
    of.filter((event) => event.status === status).map(toEntry)
  // Shared by the three lists, so that an event opens at the same address from its row and from
  // its details action.
  const list = {
    linkTo: ({ id }: Entry) => ({ to: `/events/${id}` }),
    actionsOf: (entry: Entry) => (
      <RowActions
        view={{ to: `/events/${entry.id}`, label: t('common:label.viewDetails', 'View Details') }}
        remove={{ onClick: () => deletion.ask(entry), label: t('common:button.delete', 'Delete') }}
      />
    ),
  }

  return (
    <Stack sx={{ gap: 2 }}>
      <EventEntries
        title={t('bookedEventsHeader', 'Booked Events')}
        entries={withStatus('booked', ahead)}
        empty={t('emptyBooked', 'No booked events found.')}
        {...list}
      />
      <EventEntries
        title={t('interestedEventsHeader', 'Interesting Events')}
        entries={withStatus('interested', ahead)}
        empty={t('emptyInterested', 'No interesting events found.')}
        {...list}
      />
      <PastEvents
        entries={withStatus(
          'booked',
          events.filter((event) => isPastEvent(event)),
        )}
        {...list}
      />
      {deletion.question}
    </Stack>
  )
}
