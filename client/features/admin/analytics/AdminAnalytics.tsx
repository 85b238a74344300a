/*
 * Lets an administrator choose a period and see its figures in three inner tabs. The range goes to
 * useAdminAnalytics; while the new figures are awaited a loading state replaces everything below
 * the head, and afterwards Loaded hands both results to Figures. The range and the inner tab are
 * held at the top, so they outlast that swap.
 */
import { Stack, Tab, Tabs, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { AdminUsageAnalytics, AdminUserAnalytics, TimeRange } from '@/contract/admin'
import { useAdminAnalytics } from '../adminAnalyticsService'
import { Overview } from './Overview'
import { UsageFigures } from './UsageFigures'
import { UserFigures } from './UserFigures'

/** Growth and usage of the whole installation. */
export default function AdminAnalytics() {
  const { t } = useTranslation('admin')
  const [range, setRange] = useState<TimeRange>('month')
  // Kept here and not in Figures, which is unmounted while a new range loads; there the choice
  // would fall back to the first tab with each change of range.
  const [tab, setTab] = useState(0)
  // The reads can still carry figures of an earlier range, so isAwaited is checked first.
  // Otherwise old numbers would stand under the new range's name.
  const { reads, isAwaited } = useAdminAnalytics(range)
  // The Record type makes a range without a label a compile error. Object.entries keeps this
  // order, so it is also the order of the options.
  const ranges: Record<TimeRange, string> = {
    week: t('analytics.timeRanges.week', 'Last Week'),
    month: t('analytics.timeRanges.month', 'Last Month'),
    quarter: t('analytics.timeRanges.quarter', 'Last Quarter'),
    year: t('analytics.timeRanges.year', 'Last Year'),
    all: t('analytics.timeRanges.all', 'All Time'),
  }

  return (
    <>
      <Stack direction="row" sx={head}>
        <Typography variant="h4" component="h2">
          {t('analytics.title', 'Admin Analytics')}
        </Typography>
        <SelectField
          label={t('analytics.timeRange', 'Time Range')}
          value={range}
          onChange={({ target }) => setRange(target.value as TimeRange)} // the value is one of the options
          options={Object.entries(ranges).map(([value, label]) => ({ value, label }))}
          sx={{ width: 160 }}
        />
      </Stack>
      {isAwaited ? (
        <LoadingState />
      ) : (
        <Loaded reads={reads} failure={t('analytics.loadFailed', 'Failed to fetch analytics data')}>
          {([users, usage]) => <Figures {...{ users, usage, tab }} onTab={setTab} />}
        </Loaded>
      )}
    </>
  )
}

const head = { justifyContent: 'space-between', alignItems: 'flex-end', gap: 2, mb: 1 }

type Props = {
  users: AdminUserAnalytics
  usage: AdminUsageAnalytics
  tab: number
  onTab: (tab: number) => void
}

/**
 * The inner tabs have no explicit values, so MUI numbers them by position. The comparisons with 0,
 * 1 and 2 must follow the order of the Tab elements; reordering one without the other would show
 * the wrong figures.
 */
function Figures({ users, usage, tab, onTab }: Props) {
  const { t } = useTranslation('admin')
  return (
    <>
      <Tabs
        value={tab}
        onChange={(_, next: number) => onTab(next)}
        aria-label={t('analytics.title', 'Admin Analytics')}
        sx={{ mb: 2 }}
      >
        <Tab label={t('analytics.tabs.overview', 'Overview')} />
        <Tab label={t('analytics.tabs.users', 'Users')} />
        <Tab label={t('analytics.tabs.usage', 'Usage')} />
      </Tabs>
      {tab === 0 && <Overview users={users} usage={usage} />}
      {tab === 1 && <UserFigures users={users} />}
      {tab === 2 && <UsageFigures usage={usage} />}
    </>
  )
}
