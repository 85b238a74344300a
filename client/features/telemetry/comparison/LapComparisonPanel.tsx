/*
 * Shows two laps side by side: a readout that follows the cursor, a table of whole-lap figures,
 * sector bars and, if both recordings have corners, the corner table. The calculations come from
 * lapDeltas; this code picks the inputs and formats the results. The first lap is the reference
 * throughout, since the cursor holds a distance along it and the matching point of the second lap
 * is looked up from there. The readout subscribes to the cursor itself, separately from the panel
 * around it.
 */
import { Box } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { colours } from '@/client/ui/theme/colours'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { Panel } from '@/client/ui/screen/Panel'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type {
  TelemetryCorner,
  TelemetryLap,
  TelemetrySession,
  TrajectoryPoint,
} from '@/contract/telemetry'
import { FigureTable } from '../FigureTable'
import { type Cursor, useCursor } from '../racingLine/cursor'
import { CornerComparisonTable } from './CornerComparisonTable'
import { atCursor, type LapSyncMode, lapInk, metricRows } from './lapDeltas'
import { lapLabels } from './lapLabels'
import { SectorDeltaBars } from './SectorDeltaBars'

/**
 * A lap together with its own trajectory points. The points must belong to that lap, because
 * elapsed times are counted from the first of them.
 */
type Ridden = { lap: TelemetryLap; points: TrajectoryPoint[] }
type Props = {
  /**
   * The own side brings just its corners, while the other side brings its whole session, from
   * which the date for the label and the corners are read.
   */
  own: Ridden & { corners: TelemetryCorner[] }
  other: Ridden & { session: TelemetrySession }
  cursor: Cursor
}

/** Compares two laps of different recordings, in total and along the track. */
export function LapComparisonPanel({ own, other, cursor }: Props) {
  const { i18n } = useTranslation()
  const figures = useFormatters()
  // Affects the live readout alone; the table, sector bars and corners below compare whole laps
  // and stay the same in both modes.
  const [mode, setMode] = useState<LapSyncMode>('position')
  const { lapNumber } = other.lap
  // The same labels go to the table head and to the legend of the sector bars, so both name the
  // laps alike.
  const labels = lapLabels(
    own.lap.lapNumber,
    { lapNumber, date: other.session.date },
    i18n.language,
  )
  return (
    <Panel
      title="Lap Comparison"
      action={
        <ToggleChoice
          label="Sync Mode:"
          value={mode}
          onChange={setMode}
          choices={{ position: 'Position (same place)', time: 'Time (same moment)' }}
        />
      }
    >
      <LiveReadout a={own.points} b={other.points} cursor={cursor} mode={mode} />
      <FigureTable name="Lap Comparison">
        <thead>
          <tr>
            <th scope="col">Metric</th>
            <th scope="col" style={{ color: lapInk.a }}>
              {labels.a}
            </th>
            <th scope="col" style={{ color: lapInk.b }}>
              {labels.b}
            </th>
            <th scope="col">Delta</th>
          </tr>
        </thead>
        <tbody>
          {metricRows(own.lap, other.lap, figures).map(
            ({ label, valueA, valueB, delta, advantage }) => (
              <tr key={label}>
                <td>{label}</td>
                <td style={advantage === 'A' ? ahead : undefined}>{valueA}</td>
                <td style={advantage === 'B' ? ahead : undefined}>{valueB}</td>
                <td style={{ color: { A: lapInk.a, B: lapInk.b, neutral: undefined }[advantage] }}>
                  {delta}
                </td>
              </tr>
            ),
          )}
        </tbody>
      </FigureTable>
      <SectorDeltaBars a={own.lap} b={other.lap} labels={labels} />
      {own.corners.length > 0 && other.session.corners.length > 0 && (
        <CornerComparisonTable a={own.corners} b={other.session.corners} />
      )}
    </Panel>
  )
}

/**
 * Marks the better value of a row. A neutral row highlights neither cell and leaves its delta
 * uncoloured.
 */
const ahead = { fontWeight: 700, color: colours.green700 }

type ReadoutProps = {
  a: TrajectoryPoint[]
  b: TrajectoryPoint[]
  cursor: Cursor
  mode: LapSyncMode
}

/** Differences at the position of the cursor. */
function LiveReadout({ a, b, cursor, mode }: ReadoutProps) {
  const metres = useCursor(cursor)
  const { number, signed, speed, inSpeedUnit, speedUnit } = useFormatters()
  // Tests for undefined and not for falsiness, because 0 metres is a valid cursor position at the
  // start of the lap.
  const both = metres === undefined ? undefined : atCursor(a, b, { metres, mode })
  // Nothing is shown without a cursor position, or when either lap has no matching point.
  if (!both || metres === undefined) return null
  const { pointA, pointB, elapsedMs, timeDeltaMs, gapMetres } = both
  // Each mode shows the quantity that can differ in it. At the same place that is time, second lap
  // minus first: 20.350 s against 20.000 s gives 0.350 s, so positive means the second lap took
  // longer to get there. At the same moment it is distance, first minus second, so positive means
  // the first lap is further along.
  const figures =
    mode === 'position'
      ? [
          ['Distance', `${number(metres)} m`],
          ['Time Delta', `${signed(timeDeltaMs / 1000, 3)}s`],
        ]
      : [
          ['Elapsed', `${number(elapsedMs / 1000, 1)}s`],
          ['Gap', `${signed(gapMetres, 0)} m`],
        ]
  // The labels also serve as keys, so they must stay distinct within the list. Speed Delta is
  // first minus second, subtracted before the unit conversion.
  return (
    <Box component="dl" sx={readout}>
      {[
        ...figures,
        ['Speed A', speed(pointA.speed)],
        ['Speed B', speed(pointB.speed)],
        ['Speed Delta', `${signed(inSpeedUnit(pointA.speed - pointB.speed))} ${speedUnit}`],
        ['Lean A / B', `${number(Math.abs(pointA.lean))}° / ${number(Math.abs(pointB.lean))}°`],
      ].map(([label, value]) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </Box>
  )
}

/**
 * Both modes yield six entries: two of their own and four shared ones. They fill one row on wider
 * screens and two rows of three on narrow ones.
 */
const readout = {
  display: 'grid',
  gridTemplateColumns: { xs: 'repeat(3, 1fr)', sm: 'repeat(6, auto)' },
  gap: 1.5,
  m: 0,
  mb: 1.5,
  '& dt': { fontSize: 12, color: 'text.secondary' },
  '& dd': { m: 0, fontSize: 16, fontWeight: 600, fontVariantNumeric: 'tabular-nums' },
}
