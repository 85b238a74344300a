/*
 * Completes a sign-in that needs a second factor. `isRecovering` selects the field, the check and
 * the service call together, and both calls use the `userId` obtained in the password step.
 * `submit` passes `verify` to `run`; `verify` returns a text when the code is refused and stays
 * pending after a success.
 */
import { Button, Link, Stack, Typography } from '@mui/material'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { authService } from '@/client/api/authService'
import { touchScreen } from '@/client/ui/theme/breakpoints'
import { TextField } from '@/client/ui/forms/TextField'
import { focusOnMount } from '../form/focusOnMount'
import { FormError } from '../form/FormError'
import { useRequest } from '../form/useRequest'

type Props = { userId: string; onCancel: () => void }

/** Asks for the second factor: a code from the authenticator app, or a recovery code. */
export function MfaVerificationForm({ userId, onCancel }: Props) {
  const { t } = useTranslation('auth')
  const [isRecovering, setRecovering] = useState(false)
  // Kept as a string, so that leading zeros count: `012345` has its six characters.
  const [token, setToken] = useState('')
  // Separate from `token`, so that switching the mode and back keeps what was typed in either
  // field.
  const [recoveryCode, setRecoveryCode] = useState('')
  const { isBusy, error, setError, run } = useRequest()
  // Serves twice: for a refusal that has no message, and as the text given to `run`.
  const failed = t(
    'mfa.verificationFailed',
    'Verification failed. Please check the code and try again.',
  )

  async function verify() {
    // Repeats the condition that disables the button, so that no request is made with an empty
    // code however the form is submitted.
    if (isRecovering && !recoveryCode)
      return t('mfa.recoveryCodeRequired', 'Recovery code is required.')
    // Counts characters only: `12345` stops here, while six characters go to the server, which
    // decides.
    if (!isRecovering && token.length !== 6)
      return t('mfa.tokenInvalid', 'Enter a valid 6-digit code.')
    // Both calls answer with `success` and `message`, so the handling below is shared. A rejected
    // request is not caught here and passes to `run`.
    const { success, message } = isRecovering
      ? await authService.verifyRecoveryCodeLogin({ userId, recoveryCode })
      : await authService.verifyMfaLogin({ userId, token })
    if (!success) return message || failed
    return new Promise<never>(() => {}) // never resolves, so that the button stays disabled until the page has reloaded
  }

  function submit(event: FormEvent) {
    event.preventDefault()
    void run(verify, failed)
  }

  // The error belongs to the code of the mode being left, so it is cleared together with the
  // switch.
  function changeMode() {
    setRecovering(!isRecovering)
    setError('')
  }

  // The two fields have different keys, so React replaces one with the other instead of reusing
  // it. Without that, `focusOnMount` would not run again and the new field would not get the
  // focus.
  return (
    <Stack component="form" noValidate onSubmit={submit} sx={{ gap: 2 }}>
      <Typography variant="h5" component="h2">
        {t('mfa.title', 'Two-Factor Authentication')}
      </Typography>
      <FormError error={error} />
      <Typography color="text.secondary">
        {isRecovering
          ? t('mfa.enterRecoveryCode', 'Enter one of your recovery codes.')
          : t('mfa.enterToken', 'Enter the 6-digit code from your authenticator app.')}
      </Typography>
      {isRecovering ? (
        <TextField
          key="recovery"
          label={t('mfa.recoveryCodeLabel', 'Recovery Code')}
          autoComplete="off"
          ref={focusOnMount}
          disabled={isBusy}
          value={recoveryCode}
          onChange={({ target }) => setRecoveryCode(target.value)}
        />
      ) : (
        <TextField
          key="authenticator"
          label={t('mfa.tokenLabel', 'Authentication Code')}
          autoComplete="one-time-code"
          ref={focusOnMount}
          disabled={isBusy}
          value={token}
          onChange={({ target }) => setToken(target.value)}
          slotProps={{ htmlInput: { inputMode: 'numeric', maxLength: 6 } }}
        />
      )}
      <Button
        type="submit"
        variant="contained"
        size="large"
        loading={isBusy}
        disabled={isRecovering ? !recoveryCode : token.length !== 6}
      >
        {t('mfa.verifyButton', 'Verify')}
      </Button>
      <Link
        component="button"
        type="button"
        disabled={isBusy}
        onClick={changeMode}
        sx={{ [touchScreen]: { minHeight: 48 } }}
      >
        {isRecovering
          ? t('mfa.useAuthenticatorLink', 'Use your authenticator app instead')
          : t('mfa.useRecoveryCodeLink', 'Use a recovery code instead')}
      </Link>
      <Button disabled={isBusy} onClick={onCancel}>
        {t('common:cancel', 'Cancel')}
      </Button>
    </Stack>
  )
}
