import { type ComponentProps, useState } from 'react'
import { TextField } from '@/client/ui/forms/TextField'

type Props = Omit<ComponentProps<typeof TextField>, 'value' | 'onChange' | 'error'> & {
  value: number
  toText?: (value: number) => string
  /** What a text stands for; nothing when it cannot be read. */
  read: (text: string) => number | undefined
  onChange: (value: number) => void
  /** Said of a text that cannot be read. The last value holds meanwhile. */
  invalid?: string
}

/** A figure that counts from the first digit typed. Left, the field shows what it was taken for. */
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
