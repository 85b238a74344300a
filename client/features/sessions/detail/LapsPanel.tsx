/*
 * Presents the same flagged laps twice, as a chart and below it as a table, with a chip in the
 * header if some were set apart. Without laps it returns early with a short message, so the chart
 * is not rendered for an empty list.
 */
import { Chip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'
import { Panel } from '@/client/ui/screen/Panel'
import type { FlaggedLap } from './flagLaps'
import { LapTable } from './LapTable'

const LapProgressionChart = lateChart(() => import('./charts/LapProgressionChart'), 270)

/** Laps as a chart and as a table. */
export function LapsPanel({ laps }: { laps: FlaggedLap[] }) {
  const { t } = useTranslation('sessions')
  const title = t('detail.lapProgression', 'Lap Progression')
  // Counts each kind of flag alike: 20 laps with one `out`, one `in` and one outlier give "20 laps
  // · 3 left out".
  const left = laps.filter(({ apart }) => apart).length
  if (laps.length === 0)
    return (
      <Panel title={title}>
        <Typography color="textSecondary">
          {t('detail.lapTimesEmptyTable', 'No lap times recorded')}
        </Typography>
      </Panel>
    )
  return (
    <Panel
      title={title}
      action={
        left > 0 && (
          <Chip
            label={t('detail.lapsLeftOut', '{{laps}} laps · {{left}} left out', {
              laps: laps.length,
              left,
            })}
          />
        )
      }
    >
      <ChartErrorBoundary chartType="line">
        <LapProgressionChart laps={laps} />
      </ChartErrorBoundary>
      <LapTable laps={laps} />
    </Panel>
  )
}
