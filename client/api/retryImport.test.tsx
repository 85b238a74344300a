/*
 * Checks when a failed import leads to a page reload, when its error is passed on, and when it is
 * simply tried again. The release on the server is faked through `fetch`, and the one last
 * reloaded for stays in sessionStorage between calls, so the order of the steps in the first test
 * matters.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { loadPage } from './pageLoad'
import { recover, retryImport } from './retryImport'

vi.mock('./pageLoad', () => ({ loadPage: vi.fn() }))

const missing = new Error('Failed to fetch dynamically imported module')

/** The current `index.html` on the server. */
const release = (script: string) =>
  vi
    .spyOn(window, 'fetch')
    .mockImplementation(async () => new Response(`<script type="module" src="${script}"></script>`))

afterEach(() => void vi.restoreAllMocks())

test('a page older than the server loads itself anew, once for each release', async () => {
  release('/assets/index-new.js')
  // Not awaited, because `recover` never settles once it has asked for a reload; the test polls
  // the mock instead.
  void recover(missing)
  await expect.poll(() => vi.mocked(loadPage).mock.calls).toHaveLength(1)
  await expect(recover(missing)).rejects.toBe(missing)

  release('/assets/index-newer.js')
  void recover(missing)
  await expect.poll(() => vi.mocked(loadPage).mock.calls).toHaveLength(2)
})

test('without a server, or with the same release there, the failure is a failure', async () => {
  const own = document.querySelector('script[type="module"][src]')?.getAttribute('src') ?? ''
  // If the test page has no module script, `own` is empty, which `recover` does not take for a
  // newer release either.
  release(own)
  await expect(recover(missing)).rejects.toBe(missing)
  vi.spyOn(window, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'))
  await expect(recover(missing)).rejects.toBe(missing)
})

test('a line that breaks for a moment is no failure', async () => {
  vi.spyOn(window, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'))
  const load = vi.fn(async () => 'Setups')
  // Only the first call fails. `recover` fails too without a server, so the second call follows
  // after a real pause of one second.
  load.mockRejectedValueOnce(missing)
  expect(await retryImport(load)).toBe('Setups')
})
