/*
 * Shows a dialog with one email field and reports what the user does with it. It keeps no state:
 * the parent holds the address, decides when the dialog exists and does the sending.
 */
import { Button, Dialog, DialogActions, DialogContent, DialogTitle } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import { focusOnMount } from '../form/focusOnMount'

type Props = {
  /**
   * The text typed so far. Because the parent keeps it, it outlives the dialog and is still there
   * when the dialog opens again.
   */
  address: string
  onChange: (address: string) => void
  onClose: () => void
  /**
   * Takes no address, since the parent already has it from `onChange`. The parent also has to
   * close the dialog.
   */
  onSend: () => void
}

/** Asks for the address to send a verification email to. */
export default function AddressDialog({ address, onChange, onClose, onSend }: Props) {
  const { t } = useTranslation('auth')
  // `open` is constant: the dialog is visible as long as it is rendered, and closing it means that
  // the parent stops rendering it. The send button is disabled while the address is empty, but the
  // format is not checked here.
  return (
    <Dialog open onClose={onClose} fullWidth maxWidth="xs">
      <DialogTitle>{t('resendVerification.title', 'Resend Verification Email')}</DialogTitle>
      <DialogContent>
        <TextField
          label={t('resendVerification.emailLabel', 'Email Address')}
          helperText={t(
            'resendVerification.message',
            "Haven't received your verification email? Enter your email address below and we'll send you a new one.",
          )}
          type="email"
          autoComplete="email"
          ref={focusOnMount}
          value={address}
          onChange={({ target }) => onChange(target.value)}
        />
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" onClick={onClose}>
          {t('common:button.cancel', 'Cancel')}
        </Button>
        <Button variant="contained" disabled={!address} onClick={onSend}>
          {t('resendVerification.button', 'Resend Verification Email')}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
