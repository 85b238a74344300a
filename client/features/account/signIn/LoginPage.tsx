import { Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { storedUser } from '@/client/api/authSlice'
import { stored } from '@/client/api/stored'
import { CardLink } from '../card/CardLink'
import { FrontDoor } from './FrontDoor'
import { useInvited } from './invited'
import { InvitedNotice } from './InvitedNotice'
import { LoginForm } from './LoginForm'
import { MfaVerificationForm } from './MfaVerificationForm'

export default function LoginPage() {
  const { t } = useTranslation('auth')
  /** Names who has passed the first step and owes the second. */
  const [userId, setUserId] = useState('')
  const invited = useInvited()
  // the mail was opened where its reader is signed in
  const isHere =
    stored('token') && storedUser()?.email.toLowerCase() === invited.email.toLowerCase()
  if (isHere) return <Navigate to="/" replace />

  return (
    <FrontDoor
      className="login-glass-container"
      subtitle={t('login.subtitle', 'Welcome back to your racing journey')}
    >
      {userId ? (
        <MfaVerificationForm userId={userId} onCancel={() => setUserId('')} />
      ) : (
        <>
          <InvitedNotice />
          <LoginForm onMfaRequired={setUserId} />
          <Typography sx={{ mt: 3, textAlign: 'center' }}>
            {t('login.noAccount', "Don't have an account?")}{' '}
            <CardLink to={`/register${invited.hash}`}>{t('login.signUp', 'Sign Up')}</CardLink>
          </Typography>
        </>
      )}
    </FrontDoor>
  )
}
