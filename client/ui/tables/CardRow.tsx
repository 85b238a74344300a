import { Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'

type Props = { label: ReactNode; value: ReactNode; icon?: ReactNode }

/** A label and its value, as a row in a card. */
export const CardRow = ({ label, value, icon }: Props) => (
  <Stack direction="row" sx={row}>
    <Typography component="div" color="textSecondary" sx={{ display: 'flex', gap: 1 }}>
      {icon}
      {label}
    </Typography>
    <Typography component="div" className="num" sx={valueStyle}>
      {value}
    </Typography>
  </Stack>
)

/** Long words are broken, so that they do not overflow the card. */
const valueStyle = {
  fontWeight: 500,
  textAlign: 'right',
  maxWidth: 'calc(100% - 96px)',
  overflowWrap: 'break-word',
} as const
const row = {
  justifyContent: 'space-between',
  gap: 2,
  py: '9px',
  borderBottom: 1,
  borderColor: 'divider',
  '&:last-child': { borderBottom: 0 },
}
