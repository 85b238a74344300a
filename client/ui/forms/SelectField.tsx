import { type ReactNode, type Ref, useState } from 'react'
import { type FieldProps, ResponsiveTextField } from './ResponsiveTextField'

export type SelectOption = { value: string | number; label: string; disabled?: boolean }

type Props = Omit<FieldProps, 'error' | 'ref' | 'children'> & {
  options: readonly SelectOption[]
  /** The label of an additional, empty option. */
  placeholder?: string
  error?: ReactNode
  ref?: Ref<HTMLSelectElement>
}

/** A select field of a form: `<SelectField label="Track" options={…} {...form.register('trackId')} />`. */
export function SelectField({ options, placeholder, error, helperText, ref, ...field }: Props) {
  const emptyOption = placeholder === undefined ? [] : [{ value: '', label: placeholder }]
  const { offered, ...openEvents } = useLazyOptions([...emptyOption, ...options], field.value)
  return (
    <ResponsiveTextField
      // remounts the select when its options change: react-hook-form sets a value only on mount, and the
      // matching option may be new
      key={field.value === undefined ? options.map(({ value }) => value).join('\n') : undefined}
      inputRef={ref}
      error={Boolean(error)}
      helperText={error || helperText}
      {...field}
      {...openEvents}
    >
      {offered.map(({ value, label, disabled }) => (
        <option key={value} value={value} disabled={disabled}>
          {label}
        </option>
      ))}
    </ResponsiveTextField>
  )
}

/** Phones render this many without a delay. All countries must fit, or browsers can't autofill them. */
const maxInitialOptions = 300

/** Renders only the selected option of a long list, until the field gets the focus or is touched. */
function useLazyOptions(options: SelectOption[], chosen: unknown) {
  const [isOpened, setOpened] = useState(false)
  const open = () => setOpened(true)
  const shown = options.filter(({ value }) => String(value) === String(chosen))
  const isReduced = !isOpened && options.length > maxInitialOptions && shown.length > 0
  return { offered: isReduced ? shown : options, onPointerDown: open, onFocus: open }
}
