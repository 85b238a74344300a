import { Button, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { AccountCard } from '../card/AccountCard'
import { CardSuccess } from '../card/CardSuccess'
import { CardWait } from '../card/CardWait'
import { useMailedLink } from '../card/useMailedLink'
import { ResetPasswordForm } from './ResetPasswordForm'

/** Opened from the link in a password reset email. */
export default function ResetPasswordPage() {
  const { t } = useTranslation('auth')
  const [isDone, setDone] = useState(false)
  const { token, isGood, problem, retry } = useMailedLink('GET /auth/reset-password/:token', {
    missing: t('resetPassword.invalidLink', 'Invalid reset link'),
    rejected: t('resetPassword.expiredLink', 'Invalid or expired reset link'),
    failed: t('resetPassword.resetFailed', 'Failed to reset password'),
  })
  const card = {
    className: 'reset-password-glass-container',
    title: t('resetPassword.title', 'Reset Your Password'),
  }

  if (isDone)
    return (
      <AccountCard {...card}>
        <Done />
      </AccountCard>
    )
  if (problem)
    return (
      <AccountCard {...card}>
        <Stack sx={{ gap: 2 }}>
          <ErrorAlert error={problem} onRetry={retry} />
          <Button variant="contained" size="large" component={RouterLink} to="/forgot-password">
            {t('resetPassword.requestNewLink', 'Request New Link')}
          </Button>
        </Stack>
      </AccountCard>
    )
  if (!isGood)
    return (
      <AccountCard className={card.className}>
        <CardWait text={t('resetPassword.verifying', 'Verifying reset link...')} />
      </AccountCard>
    )
  return (
    <AccountCard {...card} subtitle={t('resetPassword.subtitle', 'Enter your new password below')}>
      <ResetPasswordForm token={token} onDone={() => setDone(true)} />
    </AccountCard>
  )
}

function Done() {
  const { t } = useTranslation('auth')
  return (
    <CardSuccess title={t('resetPassword.successTitle', 'Password Reset Successful!')}>
      <Typography>
        {t(
          'resetPassword.successMessage',
          'Your password has been successfully reset. You can now log in with your new password.',
        )}
      </Typography>
      <Button variant="contained" size="large" component={RouterLink} to="/login">
        {t('resetPassword.goToLogin', 'Go to Login')}
      </Button>
    </CardSuccess>
  )
}
