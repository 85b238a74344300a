import { type ReactNode, type Ref, useState } from 'react'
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
  const nothing = placeholder === undefined ? [] : [{ value: '', label: placeholder }]
  const { offered, ...opening } = useOffered([...nothing, ...options], field.value)
  return (
    <ResponsiveTextField
      // a new element takes the form's value again, which may have had no option until now
      key={field.value === undefined ? options.map(({ value }) => value).join('\n') : undefined}
      inputRef={ref}
      error={Boolean(error)}
      helperText={error || helperText}
      {...field}
      {...opening}
    >
      {offered.map(({ value, label, disabled }) => (
        <option key={value} value={value} disabled={disabled}>
          {label}
        </option>
      ))}
    </ResponsiveTextField>
  )
}

/** As many options as a phone draws without a pause; a browser that fills in a country finds it. */
const few = 300

/** Of a long choice only what is chosen stands there, until somebody goes to open it. */
function useOffered(options: SelectOption[], chosen: unknown) {
  const [isOpened, setOpened] = useState(false)
  const open = () => setOpened(true)
  const shown = options.filter(({ value }) => String(value) === String(chosen))
  const isHeldBack = !isOpened && options.length > few && shown.length > 0
  return { offered: isHeldBack ? shown : options, onPointerDown: open, onFocus: open }
}
