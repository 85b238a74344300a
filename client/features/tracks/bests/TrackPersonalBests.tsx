import EmojiEvents from '@mui/icons-material/EmojiEvents'
import { Box, Card, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useTrackStats } from '@/client/features/analytics/analyticsService'
import { EmptyState } from '@/client/ui/EmptyState'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { SelectField } from '@/client/ui/SelectField'
import { TextField } from '@/client/ui/TextField'
import { BestLapCard } from './BestLapCard'
import { findTracks, type TrackOrder } from './trackOrder'
import { TrackTotals } from './TrackTotals'

/** The rider's quickest lap at every track. */
export default function TrackPersonalBests() {
  const { t } = useTranslation('analytics')
  const [search, setSearch] = useState('')
  const [order, setOrder] = useState<TrackOrder>('bestTime')
  const stats = useTrackStats()

  if (stats.isPending) return <LoadingState />
  if (stats.isError) {
    const text = t('common:error.loadingData', 'Error loading data. Please try again later.')
    return <ErrorAlert error={text} onRetry={stats.refetch} />
  }
  const shown = findTracks(stats.data, search, order)
  return (
    <>
      <PageHeader
        label={t('heroLabelTrackPBs', 'TRACK PBs')}
        title={t('trackPBs.pageTitle', 'Track Personal Bests')}
        subtitle={t('trackPBs.pageDescription', 'Your fastest lap times at each track')}
      />
      <TrackTotals rows={stats.data} />
      <Card sx={filterBar}>
        <TextField
          type="search"
          placeholder={t('trackPBs.searchPlaceholder', 'Search tracks...')}
          slotProps={{ htmlInput: { 'aria-label': t('trackPBs.searchPlaceholder') } }}
          value={search}
          onChange={({ target }) => setSearch(target.value)}
        />
        <OrderField value={order} onChange={setOrder} />
      </Card>
      {shown.length === 0 ? (
        <EmptyState
          icon={<EmojiEvents />}
          title={
            search
              ? t('trackPBs.noResults', 'No tracks found matching your search.')
              : t(
                  'trackPBs.noData',
                  'No track data available. Start recording sessions to see your personal bests!',
                )
          }
        />
      ) : (
        <>
          <Box sx={cards}>
            {shown.map((row, index) => (
              <BestLapCard
                key={row.trackId}
                row={row}
                place={order === 'bestTime' ? index + 1 : undefined}
              />
            ))}
          </Box>
          <Typography color="textSecondary" sx={{ mt: 2, textAlign: 'center' }}>
            {t('trackPBs.resultsCount', 'Showing {{count}} track(s)', { count: shown.length })}
          </Typography>
        </>
      )}
    </>
  )
}

const filterBar = {
  display: 'grid',
  gap: 1.5,
  alignItems: 'end',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'minmax(0, 2fr) minmax(0, 1fr)' },
  px: 2,
  py: 1.5,
  mb: 2,
}
const cards = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: {
    xs: 'minmax(0, 1fr)',
    sm: 'repeat(2, minmax(0, 1fr))',
    md: 'repeat(3, minmax(0, 1fr))',
  },
}

type OrderProps = { value: TrackOrder; onChange: (order: TrackOrder) => void }

function OrderField({ value, onChange }: OrderProps) {
  const { t } = useTranslation('analytics')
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
      onChange={({ target }) => onChange(target.value as TrackOrder)} // one of the options
    />
  )
}
