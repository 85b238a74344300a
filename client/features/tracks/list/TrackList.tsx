import RouteIcon from '@mui/icons-material/Route'
import { Card, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { EmptyState } from '@/client/ui/EmptyState'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { ResponsiveTable } from '@/client/ui/ResponsiveTable'
import { TextField } from '@/client/ui/TextField'
import { isFound } from '../trackSearch'
import { useTracks } from '../trackService'
import { TrackCard } from './TrackCard'
import { useTrackColumns } from './trackColumns'
import { useDeletion } from './useDeletion'

type Props = {
  title?: string
  /** Offered to a rider who has no track yet. */
  onImport: () => void
}

export function TrackList({ title, onImport }: Props) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const [search, setSearch] = useState('')
  const tracks = useTracks()
  const deletion = useDeletion()
  const columns = useTrackColumns(deletion)

  if (tracks.isError) {
    const text = t('list.error.load', 'Failed to load tracks: {{error}}', {
      error: tracks.error.message,
    })
    return <ErrorAlert error={text} onRetry={tracks.refetch} />
  }
  if (tracks.data?.length === 0)
    return (
      <EmptyState
        icon={<RouteIcon />}
        title={t('list.empty', 'No tracks found.')}
        actionLabel={t('page.button.importOfficial', 'Import Official Tracks')}
        onAction={onImport}
      />
    )

  return (
    <section aria-label={title || t('list.titleUser', 'My Tracks')}>
      {title && (
        <Typography variant="h3" component="h2" sx={{ mb: 2 }}>
          {title}
        </Typography>
      )}
      <Card sx={{ px: 2, py: 1.5, mb: 2 }}>
        <TextField
          type="search"
          label={t('list.searchLabel', 'Search by name or location...')}
          placeholder={t('list.searchPlaceholder', 'Enter track name or location')}
          value={search}
          onChange={({ target }) => setSearch(target.value)}
        />
      </Card>
      <ResponsiveTable
        data={(tracks.data ?? []).filter(({ name, location }) => isFound(search, [name, location]))}
        loading={tracks.isPending}
        keyExtractor={({ id }) => id}
        columns={columns}
        emptyMessage={t('list.empty', 'No tracks found.')}
        stickyHeader
        onRowClick={({ id }) => void navigate(`/tracks/${id}`)}
        renderCard={(track) => <TrackCard track={track} deletion={deletion} />}
      />
    </section>
  )
}
