import { Button, Typography } from '@mui/material'
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink, useNavigate, useSearchParams } from 'react-router'
import { authService } from '@/client/api/authService'
import { closeSession } from '@/client/api/session'
import { AccountCard } from '../card/AccountCard'
import { CardFailure } from '../card/CardFailure'
import { CardSuccess } from '../card/CardSuccess'
import { CardWait } from '../card/CardWait'

/** Where an outside provider sends people back to, with a session or with the reason for none. */
export default function OAuthCallbackPage() {
  const { t } = useTranslation('auth')
  const [query] = useSearchParams()
  const provider = query.get('provider')?.toLowerCase() === 'apple' ? 'Apple' : 'OAuth Provider'
  const token = query.has('error') ? null : query.get('token')
  const isSignedIn = useTakenOver(token)
  const failed = t('oauth.authorizationFailed', 'Authorization failed')
  const problem = query.has('error')
    ? query.get('error_description') || failed
    : !token
      ? t('oauth.missingToken', 'No authentication token received')
      : isSignedIn === false && failed

  return (
    <AccountCard
      className="oauth-callback-glass-container"
      title={
        problem
          ? t('oauth.errorTitle', 'Login Failed')
          : isSignedIn
            ? t('oauth.successTitle', 'Login Successful!')
            : t('oauth.processingTitle', 'Completing {{provider}} Login', { provider })
      }
    >
      {problem ? (
        <NotSignedIn problem={problem} />
      ) : isSignedIn ? (
        <SignedIn provider={provider} />
      ) : (
        <CardWait
          text={t('oauth.processingMessage', 'Please wait while we complete your login...')}
        />
      )}
    </AccountCard>
  )
}

/** Starts the session of a token, once; whether that worked is known a little later. */
function useTakenOver(token: string | null) {
  const [isSignedIn, setSignedIn] = useState<boolean>()
  const taken = useRef<string>(null)

  useEffect(() => {
    // not through the router: this page goes on with what stood there
    window.history.replaceState(window.history.state, '', '/oauth/callback')
    if (!token || taken.current === token) return
    taken.current = token
    void authService.handleOAuthCallback(token).then((user) => {
      if (!user) closeSession() // the token is of no use
      setSignedIn(!!user)
    })
  }, [token])

  return isSignedIn
}

function SignedIn({ provider }: { provider: string }) {
  const { t } = useTranslation('auth')
  const navigate = useNavigate()
  useEffect(() => {
    const timer = window.setTimeout(
      () => void navigate('/dashboard', { replace: true }), // the way back leads past here
      2_000,
    )
    return () => window.clearTimeout(timer)
  }, [navigate])

  return (
    <CardSuccess
      title={t('oauth.successMessage', 'You have successfully logged in with {{provider}}.', {
        provider,
      })}
    >
      <Typography color="text.secondary">
        {t('oauth.redirecting', 'Redirecting to dashboard...')}
      </Typography>
    </CardSuccess>
  )
}

function NotSignedIn({ problem }: { problem: string }) {
  const { t } = useTranslation('auth')
  return (
    <CardFailure
      problem={problem}
      advice={t('oauth.tryAgain', 'Please try logging in again or use a different method.')}
    >
      <Button variant="contained" size="large" component={RouterLink} to="/login">
        {t('oauth.backToLogin', 'Back to Login')}
      </Button>
      <Button variant="outlined" size="large" component={RouterLink} to="/register">
        {t('oauth.createAccount', 'Create Account')}
      </Button>
    </CardFailure>
  )
}
