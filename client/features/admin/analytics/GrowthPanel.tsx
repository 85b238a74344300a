/*
 * Draws user counts by month as a full-width line, turning each { month, users } into a { label,
 * value } point and keeping the order of growth.
 */
import { useTranslation } from 'react-i18next'
import type { AdminUserAnalytics } from '@/contract/admin'
import { SeriesPanel } from './ChartPanel'

type Props = { title: string; growth: AdminUserAnalytics['userGrowth'] }

export function GrowthPanel({ title, growth }: Props) {
  const { t } = useTranslation('admin')
  return (
    <SeriesPanel
      title={title}
      kind="line"
      name={t('analytics.users', 'Users')}
      points={growth.map(({ month, users }) => ({ label: month, value: users }))}
    />
  )
}
