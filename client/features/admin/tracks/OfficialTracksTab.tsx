/*
 * Loads all official tracks, then searches, filters and pages them in the browser. The outer
 * component deals with loading and failure, and the inner one holds the search text and the
 * filter. Tracks pass through the chosen filter, then the search, then the pagination, and only
 * the current page reaches the table.
 */
import { LinearProgress } from '@mui/material'
import { useState } from 'react'
import { useAdminOfficialTracks } from '@/client/features/tracks/adminTrackService'
import { hasStartFinishLine, hasTrackOutline } from '@/client/features/tracks/trackCompleteness'
import { isFound } from '@/client/features/tracks/trackSearch'
import { Figures } from '@/client/ui/figures/Figures'
import { Loaded } from '@/client/ui/loading/Loaded'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { Track } from '@/contract/tracks'
import { type OfficialFilter, officialFilters } from './officialFilters'
import { OfficialTrackTable } from './OfficialTrackTable'
import { TrackBar } from './TrackBar'
import { useClientPagination } from './useClientPagination'

/** Official tracks, with filters for missing data. */
export default function OfficialTracksTab() {
  const reads = useAdminOfficialTracks()
  return (
    <Loaded
      reads={reads}
      failure="Failed to load official tracks"
      skeleton={<LinearProgress aria-label="Official Tracks" />}
    >
      {(tracks) => <OfficialTracks tracks={tracks} reads={reads} />}
    </Loaded>
  )
}

/**
 * The query is passed along with its data because the bar above the table takes it too.
 */
type Props = { tracks: Track[]; reads: ReturnType<typeof useAdminOfficialTracks> }

function OfficialTracks({ tracks, reads }: Props) {
  const [search, setSearch] = useState('')
  const [filter, setFilter] = useState<OfficialFilter>('all')
  // A track must pass both the filter and the search, which looks at name, country and source id.
  const found = tracks
    .filter(officialFilters[filter].keeps)
    .filter(({ name, country, sourceId }) => isFound(search, [name, country, sourceId]))
  // Pages are cut from the narrowed list, so the pager counts matches and not all tracks.
  const { onPage, toFirst, pager } = useClientPagination(found)
  // Separates an empty result caused by search or filter from a list that has no tracks at all.
  const isNarrowed = search !== '' || filter !== 'all'

  // The figures count all tracks and stay the same while searching, whereas the bar compares the
  // two: 12 matches among 40 give "Showing 12 of 40 tracks". The active count covers only the
  // filter, so it is 0 or 1.
  return (
    <>
      <Figures
        figures={[
          { label: 'Total Tracks', value: tracks.length },
          { label: 'With S/F Line', value: tracks.filter(hasStartFinishLine).length },
          { label: 'With Outline', value: tracks.filter(hasTrackOutline).length },
          { label: 'With Country', value: tracks.filter(({ country }) => country).length },
        ]}
      />
      <TrackBar
        search={{
          label: 'Search tracks...',
          value: search,
          // Going back to the first page matters because a shorter result may not reach the
          // current one. The filter below does the same.
          onChange(text) {
            setSearch(text)
            toFirst()
          },
        }}
        activeCount={Number(filter !== 'all')}
        count={`Showing ${found.length} of ${tracks.length} tracks`}
        reads={reads}
      >
        <SelectField
          label="Filter"
          value={filter}
          onChange={({ target }) => {
            setFilter(target.value as OfficialFilter) // the value is one of the options
            toFirst()
          }}
          options={Object.entries(officialFilters).map(([value, { label }]) => ({ value, label }))}
        />
      </TrackBar>
      <OfficialTrackTable
        tracks={onPage}
        empty={isNarrowed ? 'No tracks match your filters' : 'No official tracks found'}
      />
      {pager}
    </>
  )
}
