import { Table, TableContainer } from '@mui/material'
import type { ReactNode } from 'react'

/** A table of figures: names to the left, figures to the right, and on phones no room lost between. */
export const FigureTable = ({ children }: { children: ReactNode }) => (
  // the end cuts through a row: so one sees that there are more
  <TableContainer tabIndex={0} sx={{ mt: 1, maxHeight: 452 }}>
    <Table stickyHeader sx={figures}>
      {children}
    </Table>
  </TableContainer>
)

const figures = {
  '& th, & td': { textAlign: 'right', px: { xs: 0.25, sm: 1 }, fontSize: { xs: 13, sm: 14 } },
  '& td': { whiteSpace: 'nowrap' },
  '& th': { whiteSpace: { xs: 'normal', sm: 'nowrap' }, hyphens: 'auto', lineHeight: 1.3 },
  '& th:first-of-type, & td:first-of-type': { textAlign: 'left' },
  '& .wide-only': { display: { xs: 'none', sm: 'table-cell' } },
}
