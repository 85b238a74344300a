import { Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'

type Props = { icon: ReactNode; children: ReactNode; action?: ReactNode }

/** Empty state of a panel, with a link to add the first record. */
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
