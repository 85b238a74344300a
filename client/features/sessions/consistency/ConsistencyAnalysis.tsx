/*
 * Holds the options for the analysis and computes the result that the panels below show. A change
 * in OptionsPanel is merged into the options, which recomputes the result and passes it down
 * again. The options stay on screen when the result is undefined, so that the user can bring laps
 * back. With fewer than two laps they are hidden, since no option could help.
 */
import { Alert, Stack } from '@mui/material'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { lateChart } from '@/client/features/analytics/lateChart'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'
import { Panel } from '@/client/ui/screen/Panel'
import { type SessionKind, usualOptions } from '@/contract/consistency'
import type { LapTime } from '@/contract/sessions'
import { computeConsistency } from './computeConsistency'
import { OptionsPanel } from './OptionsPanel'
import { ScorePanel } from './ScorePanel'
import { StatisticsPanel } from './StatisticsPanel'

/**
 * The chart module is fetched through a dynamic import, which takes its default export.
 */
const LapTimeHistogram = lateChart(() => import('./LapTimeHistogram'))

type Props = { lapTimes: LapTime[]; session: SessionKind }

/** Consistency of the lap times, with options for which laps count. */
export function ConsistencyAnalysis({ lapTimes, session }: Props) {
  const { t, i18n } = useTranslation('analytics')
  const [options, setOptions] = useState(usualOptions)
  // Taken out as plain values, so that a new session object with the same content does not trigger
  // the computation again.
  const { isWet, type } = session
  // Memoized because map returns a new array each time, which would defeat the memo of the result
  // below.
  const times = useMemo(() => lapTimes.map(({ time }) => time), [lapTimes])
  const result = useMemo(
    () => computeConsistency(times, options, { isWet, type }, i18n.language),
    [times, options, isWet, type, i18n.language],
  )
  const isContextual = options.comparisonMode === 'contextual'
  return (
    <Stack sx={{ gap: 2 }}>
      {times.length > 1 && (
        <OptionsPanel
          session={session}
          lapTimes={times}
          {...{ options, result }}
          onChange={(change) => setOptions({ ...options, ...change })}
        />
      )}
      {result ? (
        <>
          <ScorePanel session={session} {...{ result, isContextual }} />
          <Panel title={t('consistency.distribution', 'Lap Time Distribution')}>
            <ChartErrorBoundary chartType="bar">
              <LapTimeHistogram {...result} />
            </ChartErrorBoundary>
          </Panel>
          <StatisticsPanel session={session} {...{ result, isContextual }} />
        </>
      ) : (
        <Alert severity="info">
          {t('consistency.noData', 'No data available for consistency analysis')}
        </Alert>
      )}
    </Stack>
  )
}
