/*
 * Lays titled charts out in a grid of equal columns, one on narrow screens and two from `md` up; a
 * third chart wraps to the next row.
 */
import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'

/**
 * The title is also the React key, so titles must differ within one call.
 */
type Props = { charts: { title: string; chart: ReactNode }[] }

/** Charts side by side, stacked on narrow screens. */
export const ChartPair = ({ charts }: Props) => (
  <Box sx={pair}>
    {charts.map(({ title, chart }) => (
      <Box key={title} sx={{ minWidth: 0 }}>
        <Typography variant="subtitle2" component="h3" sx={{ mb: 1 }}>
          {title}
        </Typography>
        {chart}
      </Box>
    ))}
  </Box>
)

/**
 * The minimum of 0 lets a column become narrower than its content, so a wide chart cannot push the
 * grid out of its panel.
 */
const pair = {
  display: 'grid',
  gap: 3,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}
