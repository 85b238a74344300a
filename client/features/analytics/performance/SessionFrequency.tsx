/*
 * Charts the number of sessions in each month, for a period the user selects. The hook loads the
 * monthly points, and frequencyBars sorts, cuts and colours them for the current span. A change of
 * period therefore works on data already loaded. The same query hook is called by the analytics
 * page to decide when the lower panels may appear.
 */
import { Alert } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { isPending } from '@/client/ui/loading/queryState'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { ChartPlace, ChartSkeleton } from '../ChartPlace'
import { useSessionFrequency } from '../analyticsService'
import { frequencyBars, type Span } from './frequencyBars'
import { SpanToggle } from './SpanToggle'

/**
 * One lazy component for the whole module, so re-rendering the panel keeps the chart mounted.
 */
const BarsChart = lateChart(() => import('../charts/BarsChart'))

/** Number of sessions by month. */
export function SessionFrequency() {
  const { t, i18n } = useTranslation('analytics')
  // The skeleton, the chart's place and the chart all take this height; different values would
  // make the page jump once the chart arrives.
  const height = useIsPhone() ? 250 : 300
  const [span, setSpan] = useState<Span>('1year')
  const reads = useSessionFrequency()
  const name = t('sessionFrequency.barName', 'Sessions')
  // The toggle is there while data is loading and stays if there are points, but not for an empty
  // result. The double negation matters, as React would print a bare 0. Each bar's title becomes
  // its first tooltip line, followed by a line such as "8 Sessions".
  return (
    <Panel
      title={t('sessionFrequency.title', 'Session Frequency')}
      action={
        (isPending(reads) || !!reads.data?.length) && <SpanToggle value={span} onChange={setSpan} />
      }
    >
      <Loaded
        reads={reads}
        failure={t('common:error.loadingData', 'Error loading data. Please try again later.')}
        skeleton={<ChartSkeleton height={height} />}
      >
        {(points) =>
          points.length > 0 ? (
            <ChartPlace height={height}>
              <BarsChart
                height={height}
                bars={frequencyBars(points, span, i18n.language).map(({ title, ...bar }) => ({
                  ...bar,
                  lines: [title, `${bar.value} ${name}`],
                }))}
              />
            </ChartPlace>
          ) : (
            <Alert severity="info">
              {t('sessionFrequency.noData', 'No session data available to display frequency.')}
            </Alert>
          )
        }
      </Loaded>
    </Panel>
  )
}
