/*
 * Shows what spare parts cost over a chosen period, for one motorcycle or for all. The choice
 * lives in `useCostChoice`: the choosers in the panel header change it, and its filter goes to the
 * query, so a new choice leads to a new read. `Loaded` covers waiting and failure, and a summary
 * without usages gives a hint in place of zero figures. Otherwise `Costs` turns the summary into
 * figures, two charts and a closing sentence.
 */
import { Alert, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SparePartsCostSummary } from '@/contract/analytics'
import { useSparePartsCost } from '../analyticsService'
import { ChartPlace } from '../ChartPlace'
import { ChartPair } from './ChartPair'
import { CostChoosers } from './CostChoosers'
import { CostFigures } from './CostFigures'
import { monthLabel } from './monthLabel'
import { useCostChoice } from './useCostChoice'

/**
 * The dynamic import keeps the chart code out of this module's own bundle. The call stands outside
 * the components because a component type made anew on each render would make React remount the
 * chart.
 */
const RowsChart = lateChart(() => import('../charts/RowsChart'))
/**
 * Takes the same `months` and `names` props here as in the maintenance panel, so a change to them
 * concerns both.
 */
const MonthsChart = lateChart(() => import('../charts/MonthsChart'))

/** Costs of spare parts. */
export function CostAnalytics() {
  const { t } = useTranslation('analytics')
  // Starting with `all` and no motorcycle gives the filter `{}`, so the first read has no date
  // limits.
  const choice = useCostChoice('all')
  return (
    <Panel title={t('costAnalytics', 'Cost Analytics')} action={<CostChoosers {...choice} />}>
      <Loaded
        reads={useSparePartsCost(choice.filter)}
        failure={t('common:error.loadingData', 'Error loading data. Please try again later.')}
        skeleton={
          <Skeleton variant="rounded" sx={{ height: { xs: 842, md: 436 } }} aria-busy="true" />
        }
      >
        {(costs) =>
          costs.usageCount > 0 ? (
            <Costs costs={costs} />
          ) : (
            <Alert severity="info">
              {t(
                'noCostData',
                'No spare parts usage recorded yet. Start recording usage to see cost analytics.',
              )}
            </Alert>
          )
        }
      </Loaded>
    </Panel>
  )
}

/**
 * Rendered only when `usageCount` is above 0, so it has no empty state of its own. Amounts stay
 * numbers until the charts call `money`, while the figures receive finished text.
 */
function Costs({ costs }: { costs: SparePartsCostSummary }) {
  const { t, i18n } = useTranslation('analytics')
  const { displayCurrency } = useUnits()
  const money = (amount: number) => formatCurrency(amount, displayCurrency)
  const { usageCount, sessionCount, byCategory, byMonth } = costs
  // The category code is the fallback text, so a category without a translation still gets a name
  // on its row.
  const rows = byCategory.map(({ category, spent }) => ({
    name: t(`spare-parts:category.${category}`, category),
    value: spent,
  }))
  // Taking `spent` out leaves the year and month, which is what `monthLabel` needs. The order of
  // the months is kept as received.
  const months = byMonth.map(({ spent, ...month }) => ({
    label: monthLabel(month, i18n.language),
    amount: spent,
  }))
  // Both names are translated here and handed to the chart as plain text.
  const names = { actual: t('actualSpent', 'Actual'), trend: t('trend', 'Trend') }
  return (
    <>
      <CostFigures
        figures={[
          { label: t('totalSpent', 'Total Spent'), value: money(costs.totalSpent) },
          { label: t('partsCost', 'Parts Cost'), value: money(costs.totalPartsCost) },
          { label: t('laborCost', 'Labor Cost'), value: money(costs.totalLaborCost) },
          { label: t('avgPerSession', 'Avg per Session'), value: money(costs.avgPerSession) },
        ]}
      />
      <ChartPair
        charts={[
          {
            title: t('costByCategory', 'Cost by Category'),
            chart: (
              <ChartPlace height={300}>
                <RowsChart rows={rows} height={300} nameWidth={128} textOf={money} />
              </ChartPlace>
            ),
          },
          {
            title: t('monthlyTrend', 'Monthly Trend'),
            chart: (
              <ChartPlace height={300}>
                <MonthsChart {...{ months, names }} height={300} textOf={money} />
              </ChartPlace>
            ),
          },
        ]}
      />
      <Typography color="textSecondary" sx={{ mt: 2 }}>
        {t(
          'costPeriodSummary',
          'Based on {{usageCount}} part usages across {{sessionCount}} sessions',
          { usageCount, sessionCount },
        )}
      </Typography>
    </>
  )
}
