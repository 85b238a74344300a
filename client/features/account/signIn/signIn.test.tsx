/*
 * Exercises signing in through the browser against the test server: refusals, the page each role
 * reaches, a session that ends midway, unverified addresses, the second factor and the choice of
 * language. Accounts come from helpers, while answers that are awkward to provoke are mocked on
 * `authService`. Full page loads are replaced by a mock, so the tests can check that one was
 * requested.
 */
import { Secret, TOTP } from 'otpauth'
import { afterEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { authService } from '@/client/api/authService'
import { loadPage } from '@/client/api/pageLoad'
import { closeSession } from '@/client/api/session'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'
import { firstAdmin } from '@/test/testServer'

// A real page load would take away the page in which the test itself is running.
vi.mock('@/client/api/pageLoad', () => ({ loadPage: vi.fn<typeof loadPage>() }))

// Gives `authService` its real methods back, so that a mocked login does not leak into the next
// test.
afterEach(() => void vi.restoreAllMocks())

/**
 * The exact match keeps a short name from also finding buttons that merely contain it.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })

/**
 * Does not wait for the answer, because the callers expect different outcomes: an alert, another
 * page or the request for a code.
 */
async function signIn(email: string, password: string) {
  await page.getByLabelText('Email Address').fill(email)
  await page.getByLabelText('Password').fill(password)
  await button('Sign In').click()
}

test('the server judges what was typed; with the right password the dashboard opens', async () => {
  const { user, password } = await newAccount()
  await openApp('/login?error=session_expired')
  await expect.element(page.getByLabelText('Email Address')).toHaveFocus()
  // Submits the empty form on purpose, to see that this too ends in a visible message.
  await button('Sign In').click()
  await expect.element(page.getByRole('alert')).toBeVisible()
  await signIn(user.email, 'wrong')
  await expect.element(page.getByRole('alert')).toHaveTextContent('Invalid email or password')
  await signIn(user.email, password)
  await expect.poll(() => location.pathname).toBe('/dashboard')
})

test('a session ended elsewhere leads to the sign-in form, which says why', async () => {
  await openApp('/settings', { as: 'rider' })
  const miles = page.getByRole('radio', { name: 'Miles' })
  await expect.element(miles).toBeVisible()
  const authorization = `Bearer ${localStorage.getItem('token')}`
  // Signs out with a direct request and not through the client, so the browser still holds its
  // token and learns that the session is over only from its next request.
  await fetch('/api/auth/logout', { method: 'POST', headers: { authorization } })
  await miles.click()
  await expect.element(page.getByText('Your session has ended.')).toBeVisible()
  await expect.element(button('Sign In')).toBeVisible()
  // The dead token must be gone as well, or it would be used again.
  expect(localStorage.getItem('token')).toBeNull()
})

test('whoever signs in again after the session ended over a form goes on there', async () => {
  const { email, password } = await signUp()
  await openApp('/tracks/new')
  const name = page.getByLabelText('Track Name')
  await name.fill('Brno')
  // Imitates the server ending the session while the form holds unsaved input. The name is still
  // there after signing in, so the form's input was not lost.
  closeSession({ byServer: true })
  await signIn(email, password)
  await expect.element(name).toHaveValue('Brno')
})

test('an administrator comes to the administration', async () => {
  await openApp('/login')
  await signIn(firstAdmin.email, firstAdmin.password)
  await expect.poll(() => location.pathname).toBe('/admin')
})

test('an unverified address can be corrected before the mail is sent again', async () => {
  const message = 'Please verify your email before logging in'
  // Mocked, so that no account in an unverified state is needed. The real method returns after the
  // test.
  vi.spyOn(authService, 'login').mockResolvedValue({ success: false, message })
  const resend = vi.spyOn(authService, 'resendVerification').mockResolvedValue({ success: true })
  await openApp('/login')
  await signIn('mria@example.com', 'Paddock1')
  await expect.element(page.getByRole('alert')).toHaveTextContent(message)
  await page.getByLabelText('Email Address').fill('mira@example.com')
  await button('Resend Verification Email').click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Verification email sent')
  // The mail must go to the address now in the field, not to the mistyped "mria" with which the
  // sign-in was attempted.
  expect(resend).toHaveBeenCalledExactlyOnceWith('mira@example.com')
})

test('the second factor: a wrong code can be corrected, a recovery code does as well', async () => {
  const { email, password } = await signUp()
  const { secret = '' } = await authService.setupMfa()
  // Computes the current code from the shared secret, as an authenticator app would. It confirms
  // the setup, which then returns the recovery codes.
  const token = new TOTP({ secret: Secret.fromBase32(secret) }).generate()
  const { recoveryCodes = [] } = await authService.verifyMfa({ token, secret })
  // Ends the session that `signUp` opened, so that the next sign-in has to ask for the second
  // factor.
  closeSession()

  await openApp('/login')
  await signIn(email, password)
  const code = page.getByLabelText('Authentication Code')
  // Five digits are too few, so the button stays disabled. Six enable it, even though the code
  // turns out to be wrong.
  await code.fill('12345')
  await expect.element(button('Verify')).toBeDisabled()
  await code.fill('123456')
  await button('Verify').click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('This code is not valid')

  await button('Use a recovery code instead').click()
  await page.getByLabelText('Recovery Code').fill(recoveryCodes[0]!)
  await button('Verify').click()
  // Compares all calls, so a second page load would fail the test as well.
  await expect.poll(() => vi.mocked(loadPage).mock.calls).toEqual([['/']])
  expect(location.pathname).toBe('/login') // the loaded page decides where to redirect
})

test('the language changes at once', async () => {
  await openApp('/login')
  await page.getByLabelText('Language').selectOptions('de')
  // The German heading appears without a reload and without signing in.
  await expect.element(page.getByRole('heading', { name: 'Anmelden' })).toBeVisible()
})
