/*
 * Signs in with email and password and acts on the reply: on to the second factor, on to a page,
 * or back to the form with an error text. `submit` starts `signIn` through `run`; `signIn` returns
 * a text when the attempt failed, and `textOf` turns a rejected request into such a text. A
 * message that asks for verification also sets `isUnverified`, which adds a resend button to the
 * error.
 */
import { Alert, Button, Stack, Typography } from '@mui/material'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useSearchParams } from 'react-router'
import { authService } from '@/client/api/authService'
import { ForeignAnswer } from '@/client/api/send'
import { serverMessage } from '@/client/ui/loading/failureText'
import { takeStoredFormAddress } from '@/client/ui/forms/storedForm'
import { TextField } from '@/client/ui/forms/TextField'
import { CardLink } from '../card/CardLink'
import { focusOnMount } from '../form/focusOnMount'
import { useRequest } from '../form/useRequest'
import { useInvited } from './useInvited'
import { ResendVerificationButton } from '../verification/ResendVerificationButton'

/** Called when the account has two-factor authentication. */
type Props = { onMfaRequired: (userId: string) => void }

/** Recognises the server's request to verify the email address, in all languages. */
const asksToVerify = (message = '') => /e-?mail/i.test(message) && /verif|weryf/i.test(message)

export function LoginForm({ onMfaRequired }: Props) {
  const { t } = useTranslation('auth')
  const navigate = useNavigate()
  const [query] = useSearchParams()
  const invited = useInvited()
  // The invited address is only the initial value, so the user can replace it. It also decides
  // which field gets the focus: the password if the address is known, otherwise the email.
  const [email, setEmail] = useState(invited.email)
  const [password, setPassword] = useState('')
  const [isUnverified, setUnverified] = useState(false)
  const [sent, setSent] = useState('')
  const { isBusy, error, setError, run } = useRequest()
  const failed = t('login.failed', 'Login failed. Please try again later.')

  async function signIn() {
    // Failed requests become strings here, so the `typeof` check below separates them from
    // replies. A reply can still report a failure of its own.
    const reply = await authService.login({ email, password }).catch(textOf)
    if (typeof reply === 'string') return reply
    const { success, mfaRequired, userId, user, message } = reply
    // Tested before `success`, so that a reply asking for the second factor leads to the code form
    // and does not navigate, whatever `success` says.
    if (mfaRequired && userId) onMfaRequired(userId)
    else if (success) {
      const home = user?.role === 'ADMIN' ? '/admin' : '/dashboard'
      // A stored form address takes precedence over the home page of the role. `replace` removes
      // the sign-in page from the history, so that Back does not return to it.
      await navigate(takeStoredFormAddress() ?? home, { replace: true })
    } else {
      // A refusal can also arrive as a normal reply. `Please verify your email` matches both
      // patterns and brings up the resend button; `Wrong email or password` matches only the first
      // and does not.
      if (asksToVerify(message)) setUnverified(true)
      return message || 'An unknown login error occurred.'
    }
  }

  function textOf(failure: unknown) {
    if (failure instanceof ForeignAnswer) throw failure // not from our server, such as a captive portal: `run` shows the right message
    // The comparison is exact; another wording falls through to the server's message or the
    // general text.
    if (failure instanceof Error && failure.message === 'Network Error')
      return t(
        'login.networkError',
        'Unable to connect to the server. Please check your internet connection.',
      )
    const message = serverMessage(failure)
    if (asksToVerify(message)) setUnverified(true)
    return message ?? failed
  }

  function submit(event: FormEvent) {
    event.preventDefault()
    // Removes the confirmation of an earlier resend, so that it does not stand beside the outcome
    // of the new attempt.
    setSent('')
    void run(signIn, failed)
  }

  // Replaces the error with the confirmation. The resend button sits inside the error alert, so
  // clearing the error removes the button as well.
  function tellSent(text: string) {
    setSent(text)
    setError('')
    setUnverified(false)
  }

  // `noValidate` turns off the browser's own checks, so `required` does not stop a submit and an
  // empty field still reaches `signIn`.
  return (
    <Stack component="form" noValidate onSubmit={submit} sx={{ gap: 2 }}>
      <Typography variant="h5" component="h2">
        {t('signInTitle', 'Sign In')}
      </Typography>
      {error ? (
        <Alert severity="error">
          {error}
          {isUnverified && (
            <ResendVerificationButton variant="link" email={email} onSuccess={tellSent} />
          )}
        </Alert>
      ) : (
        query.has('error') && ( // redirected here because the session has expired
          <Alert severity="info" role="note">
            {t('login.sessionOver', 'Your session has ended. Please sign in again.')}
          </Alert>
        )
      )}
      {sent && <Alert severity="success">{sent}</Alert>}
      <TextField
        label={t('emailLabel', 'Email Address')}
        type="email"
        autoComplete="email"
        required
        ref={invited.email ? undefined : focusOnMount}
        disabled={isBusy}
        value={email}
        onChange={({ target }) => setEmail(target.value)}
      />
      <TextField
        label={t('passwordLabel', 'Password')}
        type="password"
        autoComplete="current-password"
        required
        ref={invited.email ? focusOnMount : undefined}
        disabled={isBusy}
        value={password}
        onChange={({ target }) => setPassword(target.value)}
      />
      <Button type="submit" variant="contained" size="large" loading={isBusy}>
        {t('signInButton', 'Sign In')}
      </Button>
      <CardLink to="/forgot-password">{t('forgotPasswordLink', 'Forgot password?')}</CardLink>
    </Stack>
  )
}
