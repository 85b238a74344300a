import { Button, Stack } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsaved } from '@/client/ui/forms/unsaved'
import { longestDescription } from '@/contract/lengths'

type Props = {
  open: boolean
  onClose: () => void
  title: string
  /** Whom it is about, and what happens. */
  about?: ReactNode
  /** Whatever else must be agreed to. */
  children?: ReactNode
  label: string
  placeholder?: string
  tooShort: string
  confirmText: string
  /** Leaves everything as it is. */
  keepText: string
  isReady?: boolean
  isSending: boolean
  /** Tells whether it was done. */
  onConfirm: (reason: string) => Promise<boolean>
}

const shortest = 10

/** Something that others will want to know the reason of. What was typed stays when it is put off. */
export function ReasonDialog({ open, onClose, children, isReady = true, ...props }: Props) {
  const [text, setText] = useState('')
  const reason = text.trim()
  const isShort = reason.length < shortest
  useUnsaved(reason !== '', props.isSending)
  async function confirm() {
    if (await props.onConfirm(reason)) setText('') // the next one has a reason of its own
  }
  return (
    <ResponsiveDialog
      open={open}
      onClose={() => !props.isSending && onClose()}
      title={props.title}
      actions={
        <>
          <Button variant="outlined" onClick={onClose} disabled={props.isSending}>
            {props.keepText}
          </Button>
          <Button
            variant="contained"
            color="error"
            disabled={isShort || !isReady}
            loading={props.isSending}
            onClick={() => void confirm()}
          >
            {props.confirmText}
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 2 }}>
        {props.about}
        <TextField
          label={props.label}
          placeholder={props.placeholder}
          required
          multiline
          rows={4}
          slotProps={{ htmlInput: { maxLength: longestDescription } }}
          value={text}
          onChange={({ target }) => setText(target.value)}
          disabled={props.isSending}
          error={reason && isShort ? props.tooShort : undefined}
          counter={`${reason.length}/${shortest} minimum`}
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
          autoFocus
        />
        {children}
      </Stack>
    </ResponsiveDialog>
  )
}
