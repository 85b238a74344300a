/*
 * Shows what maintenance cost over a chosen period, as figures, charts and a table. The choice
 * from `useCostChoice` feeds both the choosers and the query, and `Loaded` hands the summary on
 * once it is there. `Costs` then draws the figures and the closing sentence and passes the
 * summary, with its money formatter, to `Charts`. The ring chart and the table share one list of
 * types and one list of colours, which is how a slice and its row match.
 */
import { Alert, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { MaintenanceCostSummary } from '@/contract/analytics'
import { useMaintenanceCosts } from '../analyticsService'
import { ChartPlace } from '../ChartPlace'
import { ChartPair } from './ChartPair'
import { CostChoosers } from './CostChoosers'
import { CostFigures } from './CostFigures'
import { monthLabel } from './monthLabel'
import { TypeTable, typeColours } from './TypeTable'
import { useCostChoice } from './useCostChoice'

/**
 * The charts are imported dynamically, so their code loads apart from this panel. These calls must
 * stay at module level to keep the component types the same between renders.
 */
const SharesChart = lateChart(() => import('../charts/SharesChart'))
const MonthsChart = lateChart(() => import('../charts/MonthsChart'))
const RowsChart = lateChart(() => import('../charts/RowsChart'))

/** Costs of maintenance, spare parts included. */
export function MaintenanceCostAnalytics() {
  const { t } = useTranslation('analytics')
  // Starts with the last year, unlike the spare parts panel, so the first read already carries a
  // start and an end date.
  const choice = useCostChoice('365')
  return (
    <Panel
      title={t('maintenanceCosts.title', 'Maintenance Cost Analytics')}
      action={<CostChoosers {...choice} />}
    >
      <Loaded
        reads={useMaintenanceCosts(choice.filter)}
        failure={t('common:error.loadingData', 'Error loading data. Please try again later.')}
        skeleton={
          <Skeleton variant="rounded" sx={{ height: { xs: 1010, md: 604 } }} aria-busy="true" />
        }
      >
        {(costs) =>
          costs.recordCount > 0 ? (
            <Costs costs={costs} />
          ) : (
            <Alert severity="info">
              {t(
                'maintenanceCosts.noData',
                'No maintenance records found. Start recording maintenance to see cost analytics.',
              )}
            </Alert>
          )
        }
      </Loaded>
    </Panel>
  )
}

/**
 * Expects at least one record, which the caller has checked. `recordCount` is passed as a bare
 * number because it is a count; the other three figures are amounts and go through `money`.
 */
function Costs({ costs }: { costs: MaintenanceCostSummary }) {
  const { t } = useTranslation('analytics')
  const { displayCurrency } = useUnits()
  const money = (amount: number) => formatCurrency(amount, displayCurrency)
  const { recordCount, monthCount } = costs
  return (
    <>
      <CostFigures
        figures={[
          { label: t('maintenanceCosts.totalCost', 'Total Cost'), value: money(costs.totalCost) },
          { label: t('maintenanceCosts.recordCount', 'Total Records'), value: recordCount },
          {
            label: t('maintenanceCosts.avgPerRecord', 'Avg per Record'),
            value: money(costs.avgCostPerRecord),
          },
          {
            label: t('maintenanceCosts.avgMonthly', 'Avg Monthly'),
            value: money(costs.avgMonthlyCost),
          },
        ]}
      />
      <Charts costs={costs} money={money} />
      <Typography color="textSecondary" sx={{ mt: 2 }}>
        {t(
          'maintenanceCosts.summary',
          'Based on {{recordCount}} maintenance records across {{monthCount}} months',
          { recordCount, monthCount },
        )}
      </Typography>
    </>
  )
}

/**
 * `money` comes from the parent, so the charts and the figures above them use the same currency.
 */
type ChartsProps = { costs: MaintenanceCostSummary; money: (amount: number) => string }

/**
 * Reshapes the three breakdowns of the summary into chart props. There are three or four charts:
 * the comparison of motorcycles is added only if there are at least two to compare.
 */
function Charts({ costs: { byType, byMonth, byMotorcycle }, money }: ChartsProps) {
  const { t, i18n } = useTranslation('analytics')
  // The position in `byType` picks the colour, and `TypeTable` does the same with the same array,
  // so sorting or filtering only one of them would break the match. The remainder keeps the index
  // within the six colours: the seventh type has index 6, and 6 % 6 = 0 gives the first colour
  // again. A share of 12.5 is labelled "(12,5%)" in German.
  const shares = byType.map(({ type, totalCost, percentage }, index) => {
    const name = t(`maintenance:type.${type}`, type)
    return {
      name,
      label: `${name} (${percentage.toLocaleString(i18n.language)}%)`,
      value: totalCost,
      fill: typeColours[index % typeColours.length]!,
    }
  })
  // The rest of each entry, without the cost, is passed to `monthLabel`; the label follows the
  // language of the interface.
  const months = byMonth.map(({ totalCost, ...month }) => ({
    label: monthLabel(month, i18n.language),
    amount: totalCost,
  }))
  // Texts for the legend, under translation keys of their own rather than those of the spare parts
  // panel.
  const names = {
    actual: t('maintenanceCosts.actualSpent', 'Actual'),
    trend: t('maintenanceCosts.trend', 'Trend'),
  }
  // Motorcycles are shown by the name in the summary, without translation.
  const rows = byMotorcycle.map(({ name, totalCost }) => ({ name, value: totalCost }))
  // The height grows with the number of bars: 44 for each and 48 on top, so two motorcycles give
  // 136 and five give 268. The place and the chart get the same value, so the space reserved
  // matches what is drawn.
  const motorcyclesHeight = 48 + rows.length * 44
  return (
    <ChartPair
      charts={[
        {
          title: t('maintenanceCosts.costByType', 'Cost by Maintenance Type'),
          chart: (
            <ChartPlace height={300}>
              <SharesChart shares={shares} height={300} textOf={money} />
            </ChartPlace>
          ),
        },
        {
          title: t('maintenanceCosts.monthlyTrend', 'Monthly Spending Trend'),
          chart: (
            <ChartPlace height={300}>
              <MonthsChart {...{ months, names }} height={300} textOf={money} />
            </ChartPlace>
          ),
        },
        {
          title: t('maintenanceCosts.breakdown', 'Cost Breakdown by Type'),
          chart: <TypeTable rows={byType} textOf={money} />,
        },
        ...(rows.length > 1
          ? [
              {
                title: t('maintenanceCosts.byMotorcycle', 'Cost by Motorcycle'),
                chart: (
                  <ChartPlace height={motorcyclesHeight}>
                    <RowsChart
                      rows={rows}
                      height={motorcyclesHeight}
                      nameWidth={128}
                      textOf={money}
                    />
                  </ChartPlace>
                ),
              },
            ]
          : []),
      ]}
    />
  )
}
