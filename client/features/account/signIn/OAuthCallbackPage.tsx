import { Button, Typography } from '@mui/material'
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink, useNavigate, useSearchParams } from 'react-router'
import { authService } from '@/client/api/authService'
import { closeSession } from '@/client/api/session'
import { stored } from '@/client/api/stored'
import { AccountCard } from '../card/AccountCard'
import { CardFailure } from '../card/CardFailure'
import { CardSuccess } from '../card/CardSuccess'
import { CardWait } from '../card/CardWait'

/**
 * Compares the OAuth `state` parameter with the one stored in this browser. Without this check
 * (login CSRF), a link could sign users into somebody else's account.
 */
function wasBegunHere(query: URLSearchParams) {
  const state = stored('oauthState', 'sessionStorage')
  return !!state && query.get('state') === state
}

/** The address to which an OAuth provider redirects, with a session token or an error. */
export default function OAuthCallbackPage() {
  const { t } = useTranslation('auth')
  const [query] = useSearchParams()
  const provider = query.get('provider')?.toLowerCase() === 'apple' ? 'Apple' : 'OAuth Provider'
  const isSignedIn = useTakenOver()
  const problem = !wasBegunHere(query)
    ? t('oauth.notSetUp', 'Signing in through another provider is not set up here.')
    : query.has('error')
      ? query.get('error_description') || t('oauth.authorizationFailed', 'Authorization failed')
      : !query.has('token') && t('oauth.missingToken', 'No authentication token received')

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

/**
 * Starts a session with the token from the address, once. An error is kept in the address, so that
 * a reload shows it again.
 */
function useTakenOver() {
  const [query, setQuery] = useSearchParams()
  const [isSignedIn, setSignedIn] = useState(false)
  const taken = useRef<string>(null)

  useEffect(() => {
    const token = query.get('token')
    if (!token || taken.current === token) return
    taken.current = token
    const rest = new URLSearchParams(query)
    rest.delete('token')
    // changes the address without the router, which would render this page anew
    window.history.replaceState(window.history.state, '', `?${rest.toString()}`)
    if (query.has('error') || !wasBegunHere(query)) return
    void authService.handleOAuthCallback(token).then((user) => {
      if (user) return setSignedIn(true)
      closeSession() // the token is invalid
      rest.set('error', 'refused')
      setQuery(rest, { replace: true })
    })
  }, [query, setQuery])

  return isSignedIn
}

function SignedIn({ provider }: { provider: string }) {
  const { t } = useTranslation('auth')
  const navigate = useNavigate()
  useEffect(() => {
    const timer = window.setTimeout(
      () => void navigate('/dashboard', { replace: true }), // `replace` keeps this page out of the browser history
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
