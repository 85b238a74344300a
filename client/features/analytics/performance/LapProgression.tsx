/*
 * Shows how the best laps at a chosen track develop, as a line chart with a summary of the gain
 * above it. Track, motorcycle and track condition are arguments of the query, so they decide what
 * is loaded. The period is applied afterwards by recentPoints to the loaded points. Progress
 * receives the remaining points and compares the first with the last, so both the summary and the
 * chart follow the selected period.
 */
import { Alert, Box, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type { LapProgressionPoint } from '@/contract/analytics'
import type { TrackCondition } from '../analyticsKeys'
import { useLapProgression } from '../analyticsService'
import { ChartPlace, ChartSkeleton } from '../ChartPlace'
import { improvementOf } from '../progressionPoints'
import { TrackAndMotorcycle } from '../TrackAndMotorcycle'
import type { Span } from './frequencyBars'
import { recentPoints } from './recentPoints'
import { SpanToggle } from './SpanToggle'

/**
 * Must stay outside the components, since a lazy component made during rendering would be a new
 * type each time and lose the mounted chart.
 */
const ProgressionChart = lateChart(() => import('../ProgressionChart'))

/** Best laps at a track over time. */
export function LapProgression() {
  const { t } = useTranslation('analytics')
  const [chosen, setChosen] = useState({ trackId: '', motorcycleId: '' })
  // Part of the query, unlike the span below.
  const [condition, setCondition] = useState<TrackCondition>('all')
  // Filters points that are already loaded, so switching the period leaves the query's arguments
  // unchanged.
  const [span, setSpan] = useState<Span>('all')
  // Called at the top of the component, so the hook runs on each render whatever
  // TrackAndMotorcycle does with its children.
  const reads = useLapProgression(chosen.trackId, condition, chosen.motorcycleId)
  return (
    <Panel
      title={t('trackProgressTitle', 'Track Progress')}
      action={<SpanToggle value={span} onChange={setSpan} />}
    >
      <TrackAndMotorcycle
        value={chosen}
        onChange={setChosen}
        allMotorcycles={t('trackProgress.allMotorcycles', 'All Motorcycles')}
        trackLabel={t('lapProgression.selectTrack', 'Select Track')}
        trackPrompt={t(
          'lapProgression.selectTrackPrompt',
          'Please select a track to view progression.',
        )}
        more={
          <ToggleChoice
            layout="wide"
            label={t('weather.conditions', 'Conditions')}
            value={condition}
            onChange={setCondition}
            choices={{
              all: t('lapProgression.filterAll', 'All'),
              dry: t('lapProgression.filterDry', 'Dry'),
              wet: t('lapProgression.filterWet', 'Wet'),
            }}
          />
        }
      >
        <Loaded
          reads={reads}
          failure={t('common:error.loadingData', 'Error loading data. Please try again later.')}
          skeleton={<ChartSkeleton height={300} />}
        >
          {(points) => <Progress points={recentPoints(points, span)} />}
        </Loaded>
      </TrackAndMotorcycle>
    </Panel>
  )
}

/**
 * Expects the points from oldest to latest, because improvementOf takes the first and last by
 * position. The filter in recentPoints keeps the order it is given.
 */
function Progress({ points }: { points: LapProgressionPoint[] }) {
  const { t } = useTranslation('analytics')
  // Both hooks stand before the early return, so that their order is the same with and without
  // points.
  const { number } = useFormatters()
  // Reached when the query finds no laps, and also when the laps it finds are all older than the
  // selected period.
  if (points.length === 0)
    return (
      <Alert severity="info">
        {t('lapProgression.noData', 'No lap times available for this session')}
      </Alert>
    )
  // Undefined for a single point, in which case the chart appears without a summary. With 131250
  // ms first and 128412 ms last, the gain is 2838 ms, shown as 2.838s and 2.2%.
  const improvement = improvementOf(points)
  // A positive gain means that the lap time fell, hence the downward arrow in the success colour.
  const isQuicker = !!improvement && improvement.seconds > 0
  return (
    <>
      {improvement && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', columnGap: 2, mb: 1 }}>
          <Typography
            className="num"
            sx={{ fontWeight: 600, color: isQuicker ? 'success.main' : 'error.main' }}
          >
            {isQuicker ? '↓' : '↑'} {number(improvement.seconds, 3)}s (
            {number(improvement.percent, 1)}%){' '}
            {t('performanceTrends.improvement', 'improvement over time')}
          </Typography>
          <Typography color="textSecondary">
            {t('performanceTrends.sessionsCount', '{{count}} sessions analyzed', {
              count: points.length,
            })}
          </Typography>
        </Box>
      )}
      <ChartPlace height={300} type="line">
        <ProgressionChart points={points} />
      </ChartPlace>
    </>
  )
}
