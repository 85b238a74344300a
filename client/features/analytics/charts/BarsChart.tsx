import { Bar, BarChart, CartesianGrid, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { axis, chartMargin, lapTimeAxis, tooltip } from '@/client/ui/figures/chartParts'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { colours } from '@/client/ui/theme/colours'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { lapTimeScale } from './lapTimeScale'

export type ChartBar = {
  label: string
  /** Null leaves a gap. */
  value: number | null
  fill?: string
  /** Lines of the tooltip. */
  lines: string[]
}

type Props = {
  bars: ChartBar[]
  height: number
  /**
   * If set, values are lap times in seconds, and this is their name. Otherwise they are integers
   * from 0 on.
   */
  lapTimes?: string
  /** Space below the fastest lap, as a fraction of the range. */
  room?: number
}

/** Vertical bars. The axis of lap times does not start at 0, since they differ by little. */
export default function BarsChart({ bars, height, lapTimes, room }: Props) {
  const isPhone = useIsPhone()
  const figures = useFormatters()
  const isTilted = isPhone && bars.length > 4
  const values = bars.flatMap(({ value }) => value ?? [])
  return (
    <Chart height={height} figures={bars.map(({ lines }) => lines.join(', '))}>
      <BarChart data={bars} margin={{ ...chartMargin, bottom: 0, left: 0 }}>
        <CartesianGrid vertical={false} stroke={colours.line} />
        <XAxis
          {...axis}
          dataKey="label"
          interval={bars.length > 12 ? 'preserveStartEnd' : 0}
          {...(isTilted && { angle: -45, textAnchor: 'end', height: 64 })}
        />
        {lapTimes ? (
          <YAxis {...lapTimeAxis(lapTimes, figures)} {...lapTimeScale(values, room)} />
        ) : (
          <YAxis {...axis} allowDecimals={false} width={32} />
        )}
        <Tooltip
          cursor={{ fill: colours.line }}
          content={tooltip<ChartBar>(({ lines }) => lines)}
        />
        <Bar
          dataKey="value"
          fill={colours.navy700}
          radius={[4, 4, 0, 0]}
          maxBarSize={72}
          isAnimationActive={false}
        />
      </BarChart>
    </Chart>
  )
}
