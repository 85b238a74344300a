/*
 * Renders a centred panel with a heading and, where given, an icon, a message and a button. It
 * keeps no state, so the caller decides when a list counts as empty.
 */
import { Button, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'

export type EmptyStateProps = {
  icon?: ReactNode
  title: string
  message?: string
  actionLabel?: string
  /**
   * The button appears only if both this and `actionLabel` are set; either one alone is ignored.
   */
  onAction?: () => void
}

/** Shown instead of an empty list, optionally with a button to add the first entry. */
export const EmptyState = ({ icon, title, message, actionLabel, onAction }: EmptyStateProps) => (
  <Stack
    className="glass-panel"
    sx={{ alignItems: 'center', px: 3, py: 5, textAlign: 'center', boxShadow: 'none' }}
  >
    {icon && <Stack sx={largeIcon}>{icon}</Stack>}
    <Typography variant="h5" component="h2">
      {title}
    </Typography>
    {message && <Typography color="textSecondary">{message}</Typography>}
    {actionLabel && onAction && (
      <Button variant="contained" onClick={onAction} sx={{ mt: 2 }}>
        {actionLabel}
      </Button>
    )}
  </Stack>
)

/**
 * The icon sets a font size of its own, so it must inherit to take on the 64 pixels of its
 * wrapper.
 */
const largeIcon = {
  mb: 1.5,
  color: 'text.disabled',
  fontSize: 64,
  '& > .MuiSvgIcon-root': { fontSize: 'inherit' },
}
