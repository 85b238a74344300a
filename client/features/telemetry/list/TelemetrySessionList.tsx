/*
 * Shows the telemetry recordings in a table that can be narrowed by track and by day. The filter
 * state lives in the list component. Its track goes into the query of the telemetry service, while
 * the two dates are applied here to the sessions that come back. A change in the filter bar
 * replaces the state, which renders again with a new query or a new selection.
 */
import Satellite from '@mui/icons-material/SatelliteAltOutlined'
import { Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useTracks } from '@/client/features/tracks/trackService'
import { LazyDateField } from '@/client/ui/dates/LazyDateField'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { Screen } from '@/client/ui/screen/Screen'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { TelemetrySummary } from '@/contract/telemetry'
import { useTelemetrySessions } from '../telemetryService'
import { RecordingTable } from './RecordingTable'

/**
 * The empty string means "not set" in all three fields, so this object is both the initial state
 * and what the clear button restores.
 */
const everything = { trackId: '', from: '', to: '' }
type Filter = typeof everything

/** An incomplete date has the value "Invalid Date". */
const isDay = (typed: string) => /^\d/.test(typed)

/**
 * Compares days as text, with both ends included, so the days must share a year-first, zero-padded
 * form: "2024-05-09" lies before "2024-05-10". A bound that is empty or half typed is skipped
 * instead of hiding all rows.
 */
const isWithin =
  ({ from, to }: Filter) =>
  ({ day }: TelemetrySummary) =>
    (!isDay(from) || day >= from) && (!isDay(to) || day <= to)

/** All telemetry recordings, newest first. */
export default function TelemetrySessionList() {
  const { t } = useTranslation('telemetry')
  const [filter, setFilter] = useState(everything)
  const { trackId } = filter
  const activeCount = Object.values(filter).filter(Boolean).length
  const none = t(
    'noSessions',
    'No Dizuzo sessions found. Record a session with Dovezido Dizuzo app.',
  )
  // The empty state goes to the screen only while no filter is set. With a filter, the list draws
  // its own message below the filter bar, so the user can still clear it.
  return (
    <Screen
      title={t('dizuzoSessionsTitle', 'Dizuzo Sessions')}
      intro={t('dizuzoSessionsSubtitle', 'GPS telemetry sessions recorded with Dovezido Dizuzo')}
      reads={useTelemetrySessions(trackId ? { trackId } : {})}
      failure={t('loadFailed', 'Failed to load sessions')}
      empty={activeCount > 0 ? undefined : { icon: <Satellite />, title: none }}
    >
      {(sessions) => {
        // Feeds both the count and the table. The table's key is built from the filter values, so
        // a changed filter mounts a new table and drops the state of the old one.
        const shown = sessions.filter(isWithin(filter))
        return (
          <>
            <FilterBar
              activeCount={activeCount}
              onClear={() => setFilter(everything)}
              end={
                <Chip
                  label={t('sessions:list.filters.resultsCount', '{{count}} session found', {
                    count: shown.length,
                  })}
                />
              }
            >
              <Filters filter={filter} onChange={setFilter} />
            </FilterBar>
            {shown.length > 0 ? (
              <RecordingTable key={Object.values(filter).join()} sessions={shown} />
            ) : (
              <EmptyState
                icon={<Satellite />}
                title={t('noneLeft', 'No recording fits the filters.')}
              />
            )}
          </>
        )
      }}
    </Screen>
  )
}

/**
 * Holds no state of its own: a change passes up a copy of the whole filter with one field
 * replaced, so the other two survive. Until the tracks are loaded, the select has no options.
 */
function Filters({ filter, onChange }: { filter: Filter; onChange: (filter: Filter) => void }) {
  const { t } = useTranslation('sessions')
  const tracks = useTracks()
  return (
    <>
      <SelectField
        label={t('list.filters.track', 'Track')}
        placeholder={t('list.filters.trackAll', 'All Tracks')}
        options={(tracks.data ?? []).map(({ id, name }) => ({ value: id, label: name }))}
        value={filter.trackId}
        onChange={({ target }) => onChange({ ...filter, trackId: target.value })}
      />
      <LazyDateField
        label={t('list.filters.from', 'From')}
        value={filter.from}
        onChange={(from) => onChange({ ...filter, from })}
      />
      <LazyDateField
        label={t('list.filters.to', 'To')}
        value={filter.to}
        onChange={(to) => onChange({ ...filter, to })}
      />
    </>
  )
}
