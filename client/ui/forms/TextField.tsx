import { InputAdornment } from '@mui/material'
import type { Ref } from 'react'
import { type FieldProps, ResponsiveTextField } from './ResponsiveTextField'

type Props = Omit<FieldProps, 'error' | 'ref' | 'children'> & {
  /** What is wrong with what was typed; it takes the place of `helperText`. */
  error?: string
  /** How much was typed, like "9/10": it explains an error, and so stays beside it. */
  counter?: string
  /** Stands at the end of the field: "mm", "clicks". */
  unit?: string
  /** Brings up the keyboard for numbers with a decimal point. */
  decimal?: boolean
  /** Of the input itself, as `form.register` hands it over. */
  ref?: Ref<HTMLInputElement | HTMLTextAreaElement>
}

/** A field of a form: `<TextField label="Name" {...form.register('name')} />`. */
export function TextField({ error, counter, unit, decimal, ref, slotProps, ...field }: Props) {
  const endAdornment = unit && <InputAdornment position="end">{unit}</InputAdornment>
  return (
    <ResponsiveTextField
      inputRef={ref}
      error={Boolean(error)}
      slotProps={{
        ...(unit && { input: { endAdornment } }),
        ...(decimal && { htmlInput: { inputMode: 'decimal', autoComplete: 'off' } }),
        ...(counter && { htmlInput: { maxLength: undefined } }), // it says itself what is too long
        ...slotProps,
      }}
      {...field}
      helperText={error && counter ? `${error} (${counter})` : error || counter || field.helperText}
    />
  )
}
