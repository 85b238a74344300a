/*
 * Lists tracks with a search field, as table rows or cards. The search filters the tracks already
 * passed in, without a request. Opening a row navigates to the track, and deleting first asks
 * through the deletion hook, whose question is rendered beside the table.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { Track } from '@/contract/tracks'
import { isFound } from '../trackSearch'
import { useTrackDeletion } from '../useTrackDeletion'
import { TrackCard } from './TrackCard'
import { useTrackColumns } from './trackColumns'

export function TrackList({ tracks }: { tracks: Track[] }) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const [search, setSearch] = useState('')
  const deletion = useTrackDeletion()
  // Shared by the table columns and the cards, so both offer the same actions. A remote track gets
  // no delete action.
  const actionsOf = (track: Track) => (
    <RowActions
      view={{ to: `/tracks/${track.id}`, label: t('list.tooltip.view', 'View Track Details') }}
      edit={{ to: `/tracks/${track.id}/edit`, label: t('list.tooltip.edit', 'Edit Track') }}
      remove={
        track.isRemote
          ? undefined
          : { onClick: () => deletion.ask(track), label: t('list.tooltip.delete', 'Delete Track') }
      }
    />
  )
  // The new key rebuilds the table at each change of the search text; the search field stays
  // outside it and so keeps its focus. The columns hook is called inside the markup, which works
  // as long as it isn't put behind a condition.
  return (
    <>
      <FilterBar
        search={{
          label: t('list.searchLabel', 'Search by name or location...'),
          value: search,
          onChange: setSearch,
        }}
      />
      <ResponsiveTable
        key={search} // resets the scrolling when the search changes
        data={tracks.filter(({ name, location }) => isFound(search, [name, location]))}
        keyExtractor={({ id }) => id}
        columns={useTrackColumns(actionsOf)}
        emptyMessage={t('list.empty', 'No tracks found.')}
        enableViewToggle={false}
        stickyHeader
        onRowClick={({ id }) => void navigate(`/tracks/${id}`)}
        renderCard={(track) => <TrackCard track={track} actions={actionsOf(track)} />}
      />
      {deletion.question}
    </>
  )
}
