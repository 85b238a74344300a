import { Box } from '@mui/material'
import type { ReactNode } from 'react'

/**
 * A table of figures: names to the left, figures to the right, and on phones no room lost between. Its
 * rows and cells are plain ones: a ride has hundreds, and each component would cost a phone a moment.
 */
export const FigureTable = ({ children }: { children: ReactNode }) => (
  // the end cuts through a row: so one sees that there are more
  <Box tabIndex={0} sx={{ mt: 1, maxHeight: 452, overflow: 'auto' }}>
    <Box component="table" sx={figures}>
      {children}
    </Box>
  </Box>
)

const figures = {
  width: '100%',
  borderCollapse: 'separate', // or the head would leave its line behind
  borderSpacing: 0,
  '& th, & td': {
    px: { xs: 0.25, sm: 1 },
    py: '9px',
    borderBottom: 1,
    borderColor: 'divider',
    fontSize: { xs: 13, sm: 14 },
    fontVariantNumeric: 'tabular-nums',
    textAlign: 'right',
  },
  '& td': { whiteSpace: 'nowrap' },
  '& th': {
    fontWeight: 400,
    whiteSpace: { xs: 'normal', sm: 'nowrap' },
    hyphens: 'auto',
    lineHeight: 1.3,
  },
  '& thead th': {
    position: 'sticky',
    top: 0,
    zIndex: 2,
    py: 1,
    fontWeight: 600,
    color: 'text.secondary',
    bgcolor: 'var(--navy-50)',
  },
  '& tfoot td': { fontWeight: 600, color: 'text.secondary' },
  '& th:first-of-type, & td:first-of-type': { textAlign: 'left' },
  '& .pointed:hover': { bgcolor: 'rgba(20,38,79,.035)' },
  '& .best': { bgcolor: 'rgba(21,115,71,.07)', '& td': { color: 'success.main', fontWeight: 600 } },
} as const
