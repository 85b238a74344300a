import { Box, Card } from '@mui/material'
import type { ReactNode } from 'react'
import { useIsPhone } from '../look/screenClass'
import { StatItem } from './StatItem'
import { StatTile } from './StatTile'

type KeyFigure = {
  label: string
  value: ReactNode
  /** What it means: "Good", "−0.731 s on last visit". */
  note?: ReactNode
  noteColor?: string
}

type Props = {
  figures: KeyFigure[]
  /** Side by side on phones, where a word among the figures needs more room. */
  phoneColumns?: number
}

/** The figures over a list or a record: tiles in a row, on phones one compact panel. */
export function Figures({ figures, phoneColumns }: Props) {
  const isPhone = useIsPhone()
  if (!isPhone)
    return (
      <Box sx={tiles}>
        {figures.map((figure) => (
          <StatTile key={figure.label} {...figure} />
        ))}
      </Box>
    )
  const usual = figures.length % 3 === 0 || figures.length > 4 ? 3 : Math.min(figures.length, 4)
  const columns = phoneColumns ?? usual
  return (
    <Card sx={{ ...panel, gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}>
      {figures.map(({ label, value }) => (
        <StatItem key={label} label={label} value={value} />
      ))}
    </Card>
  )
}

const tiles = {
  display: 'grid',
  gap: 2,
  mb: 2,
  gridTemplateColumns: 'repeat(auto-fit, minmax(160px, 1fr))',
}
const panel = { display: 'grid', rowGap: 1.5, columnGap: 1, px: 1, py: 1.5, mb: 2 }
