/*
 * Turns the usage figures into three charts: a pie of makes, bars by country and a line of
 * sessions by month. Each list is mapped to the field names its panel expects, and its order is
 * kept.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { AdminUsageAnalytics } from '@/contract/admin'
import { chartGrid } from './chartGrid'
import { SeriesPanel, SharesPanel } from './ChartPanel'

export function UsageFigures({ usage }: { usage: AdminUsageAnalytics }) {
  const { t } = useTranslation('admin')
  // SeriesPanel stretches a line across the grid, so the sessions chart gets the full width while
  // the pie and bars do not.
  return (
    <Box sx={chartGrid}>
      <SharesPanel
        title={t('analytics.motorcyclesByMake', 'Motorcycles by Make')}
        shares={usage.motorcyclesByMake.map(({ make, count }) => ({ name: make, count }))}
      />
      <SeriesPanel
        title={t('analytics.tracksByCountry', 'Tracks by Country')}
        kind="bar"
        name={t('analytics.tracks', 'Tracks')}
        points={usage.tracksByCountry.map(({ country, count }) => ({
          label: country,
          value: count,
        }))}
      />
      <SeriesPanel
        title={t('analytics.sessionsPerMonth', 'Sessions per Month')}
        kind="line"
        name={t('analytics.sessions', 'Sessions')}
        points={usage.sessionsPerMonth.map(({ month, sessions }) => ({
          label: month,
          value: sessions,
        }))}
      />
    </Box>
  )
}
