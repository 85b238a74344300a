import { FormControl, type FormControlProps } from '@mui/material'
import { phone } from '../theme/breakpoints'

/** A `FormControl` of full width, for a label and a select. */
export const ResponsiveSelect = ({ sx, ...control }: FormControlProps) => (
  <FormControl fullWidth sx={[tall, ...(Array.isArray(sx) ? sx : [sx])]} {...control} />
)

const tall = {
  '& .MuiSelect-select': { display: 'flex', alignItems: 'center' },
  [phone]: { '& .MuiInputBase-root': { minHeight: 56 } },
}
