import { Box, Typography } from '@mui/material'

type Props = { name: string; more?: string | null }

/** A name with a second line that distinguishes it from others. */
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
