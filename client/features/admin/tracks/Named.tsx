import { Box, Typography } from '@mui/material'

type Props = { name: string; more?: string | null }

/** A name, with what tells it from others below. */
export const Named = ({ name, more }: Props) => (
  <Box sx={{ overflowWrap: 'anywhere' }}>
    {name}
    {more && (
      <Typography variant="caption" color="textSecondary" sx={{ display: 'block' }}>
        {more}
      </Typography>
    )}
  </Box>
)
