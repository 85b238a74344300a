/*
 * Checks the recovery from a failed import and the loading of code on demand. For recovery,
 * `release` decides which script the server's page names, and `recover` either loads the page anew
 * or rejects with the error it was given. The calls of `loadPage` tell the two apart.
 */
import { Suspense } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { loadPage } from '@/client/api/pageLoad'
import { recover } from '@/client/api/persist'
import { onDemand } from './onDemand'

// A real reload would end the running test, so calls are only counted.
vi.mock('@/client/api/pageLoad', () => ({ loadPage: vi.fn() }))

const missing = new Error('Failed to fetch dynamically imported module')

/** The hosting page as the server has it now. */
const release = (script: string) =>
  vi
    .spyOn(window, 'fetch')
    .mockImplementation(async () => new Response(`<script type="module" src="${script}"></script>`))

// Gives `window.fetch` back, so that no test inherits the server of the one before.
afterEach(() => void vi.restoreAllMocks())

test('a page older than the server loads itself anew, once for each release', async () => {
  release('/assets/index-new.js')
  // Not awaited: the poll below watches for the reload instead.
  void recover(missing)
  await expect.poll(() => vi.mocked(loadPage).mock.calls).toHaveLength(1)
  // The same release was already tried, so the error comes back; otherwise a page that keeps
  // failing would reload for ever.
  await expect(recover(missing)).rejects.toBe(missing)

  release('/assets/index-newer.js')
  void recover(missing)
  // The count runs on from the first release: 2 means one more reload, for the newer script.
  await expect.poll(() => vi.mocked(loadPage).mock.calls).toHaveLength(2)
})

test('without a server, or with the same release there, the failure is a failure', async () => {
  // Takes the script of the running page, so that the served page shows no newer release.
  const own = document.querySelector('script[type="module"][src]')?.getAttribute('src') ?? ''
  release(own)
  await expect(recover(missing)).rejects.toBe(missing)
  // Now the server cannot be asked at all; the caller must get the import error, not this one.
  vi.spyOn(window, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'))
  await expect(recover(missing)).rejects.toBe(missing)
})

test('what was fetched ahead comes without a sign of loading', async () => {
  const Loading = vi.fn<() => null>(() => null)
  const Screen = onDemand(async () => ({ default: () => <h1>Setups</h1> }))
  const show = () =>
    render(
      <Suspense fallback={<Loading />}>
        <Screen />
      </Suspense>,
    )
  await Screen.preload()
  const page = await show()
  await expect.element(page.getByText('Setups')).toBeVisible()
  expect(Loading).not.toHaveBeenCalled()
})

test('a line that breaks for a moment is no failure', async () => {
  vi.spyOn(window, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'))
  const load = vi.fn(async () => ({ default: () => <h1>Setups</h1> }))
  // Only the first call rejects; the next one falls back to the default and gives the module.
  load.mockRejectedValueOnce(missing)
  const Screen = onDemand(load)
  const page = await render(
    <Suspense>
      <Screen />
    </Suspense>,
  )
  await expect.element(page.getByText('Setups')).toBeVisible()
})
