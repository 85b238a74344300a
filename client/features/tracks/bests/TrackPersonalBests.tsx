/*
 * Shows a searchable, sortable list of cards with the rider's best lap at each track, under totals
 * that ignore the search. Screen receives the statistics read and calls its child function with
 * the rows; search text and order live in this component and are applied to those rows on the
 * client through findTracks. A change of either state renders again and derives the list anew, so
 * no filtered copy is kept that could go stale. The count chip, the "no results" message and the
 * cards all use that one derived list.
 */
import EmojiEvents from '@mui/icons-material/EmojiEvents'
import { Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useTrackStats } from '@/client/features/analytics/analyticsService'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Screen } from '@/client/ui/screen/Screen'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { SelectField } from '@/client/ui/forms/SelectField'
import { BestLapCard } from './BestLapCard'
import { findTracks, type TrackOrder } from './trackOrder'
import { TrackTotals } from './TrackTotals'

/** The rider's best lap at every track. */
export default function TrackPersonalBests() {
  const { t } = useTranslation('analytics')
  // Both filters are plain component state, so they start again at no search and fastest first
  // when the page is mounted anew.
  const [search, setSearch] = useState('')
  const [order, setOrder] = useState<TrackOrder>('bestTime')

  const isPhone = useIsPhone()
  return (
    <Screen
      title={t('trackPBs.pageTitle', 'Track Personal Bests')}
      intro={t('trackPBs.pageDescription', 'Your fastest lap times at each track')}
      reads={useTrackStats()}
      empty={{
        icon: <EmojiEvents />,
        title: t(
          'trackPBs.noData',
          'No track data available. Start recording sessions to see your personal bests!',
        ),
      }}
    >
      {(rows) => {
        // findTracks filters before it sorts, and filtering makes a new array, so the rows of the
        // read are not reordered. The row objects stay the same, which is why indexOf can find a
        // card's place by identity: the second row shown has index 1 and gets place 2. Places are
        // passed only for the order by best time, as they would mean nothing beside names or lap
        // counts.
        const shown = findTracks(rows, search, order)
        return (
          <>
            <TrackTotals rows={rows} />
            <FilterBar
              search={{
                label: t('trackPBs.searchPlaceholder', 'Search tracks...'),
                value: search,
                onChange: setSearch,
              }}
              end={
                // hidden on phones, to make the first track visible, unless there is a search text
                (!isPhone || search) && (
                  <Chip
                    label={t('trackPBs.resultsCount', 'Showing {{count}} track(s)', {
                      count: shown.length,
                    })}
                  />
                )
              }
            >
              <OrderField value={order} onChange={setOrder} />
            </FilterBar>
            {shown.length === 0 && (
              <EmptyState
                icon={<EmojiEvents />}
                title={t('trackPBs.noResults', 'No tracks found matching your search.')}
              />
            )}
            <InfiniteScrollCards items={shown}>
              {(row) => (
                <BestLapCard
                  key={row.trackId}
                  row={row}
                  place={order === 'bestTime' ? shown.indexOf(row) + 1 : undefined}
                />
              )}
            </InfiniteScrollCards>
          </>
        )
      }}
    </Screen>
  )
}

type OrderProps = { value: TrackOrder; onChange: (order: TrackOrder) => void }

function OrderField({ value, onChange }: OrderProps) {
  const { t } = useTranslation('analytics')
  // The Record type makes the compiler demand a label for each TrackOrder, so a new order can't be
  // forgotten here. Object.entries keeps the order of these keys, which is therefore the order of
  // the options.
  const labels: Record<TrackOrder, string> = {
    bestTime: t('trackPBs.sortBestTime', 'Best Time (Fastest First)'),
    trackName: t('trackPBs.sortTrackName', 'Track Name (A-Z)'),
    totalLaps: t('trackPBs.sortTotalLaps', 'Most Laps'),
    sessionCount: t('trackPBs.sortSessionCount', 'Most Sessions'),
  }
  return (
    <SelectField
      label={t('trackPBs.sortBy', 'Sort By')}
      options={Object.entries(labels).map(([order, label]) => ({ value: order, label }))}
      value={value}
      onChange={({ target }) => onChange(target.value as TrackOrder)} // the value is one of the options
    />
  )
}
