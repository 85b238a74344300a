import { InputAdornment } from '@mui/material'
import type { Ref } from 'react'
import { type FieldProps, ResponsiveTextField } from './ResponsiveTextField'

type Props = Omit<FieldProps, 'error' | 'ref' | 'children'> & {
  /** Replaces `helperText`. */
  error?: string
  /** The number of characters, like "9/10". Also shown next to an error, which it explains. */
  counter?: string
  /** Shown at the end of the field: "mm", "clicks". */
  unit?: string
  /** Opens the decimal keyboard on phones. */
  decimal?: boolean
  /** The ref of the input element, as `form.register` passes it. */
  ref?: Ref<HTMLInputElement | HTMLTextAreaElement>
}

/** A text field of a form: `<TextField label="Name" {...form.register('name')} />`. */
export function TextField({ error, counter, unit, decimal, ref, slotProps, ...field }: Props) {
  const endAdornment = unit && <InputAdornment position="end">{unit}</InputAdornment>
  return (
    <ResponsiveTextField
      inputRef={ref}
      error={Boolean(error)}
      slotProps={{
        ...(unit && { input: { endAdornment } }),
        ...(decimal && { htmlInput: { inputMode: 'decimal', autoComplete: 'off' } }),
        ...(counter && { htmlInput: { maxLength: undefined } }), // longer text is allowed here: the form shows an error instead
        ...slotProps,
      }}
      {...field}
      helperText={error && counter ? `${error} (${counter})` : error || counter || field.helperText}
    />
  )
}
