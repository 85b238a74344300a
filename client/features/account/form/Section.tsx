/*
 * Draws a titled card with an optional description above its content.
 */
import { Card, CardContent, Typography } from '@mui/material'
import type { ReactNode } from 'react'

/**
 * `id` lets a link jump to the panel; the scroll margin then leaves 64 pixels free above it.
 */
type Props = { id?: string; title: string; description?: string; children: ReactNode }

/** One subject of a screen on a panel of its own. */
export const Section = ({ id, title, description, children }: Props) => (
  <Card component="section" id={id} sx={{ scrollMarginTop: 64 }}>
    <CardContent>
      <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
        {title}
      </Typography>
      {description && (
        <Typography color="text.secondary" sx={{ mb: 2 }}>
          {description}
        </Typography>
      )}
      {children}
    </CardContent>
  </Card>
)
