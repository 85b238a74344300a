import { Box, type SxProps, type Theme } from '@mui/material'
import type { ReactNode } from 'react'

/** Each gives up its part of the gaps, so that a row of equal fields is exactly full. */
const widths = {
  full: '100%',
  half: 'calc(50% - 12px)',
  third: 'calc(33.333% - 16px)',
  quarter: 'calc(25% - 18px)',
}

type Props = { children: ReactNode; size?: keyof typeof widths; sx?: SxProps<Theme> }

/** One cell of a `FormRow`; on phones, the whole row. */
export const FormField = ({ children, size = 'full', sx }: Props) => (
  <Box
    sx={[{ width: { xs: '100%', sm: widths[size] } }, filled, ...(Array.isArray(sx) ? sx : [sx])]}
  >
    {children}
  </Box>
)

const filled = { '& .MuiTextField-root, & .MuiFormControl-root': { width: '100%' } }
