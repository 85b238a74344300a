/*
 * Draws the two gearings as lines over engine speed, with the name and unit that belong to
 * `dataType`. `topOfAxis` and `ticksUpTo` determine the vertical range and the marks, and the
 * marks on the horizontal axis also select the rows that `Chart` receives as text. Values are
 * drawn as they come, so speeds must already be in the user's unit.
 */
import { useTranslation } from 'react-i18next'
import { CartesianGrid, Legend, Line, LineChart, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { colours } from '@/client/ui/theme/colours'
import { type AnalysisRow, type GearAnalysisDataType, ticksUpTo, topOfAxis } from './analysisData'

export type LineNames = { original: string; changed: string }

type Props = { rows: AnalysisRow[]; dataType: GearAnalysisDataType; names: LineNames }

export function GearChart({ rows, dataType, names }: Props) {
  const { t } = useTranslation('gearing')
  const { number, speedUnit } = useFormatters()
  const { name, unit } = {
    Speed: { name: t('toggle.speedAriaLabel', 'Speed'), unit: speedUnit },
    Power: { name: t('toggle.powerAriaLabel', 'Power'), unit: 'HP' },
    Torque: { name: t('toggle.torqueAriaLabel', 'Torque'), unit: 'Nm' },
  }[dataType]

  const top = topOfAxis(rows)
  // The last row sets the end of the marks, so `rows` must be sorted by ascending engine speed;
  // without rows the end is 0. `slice(1)` leaves out the first mark.
  const marks = ticksUpTo(rows.at(-1)?.rpm ?? 0).slice(1)

  // One sentence for each row that lies exactly on a mark; rows in between are skipped.
  const figures = rows
    .filter(({ rpm }) => marks.includes(rpm))
    .map(({ rpm, original, changed }) => {
      const values = [
        [names.original, original],
        [names.changed, changed],
      ] as const
      // A missing value becomes a dash. At 4000 rpm, a power of 61.24 for the original and none
      // for the new gearing gives "4000 rpm, Original (17/45): 61.2 HP, New (16/45): - HP".
      const texts = values.map(([line, value]) => `${line}: ${value?.toFixed(1) ?? '-'} ${unit}`)
      return `${rpm} rpm, ${texts.join(', ')}`
    })

  // The sorter of the tooltip goes by `dataKey`, so the original gearing comes first whatever the
  // translated names are.
  return (
    <Chart height={400} figures={figures}>
      <LineChart data={rows} margin={{ top: 0, right: 12, bottom: 20, left: 8 }}>
        <CartesianGrid vertical={false} stroke={colours.line} />
        <XAxis
          dataKey="rpm"
          type="number"
          domain={['dataMin', 'dataMax']}
          ticks={marks}
          tick={tick}
          tickLine={false}
          axisLine={false}
          label={{
            value: t('label.engineRpm', 'Engine RPM'),
            position: 'bottom',
            offset: 0,
            ...axisName,
          }}
        />
        <YAxis
          domain={[0, top]}
          ticks={ticksUpTo(top)}
          tick={tick}
          tickLine={false}
          axisLine={false}
          label={{
            value: t('label.yAxisFormat', '{{dataType}} ({{unit}})', { dataType: name, unit }),
            angle: -90,
            position: 'insideLeft',
            ...axisName,
          }}
        />
        <Tooltip
          separator=": "
          itemStyle={{ color: colours.text }}
          itemSorter={({ dataKey }) => (dataKey === 'original' ? 0 : 1)}
          labelFormatter={(rpm) => `${t('label.engineRpm', 'Engine RPM')}: ${Number(rpm)}`}
          formatter={(value) => number(Number(value), 1)}
        />
        <Legend
          verticalAlign="top"
          height={36}
          iconType="plainline"
          itemSorter={null}
          formatter={(text) => <span style={{ color: colours.text }}>{text}</span>}
        />
        <Line {...line} dataKey="original" name={names.original} stroke="#1A2B63" />
        <Line {...line} dataKey="changed" name={names.changed} stroke="#E63946" />
      </LineChart>
    </Chart>
  )
}

const tick = { fontSize: 12, fill: colours.text2 }
const axisName = { fontSize: 12, fill: colours.text2 }
/**
 * Shared by both lines. `as const` keeps `type` as the literal 'monotone'; widened to a string, it
 * would not fit the props of `Line`.
 */
const line = { type: 'monotone', strokeWidth: 3, dot: false, isAnimationActive: false } as const
