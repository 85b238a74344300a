/*
 * Draws a series of labelled counts as a line or as bars in one shared chart frame. The kind
 * selects the mark and adjusts the horizontal axis, while grid, tooltip and legend are common to
 * both. The points are also passed to Chart as text.
 */
import { Bar, CartesianGrid, ComposedChart, Legend, Line, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { axis, chartMargin, tooltip } from '@/client/ui/figures/chartParts'
import { colours } from '@/client/ui/theme/colours'

export type Point = { label: string; value: number }

/**
 * The name says what is counted and appears in the legend and before each value in the tooltip.
 */
type Props = { kind: 'line' | 'bar'; name: string; points: Point[]; height: number }

/** Counts by month (line) or by country (bars). */
export default function SeriesChart({ kind, name, points, height }: Props) {
  // country names don't fit side by side, country codes do
  const isTilted =
    kind === 'bar' && points.length > 3 && points.some(({ label }) => label.length > 7)
  // Labels tilt only for more than three bars with at least one label over seven characters: four
  // bars including "Slovakia" (8) tilt, but with "Germany" (7) as the longest they stay level. A
  // tilted axis is 72 high to make room. Spreading false adds no props, so untouched settings keep
  // the values from axis. A line shows dots for up to 24 points; from 25 on it is drawn without
  // them.
  return (
    <Chart height={height} figures={points.map(({ label, value }) => `${label}: ${value}`)}>
      <ComposedChart data={points} margin={{ ...chartMargin, bottom: 0, left: 0 }}>
        <CartesianGrid vertical={false} stroke={colours.line} strokeDasharray="4 4" />
        <XAxis
          {...axis}
          dataKey="label"
          {...(isTilted && { angle: -40, textAnchor: 'end', height: 72, minTickGap: 0 })}
          {...(kind === 'line' && { padding: { left: 24, right: 24 } })}
        />
        <YAxis {...axis} allowDecimals={false} width={44} />
        <Tooltip
          cursor={{ fill: colours.line, stroke: colours.line }}
          content={tooltip<Point>(({ label, value }) => [label, `${name}: ${value}`])}
        />
        <Legend formatter={(text) => <span style={{ color: colours.text }}>{text}</span>} />
        {kind === 'bar' ? (
          <Bar
            dataKey="value"
            name={name}
            fill={colours.navy700}
            radius={[4, 4, 0, 0]}
            maxBarSize={48}
            isAnimationActive={false}
          />
        ) : (
          <Line
            type="monotone"
            dataKey="value"
            name={name}
            stroke={colours.navy700}
            strokeWidth={2.5}
            dot={points.length <= 24 && { r: 3, fill: colours.navy700, strokeWidth: 0 }}
            isAnimationActive={false}
          />
        )}
      </ComposedChart>
    </Chart>
  )
}
