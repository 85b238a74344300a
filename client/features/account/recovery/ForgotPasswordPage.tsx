import { Alert, Button, Stack } from '@mui/material'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { authService } from '@/client/api/authService'
import { CardLink } from '../card/CardLink'
import { AccountCard } from '../card/AccountCard'
import { BusyButton } from '../form/BusyButton'
import { EmailField } from '../card/EmailField'
import { FormError } from '../form/FormError'
import { useRequest } from '../form/useRequest'

export default function ForgotPasswordPage() {
  const { t } = useTranslation('auth')
  const [isSent, setSent] = useState(false)
  return (
    <AccountCard
      className="forgot-password-glass-container"
      title={t('forgotPassword.title', 'Reset Password')}
      subtitle={t(
        'forgotPassword.subtitle',
        "Enter your email address and we'll send you a link to reset your password.",
      )}
    >
      {isSent ? <LinkSent /> : <ForgotPasswordForm onSent={() => setSent(true)} />}
    </AccountCard>
  )
}

function ForgotPasswordForm({ onSent }: { onSent: () => void }) {
  const { t } = useTranslation('auth')
  const [email, setEmail] = useState('')
  const { isBusy, error, run } = useRequest()
  const failed = t(
    'forgotPassword.networkError',
    'Unable to process your request. Please try again later.',
  )

  async function send() {
    if (!email.includes('@'))
      return t('forgotPassword.invalidEmail', 'Please enter a valid email address')
    const reply = await authService.forgotPassword(email).catch(() => undefined)
    if (!reply) return failed // the server did not answer
    if (!reply.success)
      return (
        reply.message || t('forgotPassword.genericError', 'An error occurred. Please try again.')
      )
    onSent()
  }

  function submit(event: FormEvent) {
    event.preventDefault()
    void run(send, failed)
  }

  return (
    <Stack component="form" noValidate onSubmit={submit} sx={{ gap: 2 }}>
      <FormError error={error} />
      <EmailField
        label={t('forgotPassword.emailLabel', 'Email Address')}
        disabled={isBusy}
        value={email}
        onChange={setEmail}
      />
      <BusyButton
        size="large"
        isBusy={isBusy}
        busyText={t('forgotPassword.sending', 'Sending...')}
        disabled={!email}
      >
        {t('forgotPassword.sendButton', 'Send Reset Link')}
      </BusyButton>
      <CardLink to="/login">{t('forgotPassword.backToLogin', 'Back to Login')}</CardLink>
      <CardLink to="/register">
        {t('forgotPassword.createAccount', "Don't have an account? Sign Up")}
      </CardLink>
    </Stack>
  )
}

function LinkSent() {
  const { t } = useTranslation('auth')
  return (
    <Stack sx={{ gap: 2 }}>
      <Alert severity="success">
        {t(
          'forgotPassword.successMessage',
          'If an account exists with this email, a password reset link has been sent. Please check your email.',
        )}
      </Alert>
      <Button variant="contained" size="large" component={RouterLink} to="/login">
        {t('forgotPassword.backToLogin', 'Back to Login')}
      </Button>
    </Stack>
  )
}
