import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useInvited } from './useInvited'

/**
 * Asks an invited person to sign in. Details of the invitation are private, so they are shown only
 * after that.
 */
export function InvitedNotice() {
  const { t } = useTranslation('auth')
  const { email } = useInvited()
  if (!email) return null
  return (
    <Alert severity="info" role="note" sx={{ mb: 2, overflowWrap: 'anywhere' }}>
      {t(
        'invited',
        'You have an invitation. Sign in as {{email}}, or register with this address, to answer it.',
        { email },
      )}
    </Alert>
  )
}
