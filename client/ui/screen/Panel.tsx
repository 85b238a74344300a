import { Box, Card, type SxProps, type Theme, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { touchScreen } from '../theme/breakpoints'

type Props = {
  title?: ReactNode
  /** Shown to the right of the title. */
  action?: ReactNode
  children: ReactNode
  id?: string
  sx?: SxProps<Theme>
}

/** A section of a screen as a card with a title. Panels can't be nested. */
export const Panel = ({ title, action, children, id, sx }: Props) => (
  <Card component="section" id={id} sx={[panel, ...(Array.isArray(sx) ? sx : [sx])]}>
    {(title || action) && (
      <Box sx={head}>
        <Typography variant="h6" component="h2">
          {title}
        </Typography>
        {action}
      </Box>
    )}
    {children}
  </Card>
)

const panel = { px: { xs: 2, sm: 2.5 }, py: '18px', scrollMarginTop: 64 }
const head = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 1.5,
  mb: 1.5,
  // a larger touch target that does not move the title
  '& > .MuiLink-root': { [touchScreen]: { py: 1.75, my: -1.75 } },
}
