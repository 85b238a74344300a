import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import type { TooltipContentProps } from 'recharts'
import type { Formatters } from '../formats/useFormatters'
import { colours } from '../theme/colours'

/** Props of all chart axes. */
export const axis = {
  tick: { fontSize: 12, fill: colours.text2 },
  tickLine: false,
  axisLine: false,
  minTickGap: 16,
} as const

export const xAxisLabel = (value: string) =>
  ({ value, position: 'insideBottom', offset: -12, fontSize: 12, fill: colours.text2 }) as const

export const yAxisLabel = (value: string) =>
  ({
    value,
    angle: -90,
    position: 'insideLeft',
    fontSize: 12,
    fill: colours.text2,
    style: { textAnchor: 'middle' },
  }) as const

/** A Y axis for lap times, which does not start at zero. */
export const lapTimeAxis = (name: string, { number }: Formatters) =>
  ({
    ...axis,
    domain: ['auto', 'auto'],
    tickCount: 5,
    tickFormatter: (seconds: number) => `${number(seconds, 1)}s`,
    label: yAxisLabel(name),
    width: 72,
  }) as const

export const chartMargin = { top: 8, right: 16, bottom: 20, left: 8 }

type DotProps = {
  cx?: number
  cy?: number
  isBest?: boolean
  isWet?: boolean
  /** The line's name, next to its first point. `isLate`: the point is on the right, so the text goes left. */
  label?: { name: string; isLate: boolean }
}

export const Dot = ({ cx = 0, cy = 0, isBest = false, isWet = false, label }: DotProps) => (
  <>
    <circle
      cx={cx}
      cy={cy}
      r={isBest ? 6 : 4}
      fill={isBest ? colours.green700 : isWet ? colours.blue700 : colours.navy700}
      stroke="#fff"
      strokeWidth={1.5}
    />
    {label && (
      <text
        x={cx}
        y={cy + 20}
        stroke="#fff"
        strokeWidth={3}
        paintOrder="stroke" // a white outline, readable on top of lines
        textAnchor={label.isLate ? 'end' : 'start'}
        fontSize={12}
        fill={colours.text2}
      >
        {label.name}
      </text>
    )}
  </>
)

/** The tooltip of a data point: `tooltip((row) => lines)`. */
export const tooltip =
  <Row,>(lines: (row: Row) => ReactNode[]) =>
  ({ active, payload }: Pick<TooltipContentProps, 'active' | 'payload'>) => {
    const row = payload?.[0]?.payload as Row | undefined // an item of the chart's `data`
    if (!active || !row) return null
    return (
      <Box sx={{ px: 1.5, py: 1, borderRadius: 2, bgcolor: '#fff', boxShadow: 3 }}>
        {lines(row).map((line, index) => (
          <Typography key={index} className="num">
            {line}
          </Typography>
        ))}
      </Box>
    )
  }
