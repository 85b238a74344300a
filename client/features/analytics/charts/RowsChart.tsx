/*
 * Draws named values as horizontal bars, one below the other. The caller supplies the formatting
 * and the width kept for names; the same formatter serves the tooltip and the text figures.
 */
import { Bar, BarChart, CartesianGrid, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { axis, chartMargin, tooltip } from '@/client/ui/figures/chartParts'
import { colours } from '@/client/ui/theme/colours'

export type ChartRow = { name: string; value: number }

type Props = {
  rows: ChartRow[]
  height: number
  /**
   * Width in pixels reserved for the names on the left.
   */
  nameWidth: number
  textOf: (value: number) => string
}

/** Horizontal bars, for long names. */
export default function RowsChart({ rows, height, nameWidth, textOf }: Props) {
  // In the vertical layout the axes swap roles, so numbers run along X and names along Y. An
  // interval of 0 draws every name, so the height has to grow with the rows.
  return (
    <Chart height={height} figures={rows.map(({ name, value }) => `${name}: ${textOf(value)}`)}>
      <BarChart layout="vertical" data={rows} margin={{ ...chartMargin, bottom: 0, left: 0 }}>
        <CartesianGrid horizontal={false} stroke={colours.line} />
        <XAxis {...axis} type="number" />
        <YAxis {...axis} type="category" dataKey="name" width={nameWidth} interval={0} />
        <Tooltip
          cursor={{ fill: colours.line }}
          content={tooltip<ChartRow>(({ name, value }) => [name, textOf(value)])}
        />
        <Bar
          dataKey="value"
          fill={colours.navy700}
          radius={[0, 4, 4, 0]}
          maxBarSize={32}
          isAnimationActive={false}
        />
      </BarChart>
    </Chart>
  )
}
