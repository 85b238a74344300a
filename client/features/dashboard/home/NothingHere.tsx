import { Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'

type Props = { icon: ReactNode; children: ReactNode; action?: ReactNode }

/** A panel without a record says so, and offers the way to the first one. */
export const NothingHere = ({ icon, children, action }: Props) => (
  <Stack sx={centred}>
    {icon}
    <Typography color="textSecondary">{children}</Typography>
    {action}
  </Stack>
)

const centred = {
  alignItems: 'center',
  gap: 1,
  py: 1,
  textAlign: 'center',
  '& > .MuiSvgIcon-root': { fontSize: 36, color: 'text.disabled' },
}
