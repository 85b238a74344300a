/*
 * Draws the lap times as a line over the lap positions, with dashed levels for the average and the
 * best. Laps arrive in milliseconds but are plotted in seconds, so rows, levels and axis all have
 * to use seconds. The ticks from `lapAxis` also bound the vertical axis by their first and last
 * value. Dots and tooltip read the flags and gaps that the laps bring along. At least one lap is
 * needed, since average, minimum and axis have no meaning without it.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import {
  CartesianGrid,
  Line,
  LineChart,
  ReferenceLine,
  Tooltip,
  type TooltipContentProps,
  XAxis,
  YAxis,
} from 'recharts'
import { Chart } from '@/client/ui/figures/Chart'
import { colours } from '@/client/ui/theme/colours'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { FlaggedLap } from '../flagLaps'
import { useGapText } from '../useGapText'
import { lapAxis, lapTick } from './lapAxis'

/** With more laps, only special ones have dots, since the dots would overlap. */
const mostDots = 80

/** Line chart of the lap times, numbered like in the table. */
export default function LapProgressionChart({ laps }: { laps: FlaggedLap[] }) {
  const { t, i18n } = useTranslation('analytics')
  const lapMs = laps.map(({ time }) => time)
  // Keeps all fields of the lap, because dot and tooltip read them back from the row; 92345 ms
  // adds `seconds` of 92.345.
  const rows = laps.map((lap) => ({ ...lap, seconds: lap.time / 1000 }))
  const lines = lapAxis(lapMs)
  // Expects milliseconds and converts them itself, so 92000 puts the level at 92. The name stands
  // to the right of the plot, in the space left by the chart's right margin.
  const level = (value: number, name: string, colour: string) => (
    <ReferenceLine
      y={value / 1000}
      stroke={colour}
      strokeDasharray="4 4"
      label={{ value: name, position: 'right', fontSize: 12, fill: colour }}
    />
  )
  // Both levels count all laps passed in, flagged ones included: 90 s, 92 s and 118 s put the
  // average at 100 s.
  return (
    <Chart height={270}>
      <LineChart data={rows} margin={{ top: 12, right: 44, bottom: 0, left: 0 }}>
        <CartesianGrid vertical={false} stroke={colours.line} />
        <XAxis {...axis} dataKey="position" padding={{ left: 12, right: 12 }} />
        <YAxis
          {...axis}
          width={52}
          domain={[lines[0]!, lines.at(-1)!]}
          ticks={lines}
          tickFormatter={(seconds: number) => lapTick(seconds, i18n.language, lines)}
        />
        <Tooltip content={(shown) => <LapTooltip {...shown} />} />
        {level(
          lapMs.reduce((sum, time) => sum + time, 0) / lapMs.length,
          t('lapProgression.avg', 'Avg'),
          colours.amber700,
        )}
        {level(Math.min(...lapMs), t('lapProgression.best', 'Best'), colours.green700)}
        <Line
          type="monotone"
          dataKey="seconds"
          name={t('lapProgression.lapTime', 'Lap Time')}
          stroke={colours.navy700}
          strokeWidth={2.5}
          isAnimationActive={false}
          activeDot={false}
          dot={({ cx, cy, index }) => (
            <LapDot
              key={index}
              {...{ cx, cy }}
              lap={rows[index]!}
              isDense={rows.length > mostDots}
            />
          )}
        />
      </LineChart>
    </Chart>
  )
}

/**
 * Shared by both axes; labels that would come closer than 12 px to each other are dropped.
 */
const axis = {
  tick: { fontSize: 12, fill: colours.text2 },
  tickLine: false,
  axisLine: false,
  minTickGap: 12,
} as const

type DotProps = { cx?: number; cy?: number; lap: FlaggedLap; isDense: boolean }

/** The best lap is large and green; excluded ones are hollow and amber. */
function LapDot({ lap, isDense, ...centre }: DotProps) {
  // The order of the checks matters. The best lap is green even if it is flagged, and both special
  // kinds come before the check for density. With 80 laps each has a dot; with 81 the ordinary
  // ones lose theirs, while best and excluded laps keep them.
  if (lap.toBestMs === 0)
    return <circle {...centre} r={6} fill={colours.green700} stroke="#fff" strokeWidth={2} />
  if (lap.apart)
    return <circle {...centre} r={4.5} fill="#fff" stroke={colours.amber700} strokeWidth={2} />
  if (isDense) return null
  return <circle {...centre} r={4} fill={colours.navy700} stroke="#fff" strokeWidth={1.5} />
}

function LapTooltip({ active, payload }: Pick<TooltipContentProps, 'active' | 'payload'>) {
  const { t, i18n } = useTranslation('analytics')
  const gapText = useGapText()
  const lap = payload?.[0]?.payload as FlaggedLap | undefined // a row of the chart's data
  // Recharts also renders the tooltip while no point is hovered, when the payload can be empty and
  // there would be no lap to read from.
  if (!active || !lap) return null
  return (
    <Box className="num" sx={tooltip}>
      <Typography variant="subtitle2">
        {t('lapProgression.lapNumber', 'Lap {{number}}', { number: lap.position })}
      </Typography>
      <div>
        {t('lapProgression.time', 'Time')}: {formatLapTime(lap.time, i18n.language)}
      </div>
      {lap.toBestMs === 0 ? (
        <Box sx={{ color: 'success.main' }}>{t('lapProgression.bestLap', 'Best Lap!')}</Box>
      ) : (
        <div>
          {t('lapProgression.deltaFromBest', 'Δ Best')}: {gapText(lap.toBestMs)}s
        </div>
      )}
    </Box>
  )
}

const tooltip = { px: 1.5, py: 1, borderRadius: 2, bgcolor: '#fff', boxShadow: 3 }
