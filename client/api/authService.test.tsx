/*
 * Runs `authService` against the real store and the browser's storage, mostly with replies that a
 * test sets through `answerWith`. The tests follow a session from sign-in through renewal and
 * changes of the account to its end. Each starts from a dispatched `logout`, so that no user or
 * token of an earlier test counts.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { store } from '@/client/state/store'
import type { SignIn, User } from '@/contract/auth'
import { intercept } from '@/test/intercept'
import { signUp } from '@/test/signUp'
import { authService } from './authService'
import { logout, selectUser } from './authSlice'
import { loadPage } from './pageLoad'

// Vitest hoists this above the imports, so `authService` gets the mock too and its page load
// becomes a call that can be counted.
vi.mock('./pageLoad', () => ({ loadPage: vi.fn() }))

/**
 * Builds a new `Response` for each request, because a body can be read only once.
 */
const answerWith = (reply: Partial<SignIn>, status = 200) =>
  intercept(() => Response.json(reply, { status }))

const mira: User = {
  id: 'mira',
  name: 'Mira',
  email: 'mira@example.com',
  role: 'MECHANIC',
  country: 'PL',
  emailVerified: true,
  mfaEnabled: true,
}

beforeEach(() => void store.dispatch(logout()))
// Runs after a failed test too, so a faked clock cannot leak into the next one.
afterEach(() => void vi.useRealTimers())

test('a wrong password is an answer, not a failure', async () => {
  const { email } = await signUp()
  const reply = await authService.login({ email, password: 'wrong' })
  expect(reply).toMatchObject({ success: false, message: expect.any(String) })
})

test('nobody is signed in before the second factor', async () => {
  // The reply carries a token although the second factor is due, so `mfaRequired` alone must keep
  // the session closed.
  answerWith({ success: true, token: 'a.b.c', mfaRequired: true, userId: 'mira' })
  const reply = await authService.login({ email: mira.email, password: 'Paddock1' })
  expect(reply.userId).toBe('mira')
  expect(localStorage.getItem('token')).toBeNull()
})

test('the second factor signs in and loads the home page, once', async () => {
  // The page load waits 500 ms in `signInAnew`; `runAllTimers` below fires it without waiting.
  vi.useFakeTimers()
  answerWith({ success: true, token: 'a.b.c', user: mira })
  await authService.verifyMfaLogin({ userId: 'mira', token: '123456' })
  expect(selectUser(store.getState())).toEqual(mira)
  vi.runAllTimers()
  expect(loadPage).toHaveBeenCalledExactlyOnceWith('/')
})

test('a new name reaches the session, and nothing else of the reply does', async () => {
  await signUp()
  const user = selectUser(store.getState())!
  await authService.updateProfile('Mira Novak')
  expect(selectUser(store.getState())).toEqual({ ...user, name: 'Mira Novak' })
  // `getCurrentUser` reads localStorage, so this checks the stored copy as well as the store.
  expect(authService.getCurrentUser()).toEqual({ ...user, name: 'Mira Novak' })

  await expect(authService.updateProfile(' ')).rejects.toThrow('Enter your name')
  expect(selectUser(store.getState())?.name).toBe('Mira Novak')
})

test('a mechanic who signs in starts with no rider chosen', async () => {
  sessionStorage.setItem('selectedRiderId', 'a rider of somebody else')
  await signUp({ role: 'MECHANIC' })
  // `apiClient` sends this id as the rider by default, so a leftover would make requests for a
  // stranger's rider.
  expect(sessionStorage.getItem('selectedRiderId')).toBeNull()
})

test('a renewal without a token ends the session', async () => {
  await signUp()
  answerWith({ success: false, message: 'Please sign in' }, 401)
  await expect(authService.refreshToken()).rejects.toThrow('did not include a new token')
  expect(selectUser(store.getState())).toBeNull()
})

test('whoever was signed out elsewhere hears it as soon as he changes his account', async () => {
  await signUp()
  answerWith({ success: false, message: 'Please sign in' }, 401)
  // The 401 makes `signedIn` renew the token; the renewal gets the same 401, and its error is what
  // the caller sees.
  await expect(authService.changePassword('Paddock1', 'Paddock2')).rejects.toThrow('new token')
  expect(selectUser(store.getState())).toBeNull()
})

// Unlike a 401, these statuses reject the renewal but keep the user.
test.each([200, 429])('a renewal answered with %i and no token ends nothing', async (status) => {
  await signUp()
  answerWith({ success: false }, status)
  await expect(authService.refreshToken()).rejects.toThrow('did not include a new token')
  expect(selectUser(store.getState())?.name).toBe('Mira Lang')
})

test('the refresh timer renews a minute before the end, again and again', async () => {
  vi.useFakeTimers({ now: 0 })
  // `exp` counts seconds: with the clock at 0, `minutes(10)` ends at 600 and its renewal is due at
  // minute 9. The steps below stop at 8.9 and 9.1, then at 19.1 for the token that ends at 20.
  const minutes = (end: number) => `head.${btoa(JSON.stringify({ exp: end * 60 }))}.signature`
  localStorage.setItem('token', minutes(10))
  answerWith({ success: true, token: minutes(20), user: mira })
  authService.startTokenRefreshTimer()
  await vi.advanceTimersByTimeAsync(8.9 * 60_000)
  expect(localStorage.getItem('token')).toBe(minutes(10))
  await vi.advanceTimersByTimeAsync(0.2 * 60_000)
  await expect.poll(() => localStorage.getItem('token')).toBe(minutes(20))

  answerWith({ success: true, token: minutes(30), user: mira })
  await vi.advanceTimersByTimeAsync(10 * 60_000)
  await expect.poll(() => localStorage.getItem('token')).toBe(minutes(30))
  authService.clearTokenRefreshTimer()
  expect(vi.getTimerCount()).toBe(0)
})
