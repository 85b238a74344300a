import CheckCircle from '@mui/icons-material/CheckCircle'
import { Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { focusOnMount } from '../form/focusOnMount'

type Props = {
  title: string
  /** An explanation, with links for what to do next. */
  children: ReactNode
}

export const CardSuccess = ({ title, children }: Props) => (
  <Stack sx={{ gap: 2, textAlign: 'center' }}>
    <CheckCircle color="success" sx={{ fontSize: 56, alignSelf: 'center' }} />
    {/* takes the focus, so that screen readers announce it */}
    <Typography variant="h5" component="h2" tabIndex={-1} ref={focusOnMount} sx={{ outline: 0 }}>
      {title}
    </Typography>
    {children}
  </Stack>
)
