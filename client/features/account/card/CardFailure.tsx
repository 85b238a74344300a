/*
 * Shows a failed step in a card, from the problem down to what can be done next. The retry handler
 * goes to ErrorAlert unchanged and may be undefined, like the retry of useMailedLink after a
 * refusal.
 */
import ErrorIcon from '@mui/icons-material/Error'
import { Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'

type Props = {
  problem: string
  advice: string
  onRetry?: () => unknown
  /** Links and buttons for what to do next. */
  children: ReactNode
}

export const CardFailure = ({ problem, advice, onRetry, children }: Props) => (
  <Stack sx={{ gap: 2 }}>
    <ErrorIcon color="error" sx={{ fontSize: 56, alignSelf: 'center' }} />
    <ErrorAlert error={problem} onRetry={onRetry} />
    <Typography sx={{ textAlign: 'center' }}>{advice}</Typography>
    {children}
  </Stack>
)
