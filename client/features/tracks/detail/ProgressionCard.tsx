/*
 * Shows the progression of lap times in a panel, with a filter for dry and wet conditions in its
 * heading. The parent owns the condition and loads the points for it, so a click on the filter
 * goes up through onCondition and comes back as new points. The body shows a loading state, the
 * chart or a hint, in this order of precedence.
 */
import WbSunny from '@mui/icons-material/WbSunny'
import WaterDrop from '@mui/icons-material/WaterDrop'
import { Alert, ToggleButton, ToggleButtonGroup } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TrackCondition } from '@/client/features/analytics/analyticsKeys'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import type { LapProgressionPoint } from '@/contract/analytics'
import { Panel } from '@/client/ui/screen/Panel'
import ProgressionChart from '@/client/features/analytics/ProgressionChart'

type Props = {
  /**
   * One point is enough for the chart; the hint appears for an empty list.
   */
  points: LapProgressionPoint[]
  isLoading: boolean
  condition: TrackCondition
  onCondition: (condition: TrackCondition) => void
}

/** Line chart with the best lap of each session, filtered by conditions. */
export function ProgressionCard({ points, isLoading, ...filter }: Props) {
  // The filter sits in the heading, outside the three cases below, so it stays usable while
  // loading and when nothing was found. Otherwise a rider who chose "wet" without any wet sessions
  // could not go back.
  const { t } = useTranslation('tracks')
  return (
    <Panel
      title={t('detail.analyticsTab.progressionTitle', 'Lap Time Progression')}
      action={<ConditionFilter {...filter} />}
    >
      {isLoading ? (
        <LoadingState fullHeight={false} sx={{ height: 300 }} />
      ) : points.length > 0 ? (
        <ChartErrorBoundary chartType="line">
          <ProgressionChart points={points} />
        </ChartErrorBoundary>
      ) : (
        <Alert severity="info">
          {t(
            'detail.analyticsTab.noProgressionData',
            'Not enough data for progression analysis. Record more sessions to see your improvement over time.',
          )}
        </Alert>
      )}
    </Panel>
  )
}

/**
 * Receives exactly the props that ProgressionCard gathers in its rest parameter.
 */
function ConditionFilter({ condition, onCondition }: Pick<Props, 'condition' | 'onCondition'>) {
  const { t } = useTranslation('analytics')
  // An exclusive group reports null when the selected button is clicked again. The check in
  // onChange ignores that, so one condition stays selected.
  return (
    <ToggleButtonGroup
      exclusive
      size="small"
      value={condition}
      onChange={(_event, next: TrackCondition | null) => next && onCondition(next)}
    >
      <ToggleButton value="all">{t('performanceTrends.allConditions', 'All')}</ToggleButton>
      <ToggleButton value="dry" sx={{ gap: 0.75 }}>
        <WbSunny fontSize="small" />
        {t('performanceTrends.dry', 'Dry')}
      </ToggleButton>
      <ToggleButton value="wet" sx={{ gap: 0.75 }}>
        <WaterDrop fontSize="small" />
        {t('performanceTrends.wet', 'Wet')}
      </ToggleButton>
    </ToggleButtonGroup>
  )
}
