import { Bar, BarChart, CartesianGrid, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { axis, chartMargin, lapTimeAxis, tooltip } from '@/client/ui/figures/chartParts'
import { useFigures } from '@/client/ui/formats/useFigures'
import { colours } from '@/client/ui/look/colours'
import { useIsPhone } from '@/client/ui/look/screenClass'
import { lapTimeScale } from './lapTimeScale'

export type ChartBar = {
  label: string
  /** None leaves the place of the bar empty. */
  value: number | null
  fill?: string
  /** What the bar says when it is pressed. */
  lines: string[]
}

type Props = {
  bars: ChartBar[]
  height: number
  /** The values are seconds of a lap; otherwise whole numbers from 0 on. */
  lapTimes?: string
  /** How much of their spread is left below the quickest. */
  room?: number
}

/** Upright bars. Lap times differ by little, so their axis begins where they do. */
export default function BarsChart({ bars, height, lapTimes, room }: Props) {
  const isPhone = useIsPhone()
  const figures = useFigures()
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
