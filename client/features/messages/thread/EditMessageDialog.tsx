/*
 * Lets one change the text of a message in a dialog. The text is held locally until Save sends it;
 * the stored message then goes to `onSaved`, and after that the dialog closes through `onClose`.
 * If something fails on the way, the dialog stays open with the typed text and shows the error. It
 * has no `open` prop: the parent opens it by mounting it.
 */
import { Button, Dialog, DialogActions, DialogContent, DialogTitle } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { longestMessage, type Message } from '@/contract/messages'
import { messageService } from '../messageService'

type Props = {
  message: Message
  onSaved: (message: Message) => Promise<unknown>
  onClose: () => void
}

export function EditMessageDialog({ message, onSaved, onClose }: Props) {
  const { t } = useTranslation('messaging')
  const textOf = useFailureText()
  const [content, setContent] = useState(message.content)
  const { mutate, isPending, error } = useMutation({
    mutationFn: messageService.edit,
    // React Query awaits this callback, so the mutation stays pending, and the buttons blocked,
    // until `onSaved` is done. If `onSaved` rejects, `onClose` is not reached and the rejection
    // shows up as `error`.
    onSuccess: async (stored) => {
      await onSaved(stored)
      onClose()
    },
  })
  // Trimming serves just the blank check. For "Hi", the text "Hi " counts as changed, while spaces
  // alone do not.
  const isChanged = content.trim() !== '' && content !== message.content
  // Closing by Escape or the backdrop runs through `leave`; Cancel and a finished save call
  // `onClose` directly.
  const leave = useUnsavedChanges(isChanged, isPending)
  // An unchanged text closes the dialog without a request.
  const save = () => (isChanged ? mutate({ id: message.id, content }) : onClose())
  return (
    <Dialog open onClose={() => leave(onClose)} fullWidth maxWidth="sm">
      <DialogTitle>{t('edit', 'Edit')}</DialogTitle>
      <DialogContent>
        <TextField
          multiline
          rows={4}
          fullWidth
          value={content}
          onChange={(event) => setContent(event.target.value)}
          slotProps={{ htmlInput: { 'aria-label': t('edit', 'Edit'), maxLength: longestMessage } }}
          sx={{ mt: 1 }}
        />
        <ErrorAlert
          error={error && textOf(error, t('errors.failedToEdit', 'Failed to edit message'))}
          sx={{ mt: 2 }}
        />
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" onClick={onClose} disabled={isPending}>
          {t('cancel', 'Cancel')}
        </Button>
        <Button variant="contained" onClick={save} loading={isPending}>
          {t('save', 'Save')}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
