import { Pie, PieChart, ResponsiveContainer, Tooltip } from 'recharts'
import { tooltip } from '@/client/ui/chartParts'

type Share = { name: string; value: number; fill: string }

type Props = { shares: Share[]; height: number; textOf: (value: number) => string }

/** Parts of a whole; the table beside it names their colours. */
export default function SharesChart({ shares, height, textOf }: Props) {
  return (
    <ResponsiveContainer width="100%" height={height}>
      <PieChart>
        <Pie
          data={shares}
          dataKey="value"
          innerRadius="52%"
          outerRadius="92%"
          stroke="#fff"
          strokeWidth={2}
          isAnimationActive={false}
        />
        <Tooltip content={tooltip<Share>(({ name, value }) => [name, textOf(value)])} />
      </PieChart>
    </ResponsiveContainer>
  )
}
