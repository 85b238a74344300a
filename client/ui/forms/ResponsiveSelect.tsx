import { FormControl, type FormControlProps } from '@mui/material'
import { phone } from '../look/screenClass'

/** Holds a label and a select, and fills its cell. */
export const ResponsiveSelect = ({ sx, ...control }: FormControlProps) => (
  <FormControl fullWidth sx={[tall, ...(Array.isArray(sx) ? sx : [sx])]} {...control} />
)

const tall = {
  '& .MuiSelect-select': { display: 'flex', alignItems: 'center' },
  [phone]: { '& .MuiInputBase-root': { minHeight: 56 } },
}
