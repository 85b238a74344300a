/*
 * Confirms an email address with the token of a mailed link and shows how that went.
 * `useMailedLink` makes the request and gives the outcome, from which the page picks one of three
 * views: waiting, verified or not verified. Both final views offer the next step, and a link to
 * support follows them if one is configured.
 */
import { Button, Link, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { env } from '@/client/api/env'
import { AccountCard } from '../card/AccountCard'
import { CardFailure } from '../card/CardFailure'
import { CardSuccess } from '../card/CardSuccess'
import { CardWait } from '../card/CardWait'
import { useMailedLink } from '../card/useMailedLink'

/** Opened from the link in a verification email. */
export default function EmailVerificationPage() {
  const { t } = useTranslation('auth')
  // Used for two cases below: a link that is rejected and a request that fails otherwise.
  const failed = t('verification.failed', 'Email verification failed')
  // The hook gets the endpoint and a text for each way to fail, so `problem` is ready to be
  // displayed.
  const { isGood, problem, retry } = useMailedLink('GET /auth/verify-email/:token', {
    missing: t('verification.invalidLink', 'Invalid verification link'),
    rejected: failed,
    failed,
  })

  // A problem is tested first and so wins over success. While neither is set, the answer is still
  // awaited, and the support link is held back until there is an outcome.
  return (
    <AccountCard
      className="email-verification-glass-container"
      title={t('verification.title', 'Email Verification')}
    >
      {problem ? (
        <NotVerified problem={problem} onRetry={retry} />
      ) : isGood ? (
        <Verified />
      ) : (
        <CardWait text={t('verification.verifying', 'Verifying your email address...')} />
      )}
      {(problem || isGood) && <Support />}
    </AccountCard>
  )
}

/**
 * Verifying does not sign the user in here, so the way on is the sign-in page.
 */
function Verified() {
  const { t } = useTranslation('auth')
  return (
    <CardSuccess title={t('verification.successTitle', 'Email Verified Successfully!')}>
      <Typography>
        {t(
          'verification.successMessage',
          'Your email has been verified. You can now log in to your account.',
        )}
      </Typography>
      <Button variant="contained" size="large" component={RouterLink} to="/login">
        {t('verification.goToLogin', 'Go to Login')}
      </Button>
    </CardSuccess>
  )
}

/**
 * Takes the failure as one object and spreads it into `CardFailure`, which thereby gets `onRetry`
 * too when there is one. Besides a retry, the user can ask for a new mail, which helps when the
 * link itself is no longer any good.
 */
function NotVerified(failure: { problem: string; onRetry?: () => unknown }) {
  const { t } = useTranslation('auth')
  return (
    <CardFailure
      {...failure}
      advice={t('verification.needNewLink', 'Need a new verification link?')}
    >
      <Button variant="contained" size="large" component={RouterLink} to="/resend-verification">
        {t('verification.resendLink', 'Resend Verification Email')}
      </Button>
      <Button variant="outlined" size="large" component={RouterLink} to="/login">
        {t('verification.backToLogin', 'Back to Login')}
      </Button>
    </CardFailure>
  )
}

function Support() {
  const { t } = useTranslation('auth')
  const { supportUrl } = env()
  // Without a configured address, the whole sentence is left out and not just the link, as "Having
  // trouble?" would lead nowhere.
  if (!supportUrl) return null
  return (
    <Typography color="text.secondary" sx={{ mt: 3, textAlign: 'center' }}>
      {t('verification.havingTrouble', 'Having trouble?')}{' '}
      <Link href={supportUrl}>{t('verification.contactSupport', 'Contact Support')}</Link>
    </Typography>
  )
}
