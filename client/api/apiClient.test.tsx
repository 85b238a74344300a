import { beforeEach, expect, test, vi } from 'vitest'
import { intercept } from '@/test/intercept'
import { apiClient } from './apiClient'
import { loadPage } from './pageLoad'
import { refreshTokenWith } from './tokenRefresh'
import { ForeignAnswer } from './send'
import { countSignIn } from './signInCount'

vi.mock('./pageLoad', () => ({ loadPage: vi.fn() }))

/** The headers of the requests so far. */
let sent: Headers[]

/** Replaces the server: answers with one status after the other, then repeats the last one. */
function answerWith(statuses: number[], reply: object = {}) {
  sent = []
  intercept(({ headers }) => {
    const status = statuses[sent.push(headers) - 1] ?? statuses.at(-1)
    return Response.json(reply, { status })
  })
}

const read = (path = '/setups', more = {}) => apiClient({ method: 'GET', path, ...more })
const write = (method: string) => apiClient({ method, path: '/setups/1' })
const went = (...names: string[]) => sent.map((headers) => names.map((name) => headers.get(name)))

beforeEach(() => {
  answerWith([200])
  window._recentUnauthorizedErrors = []
  vi.mocked(loadPage).mockClear()
  document.cookie = 'x-csrf-token=; max-age=0'
})

test.each([
  ['the chosen rider', undefined, 'rider-1'],
  ['the rider it names itself', 'rider-2', 'rider-2'],
  ['the mechanic himself', '', null],
])('a read asks for %s, also when it is sent again', async (_, rider, asked) => {
  sessionStorage.setItem('selectedRiderId', 'rider-1')
  localStorage.setItem('token', 'old')
  refreshTokenWith(async () => {
    localStorage.setItem('token', 'new')
    sessionStorage.setItem('selectedRiderId', 'rider-3')
  })
  answerWith([401, 200])
  await read('/setups', { rider })
  expect(went('Authorization', 'X-On-Behalf-Of-Rider')).toEqual([
    ['Bearer old', asked],
    ['Bearer new', asked],
  ])
})

test('writes carry the CSRF token of the last reply, or the newer one of the cookie', async () => {
  answerWith([400], { success: false, csrfToken: 'from-reply' })
  await read()
  await write('DELETE')
  document.cookie = 'x-csrf-token=from%2Dcookie'
  await write('POST')
  await read()
  expect(went('x-csrf-token')).toEqual([[null], ['from-reply'], ['from-cookie'], [null]])
})

test.each([
  [500, 'An unexpected server error occurred. Please try again later.'],
  [503, 'Request failed with status code 503'],
])('a status %i fails with "%s"', async (status, message) => {
  answerWith([status])
  await expect(read()).rejects.toThrow(message)
})

test('a line that is too slow is told from one that is gone', async () => {
  const restore = intercept(() => new Promise((resolve) => setTimeout(resolve, 100)))
  await expect(read('/health', { timeout: 10 })).rejects.toThrow('Request timed out')
  restore()
  intercept(() => Promise.reject(new TypeError('Failed to fetch')))
  await expect(read()).rejects.toThrow('Network Error')
})

test('a refusal is an answer like any other', async () => {
  answerWith([404], { success: false })
  expect(await read()).toMatchObject({ status: 404, data: { success: false } })
})

const page = { headers: { 'content-type': 'text/html' } }

test.each([
  ['the page of a captive portal', () => new Response('<html>', page), {}],
  [
    'its refusal, which must not count as "already deleted"',
    () => new Response('', { status: 404 }),
    {},
  ],
  ['its page in place of a file', () => new Response('<html>', page), { isFile: true }],
  ['nothing at all', () => new Response(''), {}],
])('%s is no answer of the server', async (_, reply, way) => {
  intercept(reply)
  await expect(read('/setups', way)).rejects.toBeInstanceOf(ForeignAnswer)
})

test('only a status that promises nothing may come with nothing', async () => {
  intercept(() => new Response(null, { status: 204 }))
  expect(await read()).toMatchObject({ status: 204, data: undefined })
})

test('a request is sent again only once, and never one that signs in', async () => {
  localStorage.setItem('token', 'old')
  const renew = vi.fn(() => Promise.resolve())
  refreshTokenWith(renew)
  answerWith([401])
  expect(await read()).toMatchObject({ status: 401 })
  expect(await read('/auth/me')).toMatchObject({ status: 401 })
  expect(renew).toHaveBeenCalledTimes(1)
  expect(sent).toHaveLength(3)
})

test('six refusals at once ask for one new token, and each is sent again', async () => {
  localStorage.setItem('token', 'old')
  const renew = vi.fn(async () => localStorage.setItem('token', 'new'))
  refreshTokenWith(renew)
  answerWith([401, 401, 401, 401, 401, 401, 200])
  const answers = await Promise.all([1, 2, 3, 4, 5, 6].map((id) => read(`/tires/${id}`)))
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200, 200])
  expect(renew).toHaveBeenCalledTimes(1)
  expect(sent).toHaveLength(12)
})

test('what was asked for one user is never sent again for the next', async () => {
  localStorage.setItem('token', 'of-mira')
  const renew = vi.fn(() => Promise.resolve())
  refreshTokenWith(renew)
  answerWith([401])
  intercept(() => {
    countSignIn() // while the request is under way
    localStorage.setItem('token', 'of-jan')
    return undefined
  })
  expect((await write('POST')).status).toBe(401)
  expect([renew.mock.calls, sent.length]).toEqual([[], 1])
})

test('a failed renewal is the failure of what needed it, and ends nothing by itself', async () => {
  localStorage.setItem('token', 'old')
  refreshTokenWith(() => Promise.reject(new Error('Network Error')))
  answerWith([401])
  await expect(read()).rejects.toThrow('Network Error')
  expect(localStorage.getItem('token')).toBe('old')
  expect(loadPage).not.toHaveBeenCalled()
})

test('the fifth refusal within a minute ends the session instead of renewing in circles', async () => {
  localStorage.setItem('token', 'old')
  const renew = vi.fn(() => Promise.resolve())
  refreshTokenWith(renew)
  answerWith([401])
  window._recentUnauthorizedErrors = [Date.now() - 60_000] // too old to count
  for (let i = 0; i < 4; i++) expect((await read()).status).toBe(401)
  await expect(read()).rejects.toThrow('Too many authentication failures')
  expect(renew).toHaveBeenCalledTimes(4)
  expect(localStorage.getItem('token')).toBeNull()
  expect(loadPage).toHaveBeenCalledExactlyOnceWith('/login?error=too_many_auth_failures')
})
