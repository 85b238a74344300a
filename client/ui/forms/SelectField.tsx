import type { ReactNode, Ref } from 'react'
import { type FieldProps, ResponsiveTextField } from './ResponsiveTextField'

export type SelectOption = { value: string | number; label: string; disabled?: boolean }

type Props = Omit<FieldProps, 'error' | 'ref' | 'children'> & {
  options: readonly SelectOption[]
  /** The words for "nothing chosen", as an option of its own. */
  placeholder?: string
  error?: ReactNode
  ref?: Ref<HTMLSelectElement>
}

/** A choice in a form: `<SelectField label="Track" options={…} {...form.register('trackId')} />`. */
export function SelectField({ options, placeholder, error, helperText, ref, ...field }: Props) {
  return (
    <ResponsiveTextField
      // a new element takes the form's value again, which may have had no option until now
      key={options.map(({ value }) => value).join('\n')}
      inputRef={ref}
      error={Boolean(error)}
      helperText={error || helperText}
      {...field}
    >
      {placeholder !== undefined && <option value="">{placeholder}</option>}
      {options.map(({ value, label, disabled }) => (
        <option key={value} value={value} disabled={disabled}>
          {label}
        </option>
      ))}
    </ResponsiveTextField>
  )
}
