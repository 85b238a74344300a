/*
 * Shows a modal question with one button to cancel and one to confirm, controlled entirely by its
 * props. Both buttons only call back, so `open` has to be changed by the parent. While `isLoading`
 * is set, the dialog can be neither confirmed again nor dismissed.
 */
import {
  Button,
  CircularProgress,
  Dialog,
  DialogActions,
  DialogContent,
  DialogContentText,
  DialogTitle,
} from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

type Props = {
  open: boolean
  onClose: () => void
  onConfirm: () => void
  title: ReactNode
  message: ReactNode
  confirmText?: string
  cancelText?: string
  isLoading?: boolean
}

/** Asks before something is done. The screen closes it, once it is done. */
export function ConfirmationDialog({
  open,
  onClose,
  onConfirm,
  isLoading = false,
  ...texts
}: Props) {
  const { t } = useTranslation('common')
  const { title, message, confirmText, cancelText } = texts
  // Needed twice: as the button's text and, while loading, as the accessible name of the spinner
  // that replaces it.
  const confirm = confirmText ?? t('button.confirm', 'Confirm')

  // Without `onClose`, Escape and a click on the backdrop do nothing during loading. The message
  // is rendered in a `div` because it may contain block elements, which a paragraph must not.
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
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" onClick={onClose} disabled={isLoading}>
          {cancelText ?? t('button.cancel', 'Cancel')}
        </Button>
        {/* eslint-disable-next-line jsx-a11y/no-autofocus -- the question has just been asked */}
        <Button variant="contained" onClick={onConfirm} disabled={isLoading} autoFocus>
          {isLoading ? <CircularProgress size={24} aria-label={confirm} /> : confirm}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
