import { Box, Card, type SxProps, type Theme, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { finger } from '../look/screenClass'

type Props = {
  title?: ReactNode
  /** At the end of the title's line. */
  action?: ReactNode
  children: ReactNode
  id?: string
  sx?: SxProps<Theme>
}

/** One subject of a screen, on a panel of its own. Panels don't nest. */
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
  // as tall as a finger without moving the title
  '& > .MuiLink-root': { [finger]: { py: 1.75, my: -1.75 } },
}
