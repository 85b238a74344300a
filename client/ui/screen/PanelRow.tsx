import { Box, Link, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { Link as RouterLink } from 'react-router'

type Props = {
  to: string
  /** `{ returnTo }` for the back button of the opened page. */
  state?: object
  icon?: ReactNode
  name: ReactNode
  facts?: ReactNode
  /** Puts the facts below the name even if there is room next to it. */
  isStacked?: boolean
  /** Shown at the end of the row. */
  children: ReactNode
}

/** A row of a panel that links to a record. */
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
