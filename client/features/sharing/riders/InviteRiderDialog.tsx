/*
 * Asks for an email address and sends a sharing invitation from the mechanic to that rider. The
 * typed text is the dialog's own state, while the parent owns open and can replace the default
 * texts. Submitting goes through send to the server action; on success a snackbar appears, the
 * field is emptied and the parent is told to close, and on failure the error is shown below the
 * field.
 */
import Send from '@mui/icons-material/Send'
import { Button, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { type FormEvent, useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { sendInvitation } from '@/client/state/sharingActions'
import { useServerAction } from '@/client/state/useServerAction'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'

type Props = {
  open: boolean
  onClose: () => void
  title?: string
  description?: string
  label?: string
  placeholder?: string
}

/** Lets a mechanic invite a rider. The rider then decides what to share. */
export function InviteRiderDialog({ open, onClose, ...texts }: Props) {
  const { t } = useTranslation('dataSharing')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  // Links the submit button to the form, since the button is rendered in the dialog's actions,
  // outside the form element.
  const formId = useId()
  const [typed, setTyped] = useState('')
  const { mutate, isPending, error, reset } = useServerAction(sendInvitation, () => {
    enqueueSnackbar(t('mechanic.invitationSent', 'Invitation sent successfully'), {
      variant: 'success',
    })
    setTyped('')
    onClose()
  })
  // Spaces alone count as no input: they trim to an empty string, which leaves the send button
  // disabled.
  const recipientEmail = typed.trim()

  // Guards dismissal of the dialog itself; the Cancel button calls close directly.
  const leave = useUnsavedChanges(recipientEmail !== '', isPending)

  // Clears the error as well as the text, because both would otherwise reappear on the next
  // opening if the parent keeps the dialog mounted.
  function close() {
    setTyped('')
    reset()
    onClose()
  }
  function send(event: FormEvent) {
    // Stops the browser's own form submission, which would reload the page.
    event.preventDefault()
    // Repeats the button's conditions, so a second submit during a pending request sends nothing.
    if (recipientEmail && !isPending) mutate({ recipientEmail, type: 'MECHANIC_TO_RIDER' })
  }

  return (
    <ResponsiveDialog
      open={open}
      onClose={() => leave(close)}
      title={texts.title ?? t('mechanic.inviteRider', 'Invite Rider')}
      actions={
        <>
          <Button variant="outlined" onClick={close} disabled={isPending}>
            {t('common:button.cancel', 'Cancel')}
          </Button>
          <Button
            type="submit"
            form={formId}
            variant="contained"
            startIcon={<Send />}
            loading={isPending}
            disabled={!recipientEmail}
          >
            {t('mechanic.sendInvitation', 'Send Invitation')}
          </Button>
        </>
      }
    >
      <form id={formId} onSubmit={send} noValidate>
        {texts.description && <Typography sx={{ mb: 2 }}>{texts.description}</Typography>}
        <TextField
          type="email"
          label={texts.label ?? t('mechanic.riderEmail', "Rider's Email")}
          placeholder={texts.placeholder}
          value={typed}
          onChange={({ target }) => setTyped(target.value)}
          disabled={isPending}
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog is for this field alone
          autoFocus
        />
        <ErrorAlert
          error={
            error && textOf(error, t('mechanic.invitationFailed', 'Failed to send invitation'))
          }
          sx={{ mt: 2 }}
        />
      </form>
    </ResponsiveDialog>
  )
}
