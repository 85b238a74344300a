import { Typography } from '@mui/material'

/** In small capitals over the panels that belong together. */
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
