import { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { apiClient, renewSessionBy, tokenManager } from './apiClient'
import { loadPage } from './pageLoad'
import { countSession } from './sessionCount'

vi.mock('./pageLoad', () => ({ loadPage: vi.fn() }))

const realAdapter = apiClient.defaults.adapter
/** The requests as they went out. */
let sent: InternalAxiosRequestConfig[]

/** Stands in for the network: one status after the other, the last one for good. */
function answerWith(statuses: number[], data: object = {}) {
  apiClient.defaults.adapter = async (config) => {
    const status = statuses[sent.push(config) - 1] ?? statuses.at(-1)!
    const response = { status, data, statusText: '', headers: {}, config }
    if (config.validateStatus!(status)) return response
    throw new AxiosError(`Status ${status}`, undefined, config, undefined, response)
  }
}

const header = (name: string, request = sent[0]) => request?.headers.get(name)
const onlyOk = { validateStatus: (status: number) => status === 200 }

beforeEach(() => {
  sent = []
  answerWith([200])
  window._recentUnauthorizedErrors = []
  vi.mocked(loadPage).mockClear()
})

afterEach(() => {
  apiClient.defaults.adapter = realAdapter
  tokenManager.logout()
  document.cookie = 'x-csrf-token=; max-age=0'
})

test.each([
  ['the chosen rider', {}, 'rider-1'],
  ['the rider it names itself', { 'X-On-Behalf-Of-Rider': 'rider-2' }, 'rider-2'],
  ['the mechanic himself', { 'X-On-Behalf-Of-Rider': '' }, undefined],
])('a read asks for %s, also when it is sent again', async (_, headers, rider) => {
  sessionStorage.setItem('selectedRiderId', 'rider-1')
  localStorage.setItem('token', 'old')
  renewSessionBy(async () => localStorage.setItem('token', 'new'))
  answerWith([401, 200])
  await apiClient.get('/setups', { headers, ...onlyOk })
  const went = sent.map((one) => [
    header('Authorization', one),
    header('X-On-Behalf-Of-Rider', one),
  ])
  expect(went).toEqual([
    ['Bearer old', rider],
    ['Bearer new', rider],
  ])
})

test('writes carry the CSRF token of the last reply, or the newer one of the cookie', async () => {
  answerWith([400], { success: false, csrfToken: 'from-reply' })
  await apiClient.get('/setups')
  await apiClient.delete('/setups/1')
  document.cookie = 'x-csrf-token=from%2Dcookie'
  await apiClient.post('/setups', {})
  await apiClient.get('/setups')
  const tokens = sent.map((request) => header('x-csrf-token', request))
  expect(tokens).toEqual([undefined, 'from-reply', 'from-cookie', undefined])
  expect(sessionStorage.getItem('csrfToken')).toBe('from-reply')
})

test.each([
  [404, 'The requested resource was not found'],
  [500, 'An unexpected server error occurred. Please try again later.'],
  [403, 'Status 403'],
  [503, 'Status 503'],
])('a status %i that the caller does not accept fails with "%s"', async (status, message) => {
  answerWith([status])
  await expect(apiClient.get('/setups', onlyOk)).rejects.toThrow(message)
})

test('a refusal is an answer like any other', async () => {
  answerWith([404], { success: false })
  expect(await apiClient.get('/setups')).toMatchObject({ status: 404, data: { success: false } })
})

test('a request that is refused again after the renewal fails as it came', async () => {
  const renew = vi.fn(() => Promise.resolve())
  renewSessionBy(renew)
  answerWith([401])
  await expect(apiClient.get('/setups', onlyOk)).rejects.toThrow('Status 401')
  await expect(apiClient.get('/auth/me', onlyOk)).rejects.toThrow('Status 401')
  expect(renew).toHaveBeenCalledTimes(1)
  expect(sent).toHaveLength(3)
})

test('six refusals at once ask for one new token, and each is sent again', async () => {
  localStorage.setItem('token', 'old')
  const renew = vi.fn(async () => localStorage.setItem('token', 'new'))
  renewSessionBy(renew)
  answerWith([401, 401, 401, 401, 401, 401, 200])
  const answers = await Promise.all([1, 2, 3, 4, 5, 6].map((id) => apiClient.get(`/tires/${id}`)))
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200, 200])
  expect(renew).toHaveBeenCalledTimes(1)
  expect(sent).toHaveLength(12)
})

test('what was asked for one user is never sent again for the next', async () => {
  localStorage.setItem('token', 'of-mira')
  const renew = vi.fn(() => Promise.resolve())
  renewSessionBy(renew)
  answerWith([401])
  const answer = apiClient.defaults.adapter as AxiosAdapter // set a line above
  apiClient.defaults.adapter = (config) => {
    countSession() // while the request is under way
    localStorage.setItem('token', 'of-jan')
    return answer(config)
  }
  expect((await apiClient.post('/tires', {})).status).toBe(401)
  expect([renew.mock.calls, sent.length]).toEqual([[], 1])
})

test('a failed renewal is the failure of what needed it, and ends nothing by itself', async () => {
  localStorage.setItem('token', 'old')
  renewSessionBy(() => Promise.reject(new Error('Network Error')))
  answerWith([401])
  await expect(apiClient.get('/setups')).rejects.toThrow('Network Error')
  expect(localStorage.getItem('token')).toBe('old')
  expect(loadPage).not.toHaveBeenCalled()
})

test('the fifth refusal within a minute ends the session instead of renewing in circles', async () => {
  const renew = vi.fn(() => Promise.resolve())
  renewSessionBy(renew)
  answerWith([401])
  window._recentUnauthorizedErrors = [Date.now() - 60_000] // too old to count
  for (let i = 0; i < 4; i++)
    await expect(apiClient.get('/setups', onlyOk)).rejects.toThrow('Status 401')
  await expect(apiClient.get('/setups', onlyOk)).rejects.toThrow('Too many authentication failures')
  expect(renew).toHaveBeenCalledTimes(4)
  expect(loadPage).toHaveBeenCalledExactlyOnceWith('/login?error=too_many_auth_failures')
})
