/*
 * Draws counts as slices of a pie and decides where each percentage is written. Every slice
 * carries two prepared texts, label for beside the slice and legend for the list, and the
 * percentage goes into exactly one of them. Screen width and slice size make that choice.
 */
import { Legend, Pie, PieChart, Tooltip } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { tooltip } from '@/client/ui/figures/chartParts'
import { colours } from '@/client/ui/theme/colours'
import { useIsPhone } from '@/client/ui/theme/breakpoints'

export type Share = { name: string; count: number }

/** Colours by position; the ninth slice starts over. */
const sliceColours = [
  colours.navy700,
  colours.amber700,
  colours.green700,
  colours.red600,
  '#6b3fa0',
  '#7d9bc4',
  '#0f8390',
  colours.edge,
]

/** Labels of smaller slices would overlap. */
const labelledFrom = 0.04

type Props = { shares: Share[]; height: number }

/** A pie chart. Shares are written beside the slices, or in the legend on narrow screens. */
export default function SharesPie({ shares, height }: Props) {
  const isPhone = useIsPhone()
  const total = shares.reduce((sum, { count }) => sum + count, 0)
  // With counts 60, 37 and 3 on a wide screen, the first two get labels such as "A: 60%" and a
  // bare name in the legend; the third is 0.03, below the limit, so its legend reads "C: 3%". On a
  // phone all percentages move to the legend. The limit applies before rounding: 3.6% is written
  // as 4% but gets no label.
  const slices = shares.map(({ name, count }, index) => {
    const share = count / total
    const [label, hasRoom] = [`${name}: ${Math.round(100 * share)}%`, share >= labelledFrom]
    return {
      name,
      count,
      label: hasRoom && !isPhone ? label : '',
      legend: hasRoom && !isPhone ? name : label,
      fill: sliceColours[index % sliceColours.length],
    }
  })
  // The label callback looks up slices by index, so the data must stay in that order. A null
  // itemSorter keeps the legend in the same order.
  return (
    <Chart height={height} figures={shares.map(({ name, count }) => `${name}: ${count}`)}>
      <PieChart>
        <Pie
          rootTabIndex={-1}
          data={slices}
          dataKey="count"
          nameKey="legend"
          outerRadius={isPhone ? '92%' : '74%'}
          stroke="#fff"
          strokeWidth={2}
          isAnimationActive={false}
          labelLine={false}
          label={({ index }) => slices[index]!.label}
        />
        <Tooltip
          content={tooltip<(typeof slices)[number]>(({ name, count }) => [`${name}: ${count}`])}
        />
        <Legend
          itemSorter={null}
          formatter={(text) => <span style={{ color: colours.text }}>{text}</span>}
        />
      </PieChart>
    </Chart>
  )
}
