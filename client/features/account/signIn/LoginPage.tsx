/*
 * Shows sign-in in two stages, selected by `userId`. While it is empty the password form is
 * displayed; `onMfaRequired` fills it and brings up the second factor, and Cancel empties it
 * again. A user already signed in with the invited address is redirected instead.
 */
import { Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { storedUser } from '@/client/api/authSlice'
import { stored } from '@/client/api/stored'
import { CardLink } from '../card/CardLink'
import { FrontDoor } from './FrontDoor'
import { useInvited } from './useInvited'
import { InvitedNotice } from './InvitedNotice'
import { LoginForm } from './LoginForm'
import { MfaVerificationForm } from './MfaVerificationForm'

export default function LoginPage() {
  const { t } = useTranslation('auth')
  /** Set after a correct password when the second factor is still missing. */
  const [userId, setUserId] = useState('')
  const invited = useInvited()
  // the email was opened in a browser that is signed in already
  const isHere =
    stored('token') && storedUser()?.email.toLowerCase() === invited.email.toLowerCase()
  // Stands after all hooks, because React needs the same hook calls on each render. A session with
  // a different address is not redirected, so the invited account can still sign in.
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
