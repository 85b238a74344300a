/*
 * Draws shares of a total as a ring, with labels beside the slices that are large enough. The
 * label function finds its share by the slice's index and compares it with the sum of all values.
 */
import { Pie, PieChart, type PieLabelRenderProps, Text, Tooltip } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { tooltip } from '@/client/ui/figures/chartParts'
import { useIsPhone } from '@/client/ui/theme/breakpoints'

/** `label` is written beside the slice and may have several lines. */
type Share = { name: string; label: string; value: number; fill: string }

/**
 * Values are plain amounts, not percentages; the chart works out the proportions.
 */
type Props = { shares: Share[]; height: number; textOf: (value: number) => string }

/** Labels of smaller slices would overlap; the table beside the chart lists them all. */
const leastNamed = 0.03

/** A ring chart. */
export default function SharesChart({ shares, height, textOf }: Props) {
  const isPhone = useIsPhone()
  const total = shares.reduce((sum, { value }) => sum + value, 0)
  // With a total of 200 the limit is 6: a share of 7 gets its label, one of 5 does not. Unlabelled
  // slices still show name and value in the tooltip.
  const label = ({ x, y, textAnchor, index }: PieLabelRenderProps) => {
    const share = shares[index]
    return share && share.value >= leastNamed * total ? (
      <Text
        {...{ x, y, textAnchor }}
        width={isPhone ? 76 : 130}
        verticalAnchor="middle"
        fontSize={12}
        fill="#1a2336"
      >
        {share.label}
      </Text>
    ) : null
  }
  return (
    <Chart height={height}>
      <PieChart>
        <Pie
          rootTabIndex={-1}
          data={shares}
          dataKey="value"
          innerRadius={isPhone ? 36 : 57}
          outerRadius={isPhone ? 64 : 100}
          stroke="#fff"
          strokeWidth={2}
          isAnimationActive={false}
          label={label}
          labelLine={false}
        />
        <Tooltip content={tooltip<Share>(({ name, value }) => [name, textOf(value)])} />
      </PieChart>
    </Chart>
  )
}
