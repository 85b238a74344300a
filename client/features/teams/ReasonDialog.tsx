import { Button, Stack } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { longestDescription } from '@/contract/lengths'

type Props = {
  open: boolean
  onClose: () => void
  title: string
  /** Describes what will happen, and to whom. */
  about?: ReactNode
  /** Further inputs, like a confirmation checkbox. */
  children?: ReactNode
  label: string
  placeholder?: string
  tooShort: string
  confirmText: string
  /** Label of the button that cancels. */
  keepText: string
  isReady?: boolean
  isSending: boolean
  /** Resolves to whether the action succeeded. */
  onConfirm: (reason: string) => Promise<boolean>
}

const shortest = 10

/** A confirmation dialog that asks for a reason. The text is kept when the dialog is cancelled. */
export function ReasonDialog({ open, onClose, children, isReady = true, ...props }: Props) {
  const [text, setText] = useState('')
  const reason = text.trim()
  const isShort = reason.length < shortest
  useUnsavedChanges(reason !== '', props.isSending)
  async function confirm() {
    if (await props.onConfirm(reason)) setText('') // the next action needs its own reason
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
