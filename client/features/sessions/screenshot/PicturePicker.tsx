/*
 * Turns an image file into a data URL and hands it to the parent, which owns the picture and
 * passes it back for the preview. The button opens the hidden file input or takes a dropped file.
 * Both routes end in `read`, which answers later, once the `FileReader` has loaded the file.
 */
import ImageIcon from '@mui/icons-material/ImageOutlined'
import { ButtonBase, Typography } from '@mui/material'
import { type ChangeEvent, type DragEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'

type Props = {
  /** A data URL; empty if there is no image. */
  picture: string
  onChange: (picture: string) => void
}

/** Selects an image by drag and drop, file dialog or, on phones, camera. */
export function PicturePicker({ picture, onChange }: Props) {
  const { t } = useTranslation('sessions')
  const picker = useRef<HTMLInputElement>(null)
  const label = t('screenshot.dropzone', 'Drop a timing screenshot here')

  // Without a file nothing happens, so an empty selection keeps the current picture. `onChange`
  // runs on load only; a failed read changes nothing.
  function read(file?: File) {
    if (!file) return
    const reader = new FileReader()
    reader.onload = () => onChange(reader.result as string) // `readAsDataURL` gives a string
    reader.readAsDataURL(file)
  }
  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    read(target.files?.[0])
    target.value = '' // otherwise choosing the same image again fires no event
  }
  // Without `preventDefault` the browser would handle the dropped file itself, for example by
  // opening it. The type is checked here because `accept` belongs to the file input and has no
  // effect on drops onto the button.
  function drop(event: DragEvent) {
    event.preventDefault()
    // Takes the first of several files; dropped text gives undefined.
    const [file] = event.dataTransfer.files
    if (file?.type.startsWith('image/')) read(file)
  }

  return (
    <>
      <input
        ref={picker}
        type="file"
        accept="image/*"
        hidden
        aria-label={label}
        onChange={choose}
      />
      <ButtonBase
        onClick={() => picker.current?.click()}
        onDragOver={(event) => event.preventDefault()}
        onDrop={drop}
        sx={{ ...area, borderColor: picture ? 'success.main' : 'var(--edge)' }}
      >
        {picture ? (
          <img src={picture} alt="Preview" style={{ maxWidth: '100%', maxHeight: 280 }} />
        ) : (
          <>
            <ImageIcon sx={{ fontSize: 48, color: 'text.disabled' }} />
            <Typography sx={{ fontWeight: 500 }}>{label}</Typography>
            <Typography color="textSecondary">
              {t('screenshot.dropzoneHint', 'or click to browse')}
            </Typography>
          </>
        )}
      </ButtonBase>
    </>
  )
}

const area = {
  display: 'flex',
  flexDirection: 'column',
  gap: 0.5,
  width: '100%',
  minHeight: 180,
  p: 2,
  border: '2px dashed',
  borderRadius: 2,
}
