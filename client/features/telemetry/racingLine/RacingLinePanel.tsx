/*
 * Puts the lap selector, map, speed chart and playback together for one session. The selected lap
 * and its points come from the parent, and a new choice goes back through onLap. The three views
 * do not know each other: each reads the same cursor, and chart and playback also move it.
 * Comparison is optional and adds a second line to the map and a second trace to the chart.
 */
import SatelliteAlt from '@mui/icons-material/SatelliteAltOutlined'
import { Box, Card, Typography } from '@mui/material'
import { type ReactNode, useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { lapsThatCount, type TelemetrySession, type TrajectoryPoint } from '@/contract/telemetry'
import { lapLabels } from '../comparison/lapLabels'
import type { Cursor } from './cursor'
import { LapPlayback } from './LapPlayback'
import { LapSelector } from './LapSelector'
import { comparedColours, edge } from './lineColours'
import { RacingLineMap } from './RacingLineMap'
import { SpeedTraceChart } from './SpeedTraceChart'

type Props = {
  /**
   * Used for the list of laps and the best lap only; the points to draw are passed separately.
   */
  session: TelemetrySession
  /** Points of the selected lap, or of the whole recording. */
  points: TrajectoryPoint[]
  /**
   * Undefined for the whole recording, which is drawn on the map but has no speed trace.
   */
  lapNumber: number | undefined
  onLap: (lapNumber: number | undefined) => void
  /**
   * Must keep its identity between renders, like points, or the traces are rebuilt and the chart
   * is drawn again.
   */
  compared?: { lapNumber: number; date: string; points: TrajectoryPoint[] }
  /**
   * Must stay the same object while the panel is mounted, since useCursor subscribes to the one
   * from its first render.
   */
  cursor: Cursor
  /** Button beside the lap selector. */
  action?: ReactNode
}

/** Map, speed chart and playback of a lap, with a common cursor. */
export function RacingLinePanel(props: Props) {
  const { session, points, lapNumber, onLap, compared, cursor, action } = props
  const { t } = useTranslation('telemetry')
  // Memoised so that LapSelector, which compares its props by identity, can skip renders.
  const laps = useMemo(() => lapsThatCount(session.laps), [session.laps])
  // The selected lap comes first and the compared one second. Without a selected lap the list is
  // empty even if there is a compared one, and a hint replaces the chart.
  const traces = useMemo(
    () =>
      lapNumber === undefined
        ? []
        : [
            { lapNumber, color: comparedColours.own, points },
            ...(compared ? [{ ...compared, color: comparedColours.other }] : []),
          ],
    [lapNumber, points, compared],
  )
  // A single lap needs no selector, and fewer than two points make no line, so then a notice
  // replaces map, chart and playback.
  return (
    <Card component="section" sx={{ px: { xs: 2, sm: 2.5 }, py: 1.5 }}>
      <Box sx={head}>
        <Typography variant="h6" component="h2">
          {t('racingLine', 'Racing Line')}
        </Typography>
        {laps.length > 1 && (
          <LapSelector
            laps={laps}
            bestLapNumber={session.bestLapNumber}
            chosen={lapNumber}
            onChoose={onLap}
          />
        )}
        {action}
      </Box>
      {points.length > 1 ? (
        <Box sx={columns}>
          <RacingLineMap trajectory={points} compared={compared?.points} cursor={cursor} />
          <Box sx={{ minWidth: 0 }}>
            <Typography variant="h6" component="h3">
              {t('speedTrace', 'Speed Trace Comparison')}
            </Typography>
            {lapNumber !== undefined && compared && (
              <LapNames lapNumber={lapNumber} compared={compared} />
            )}
            {traces.length > 0 ? (
              <SpeedTraceChart traces={traces} cursor={cursor} />
            ) : (
              <Typography color="textSecondary" sx={{ py: 4, textAlign: 'center' }}>
                Select laps to view speed trace
              </Typography>
            )}
            <Box sx={{ mt: 1.5, pt: 1.5, borderTop: 1, borderColor: 'divider' }}>
              <LapPlayback points={points} cursor={cursor} lapNumber={lapNumber} />
            </Box>
          </Box>
        </Box>
      ) : (
        <NoTrajectory />
      )}
    </Card>
  )
}

/** Legend of the compared laps. */
function LapNames({
  lapNumber,
  compared,
}: Required<Pick<Props, 'compared'>> & { lapNumber: number }) {
  const { i18n } = useTranslation()
  // Label a belongs to the selected lap and b to the compared one, in the same colours as their
  // traces.
  const { a, b } = lapLabels(lapNumber, compared, i18n.language)
  return (
    <Box sx={names}>
      <Box component="span" sx={{ '&::before': { bgcolor: comparedColours.own } }}>
        {a}
      </Box>
      <Box component="span" sx={{ '&::before': { bgcolor: comparedColours.other } }}>
        {b}
      </Box>
    </Box>
  )
}

/**
 * CSS needs the inner quotes in content; without them the coloured bar before each name would not
 * appear. Its border has the colour of the line outlines on the map.
 */
const names = {
  display: 'flex',
  flexWrap: 'wrap',
  columnGap: 2,
  fontWeight: 500,
  '& > span::before': {
    content: '""',
    display: 'inline-block',
    width: 24,
    height: 6,
    mr: 0.75,
    border: `1.5px solid ${edge}`,
    borderRadius: 1,
    verticalAlign: 'middle',
  },
}

/**
 * Also displayed for a single point, not only for a recording without any.
 */
function NoTrajectory() {
  const { t } = useTranslation('telemetry')
  return (
    <Box sx={{ py: 4, textAlign: 'center', color: 'text.secondary' }}>
      <SatelliteAlt sx={{ fontSize: 40 }} />
      <Typography>
        {t('noTrajectoryData', 'No GPS trajectory data available for this session')}
      </Typography>
      <Typography variant="caption">
        {t('trajectoryHint', 'Trajectory data is captured during recording with Dovezido Dizuzo')}
      </Typography>
    </Box>
  )
}

/**
 * Wraps, so that the lap selector can move to a line of its own on a phone.
 */
const head = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1.5, mb: 1.25 }
/**
 * The minimum of 0 lets a column become narrower than its content. Otherwise the chart's canvas,
 * which has a fixed width in pixels, would hold its column open when the window shrinks.
 */
const columns = {
  display: 'grid',
  gap: 2.5,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 1.06fr) minmax(0, 1fr)' },
}
