/*
 * Lists the available events under a filter bar with a refresh button. The query result passes
 * through Loaded to the render function, where the filter state narrows it before Offers draws the
 * entries. Choices gets the full list, so its options don't shrink as the filter narrows. The same
 * component serves a page and a dialog, which differ in the heading and in whether rows show
 * prices.
 */
import Refresh from '@mui/icons-material/Refresh'
import { IconButton, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { Loaded } from '@/client/ui/loading/Loaded'
import { RowActions } from '@/client/ui/tables/RowActions'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { AvailableEvent } from '@/contract/events'
import { useAvailableEvents } from '../eventService'
import { offersPath } from '../offersPath'
import { allAvailable, type AvailableFilter, monthsOf, passes, tracksOf } from './availableFilter'
import { type Entry, EventEntries } from './EventEntries'

type Props = { isInDialog?: boolean }

/** Public events that riders can book. Selecting one opens its details. */
export function AvailableEvents({ isInDialog = false }: Props) {
  const { t } = useTranslation('events')
  const available = useAvailableEvents()
  // Both fields start as empty strings. The bar counts the filled ones, so { month: '2026-06',
  // trackName: '' } counts as 1.
  const [filter, setFilter] = useState(allAvailable)
  // Used twice, as tooltip and as accessible name, because the button shows nothing but an icon.
  const refreshText = t('refreshAvailableTooltip', 'Refresh Available Events')
  return (
    <Loaded reads={available} failure={t('fetchErrorPrefix', 'Error loading events: ')}>
      {(events) => (
        <div>
          <FilterBar
            activeCount={Object.values(filter).filter(Boolean).length}
            onClear={() => setFilter(allAvailable)}
            end={
              <IconButton
                title={refreshText}
                aria-label={refreshText}
                loading={available.isFetching}
                onClick={() => void available.refetch()}
              >
                <Refresh />
              </IconButton>
            }
          >
            <Choices events={events} filter={filter} onChange={setFilter} />
          </FilterBar>
          <Offers
            title={isInDialog ? undefined : t('availableEventsHeader', 'Available Events')}
            hasPrice={isInDialog}
            events={events.filter(passes(filter))}
            empty={
              events.length > 0
                ? t('filter.noResults', 'No events match the selected filters.')
                : t('emptyAvailable', 'No available events found.')
            }
          />
        </div>
      )}
    </Loaded>
  )
}

type ChoicesProps = {
  events: AvailableEvent[]
  filter: AvailableFilter
  onChange: (filter: AvailableFilter) => void
}

/**
 * A controlled pair of fields: the filter lives in the parent, and a change hands up a copy with
 * one field replaced, so that the other choice is kept.
 */
function Choices({ events, filter, onChange }: ChoicesProps) {
  const { t, i18n } = useTranslation('events')
  const all = t('filter.all', 'All')
  // A month such as '2026-06' is made a day, '2026-06-01', before formatting, and these options
  // leave the day out of the label. Without "as const" the values would widen to string and no
  // longer fit the date format options.
  const longMonth = { month: 'long', year: 'numeric' } as const
  return (
    <>
      <SelectField
        label={t('filter.yearMonth', 'Month')}
        placeholder={all}
        options={monthsOf(events).map((month) => ({
          value: month,
          label: formatDay(`${month}-01`, i18n.language, longMonth),
        }))}
        value={filter.month}
        onChange={({ target }) => onChange({ ...filter, month: target.value })}
      />
      <SelectField
        label={t('filter.track', 'Track')}
        placeholder={all}
        options={tracksOf(events).map((name) => ({ value: name, label: name }))}
        value={filter.trackName}
        onChange={({ target }) => onChange({ ...filter, trackName: target.value })}
      />
    </>
  )
}

type OffersProps = { title?: string; hasPrice: boolean; events: AvailableEvent[]; empty: string }

/**
 * Title, price flag and empty text pass through to EventEntries unchanged; the events are taken
 * out because the note on samples needs them too.
 */
function Offers({ events, ...list }: OffersProps) {
  const { t } = useTranslation('events')
  // The address is the same for different events and holds no id, so the event itself travels in
  // the navigation state, together with the path to return to. The row's link and its details
  // action both use this, so they open the same thing.
  const linkTo = (event: Entry) => ({
    to: '/events/available',
    state: { ...event, returnTo: offersPath },
  })
  return (
    <>
      <EventEntries
        {...list}
        entries={events}
        linkTo={linkTo}
        actionsOf={(event) => (
          <RowActions
            view={{
              ...linkTo(event),
              label: t('common:label.viewDetails', 'View Details'),
            }}
          />
        )}
      />
      {events.some(({ isSample }) => isSample) && (
        <Typography variant="caption" color="textSecondary" component="p" sx={{ mt: 1 }}>
          {t('sampleEvents', 'Sample events: made up, so that you can try the list.')}
        </Typography>
      )}
    </>
  )
}
