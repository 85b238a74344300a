/*
 * Draws best lap times against the usage of a tire, with one line per track. The lines share one
 * array of points and one axis; `linesByTrack` says which points belong to which line, and dots
 * are drawn only for those. `view` changes just the wording and the units, so the caller must
 * supply `points` and `changePoint` in the matching measure.
 */
import { useTranslation } from 'react-i18next'
import { CartesianGrid, Line, LineChart, ReferenceLine, Tooltip, XAxis, YAxis } from 'recharts'
import { useSessionTypeName } from '@/client/features/sessions/useSessionTypeName'
import { Chart } from '@/client/ui/figures/Chart'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { colours } from '@/client/ui/theme/colours'
import {
  axis,
  xAxisLabel,
  chartMargin,
  Dot,
  lapTimeAxis,
  tooltip,
} from '@/client/ui/figures/chartParts'
import { type degradationPoints, linesByTrack, type UsageView } from './tireSessions'

type Point = ReturnType<typeof degradationPoints>[number]
type Props = {
  points: Point[]
  view: UsageView
  /** Usage at which the tire should be replaced, if known. */
  changePoint: number | undefined
  height: number
}

/** Best laps by usage of the tire. */
export function DegradationChart({ points, view, changePoint, height }: Props) {
  const { t } = useTranslation('tire-analytics')
  const typeName = useSessionTypeName()
  const figures = useFormatters()
  const { distance, distanceUnit } = figures
  const isByLaps = view === 'laps'
  const lapTime = t('dashboard.bestLapTime', 'Best Lap Time')
  // The same texts serve the tooltip and, joined by commas, the `figures` of the chart, so both
  // say the same about a point.
  const linesOf = ({ usage, seconds, sessionType, track }: Point) => [
    isByLaps ? `${usage} ${t('dashboard.laps', 'Laps')}` : distance(usage),
    `${lapTime}: ${figures.number(seconds, 3)}s`,
    track.name,
    typeName(sessionType),
  ]
  // The usage axis ends at a multiple of 20 that lies at least 10 beyond the last point or the
  // change point, whichever is greater. A maximum of 85 gives 4.75, rounded up to 5, so the axis
  // ends at 100; 95 gives 5.25 and ends at 120.
  return (
    <Chart height={height} figures={points.map((point) => linesOf(point).join(', '))}>
      <LineChart data={points} margin={{ ...chartMargin, top: 24 }}>
        <CartesianGrid vertical={false} stroke={colours.line} />
        <XAxis
          {...axis}
          type="number"
          dataKey="usage"
          domain={[
            0,
            (most: number) => Math.ceil(Math.max(most, changePoint ?? 0) / 20 + 0.5) * 20,
          ]}
          tickFormatter={(usage: number) => (isByLaps ? String(usage) : distance(usage, 0))}
          label={xAxisLabel(
            isByLaps
              ? t('dashboard.cumulativeLaps', 'Cumulative Laps')
              : t('dashboard.cumulativeDistance', 'Cumulative Distance ({{unit}})', {
                  unit: distanceUnit,
                }),
          )}
        />
        <YAxis {...lapTimeAxis(t('dashboard.lapTimeSeconds', 'Lap Time (seconds)'), figures)} />
        <Tooltip content={tooltip(linesOf)} />
        {changePoint !== undefined && (
          <ReferenceLine
            x={changePoint}
            stroke={colours.amber700}
            strokeDasharray="5 5"
            label={<ChangePointLabel />}
          />
        )}
        {linesByTrack(points).map(({ id, line, valueOf, nameAt }) => {
          // A line with a single point has no best lap: the value is then false, which equals no
          // time. The dots test membership by identity, so `line` must hold the same objects as
          // `points`. `connectNulls` carries the line across points for which `valueOf` gives no
          // value.
          const best = line.length > 1 && Math.min(...line.map(({ seconds }) => seconds))
          return (
            <Line
              key={id}
              type="monotone"
              dataKey={valueOf}
              connectNulls
              name={lapTime}
              stroke={colours.navy700}
              strokeWidth={2.5}
              isAnimationActive={false}
              dot={({ cx, cy, payload }: { cx?: number; cy?: number; payload: Point }) =>
                line.includes(payload) && (
                  <Dot
                    key={payload.usage}
                    {...{ cx, cy }}
                    isBest={payload.seconds === best}
                    label={nameAt(payload)}
                  />
                )
              }
            />
          )
        })}
      </LineChart>
    </Chart>
  )
}

/** Above the chart, to avoid overlapping with the lines. */
function ChangePointLabel({ viewBox }: { viewBox?: { x: number; y: number } }) {
  // `viewBox` is optional because Recharts adds it when it draws the label. The text ends at the
  // reference line and sits 8 pixels above the plot, in the space that the top margin of 24 leaves
  // free.
  const { t } = useTranslation('tire-analytics')
  return (
    <text
      x={viewBox?.x}
      y={(viewBox?.y ?? 0) - 8}
      textAnchor="end"
      fontSize={12}
      fill={colours.amber700}
    >
      {t('dashboard.optimalChange', 'Optimal Change Point')}
    </text>
  )
}
