/*
 * Lays its children out in equal columns with a divider to the right of each, except after the
 * last child and at the end of a row: with 3 columns, the third and sixth have none.
 */
import { Box } from '@mui/material'
import type { ReactNode } from 'react'

type Props = { columns?: number; children: ReactNode }

export const StatGrid = ({ columns = 3, children }: Props) => (
  <Box
    sx={{
      ...grid,
      gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))`,
      [`& > :not(:last-child, :nth-of-type(${columns}n))`]: {
        borderRight: 1,
        borderColor: 'divider',
      },
    }}
  >
    {children}
  </Box>
)

const grid = { display: 'grid', rowGap: 1.5 }
