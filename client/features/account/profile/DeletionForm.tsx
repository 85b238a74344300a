/*
 * Asks for the last confirmation and sends the deletion. The button is enabled once the phrase
 * matches and, for users who have a password, one is entered. It then passes `remove` to `run`,
 * which shows a returned text as the error. The inputs stand in no form element, so the Enter key
 * does not send anything.
 */
import { Button, DialogActions, DialogContent, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { authService } from '@/client/api/authService'
import { useAppSelector } from '@/client/state/store'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { TextField } from '@/client/ui/forms/TextField'
import { BusyButton } from '../form/BusyButton'
import { focusOnMount } from '../form/focusOnMount'
import type { useRequest } from '../form/useRequest'

/**
 * Compared with the typed text in every language, so a translated label has to quote exactly these
 * words.
 */
const phrase = 'DELETE MY ACCOUNT'

/**
 * The request belongs to the surrounding dialog, which uses the same busy state to stay open.
 */
type Props = { request: ReturnType<typeof useRequest>; onCancel: () => void }

export function DeletionForm({ request: { isBusy, error, run }, onCancel }: Props) {
  const { t } = useTranslation('settings')
  const navigate = useNavigate()
  const user = useAppSelector(selectUser)
  const [password, setPassword] = useState('')
  // Kept in uppercase while typing, so "delete my account" matches the phrase too. Spaces are not
  // trimmed: one at the end counts as a mismatch.
  const [confirmation, setConfirmation] = useState('')
  const needsPassword = !!user && !user.googleId // users who sign in with Google have no password
  // Serves both kinds of failure: a refusal without a message, and an error thrown by the request.
  const failed = t('deleteAccount.error', 'Failed to delete account')

  async function remove() {
    // `password` is still '' when its field is not shown.
    const { success, message } = await authService.deleteAccount(password, confirmation)
    // Returning here keeps the user on the form with the inputs as they are, ready for another
    // try.
    if (!success) return message || failed
    // Replaces the history entry, so the Back button does not lead to the screen of the deleted
    // account. `run` waits for the navigation, so the form stays busy until then.
    await navigate('/', { replace: true })
  }

  return (
    <>
      <DialogContent>
        <Stack sx={{ gap: 2 }}>
          <Typography>
            {t(
              'deleteAccount.confirmInstructions',
              'To confirm account deletion, please complete the following:',
            )}
          </Typography>
          {needsPassword && (
            <TextField
              label={t('deleteAccount.passwordLabel', 'Enter your password')}
              type="password"
              autoComplete="current-password"
              ref={focusOnMount}
              value={password}
              onChange={({ target }) => setPassword(target.value)}
            />
          )}
          <TextField
            label={t('deleteAccount.typeToConfirm', 'Type "DELETE MY ACCOUNT" to confirm:')}
            placeholder={phrase}
            autoComplete="off"
            value={confirmation}
            onChange={({ target }) => setConfirmation(target.value.toUpperCase())}
            error={
              confirmation && confirmation !== phrase
                ? t('deleteAccount.confirmationMismatch', 'Text does not match')
                : undefined
            }
          />
          <ErrorAlert error={error} />
        </Stack>
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" disabled={isBusy} onClick={onCancel}>
          {t('deleteAccount.cancel', 'Cancel')}
        </Button>
        <BusyButton
          type="button"
          color="error"
          isBusy={isBusy}
          busyText={t('deleteAccount.deleting', 'Deleting...')}
          disabled={confirmation !== phrase || (needsPassword && !password)}
          onClick={() => void run(remove, failed)}
        >
          {t('deleteAccount.confirmDelete', 'Permanently Delete Account')}
        </BusyButton>
      </DialogActions>
    </>
  )
}
