/*
 * Draws a bar for each month's amount and lays a moving average over it as a line. The average is
 * computed here from the given months and merged into the rows, which then feed the bars, the
 * line, the tooltip and the text figures.
 */
import { Bar, CartesianGrid, ComposedChart, Legend, Line, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { axis, chartMargin, tooltip } from '@/client/ui/figures/chartParts'
import { colours } from '@/client/ui/theme/colours'
import { movingAverage } from '../costs/movingAverage'

type Month = { label: string; amount: number }

type Props = {
  /**
   * Drawn in the given order, which also decides the amounts that are averaged together.
   */
  months: Month[]
  height: number
  names: { actual: string; trend: string }
  textOf: (amount: number) => string
}

/** Costs by month, with the trend as a line. */
export default function MonthsChart({ months, height, names, textOf }: Props) {
  const trend = movingAverage(months.map(({ amount }) => amount))
  // Trend values are matched to months by position; 0 stands in if one is missing.
  const rows = months.map((month, index) => ({ ...month, trend: trend[index] ?? 0 }))
  // Used for both the tooltip and the text figures, so the two cannot differ.
  const linesOf = (row: (typeof rows)[number]) => [
    row.label,
    `${names.actual}: ${textOf(row.amount)}`,
    `${names.trend}: ${textOf(row.trend)}`,
  ]
  // A line needs two points to be visible, so the trend gets a dot when there is just one month.
  return (
    <Chart height={height} figures={rows.map((row) => linesOf(row).join(', '))}>
      <ComposedChart data={rows} margin={{ ...chartMargin, bottom: 0, left: 0 }}>
        <CartesianGrid vertical={false} stroke={colours.line} />
        <XAxis {...axis} dataKey="label" />
        <YAxis {...axis} width={48} />
        <Tooltip cursor={{ fill: colours.line }} content={tooltip(linesOf)} />
        <Legend formatter={(text) => <span style={{ color: colours.text }}>{text}</span>} />
        <Bar
          dataKey="amount"
          name={names.actual}
          fill={colours.navy700}
          radius={[4, 4, 0, 0]}
          maxBarSize={48}
          isAnimationActive={false}
        />
        <Line
          type="monotone"
          dataKey="trend"
          name={names.trend}
          stroke={colours.amber700}
          strokeWidth={2.5}
          dot={rows.length === 1}
          isAnimationActive={false}
        />
      </ComposedChart>
    </Chart>
  )
}
