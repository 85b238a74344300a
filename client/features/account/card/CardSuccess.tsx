import CheckCircle from '@mui/icons-material/CheckCircle'
import { Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { takeFocus } from '../form/takeFocus'

type Props = {
  title: string
  /** What it means, and the ways on. */
  children: ReactNode
}

/** Something has been done for good. */
export const CardSuccess = ({ title, children }: Props) => (
  <Stack sx={{ gap: 2, textAlign: 'center' }}>
    <CheckCircle color="success" sx={{ fontSize: 56, alignSelf: 'center' }} />
    {/* whoever cannot see it is told as well */}
    <Typography variant="h5" component="h2" tabIndex={-1} ref={takeFocus} sx={{ outline: 0 }}>
      {title}
    </Typography>
    {children}
  </Stack>
)
