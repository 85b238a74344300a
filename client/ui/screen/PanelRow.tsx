import { Box, Link, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { Link as RouterLink } from 'react-router'

type Props = {
  to: string
  /** `{ returnTo }` for the way back. */
  state?: object
  icon?: ReactNode
  name: ReactNode
  facts?: ReactNode
  /** Keeps the facts on a line of their own, wherever there would be room beside the name. */
  isStacked?: boolean
  /** At the end of the line. */
  children: ReactNode
}

/** A line of a panel that leads to its record. */
export const PanelRow = ({ to, state, icon, name, facts, isStacked, children }: Props) => (
  <Link component={RouterLink} to={to} state={state} underline="none" color="inherit" sx={row}>
    {icon}
    <Box sx={{ flexGrow: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
      <Typography component="span" sx={{ mr: 0.5, fontWeight: 500 }}>
        {name}
      </Typography>
      {facts && (
        <Typography
          component="span"
          variant="caption"
          color="textSecondary"
          sx={{ display: { xs: 'block', sm: isStacked ? 'block' : 'inline' } }}
        >
          {facts}
        </Typography>
      )}
    </Box>
    {children}
  </Link>
)

const row = {
  display: 'flex',
  alignItems: 'center',
  gap: 1.5,
  minHeight: { xs: 49, sm: 46 },
  py: 0.75,
  borderTop: 1,
  borderColor: 'divider',
  '&:first-of-type': { borderTop: 0 },
  '&:last-of-type': { mb: -1 },
}
