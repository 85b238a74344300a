/*
 * Frames the registration form with a notice about an invitation and a link to the sign-in page.
 * It holds the state of the terms: the form reports a submission without consent, which raises the
 * error, and a later consent takes it back.
 */
import { Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CardLink } from '../card/CardLink'
import { FrontDoor } from './FrontDoor'
import { useInvited } from './useInvited'
import { InvitedNotice } from './InvitedNotice'
import { RegisterForm } from './RegisterForm'

export default function RegisterPage() {
  const { t } = useTranslation('auth')
  const [termsAccepted, setTermsAccepted] = useState(false)
  const [termsError, setTermsError] = useState(false)
  const { hash } = useInvited()

  // Accepting removes the error at once. Withdrawing consent does not raise it again; that waits
  // for the next submission.
  function changeTerms(isAccepted: boolean) {
    setTermsAccepted(isAccepted)
    if (isAccepted) setTermsError(false)
  }

  // The link to the sign-in page carries `hash` along, so that an invited user who already has an
  // account does not lose the invitation.
  return (
    <FrontDoor
      className="register-container"
      subtitle={t('register.subtitle', 'Join the racing community')}
    >
      <InvitedNotice />
      <RegisterForm
        termsAccepted={termsAccepted}
        termsError={termsError}
        onTermsChange={changeTerms}
        onTermsError={() => setTermsError(true)}
      />
      <Typography sx={{ mt: 3, textAlign: 'center' }}>
        {t('register.haveAccount', 'Already have an account?')}{' '}
        <CardLink to={`/login${hash}`}>{t('register.signIn', 'Sign In')}</CardLink>
      </Typography>
    </FrontDoor>
  )
}
