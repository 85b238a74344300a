/*
 * Shows best lap, average and standard deviation above a line chart of the laps. The three figures
 * come ready-made from `stats` and are not derived from `laps`, so the caller has to pass both
 * from the same session. The chart is loaded by a dynamic import and sits in an error boundary of
 * its own, apart from the figures.
 */
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { Panel } from '@/client/ui/screen/Panel'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import type { LapStats } from '@/contract/sessions'
import type { FlaggedLap } from './flagLaps'

const LapProgressionChart = lateChart(() => import('./charts/LapProgressionChart'), 270)

type Props = { laps: FlaggedLap[]; stats: LapStats }

/** Lap times in the course of the session. */
export function LapProgression({ laps, stats }: Props) {
  const { t } = useTranslation('analytics')
  const { number } = useFormatters()
  // Rounds to whole milliseconds before dividing: 92345.6 becomes 92346 and then 92.346, shown
  // with three decimals.
  const seconds = (ms: number | null) => `${number(Math.round(ms ?? 0) / 1000, 3)}s`
  return (
    <Panel title={t('sessions:detail.lapProgression', 'Lap Progression')}>
      <StatGrid>
        <StatItem
          label={t('lapProgression.bestLapStat', 'Best Lap')}
          value={seconds(stats.min)}
          color="success.main"
        />
        <StatItem label={t('lapProgression.averageLap', 'Average')} value={seconds(stats.avg)} />
        <StatItem
          label={t('lapProgression.consistency', 'Std Dev')}
          value={seconds(stats.stddev)}
        />
      </StatGrid>
      <ChartErrorBoundary chartType="line">
        <LapProgressionChart laps={laps} />
      </ChartErrorBoundary>
    </Panel>
  )
}
