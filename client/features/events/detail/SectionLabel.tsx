/*
 * Looks like a small caption but is an `h2`, so that screen readers still find it as a heading.
 */
import { Typography } from '@mui/material'

/** Heading of a group of panels. */
export const SectionLabel = ({ children }: { children: string }) => (
  <Typography variant="caption" component="h2" sx={label}>
    {children}
  </Typography>
)

const label = {
  mt: 2.5,
  mb: 1,
  fontWeight: 600,
  letterSpacing: '.09em',
  textTransform: 'uppercase',
  color: 'text.secondary',
}
