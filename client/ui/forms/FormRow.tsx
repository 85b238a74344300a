import { Box } from '@mui/material'
import type { ReactNode } from 'react'

/** Fields side by side, which wrap if there is no room. */
export const FormRow = ({ children }: { children: ReactNode }) => <Box sx={row}>{children}</Box>

const row = {
  display: 'flex',
  flexWrap: 'wrap',
  width: '100%',
  gap: { xs: 2, md: 3 },
  '& > *': { flexShrink: 0 },
}
