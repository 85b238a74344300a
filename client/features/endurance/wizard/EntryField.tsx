import { type ComponentProps, useState } from 'react'
import { TextField } from '@/client/ui/forms/TextField'

type Props = Omit<ComponentProps<typeof TextField>, 'value' | 'onChange' | 'error'> & {
  value: number
  toText?: (value: number) => string
  /** Parses the text; undefined if it is invalid. */
  read: (text: string) => number | undefined
  onChange: (value: number) => void
  /** The error for invalid text. The last valid value stays in use meanwhile. */
  invalid?: string
}

/**
 * A number field that updates its value on every key press. On blur, the text is replaced by the
 * formatted value.
 */
export function EntryField({ value, toText = String, read, onChange, invalid, ...field }: Props) {
  const [typed, setTyped] = useState<string>()
  const isRead = !typed?.trim() || read(typed) !== undefined
  function take(text: string) {
    setTyped(text)
    const next = read(text)
    if (next !== undefined) onChange(next)
  }
  return (
    <TextField
      {...field}
      value={typed ?? toText(value)}
      onChange={({ target }) => take(target.value)}
      onBlur={() => isRead && setTyped(undefined)}
      error={isRead ? undefined : invalid}
    />
  )
}
