/*
 * Lays out the first analytics tab: two panels of plain numbers, then a line chart of user growth.
 * The panels take their numbers as label and value pairs, so both use the same FigurePanel; the
 * chart goes through GrowthPanel.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { AdminUsageAnalytics, AdminUserAnalytics } from '@/contract/admin'
import { chartGrid } from './chartGrid'
import { GrowthPanel } from './GrowthPanel'

type Props = { users: AdminUserAnalytics; usage: AdminUsageAnalytics }

export function Overview({ users, usage }: Props) {
  const { t } = useTranslation('admin')
  return (
    <Box sx={chartGrid}>
      <FigurePanel
        title={t('analytics.userStats', 'User Statistics')}
        main={[t('analytics.totalUsers', 'Total Users'), users.totalUsers]}
        more={[
          [t('analytics.activeUsers', 'Active Users'), users.activeUsers],
          [t('analytics.newUsers', 'New Users This Month'), users.newUsersThisMonth],
        ]}
      />
      <FigurePanel
        title={t('analytics.usageStats', 'Usage Statistics')}
        main={[t('analytics.totalSessions', 'Total Sessions'), usage.totalSessions]}
        more={[
          [t('analytics.totalMotorcycles', 'Total Motorcycles'), usage.totalMotorcycles],
          [t('analytics.totalTracks', 'Total Tracks'), usage.totalTracks],
        ]}
      />
      <GrowthPanel title={t('analytics.userGrowth', 'User Growth')} growth={users.userGrowth} />
    </Box>
  )
}

/**
 * A tuple, so that a label and its number stay together and can be destructured in place.
 */
type Figure = [label: string, value: number]

/**
 * Groups digits by the browser's language: 30123 becomes "30,123" in American English. Tests that
 * look for such text depend on that language.
 */
const written = (value: number) => value.toLocaleString(navigator.language)

type FigureProps = { title: string; main: Figure; more: Figure[] }

/**
 * Shows main large with its label beneath, and the others as single lines. The labels in more
 * serve as React keys, so they must differ within one panel.
 */
const FigurePanel = ({ title, main: [label, value], more }: FigureProps) => (
  <Panel title={title}>
    <Typography component="div" variant="h2" className="num" sx={{ fontSize: '2.5rem' }}>
      {written(value)}
    </Typography>
    <Typography color="textSecondary" sx={{ mb: 1.5 }}>
      {label}
    </Typography>
    {more.map(([name, count]) => (
      <Typography key={name} className="num">
        {name}: <strong>{written(count)}</strong>
      </Typography>
    ))}
  </Panel>
)
