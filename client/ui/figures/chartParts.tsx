import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import type { TooltipContentProps } from 'recharts'
import type { Figures } from '../formats/useFigures'
import { colours } from '../look/colours'

/** What the axes of all charts share. */
export const axis = {
  tick: { fontSize: 12, fill: colours.text2 },
  tickLine: false,
  axisLine: false,
  minTickGap: 16,
} as const

export const axisName = (value: string) =>
  ({ value, position: 'insideBottom', offset: -12, fontSize: 12, fill: colours.text2 }) as const

export const sideName = (value: string) =>
  ({
    value,
    angle: -90,
    position: 'insideLeft',
    fontSize: 12,
    fill: colours.text2,
    style: { textAnchor: 'middle' },
  }) as const

/** The axis of lap times, which begins where they do. */
export const lapTimeAxis = (name: string, { number }: Figures) =>
  ({
    ...axis,
    domain: ['auto', 'auto'],
    tickCount: 5,
    tickFormatter: (seconds: number) => `${number(seconds, 1)}s`,
    label: sideName(name),
    width: 72,
  }) as const

export const chartMargin = { top: 8, right: 16, bottom: 20, left: 8 }

type DotProps = {
  cx?: number
  cy?: number
  isBest?: boolean
  isWet?: boolean
  /** Where a line begins that needs a name. */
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
        paintOrder="stroke" // readable over a line
        textAnchor={label.isLate ? 'end' : 'start'}
        fontSize={12}
        fill={colours.text2}
      >
        {label.name}
      </text>
    )}
  </>
)

/** `tooltip(row => lines)`: what a chart says of the point under the finger. */
export const tooltip =
  <Row,>(lines: (row: Row) => ReactNode[]) =>
  ({ active, payload }: Pick<TooltipContentProps, 'active' | 'payload'>) => {
    const row = payload?.[0]?.payload as Row | undefined // one of the rows that the chart was given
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
