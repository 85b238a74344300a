/*
 * Shows a mechanic the events that riders share, with a filter by rider. Screen handles loading,
 * failure and the empty state, then gives the events to ByRider, which narrows them to the chosen
 * rider and splits them into upcoming and past lists. An entry also carries the rider's name,
 * since events of several riders may stand together.
 */
import EventOutlined from '@mui/icons-material/EventOutlined'
import { Chip, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ownersOf, personName } from '@/client/features/garage/owners'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { Screen } from '@/client/ui/screen/Screen'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { Event } from '@/contract/events'
import { isPastEvent } from '../eventDays'
import { useSharedEvents } from '../eventService'
import { type Entry, EventEntries } from './EventEntries'
import { PastEvents } from './PastEvents'
import { useToEntry } from './useToEntry'

/** Events that riders share with the mechanic, earliest first. */
export function SharedEvents() {
  const { t } = useTranslation('events')
  return (
    <Screen
      label={t('navigation:sharedGarage', 'Shared Garage')}
      title={t('sharedEventsTitle', 'Shared Events')}
      intro={t('sharedEventsSubtitle', 'Events shared with you by riders')}
      reads={useSharedEvents()}
      failure={t('fetchErrorPrefix', 'Error loading events: ')}
      empty={{
        icon: <EventOutlined />,
        title: t(
          'emptySharedEvents',
          'No shared events found. Riders need to grant you event access in their sharing settings.',
        ),
      }}
    >
      {(events) => <ByRider events={events} />}
    </Screen>
  )
}

/**
 * The rider options come from the unfiltered events, so the other riders can still be picked after
 * a choice. The number on the chip covers upcoming and past events together.
 */
function ByRider({ events }: { events: Event[] }) {
  const { t } = useTranslation('events')
  // An empty string means that no rider is chosen.
  const [riderId, setRiderId] = useState('')
  const toEntry = useToEntry()
  // Once a rider is chosen, an event without one drops out, because undefined doesn't equal the
  // id.
  const chosen = events.filter(({ rider }) => !riderId || rider?.id === riderId)
  // For an event without a rider the name is made from an empty object, and an empty name is
  // replaced by "Not available".
  const entriesOf = (some: Event[]) =>
    some.map((event) => ({
      ...toEntry(event),
      riderName: personName(event.rider ?? {}) || t('common:value.notAvailable', 'Not available'),
    }))
  // Leads to the shared address of the event, not to the one that the rider's own list uses.
  const linkTo = ({ id }: Entry) => ({ to: `/shared/events/${id}` })
  return (
    <>
      <FilterBar
        activeCount={riderId ? 1 : 0}
        onClear={() => setRiderId('')}
        end={<Chip label={t('count', '{{count}} events', { count: chosen.length })} />}
      >
        <SelectField
          label={t('filter.rider', 'Rider')}
          placeholder={t('filter.all', 'All')}
          options={ownersOf(events).map((rider) => ({ value: rider.id, label: personName(rider) }))}
          value={riderId}
          onChange={({ target }) => setRiderId(target.value)}
        />
      </FilterBar>
      <Stack sx={{ gap: 2 }}>
        <EventEntries
          title={t('sharedEventsTitle', 'Shared Events')}
          entries={entriesOf(chosen.filter((event) => !isPastEvent(event)))}
          empty={t('filter.noUpcoming', 'No upcoming events')}
          linkTo={linkTo}
        />
        <PastEvents
          entries={entriesOf(chosen.filter((event) => isPastEvent(event)))}
          linkTo={linkTo}
        />
      </Stack>
    </>
  )
}
