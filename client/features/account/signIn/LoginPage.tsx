import { Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CardLink } from '../card/CardLink'
import { FrontDoor } from './FrontDoor'
import { LoginForm } from './LoginForm'
import { MfaVerificationForm } from './MfaVerificationForm'

export default function LoginPage() {
  const { t } = useTranslation('auth')
  /** Names who has passed the first step and owes the second. */
  const [userId, setUserId] = useState('')

  return (
    <FrontDoor
      className="login-glass-container"
      subtitle={t('login.subtitle', 'Welcome back to your racing journey')}
    >
      {userId ? (
        <MfaVerificationForm userId={userId} onCancel={() => setUserId('')} />
      ) : (
        <>
          <LoginForm onMfaRequired={setUserId} />
          <Typography sx={{ mt: 3, textAlign: 'center' }}>
            {t('login.noAccount', "Don't have an account?")}{' '}
            <CardLink to="/register">{t('login.signUp', 'Sign Up')}</CardLink>
          </Typography>
        </>
      )}
    </FrontDoor>
  )
}
