/*
 * Checks which pathname stays on screen after a click on a link while the code of the target is
 * not ready. The ready module is mocked, so each test decides through isReady and getReady when
 * loading ends, and goTo hands back the heading to inspect.
 */
import { Link, MemoryRouter } from 'react-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { getReady, isReady } from './ready'
import { useShownLocation } from './useShownLocation'

vi.mock('./ready', () => ({ isReady: vi.fn(), getReady: vi.fn() }))

// Only these two functions are faked, so the 250 ms delay passes when a test runs the timers and
// not by itself.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
afterEach(() => void vi.useRealTimers())

const Screen = () => <h1>{useShownLocation().pathname}</h1>

async function goTo(path: string) {
  const page = await render(
    <MemoryRouter initialEntries={['/dashboard']}>
      <Screen />
      <Link to={path}>Go</Link>
    </MemoryRouter>,
  )
  await page.getByText('Go').click()
  return page.getByRole('heading')
}

test('the last screen stays until the code of the next one is here', async () => {
  vi.mocked(isReady).mockReturnValue(false)
  let arrive = () => {}
  vi.mocked(getReady).mockReturnValue(new Promise((resolve) => (arrive = resolve)))
  const heading = await goTo('/setups')
  expect(heading.element().textContent).toBe('/dashboard')
  arrive()
  await expect.element(heading).toHaveTextContent('/setups')
})

test('it does not stay for long', async () => {
  vi.mocked(isReady).mockReturnValue(false)
  // A promise that never settles leaves the timer as the only way to the new pathname.
  vi.mocked(getReady).mockReturnValue(new Promise(() => {}))
  const heading = await goTo('/setups')
  vi.runAllTimers()
  await expect.element(heading).toHaveTextContent('/setups')
})
