import { CircularProgress, Stack } from '@mui/material'

type Props = { what: string; seconds: number }

/** Shown while the server is computing; the query polls by itself. */
export const Computing = ({ what, seconds }: Props) => (
  <Stack component="output" direction="row" sx={{ alignItems: 'center', gap: 1.5, py: 1 }}>
    <CircularProgress size={20} aria-hidden />
    Computing {what} — refreshing every {seconds}s
  </Stack>
)
