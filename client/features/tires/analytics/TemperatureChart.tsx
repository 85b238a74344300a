/*
 * Plots best lap times against air temperature, with a separate area for each track. All areas
 * share the same list of points and the same axes; each picks its own values through an accessor
 * that gives undefined for points of other tracks. The lines of text made from a point go to both
 * the tooltip and the text figures of the chart frame. Dots are drawn by a custom function, which
 * also puts the track's name at the start of its line.
 */
import { useTranslation } from 'react-i18next'
import { Area, AreaChart, CartesianGrid, Tooltip, XAxis, YAxis } from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { colours } from '@/client/ui/theme/colours'
import {
  axis,
  xAxisLabel,
  chartMargin,
  Dot,
  lapTimeAxis,
  tooltip,
} from '@/client/ui/figures/chartParts'
import { linesByTrack, type temperaturePoints } from './tireSessions'

/**
 * Follows the result of temperaturePoints, so a field added there is available here. That function
 * also sorts by temperature, which the lines need: points are joined in list order, and a name
 * stands at the first point of its track.
 */
type Point = ReturnType<typeof temperaturePoints>[number]

/** Best laps by air temperature; blue points are from wet sessions. */
export function TemperatureChart({ points, height }: { points: Point[]; height: number }) {
  const { t } = useTranslation('tire-analytics')
  const figures = useFormatters()
  const { temperatureUnit } = figures
  const lapTime = t('dashboard.lapTime', 'Lap Time')
  const dry = t('sessions:conditions.dry', 'Dry')
  const wet = t('sessions:conditions.wet', 'Wet')
  const linesOf = ({ temperature, seconds, isWet, track }: Point) => [
    `${figures.temperature(temperature)} (${isWet ? wet : dry})`,
    `${lapTime}: ${figures.number(seconds, 3)}s`,
    track.name,
  ]
  return (
    <Chart height={height} figures={points.map((point) => linesOf(point).join(', '))}>
      <AreaChart data={points} margin={chartMargin}>
        <CartesianGrid vertical={false} stroke={colours.line} />
        <XAxis
          {...axis}
          type="number"
          dataKey="temperature"
          domain={['dataMin - 1', 'dataMax + 1']}
          allowDecimals={false}
          tickFormatter={(celsius: number) => figures.temperature(celsius, 0)}
          label={xAxisLabel(
            t('dashboard.airTemperature', 'Air Temperature ({{unit}})', {
              unit: `°${temperatureUnit}`,
            }),
          )}
        />
        <YAxis {...lapTimeAxis(t('dashboard.lapTimeSeconds', 'Lap Time (seconds)'), figures)} />
        <Tooltip content={tooltip(linesOf)} />
        {linesByTrack(points).map(({ id, line, valueOf, nameAt }) => (
          <Area
            key={id}
            type="monotone"
            dataKey={valueOf}
            connectNulls
            name={lapTime}
            stroke={colours.navy700}
            strokeWidth={2.5}
            fill={colours.navy100}
            fillOpacity={line.length < points.length ? 0 : 0.5} // filled areas of several lines would cover each other
            isAnimationActive={false}
            dot={({ cx, cy, index }: { cx?: number; cy?: number; index: number }) => {
              // The index counts in the full list, not in the line of this track, since each area
              // gets all the points. A point of another track therefore has to be skipped here.
              // The check compares by identity, so the line must hold the very objects of the
              // list, not copies.
              const point = points[index]
              return (
                point &&
                line.includes(point) && (
                  <Dot key={index} {...{ cx, cy }} isWet={point.isWet} label={nameAt(point)} />
                )
              )
            }}
          />
        ))}
      </AreaChart>
    </Chart>
  )
}
