import { Button, type ButtonProps } from '@mui/material'
import { type ChangeEvent, useRef } from 'react'

type Props = Omit<ButtonProps, 'onClick'> & {
  accept: string
  /** Accessible name of the file input. */
  name: string
  onFile: (file: File) => void
}

/** A button that opens a file dialog. */
export function FileButton({ accept, name, onFile, ...button }: Props) {
  const picker = useRef<HTMLInputElement>(null)
  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    const [file] = target.files ?? []
    if (file) onFile(file)
    target.value = '' // otherwise choosing the same file again fires no event
  }
  return (
    <>
      <input ref={picker} type="file" hidden accept={accept} aria-label={name} onChange={choose} />
      <Button {...button} onClick={() => picker.current?.click()} />
    </>
  )
}
