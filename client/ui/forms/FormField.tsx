import { Box, type SxProps, type Theme } from '@mui/material'
import type { ReactNode } from 'react'

/** Each width is reduced by the field's share of the gaps, so that equal fields fill a row exactly. */
const widths = {
  full: '100%',
  half: 'calc(50% - 12px)',
  third: 'calc(33.333% - 16px)',
  quarter: 'calc(25% - 18px)',
}

type Props = {
  children: ReactNode
  size?: keyof typeof widths
  /** For short values: two such fields are side by side on phones. */
  isShort?: boolean
  sx?: SxProps<Theme>
}

/** A cell of a `FormRow`. On phones it takes the full width unless it is short. */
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
