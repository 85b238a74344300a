import { Box, Card, Typography } from '@mui/material'
import type { ReactNode } from 'react'

type Props = {
  title: string
  /** At the end of the title's line. */
  action?: ReactNode
  /** Takes the whole row of a grid. */
  isWide?: boolean
  children: ReactNode
}

/** One subject of a track. */
export const Panel = ({ title, action, isWide = false, children }: Props) => (
  <Card
    component="section"
    sx={{ px: { xs: 2, sm: 2.5 }, py: '18px', gridColumn: isWide ? '1 / -1' : undefined }}
  >
    <Box sx={head}>
      <Typography variant="h6" component="h2">
        {title}
      </Typography>
      {action}
    </Box>
    {children}
  </Card>
)

const head = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 1.5,
  mb: 1,
}
