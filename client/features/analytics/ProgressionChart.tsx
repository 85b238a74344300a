/*
 * Draws the best lap times at a track as a line, with the fastest one marked by a larger green
 * dot. The points are first turned into rows, and the axis, the tooltip, the dots and the text
 * figures all read from these same rows. Milliseconds serve for comparison and text, seconds for
 * the vertical axis.
 */
import { useTranslation } from 'react-i18next'
import { CartesianGrid, Legend, Line, LineChart, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { colours } from '@/client/ui/theme/colours'
import type { LapProgressionPoint } from '@/contract/analytics'
import { lapText } from '@/client/features/tracks/lapText'
import { progressionPoints } from './progressionPoints'

/** The axis is reversed, so that faster laps are higher. */
export default function ProgressionChart({ points }: { points: LapProgressionPoint[] }) {
  const { t, i18n } = useTranslation('tracks')
  const { number } = useFormatters()
  // The tooltip multiplies seconds by 1000 and rounds, since a product such as 128.412 * 1000 may
  // miss the whole number in floating point.
  const rows = progressionPoints(points, i18n.language)
  // Without rows this is Infinity, which does no harm because there is then no dot to compare.
  const best = Math.min(...rows.map(({ lapMs }) => lapMs))
  // The horizontal axis runs over row indexes, so sessions with equal labels remain separate
  // points. Each row's index must match its position in the array; an index outside it gives an
  // empty label.
  const labelAt = (index: number) => rows[index]?.label ?? ''

  return (
    <Chart
      height={300}
      figures={rows.map(({ label, lapMs }) => `${label}: ${lapText(lapMs, i18n.language)}`)}
    >
      <LineChart data={rows} margin={{ top: 8, right: 16, bottom: 0, left: 0 }}>
        <CartesianGrid vertical={false} stroke={colours.line} />
        <XAxis
          dataKey="index"
          tickFormatter={labelAt}
          tick={tick}
          tickLine={false}
          axisLine={false}
          padding={{ left: 16, right: 16 }}
          minTickGap={16}
        />
        <YAxis
          reversed
          domain={['auto', 'auto']}
          tickFormatter={(seconds: number) => `${number(seconds, 1)}s`}
          tick={tick}
          tickLine={false}
          axisLine={false}
          tickCount={5}
        />
        <Tooltip
          separator=": "
          labelFormatter={(index) => labelAt(Number(index))}
          formatter={(seconds) => lapText(Math.round(Number(seconds) * 1000), i18n.language)}
        />
        <Legend
          verticalAlign="top"
          align="left"
          height={32}
          iconType="plainline"
          formatter={(text) => <span style={{ color: colours.text }}>{text}</span>}
        />
        <Line
          type="monotone"
          dataKey="seconds"
          name={t('bestLapTime', 'Best Lap Time')}
          stroke={colours.navy700}
          strokeWidth={2.5}
          isAnimationActive={false}
          dot={({ cx, cy, index }) => {
            // Whole milliseconds are compared, not seconds. If several laps tie for the best time,
            // each gets the large dot.
            const isBest = rows[index]?.lapMs === best
            return (
              <circle
                key={index}
                cx={cx}
                cy={cy}
                r={isBest ? 6 : 4}
                fill={isBest ? colours.green700 : colours.navy700}
                stroke="#fff"
                strokeWidth={1.5}
              />
            )
          }}
        />
      </LineChart>
    </Chart>
  )
}

/**
 * Declared below the component, which works because it is read only on rendering, after the module
 * has been evaluated.
 */
const tick = { fontSize: 12, fill: colours.text2 }
