import { TextField, type TextFieldProps } from '@mui/material'
import { getInputProps } from './getInputProps'
import { phone, useIsPhone } from './screenClass'

/** A text field as wide as its cell and, on phones, high enough for gloves. */
export function ResponsiveTextField({ size, slotProps, sx, ...field }: TextFieldProps) {
  const isPhone = useIsPhone()
  const kit = getInputProps(isPhone)
  return (
    <TextField
      fullWidth
      size={isPhone ? kit.size : (size ?? kit.size)}
      slotProps={{ ...kit.slotProps, ...slotProps }}
      sx={[height, ...(Array.isArray(sx) ? sx : [sx])]}
      {...field}
    />
  )
}

const height = { '& .MuiInputBase-root': { [phone]: { minHeight: 56 } } }
