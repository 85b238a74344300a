/*
 * Draws three panels from one analytics record: users by role as shares, users by country as bars,
 * and user growth over time. The role and country rows are reshaped here into the field names that
 * the panels take, while the growth data is passed on as it comes.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { AdminUserAnalytics } from '@/contract/admin'
import { chartGrid } from './chartGrid'
import { SeriesPanel, SharesPanel } from './ChartPanel'
import { GrowthPanel } from './GrowthPanel'

export function UserFigures({ users }: { users: AdminUserAnalytics }) {
  const { t } = useTranslation('admin')
  // A row such as { country: 'NO', count: 4 } becomes the point { label: 'NO', value: 4 }.
  return (
    <Box sx={chartGrid}>
      <SharesPanel
        title={t('analytics.usersByRole', 'Users by Role')}
        shares={users.usersByRole.map(({ role, count }) => ({ name: role, count }))}
      />
      <SeriesPanel
        title={t('analytics.usersByCountry', 'Users by Country')}
        kind="bar"
        name={t('analytics.users', 'Users')}
        points={users.usersByCountry.map(({ country, count }) => ({
          label: country,
          value: count,
        }))}
      />
      <GrowthPanel
        title={t('analytics.userGrowthOverTime', 'User Growth Over Time')}
        growth={users.userGrowth}
      />
    </Box>
  )
}
