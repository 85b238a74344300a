/*
 * Shows a spinner that screen readers skip, above a text in an output element, which they announce
 * as a status.
 */
import { CircularProgress, Stack, Typography } from '@mui/material'

export const CardWait = ({ text }: { text: string }) => (
  <Stack sx={{ gap: 2, py: 2, alignItems: 'center' }}>
    <CircularProgress aria-hidden />
    <Typography component="output" color="text.secondary">
      {text}
    </Typography>
  </Stack>
)
