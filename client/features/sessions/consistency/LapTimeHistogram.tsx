/*
 * Draws the bins from computeConsistency as bars, one for each range of lap times. The bins cover
 * all laps, while bestLap comes only from the laps that count, so the green bar need not be the
 * first.
 */
import { useTranslation } from 'react-i18next'
import { Bar, BarChart, Label, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { colours } from '@/client/ui/theme/colours'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import type { ConsistencyResult } from './computeConsistency'

type Props = Pick<ConsistencyResult, 'distribution' | 'bestLap'>

/** Histogram of the lap times; the bar with the best lap is green. */
export default function LapTimeHistogram({ distribution, bestLap }: Props) {
  const { t } = useTranslation('analytics')
  const isPhone = useIsPhone()
  // Both bounds count as inside. When all laps take 95_000, each bin runs from 95_000 to 95_000,
  // and a strict upper bound would find no best bar.
  const bars = distribution.map(({ range, count, min, max }) => {
    const hasBest = min <= bestLap && bestLap <= max
    return { range, count, fill: hasBest ? colours.green700 : colours.navy700 }
  })
  // The figures repeat the bars as text. On a phone all labels are forced with interval 0, so they
  // are slanted and get more height.
  return (
    <Chart height={300} figures={bars.map(({ range, count }) => `${range}: ${count}`)}>
      <BarChart data={bars} margin={{ top: 8, right: 8, bottom: 0, left: 0 }}>
        <XAxis
          {...axis}
          dataKey="range"
          {...(isPhone && { angle: -45, textAnchor: 'end', height: 64, interval: 0 })}
        />
        <YAxis {...axis} allowDecimals={false} axisLine={false} width={44}>
          <Label
            value={t('consistency.frequency', 'Frequency')}
            angle={-90}
            position="insideLeft"
            style={{ textAnchor: 'middle', fontSize: 12, fill: colours.text2 }}
          />
        </YAxis>
        <Tooltip cursor={{ fill: colours.line }} />
        <Bar
          dataKey="count"
          name={t('consistency.laps', 'Laps')}
          fill={colours.navy700}
          radius={[4, 4, 0, 0]}
          isAnimationActive={false}
        />
      </BarChart>
    </Chart>
  )
}

const axis = { tick: { fontSize: 12, fill: colours.text2 }, tickLine: false } as const
