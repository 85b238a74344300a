/*
 * Shows a centred panel whose heading is fixed, while the caller can replace the sentence below
 * it.
 */
import { Box, Typography } from '@mui/material'

/**
 * `className` is added after the panel's own two classes and does not replace them.
 */
type Props = { message?: string; className?: string }

/** Placeholder for a feature that is not released yet. */
export const FeatureUnavailable = ({
  message = 'This feature is coming soon',
  className = '',
}: Props) => (
  <Box
    className={`glass-panel feature-unavailable ${className}`}
    sx={{ maxWidth: 560, mx: 'auto', my: 6, px: 3, py: 6, textAlign: 'center' }}
  >
    <Typography variant="h1" gutterBottom>
      Coming Soon
    </Typography>
    <Typography color="text.secondary">{message}</Typography>
  </Box>
)
