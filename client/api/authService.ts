/*
 * Signs users in and manages their account, passing each request through `call` and its reply back
 * to the screen. `answerOf` unwraps a reply and logs a failed request, `signedIn` adds one token
 * renewal where a session is needed, and `changeUser` reads the profile again afterwards. The
 * session itself lives in the store and in localStorage, so a token has to be stored before the
 * next request that relies on it.
 */
import { store } from '@/client/state/store'
import { takeStoredFormAddress } from '@/client/ui/forms/storedForm'
import type { Credentials, Registration, SignIn, User } from '@/contract/auth'
import { selectUser, setCredentials, storedUser } from './authSlice'
import { accepted, call } from './call'
import { complain, logger } from './log'
import { loadPage } from './pageLoad'
import type { Answer } from './send'
import {
  clearTokenRefreshTimer,
  closeSession,
  fetchUserProfile,
  logout,
  openSession,
  refreshToken,
  startTokenRefreshTimer,
} from './session'
import { stored } from './stored'
import { getTokenExpirationTime, isTokenExpired } from './tokenExpiry'

/** Sign-in and account. Refusals are returned, not thrown: the screens show their `message`. */
export const authService = {
  logout,
  refreshToken,
  fetchUserProfile,
  startTokenRefreshTimer,
  clearTokenRefreshTimer,
  getTokenExpirationTime,
  isTokenExpired,
  getCurrentUser: storedUser,

  // If a second factor is due, the reply comes back without a session being opened, and its
  // `userId` is what `verifyMfaLogin` needs next.
  login: (body: Credentials) =>
    signIn('authService.login', call('POST /auth/login', { body }), 'Login failed:'),

  register: (body: Registration) =>
    signIn(
      'authService.register',
      call('POST /auth/register', { body }),
      '[authService.register] Registration failed:',
    ),

  // The `token` in the body is the code of the second factor, such as 123456; the `token` in the
  // reply is the one that opens the session.
  verifyMfaLogin: (body: { userId: string; token: string }) =>
    signInAnew(call('POST /auth/mfa/verify-login', { body }), 'MFA Login Verification failed:'),

  verifyRecoveryCodeLogin: (body: { userId: string; recoveryCode: string }) =>
    signInAnew(
      call('POST /auth/mfa/verify-recovery', { body }),
      'MFA Recovery Code Verification failed:',
    ),

  /** Starts a session with the token from an OAuth provider. */
  async handleOAuthCallback(token: string) {
    try {
      // Must come before the profile is fetched, since requests read the token from storage.
      openSession(token)
      // Without `await` a rejection would leave the method past the `catch`, and the session would
      // stay open without a user.
      return await fetchUserProfile()
    } catch (error) {
      complain('OAuth callback handling error:', error)
      await logout()
      return undefined
    }
  },

  async updateProfile(name: string) {
    const answer = await call('PUT /users/profile', { body: { name } })
    // Throws `Refused` with the server's message, unlike the methods built on `answerOf`, so a
    // refused name never reaches the store.
    const reply = accepted(answer, 'Failed to update profile')
    const user = selectUser(store.getState())
    // Read after the reply, because `apiClient` may have renewed the token during the call; an
    // earlier copy would overwrite the new one.
    const token = stored('token') ?? ''
    // If the user has signed out meanwhile, nothing is written, so the session is not revived.
    if (user) store.dispatch(setCredentials({ token, user: { ...user, ...userMembers(reply) } }))
    return reply
  },

  setupMfa: () =>
    answerOf(
      signedIn(() => call('POST /auth/mfa/setup')),
      'MFA Setup initiation failed:',
    ),

  // Goes through `changeUser` so that `mfaEnabled` of the user in the store follows the change.
  verifyMfa: (body: { token: string; secret: string }) =>
    changeUser(
      signedIn(() => call('POST /auth/mfa/verify', { body })),
      'MFA Verification failed:',
    ),

  disableMfa: () =>
    changeUser(
      signedIn(() => call('POST /auth/mfa/disable')),
      'MFA Disable failed:',
    ),

  generateRecoveryCodes: () =>
    answerOf(
      signedIn(() => call('POST /auth/mfa/recovery-codes')),
      'Generate Recovery Codes failed:',
    ),

  changePassword: (currentPassword: string, newPassword: string) =>
    answerOf(
      signedIn(() =>
        call('POST /auth/change-password', { body: { currentPassword, newPassword } }),
      ),
      'Change password failed:',
    ),

  // This and the password reset work without a session, so they skip `signedIn` and a 401 is
  // returned as it is.
  forgotPassword: (email: string) =>
    answerOf(
      call('POST /auth/forgot-password', { body: { email } }),
      'Forgot password request failed:',
    ),

  validateResetToken: (token: string) =>
    answerOf(
      call('GET /auth/reset-password/:token', { params: { token } }),
      'Reset token validation failed:',
    ),

  resetPassword: (token: string, password: string) =>
    answerOf(
      call('POST /auth/reset-password', { body: { token, password } }),
      'Password reset failed:',
    ),

  resendVerification: (email: string) =>
    answerOf(
      call('POST /auth/resend-verification', { body: { email } }),
      'Resend verification failed:',
    ),

  async deleteAccount(password: string | undefined, confirmation: string) {
    const reply = await answerOf(
      signedIn(() => call('DELETE /auth/account', { body: { password, confirmation } })),
      'Account deletion failed:',
    )
    // A refusal, such as for a wrong password, keeps the session.
    if (reply.success) closeSession()
    return reply
  },
}

/**
 * For calls of `/auth` that need a session. `apiClient` does not refresh the token for `/auth`, since a
 * 401 may mean a wrong password there.
 */
async function signedIn<Reply>(send: () => Promise<Answer<Reply>>) {
  // Takes a function, not a promise, because the request may have to be sent twice. If the 401 did
  // mean a wrong password, it costs one renewal, and the second 401 is returned.
  const answer = await send()
  if (answer.status !== 401 || !stored('token')) return answer
  await refreshToken() // if that fails, the session ends and the sign-in form says so
  return send()
}

async function answerOf<Reply>(request: Promise<Answer<Reply>>, failure: string) {
  try {
    // The status is not looked at: a 401 or 429 resolves with its body. Only a request that fails
    // altogether, or a failed renewal, reaches the `catch`.
    return (await request).data
  } catch (error) {
    complain(failure, error)
    throw error
  }
}

async function signIn(tag: string, request: Promise<Answer<SignIn>>, failure: string) {
  const reply = await answerOf(request, failure)
  if (reply.success && reply.token && !reply.mfaRequired) {
    openSession(reply.token, reply.user)
    // Comes after `openSession`, because the timer takes its due time from the stored token.
    startTokenRefreshTimer()
    logger(tag).info('Signed in')
  }
  return reply
}

/**
 * After the second factor, the start page is opened with a full page load. The screen must not navigate
 * itself.
 */
async function signInAnew(request: Promise<Answer<SignIn>>, failure: string) {
  const reply = await answerOf(request, failure)
  if (reply.success && reply.token) {
    openSession(reply.token, reply.user)
    // No refresh timer is started here, as it would not survive the page load. The stored address
    // is taken only when the delay is over.
    window.setTimeout(() => loadPage(takeStoredFormAddress() ?? '/'), 500)
  }
  return reply
}

/** Loads the user again after a change. If that fails, the change is saved all the same. */
async function changeUser<Reply extends { success: boolean }>(
  request: Promise<Answer<Reply>>,
  failure: string,
) {
  const reply = await answerOf(request, failure)
  // The `catch` belongs to the profile request alone, so the caller still gets the successful
  // reply.
  if (reply.success)
    await fetchUserProfile().catch((error) => complain('Profile could not be read again:', error))
  return reply
}

/** Takes only the members of the user from the reply. */
function userMembers({ id, name, email, role, country, ...rest }: Partial<User>): Partial<User> {
  const { emailVerified, mfaEnabled, googleId } = rest
  const members = { id, name, email, role, country, emailVerified, mfaEnabled, googleId }
  // Spreading an undefined member would erase the current value: a reply with only `name` must
  // leave `email` alone. A null is kept and does overwrite.
  return Object.fromEntries(Object.entries(members).filter(([, value]) => value !== undefined))
}
