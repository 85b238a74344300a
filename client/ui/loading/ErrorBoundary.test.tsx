/*
 * Renders both error boundaries in a real browser around components that throw while rendering.
 * The cases cover the fallback text, the log, the reset and thrown values that are not errors.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { ErrorBoundary } from './ErrorBoundary'
import { RootErrorBoundary } from './RootErrorBoundary'

// Keeps the expected errors out of the test output, and is also the spy that the first test
// inspects.
beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))
afterEach(() => void vi.restoreAllMocks())

test('a failed part shows the error, logs its name and can be rendered again', async () => {
  // `Part` throws for as long as this is set. `onReset` clears it, so the render after the click
  // succeeds; otherwise the boundary would catch the same error again.
  let thrown: Error | null = new Error('The chain came off')
  const Part = () => {
    if (thrown) throw thrown
    return 'Running again'
  }
  const onReset = vi.fn(() => void (thrown = null))
  const page = await render(
    <ErrorBoundary name="Gearing" onReset={onReset}>
      <Part />
    </ErrorBoundary>,
  )
  await expect.element(page.getByText('The chain came off')).toBeVisible()
  expect(console.error).toHaveBeenCalledWith('[ErrorBoundary-Gearing] Error type: Error')
  await page.getByRole('button', { name: 'Try Again' }).click()
  await expect.element(page.getByText('Running again')).toBeVisible()
  expect(onReset).toHaveBeenCalledOnce()
})

/**
 * `thrown` is `unknown` because JavaScript can throw any value, such as the bare string below.
 */
const Thrower = ({ thrown }: { thrown: unknown }) => {
  throw thrown
}

test('an error without a message shows a general text', async () => {
  const page = await render(
    <ErrorBoundary name="Silent">
      <Thrower thrown={new Error()} />
    </ErrorBoundary>,
  )
  await expect
    .element(page.getByText('An unexpected error occurred in this section.'))
    .toBeVisible()
})

test.each([
  [new TypeError('no lap'), 'TypeError: no lap'],
  ['a bare text', 'a bare text'],
])('the root boundary replaces the page: %s', async (thrown, text) => {
  const page = await render(
    <RootErrorBoundary>
      <Thrower thrown={thrown} />
    </RootErrorBoundary>,
  )
  await expect.element(page.getByRole('heading', { name: 'Oops, an error occurred' })).toBeVisible()
  await expect.element(page.getByText(text, { exact: true })).toBeVisible()
})
