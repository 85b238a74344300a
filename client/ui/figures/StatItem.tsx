import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { Figure } from './Figure'

type Props = { value: ReactNode; label: string; color?: string }

/** A key figure with its label below, for a `StatGrid`. */
export const StatItem = ({ value, label, color = 'primary.dark' }: Props) => (
  <Box sx={{ textAlign: 'center' }}>
    <Typography component="div" variant="h2" className="num" sx={{ color, fontSize: '1.5rem' }}>
      <Figure>{value}</Figure>
    </Typography>
    <Typography component="div" variant="caption" color="textSecondary" sx={labelStyle}>
      {label}
    </Typography>
  </Box>
)

/** German labels can be wider than a third of a phone. */
const labelStyle = { lineHeight: 1.35, hyphens: 'auto', overflowWrap: 'anywhere' }
