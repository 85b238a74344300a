import { Box } from '@mui/material'
import type { ReactNode } from 'react'

/**
 * A compact table with names on the left and numbers on the right. Uses plain HTML elements, since
 * a recording has hundreds of cells, and MUI components would be slow on phones.
 */
export const FigureTable = ({ name, children }: { name: string; children: ReactNode }) => (
  // the last visible row is cut off, to show that the table scrolls
  <Box
    component="section"
    tabIndex={0}
    aria-label={name}
    sx={{ mt: 1, maxHeight: 452, overflow: 'auto' }}
  >
    <Box component="table" sx={figures}>
      {children}
    </Box>
  </Box>
)

const figures = {
  width: '100%',
  borderCollapse: 'separate', // with collapsed borders, the sticky header loses its line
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
