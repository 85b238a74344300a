import { Box, type SxProps, type Theme } from '@mui/material'
import type { ReactNode } from 'react'

/** Each gives up its part of the gaps, so that a row of equal fields is exactly full. */
const widths = {
  full: '100%',
  half: 'calc(50% - 12px)',
  third: 'calc(33.333% - 16px)',
  quarter: 'calc(25% - 18px)',
}

type Props = {
  children: ReactNode
  size?: keyof typeof widths
  /** A short figure: two of them share a row on phones too. */
  isShort?: boolean
  sx?: SxProps<Theme>
}

/** One cell of a `FormRow`; on phones, the whole row unless it is short. */
export const FormField = ({ children, size = 'full', isShort, sx }: Props) => (
  <Box
    sx={[
      { width: { xs: isShort ? 'calc(50% - 8px)' : '100%', sm: widths[size] } },
      filled,
      ...(Array.isArray(sx) ? sx : [sx]),
    ]}
  >
    {children}
  </Box>
)

const filled = { '& .MuiTextField-root, & .MuiFormControl-root': { width: '100%' } }
