import { Link } from '@mui/material'
import type { ReactNode } from 'react'
import { Link as RouterLink } from 'react-router'
import { touchScreen } from '@/client/ui/theme/breakpoints'

/** A link below the card's form, with a touch target of full height. */
export const CardLink = ({ to, children }: { to: string; children: ReactNode }) => (
  <Link component={RouterLink} to={to} sx={target}>
    {children}
  </Link>
)

const target = {
  display: 'inline-block',
  alignSelf: 'center',
  [touchScreen]: { my: -1, minWidth: 48, lineHeight: '48px', textAlign: 'center' },
}
