/*
 * Leads through the deletion of an account in one dialog, where `isWarned` selects the warning or
 * the form. The state of the request is held here and handed to the form, because the dialog needs
 * it as well: while a request is running, Escape and a click beside the dialog do not close it.
 * Once the dialog has disappeared, both steps are reset for the next opening.
 */
import WarningAmber from '@mui/icons-material/WarningAmber'
import { Alert, Button, Dialog, DialogActions, DialogContent, DialogTitle } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { useRequest } from '../form/useRequest'
import { DeletionForm } from './DeletionForm'

/**
 * The parent owns `open` and must set it to false in `onClose`; the reset waits for the closing
 * transition that follows.
 */
type Props = { open: boolean; onClose: () => void }

/** Two steps: first a warning, then the password or a confirmation text. */
export function DeleteAccountDialog({ open, onClose }: Props) {
  const { t } = useTranslation('settings')
  const isPhone = useIsPhone()
  // Set by the button of the warning and cleared only by `startAnew`, so there is no way back to
  // the warning within one opening.
  const [isWarned, setWarned] = useState(false)
  const request = useRequest()

  // Runs when the closing transition has ended. Done in `onClose`, the warning would flash up
  // while the dialog fades out. Leaving the second step also unmounts the form, which drops the
  // typed password and confirmation.
  function startAnew() {
    setWarned(false)
    request.setError('')
  }

  return (
    <Dialog
      open={open}
      onClose={request.isBusy ? undefined : onClose}
      fullWidth
      maxWidth="sm"
      fullScreen={isPhone}
      aria-labelledby="delete-account-title"
      slotProps={{ paper: { sx: frame }, transition: { onExited: startAnew } }}
    >
      <DialogTitle id="delete-account-title" sx={titleBar}>
        <WarningAmber />
        {t('deleteAccount.title', 'Delete Account')}
      </DialogTitle>
      {isWarned ? (
        <DeletionForm request={request} onCancel={onClose} />
      ) : (
        <Warning onCancel={onClose} onProceed={() => setWarned(true)} />
      )}
    </Dialog>
  )
}

const frame = { border: 2, borderColor: 'error.main' }
const titleBar = {
  display: 'flex',
  alignItems: 'center',
  gap: 1,
  py: 1.5,
  mb: 2,
  color: '#ff6b7d',
  bgcolor: 'var(--navy-950)',
}

/**
 * The first step sends nothing: it either closes the dialog or moves on to the form.
 */
function Warning({ onCancel, onProceed }: { onCancel: () => void; onProceed: () => void }) {
  const { t } = useTranslation('settings')
  return (
    <>
      <DialogContent>
        <Alert severity="error">
          <strong>{t('deleteAccount.warningTitle', 'This action cannot be undone!')}</strong>
          <br />
          {t('deleteAccount.warningMessage', 'Deleting your account will permanently remove:')}
        </Alert>
        <ul>
          <li>{t('deleteAccount.item1', 'All your motorcycles and their configurations')}</li>
          <li>{t('deleteAccount.item2', 'All sessions, lap times, and analytics data')}</li>
          <li>{t('deleteAccount.item3', 'All setups, tires, and spare parts records')}</li>
          <li>{t('deleteAccount.item4', 'All documents and attachments')}</li>
          <li>{t('deleteAccount.item6', 'All team memberships and shared data')}</li>
        </ul>
        <Alert severity="warning">
          {t(
            'deleteAccount.noRecovery',
            'Once deleted, your data cannot be recovered. Please make sure you have exported any data you want to keep.',
          )}
        </Alert>
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" onClick={onCancel}>
          {t('deleteAccount.cancel', 'Cancel')}
        </Button>
        <Button variant="contained" color="error" onClick={onProceed}>
          {t('deleteAccount.proceed', 'I understand, proceed')}
        </Button>
      </DialogActions>
    </>
  )
}
