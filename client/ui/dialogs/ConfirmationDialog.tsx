import {
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogContentText,
  DialogTitle,
} from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '../loading/ErrorAlert'

type Props = {
  open: boolean
  onClose: () => void
  onConfirm: () => void
  title: ReactNode
  message: ReactNode
  confirmText?: string
  cancelText?: string
  isLoading?: boolean
  /** For actions that can't be undone: the button is red, and Cancel has the focus. */
  isDestructive?: boolean
  /** The error of a failed attempt. */
  error?: string | null
}

/** Asks before an action. The screen closes the dialog when the action has succeeded. */
export function ConfirmationDialog({
  open,
  onClose,
  onConfirm,
  isLoading = false,
  isDestructive = false,
  error,
  ...texts
}: Props) {
  const { t } = useTranslation('common')
  const { title, message, confirmText, cancelText } = texts
  const confirm = confirmText ?? t('button.confirm', 'Confirm')

  return (
    <Dialog
      open={open}
      onClose={isLoading ? undefined : onClose}
      maxWidth="xs"
      fullWidth
      aria-labelledby="confirmation-dialog-title"
      aria-describedby="confirmation-dialog-description"
    >
      <DialogTitle id="confirmation-dialog-title">{title}</DialogTitle>
      <DialogContent>
        <DialogContentText id="confirmation-dialog-description" component="div">
          {message}
        </DialogContentText>
        <ErrorAlert error={error} sx={{ mt: 2 }} />
      </DialogContent>
      <DialogActions>
        {/* eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog has just opened */}
        <Button variant="outlined" onClick={onClose} disabled={isLoading} autoFocus={isDestructive}>
          {cancelText ?? t('button.cancel', 'Cancel')}
        </Button>
        <Button
          variant="contained"
          color={isDestructive ? 'error' : 'primary'}
          onClick={onConfirm}
          loading={isLoading}
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog has just opened
          autoFocus={!isDestructive}
        >
          {confirm}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
