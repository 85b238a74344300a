import { Button, type ButtonProps } from '@mui/material'
import { type ChangeEvent, useRef } from 'react'

type Props = Omit<ButtonProps, 'onClick'> & {
  accept: string
  /** What the picker is called when it is read aloud. */
  name: string
  onFile: (file: File) => void
}

/** A button that asks for a file of the device. */
export function FileButton({ accept, name, onFile, ...button }: Props) {
  const picker = useRef<HTMLInputElement>(null)
  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    const [file] = target.files ?? []
    if (file) onFile(file)
    target.value = '' // the same file can be chosen again
  }
  return (
    <>
      <input ref={picker} type="file" hidden accept={accept} aria-label={name} onChange={choose} />
      <Button {...button} onClick={() => picker.current?.click()} />
    </>
  )
}
