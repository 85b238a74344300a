import { Link } from '@mui/material'
import type { ReactNode } from 'react'
import { Link as RouterLink } from 'react-router'

/** Another way on from a card; on phones as high as a thumb. */
export const CardLink = ({ to, children }: { to: string; children: ReactNode }) => (
  <Link component={RouterLink} to={to} sx={target}>
    {children}
  </Link>
)

const target = {
  display: 'inline-block',
  alignSelf: 'center',
  my: { xs: -1, sm: 0 },
  lineHeight: { xs: '48px', sm: 'inherit' },
}
