import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { queryClient } from '@/client/state/queryClient'
import { store } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'
import { setUIMode } from '@/client/state/uiPreferencesSlice'
import { intercept } from '@/test/intercept'
import { signUp } from '@/test/signUp'
import { AuthProvider, confirmSession } from './AuthProvider'
import { authService } from './authService'
import { logout, selectUser, setCredentials } from './authSlice'
import { loadPage } from './pageLoad'
import { useAuth } from './useAuth'

vi.mock('./pageLoad', () => ({ loadPage: vi.fn() }))

function Who() {
  const { isLoading, isAuthenticated, user, error } = useAuth()
  if (isLoading) return 'Checking'
  return isAuthenticated ? `Signed in as ${user?.name}` : `Signed out. ${error ?? ''}`
}

const open = () =>
  render(
    <AuthProvider>
      <Who />
    </AuthProvider>,
  )

let asked: string[]

/** Replaces the server's reply. Without a reply the request goes to the server. */
function answerWith(answer: (path: string) => Response | undefined | Promise<Response>) {
  asked = []
  intercept(({ path }) => {
    asked.push(path)
    return answer(path)
  })
}

const silence = () => new Promise<Response>(() => {})

beforeEach(() => {
  store.dispatch(logout())
  answerWith(() => undefined)
})
afterEach(() => void vi.useRealTimers())

test('without a token nobody is signed in, and the server is not asked', async () => {
  const page = await open()
  await expect.element(page.getByText('Signed out.')).toBeVisible()
  expect(asked).toEqual([])
  expect(store.getState().auth.isAuthReady).toBe(true)
})

test('a stored session is checked with the server', async () => {
  await signUp()
  const page = await open()
  await expect.element(page.getByText('Signed in as Mira Lang')).toBeVisible()
})

test('a session that is confirmed while the first screen is being drawn opens it', async () => {
  const user = await signUp()
  function Late() {
    confirmSession(user)
    return null
  }
  const page = await render(
    <AuthProvider>
      <Late />
      <Who />
    </AuthProvider>,
  )
  await expect.element(page.getByText(/^Signed in as/)).toBeVisible()
})

test('a confirmed session is that of the user as the server knows him', async () => {
  const user = await signUp()
  const token = localStorage.getItem('token')!
  store.dispatch(setCredentials({ token, user: { ...user, name: 'Mira Before' } }))
  confirmSession(user)
  const page = await open()
  await expect.element(page.getByText('Signed in as Mira Lang')).toBeVisible()
})

test('a token that the server refuses signs nobody in', async () => {
  localStorage.setItem('token', 'long.gone.by')
  const page = await open()
  await expect.element(page.getByText('Signed out.')).toBeVisible()
})

test.each([
  ['a dropped line', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['a busy server', () => Response.json({}, { status: 503 })],
  ['a page of the hotel in its place', () => new Response('<html>')],
])('%s signs nobody out, and is tried again', async (_, answer) => {
  vi.useFakeTimers()
  const user = await signUp()
  answerWith(answer)
  const page = await open()
  await expect.element(page.getByText('Signed in as Mira Lang')).toBeVisible()
  answerWith(() => Response.json({ success: true, user: { ...user, name: 'Mira Novak' } }))
  await vi.advanceTimersByTimeAsync(10_000)
  await expect.element(page.getByText('Signed in as Mira Novak')).toBeVisible()
  expect(asked).toEqual(['/auth/me'])
})

test('a line too slow to tell opens the screens for whoever was here last', async () => {
  vi.useFakeTimers()
  await signUp()
  answerWith(silence)
  const page = await open()
  await expect.element(page.getByText('Checking')).toBeVisible()
  await vi.advanceTimersByTimeAsync(3_000)
  await expect.element(page.getByText('Signed in as Mira Lang')).toBeVisible()
})

test('a token that has run out is renewed before anybody is sent away', async () => {
  const user = await signUp()
  answerWith((path) =>
    path === '/auth/me'
      ? Response.json({ success: false }, { status: 401 })
      : Response.json({ success: true, token: 'new.token', user }),
  )
  const page = await open()
  await expect.element(page.getByText('Signed in as Mira Lang')).toBeVisible()
  expect(localStorage.getItem('token')).toBe('new.token')
})

test('a check that the browser breaks off, as when the page is left, ends no session', async () => {
  await signUp()
  answerWith(() => Promise.reject(new DOMException('The user aborted a request', 'AbortError')))
  await open()
  await expect.poll(() => asked).toEqual(['/auth/me'])
  await expect(authService.refreshToken()).rejects.toThrow('Network Error')
  expect(localStorage.getItem('token')).not.toBeNull()
  expect(asked).not.toContain('/auth/logout')
})

const team = { id: 't', name: 'Paddock Pals', createdAt: '2026-01-01T00:00:00Z', isManager: true }

test('signing out asks the server once and leaves nothing for the next user', async () => {
  await signUp()
  const page = await open()
  await expect.element(page.getByText('Signed in as Mira Lang')).toBeVisible()
  queryClient.setQueryData(['motorcycles'], ['R6'])
  store.dispatch(setUIMode('standard'))
  store.dispatch(fetchTeam.fulfilled(team, '', undefined))

  answerWith(silence) // a dead connection does not delay the sign-out
  await authService.logout()

  await expect.element(page.getByText('Signed out.')).toBeVisible()
  expect(asked).toEqual(['/auth/logout'])
  expect(queryClient.getQueryCache().getAll()).toEqual([])
  expect(store.getState().team.team).toBeNull()
  expect(store.getState().uiPreferences.uiMode).toBe('standard')
  expect(Object.keys(localStorage)).toEqual(['uiMode'])
})

test.each([
  ['the token goes', () => localStorage.removeItem('token')],
  ['a refresh token goes', () => localStorage.removeItem('refreshToken')],
  ['everything goes', () => localStorage.clear()],
  ['another tab removes the token', () => otherTab().removeItem('token')],
  ['another tab removes everything', () => otherTab().clear()],
])('the session ends when %s', async (_, remove) => {
  await signUp()
  localStorage.setItem('refreshToken', 'written by nobody')
  const page = await open()
  await expect.element(page.getByText('Signed in as Mira Lang')).toBeVisible()
  asked = []
  remove()
  await expect.element(page.getByText('Signed out.')).toBeVisible()
  await vi.waitFor(() => expect(selectUser(store.getState())).toBeNull())
  expect(asked.filter((url) => url === '/auth/logout')).toHaveLength(1)
})

test('the page starts anew when somebody else signs in in another tab', async () => {
  const user = await signUp()
  const page = await open()
  await expect.element(page.getByText('Signed in as Mira Lang')).toBeVisible()
  otherTab().setItem('user', JSON.stringify({ ...user, id: 'another' }))
  await expect.poll(() => vi.mocked(loadPage).mock.calls).toEqual([['/']])
})

/** An iframe acts as another tab: the browser sends its `storage` events to this one. */
const otherTab = () =>
  document.body.appendChild(document.createElement('iframe')).contentWindow!.localStorage

test('an answer that arrives after signing out brings nobody back', async () => {
  await signUp()
  const user = selectUser(store.getState())
  let arrive = () => {}
  const late = new Promise<void>((resolve) => (arrive = resolve))
  answerWith(async (path) => {
    if (path !== '/auth/logout') await late
    return Response.json({ success: true, token: 'new.late.token', user })
  })
  const reads = [authService.fetchUserProfile(), authService.refreshToken()]
  await authService.logout()
  arrive()
  await Promise.all(reads)
  expect(selectUser(store.getState())).toBeNull()
  expect(Object.keys(localStorage)).toEqual([])
})

test.each([
  [9, 1],
  [11, 0],
])('an open page whose token has %i minutes left renews it %i times', async (minutes, times) => {
  vi.useFakeTimers({ now: Date.now() + minutes * 3_600_000 })
  const claims = btoa(JSON.stringify({ exp: Date.now() / 1000 + minutes * 60 }))
  localStorage.setItem('token', `head.${claims}.signature`)
  answerWith(() => Response.json({ success: true, token: localStorage.getItem('token') }))
  const page = await open()
  await vi.advanceTimersByTimeAsync(20_000)
  await page.unmount()
  await open()
  await vi.advanceTimersByTimeAsync(5_000) // a page reloaded at once does not refresh again
  expect(asked.filter((url) => url === '/auth/refresh-token')).toHaveLength(times)
})
