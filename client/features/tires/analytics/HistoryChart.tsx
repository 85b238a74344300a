/*
 * Draws the sessions of a tire as bars, whose height is the laps or the distance of a row, as the
 * view asks. Rows come in ready and in order, so nothing is sorted, filtered or cut here. One
 * function turns a row into lines of text, which serve both the tooltip and the text figures given
 * to the surrounding chart frame, so the two always agree.
 */
import { useTranslation } from 'react-i18next'
import { Bar, BarChart, CartesianGrid, Tooltip, XAxis, YAxis } from 'recharts'
import { useSessionTypeName } from '@/client/features/sessions/useSessionTypeName'
import { Chart } from '@/client/ui/figures/Chart'
import { colours } from '@/client/ui/theme/colours'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { axis, xAxisLabel, chartMargin, yAxisLabel, tooltip } from '@/client/ui/figures/chartParts'
import type { TireSessionRow, UsageView } from './tireSessions'

type Props = { rows: TireSessionRow[]; view: UsageView; height: number }

/** Usage of the tire in each session. */
export function HistoryChart({ rows, view, height }: Props) {
  const { t } = useTranslation('tire-analytics')
  const { distance } = useFormatters()
  const typeName = useSessionTypeName()
  // The view is also the data key of the bar, so its values must stay names of numeric fields of a
  // row. A new view needs its own unit on the axis, in the name and in the last line below.
  const isByLaps = view === 'laps'
  const laps = t('dashboard.laps', 'Laps')
  const name = isByLaps ? laps : t('dashboard.distance', 'Distance')
  // Takes a whole row, because the tooltip has to show the track and session type besides the
  // plotted number.
  const linesOf = (row: TireSessionRow) => [
    `${t('dashboard.session', 'Session')} #${row.sessionNumber}`,
    `${t('dashboard.track', 'Track')}: ${row.track.name}`,
    `${t('dashboard.type', 'Type')}: ${typeName(row.sessionType)}`,
    isByLaps ? `${row.laps} ${laps}` : distance(row.distance),
  ]
  return (
    <Chart height={height} figures={rows.map((row) => linesOf(row).join(', '))}>
      <BarChart data={rows} margin={chartMargin}>
        <CartesianGrid vertical={false} stroke={colours.line} />
        <XAxis
          {...axis}
          dataKey="sessionNumber"
          tickFormatter={(number: number) => `#${number}`}
          label={xAxisLabel(t('dashboard.sessionNumber', 'Session #'))}
        />
        <YAxis
          {...axis}
          tickCount={5}
          tickFormatter={(usage: number) => (isByLaps ? String(usage) : distance(usage, 0))}
          label={yAxisLabel(name)}
          width={72}
        />
        <Tooltip cursor={{ fill: colours.line }} content={tooltip(linesOf)} />
        <Bar
          dataKey={view}
          name={name}
          fill={colours.navy700}
          radius={[4, 4, 0, 0]}
          maxBarSize={56}
          isAnimationActive={false}
        />
      </BarChart>
    </Chart>
  )
}
