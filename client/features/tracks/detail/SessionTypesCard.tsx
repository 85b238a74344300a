/*
 * Draws one horizontal bar per session type, with the number of sessions at its end. The counts
 * arrive ready from the session figures; here they get translated names, and the same rows feed
 * both the chart and its list of texts.
 */
import { useTranslation } from 'react-i18next'
import { Bar, BarChart, LabelList, Tooltip, XAxis, YAxis } from 'recharts'
import { useSessionTypeName } from '@/client/features/sessions/useSessionTypeName'
import { Chart } from '@/client/ui/figures/Chart'
import { ChartErrorBoundary } from '@/client/ui/figures/ChartErrorBoundary'
import { colours } from '@/client/ui/theme/colours'
import { Panel } from '@/client/ui/screen/Panel'
import type { SessionFigures } from './trackFigures'

type Props = { counts: SessionFigures['typeCounts'] }

export function SessionTypesCard({ counts }: Props) {
  const { t } = useTranslation('tracks')
  // This hook has to stay above the early return, as React needs the same hooks in each render.
  const nameOf = useSessionTypeName()
  // No sessions means no panel at all, rather than an empty chart.
  if (counts.length === 0) return null
  const rows = counts.map(({ type, count }) => ({ name: nameOf(type), count }))
  // The height grows with the rows, so bars keep their spacing: 3 types need 132 pixels, and each
  // bar takes 20 of its 44.
  const height = 44 * rows.length

  // The figures are texts such as "Race: 4", built from the same rows as the bars.
  return (
    <Panel title={t('detail.analyticsTab.sessionDistribution', 'Session Distribution by Type')}>
      <ChartErrorBoundary chartType="bar" height={height}>
        <Chart height={height} figures={rows.map(({ name, count }) => `${name}: ${count}`)}>
          <BarChart
            data={rows}
            layout="vertical"
            margin={{ top: 0, right: 32, bottom: 0, left: 0 }}
          >
            <XAxis type="number" hide domain={[0, 'dataMax']} />
            <YAxis
              type="category"
              dataKey="name"
              width={100}
              tick={{ fontSize: 12, fill: colours.text2 }}
              tickLine={false}
              axisLine={false}
            />
            <Tooltip cursor={{ fill: colours.line }} />
            <Bar
              dataKey="count"
              name={t('detail.tabs.sessions', 'Sessions')}
              fill={colours.navy700}
              radius={4}
              barSize={20}
              isAnimationActive={false}
            >
              <LabelList dataKey="count" position="right" fill={colours.text} fontSize={12} />
            </Bar>
          </BarChart>
        </Chart>
      </ChartErrorBoundary>
    </Panel>
  )
}
