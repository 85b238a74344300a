import { Box, Card } from '@mui/material'
import type { ReactNode } from 'react'
import { useIsPhone } from '../theme/breakpoints'
import { StatItem } from './StatItem'
import { StatTile } from './StatTile'

type KeyFigure = {
  label: string
  value: ReactNode
  /** An explanation: "Good", "−0.731 s on last visit". */
  note?: ReactNode
  noteColor?: string
}

type Props = {
  figures: KeyFigure[]
  /** The number of columns on phones. Values with words need fewer, wider columns. */
  phoneColumns?: number
}

/** Key figures above a list or a record: a row of tiles, on phones one compact panel. */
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
  const defaultColumns =
    figures.length % 3 === 0 || figures.length > 4 ? 3 : Math.min(figures.length, 4)
  const columns = phoneColumns ?? defaultColumns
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
