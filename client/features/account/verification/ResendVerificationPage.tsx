/*
 * Lets someone request a new verification link by email. The page swaps between two views on one
 * piece of state: ResendForm while no address is stored, and MailSent once the form reports
 * success through onSent. The form reads its address, passes send to useRequest's run, and shows
 * the resulting busy and error state. Sending another clears the stored address, which brings back
 * a new form.
 */
import { Button, Stack, Typography } from '@mui/material'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { authService } from '@/client/api/authService'
import { CardLink } from '../card/CardLink'
import { AccountCard } from '../card/AccountCard'
import { BusyButton } from '../form/BusyButton'
import { CardSuccess } from '../card/CardSuccess'
import { EmailField } from '../card/EmailField'
import { FormError } from '../form/FormError'
import { useRequest } from '../form/useRequest'

export default function ResendVerificationPage() {
  const { t } = useTranslation('auth')
  // The address the last link was requested for. A truthy value selects MailSent, so it must be
  // set only after the service has reported success.
  const [sentTo, setSentTo] = useState('')
  return (
    <AccountCard
      className="resend-verification-glass-container"
      title={t('resendVerification.title', 'Resend Verification Email')}
    >
      {sentTo ? (
        <MailSent email={sentTo} onSendAnother={() => setSentTo('')} />
      ) : (
        <ResendForm onSent={setSentTo} />
      )}
    </AccountCard>
  )
}

function ResendForm({ onSent }: { onSent: (email: string) => void }) {
  const { t } = useTranslation('auth')
  // Lives in the form, so it is lost when MailSent takes its place; "Send Another Email" therefore
  // starts with a blank field.
  const [email, setEmail] = useState('')
  const { isBusy, error, run } = useRequest()
  const failed = t('resendVerification.failed', 'Failed to send verification email')

  // Returns the text to show on failure and undefined on success, so each early return is a
  // refusal.
  async function send() {
    // The form is noValidate, so the browser checks nothing before submitting. This check stops a
    // request without an address even if the disabled button is bypassed.
    if (!email) return t('resendVerification.emailRequired', 'Email is required')
    const { success, message } = await authService.resendVerification(email)
    // With || a blank message falls back to the general text as well, so a refusal does not return
    // an empty result that would read as success.
    if (!success) return message || failed
    // Comes last because it makes the parent unmount this form.
    onSent(email)
  }

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault()
    void run(send, failed)
  }

  return (
    <Stack component="form" noValidate onSubmit={submit} sx={{ gap: 2 }}>
      <Typography color="text.secondary" sx={{ textAlign: 'center' }}>
        {t(
          'resendVerification.subtitle',
          "Enter your email address and we'll send you a new verification link",
        )}
      </Typography>
      <FormError error={error} />
      <EmailField
        label={t('resendVerification.emailLabel', 'Email Address')}
        disabled={isBusy}
        value={email}
        onChange={setEmail}
      />
      <BusyButton
        size="large"
        isBusy={isBusy}
        busyText={t('resendVerification.sending', 'Sending...')}
        disabled={!email}
      >
        {t('resendVerification.sendButton', 'Send Verification Email')}
      </BusyButton>
      <Typography variant="caption" color="text.secondary">
        {t(
          'resendVerification.info',
          "Make sure to check your spam folder if you don't see the email in your inbox.",
        )}
      </Typography>
      <CardLink to="/login">{t('resendVerification.backToLogin', 'Back to Login')}</CardLink>
    </Stack>
  )
}

function MailSent({ email, onSendAnother }: { email: string; onSendAnother: () => void }) {
  const { t } = useTranslation('auth')
  // An address has no spaces to break at, so overflowWrap lets a long one wrap inside the card.
  return (
    <CardSuccess title={t('resendVerification.successTitle', 'Verification Email Sent!')}>
      <Typography sx={{ overflowWrap: 'anywhere' }}>
        {t(
          'resendVerification.successMessage',
          "We've sent a new verification link to {{email}}. Please check your inbox.",
          { email },
        )}
      </Typography>
      <Typography variant="caption" color="text.secondary">
        {t(
          'resendVerification.checkSpam',
          "Don't forget to check your spam folder if you don't see the email.",
        )}
      </Typography>
      <Button variant="contained" size="large" component={RouterLink} to="/login">
        {t('resendVerification.goToLogin', 'Go to Login')}
      </Button>
      <Button variant="outlined" size="large" onClick={onSendAnother}>
        {t('resendVerification.sendAnother', 'Send Another Email')}
      </Button>
    </CardSuccess>
  )
}
