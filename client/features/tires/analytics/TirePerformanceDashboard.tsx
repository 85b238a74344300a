/*
 * Combines the statistics of one tire: key figures, degradation, costs, temperatures and session
 * history. The sessions are loaded first and turned into rows of this tire, which are then
 * narrowed to the chosen track and passed on as points or rows to the charts. The view and the
 * track are held here, since the header changes them and several panels depend on them. If
 * sessions are missing, the panels that need them are left out and an error with a retry follows,
 * while the tire's own figures and costs stay visible.
 */
import { Alert, Box } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSessions } from '@/client/features/sessions/sessionService'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { Figures } from '@/client/ui/figures/Figures'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { optionalQuery } from '@/client/ui/loading/queryState'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import { useTireWords } from '../useTireWords'
import { CostPanel } from './CostPanel'
import { DashboardHeader } from './DashboardHeader'
import { DegradationChart } from './DegradationChart'
import { HistoryChart } from './HistoryChart'
import { TemperatureChart } from './TemperatureChart'
import {
  changePointIn,
  degradationPoints,
  temperaturePoints,
  tireSessionRows,
  type UsageView,
} from './tireSessions'

type Props = { tire: Tire }

/** Statistics of a tire from its sessions; without sessions, only the tire's own figures. */
export default function TirePerformanceDashboard({ tire }: Props) {
  const { t } = useTranslation('sessions')
  const reads = useSessions()
  return (
    <Loaded reads={optionalQuery(reads)}>
      {(sessions) => (
        <>
          <Performance tire={tire} sessions={sessions} />
          {!sessions && (
            <ErrorAlert
              error={t('list.errorLoadFallback', 'Failed to load sessions')}
              onRetry={reads.refetch}
              sx={{ mt: 2 }}
            />
          )}
        </>
      )}
    </Loaded>
  )
}

/**
 * Applied after the track filter and from the end, as rows are oldest first: of 14 rows, the last
 * ten remain, numbers 5 to 14 when no track is chosen. The other charts get no such limit.
 */
const mostBars = 10

/**
 * Null sessions and an empty list mean different things. With null the session count is a dash and
 * the degradation and history panels are absent; with an empty list the count is 0 and both panels
 * explain that there is no data.
 */
function Performance({ tire, sessions }: Props & { sessions: Session[] | null }) {
  const { t, i18n } = useTranslation('tire-analytics')
  const { distanceUnit } = useUnits()
  const word = useTireWords()
  const isPhone = useIsPhone()
  const [view, setView] = useState<UsageView>('laps')
  const [trackId, setTrackId] = useState('')
  // Built from the sessions on all tracks before any filtering, because session numbers and
  // accumulated usage depend on the sessions before. If the third session is the only one on the
  // chosen track, it is still #3 and its usage includes the first two. The header and the session
  // count also use this complete list.
  const all = tireSessionRows(tire, sessions ?? [])
  const rows = trackId ? all.filter(({ track }) => track.id === trackId) : all
  // Can be empty even if there are rows, because sessions without a best lap time give no point.
  // That is why the degradation panel checks its points and the history panel checks the rows.
  const degradation = degradationPoints(rows, view)
  const temperatures = temperaturePoints(rows)
  // Shared by the charts and the fallbacks of their error boundaries; the degradation chart alone
  // is taller on larger screens.
  const height = isPhone ? 250 : 300

  return (
    <>
      <DashboardHeader
        {...{ tire, view, trackId }}
        rows={all}
        onView={setView}
        onTrack={setTrackId}
      />
      <Figures
        phoneColumns={2}
        figures={[
          { label: t('dashboard.totalLaps', 'Total Laps'), value: tire.laps },
          {
            label: t('dashboard.totalDistance', 'Total Distance'),
            value: formatDistance(tire.distance, distanceUnit, i18n.language),
          },
          { label: t('dashboard.sessions', 'Sessions'), value: sessions ? all.length : '-' },
          {
            label: t('dashboard.orientation', 'Orientation'),
            value: tire.orientation ? word(tire.orientation) : t('common:value.none', 'N/A'),
          },
        ]}
      />
      <Box sx={panels}>
        {sessions && (
          <Panel title={t('dashboard.degradationAnalysis', 'Degradation Analysis')}>
            {degradation.length > 0 ? (
              <ChartErrorBoundary chartType="line" height={height}>
                <DegradationChart
                  points={degradation}
                  view={view}
                  changePoint={changePointIn(view, tire)}
                  height={isPhone ? 250 : 350}
                />
              </ChartErrorBoundary>
            ) : (
              <Alert severity="info">
                {t(
                  'dashboard.noSessionData',
                  'No session data available for this tire. Use this tire in sessions to see degradation analysis.',
                )}
              </Alert>
            )}
          </Panel>
        )}
        <CostPanel tire={tire} />
        {temperatures.length > 0 && (
          <Panel title={t('dashboard.temperaturePerformance', 'Temperature Performance')}>
            <ChartErrorBoundary height={height}>
              <TemperatureChart points={temperatures} height={height} />
            </ChartErrorBoundary>
          </Panel>
        )}
        {sessions && (
          <Panel title={t('dashboard.sessionHistory', 'Session History')}>
            {rows.length > 0 ? (
              <ChartErrorBoundary chartType="bar" height={height}>
                <HistoryChart rows={rows.slice(-mostBars)} view={view} height={height} />
              </ChartErrorBoundary>
            ) : (
              <Alert severity="info">
                {t('dashboard.noSessions', 'No session was ridden on this tire yet.')}
              </Alert>
            )}
          </Panel>
        )}
      </Box>
    </>
  )
}

/**
 * The minimum of 0 lets the column become narrower than its content. With a plain 1fr, a wide
 * chart could keep the column from shrinking with the window.
 */
const panels = { display: 'grid', gap: 2, gridTemplateColumns: 'minmax(0, 1fr)' }
