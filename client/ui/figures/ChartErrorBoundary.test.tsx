/*
 * Renders a chart that throws until a flag is cleared, then checks that the button of
 * `ChartErrorBoundary` brings it back.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { openPart } from '@/test/openPart'
import { ChartErrorBoundary } from './ChartErrorBoundary'

// The boundary logs the error it catches, which would clutter the output of a passing test.
beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))
afterEach(() => void vi.restoreAllMocks())

test('a failed chart is rendered again by "Try Again"', async () => {
  let isBroken = true
  const Chart = () => {
    if (isBroken) throw new Error('No data')
    return 'The chart'
  }
  // `onRetry` repairs the chart here: the click clears `isBroken` before the children render
  // again, so the second attempt does not throw.
  const page = await openPart(
    <ChartErrorBoundary onRetry={() => (isBroken = false)}>
      <Chart />
    </ChartErrorBoundary>,
  )
  await expect.element(page.getByText('Chart Failed to Load')).toBeVisible()
  await page.getByRole('button', { name: 'Try Again' }).click()
  await expect.element(page.getByText('The chart')).toBeVisible()
})
