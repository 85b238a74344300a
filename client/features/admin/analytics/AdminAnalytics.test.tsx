/*
 * Checks that the analytics page keeps the right figures when answers arrive late or a request is
 * refused. Both tests change the time range through choose and watch the visible text.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { adminAnalyticsService } from '../adminAnalyticsService'

const choose = (range: string) => page.getByLabelText('Time Range').selectOptions(range)

test('the figures of an older range never replace those of a newer one', async () => {
  let answerLate = () => {}
  const slowly = new Promise<void>((resolve) => (answerLate = resolve))
  const read = adminAnalyticsService.usage
  // Gives each range its own recognisable total: the initial month shows 30,123, year would show
  // 365 and all shows 1,000. Only the answer for year is held back.
  const usage = vi.spyOn(adminAnalyticsService, 'usage').mockImplementation(async (range) => {
    if (range === 'year') await slowly
    return {
      ...(await read(range)),
      totalSessions: { year: 365, all: 1000 }[String(range)] ?? 30_123,
    }
  })
  onTestFinished(() => usage.mockRestore())

  await openApp('/admin', { as: 'admin' })
  await expect.element(page.getByText('30,123', { exact: true })).toBeVisible()
  await choose('Last Year')
  // Usage is requested only after the account figures arrive. Without this wait the range could
  // change before the year's request starts, and results[1] would belong to another range.
  await expect.poll(() => usage.mock.calls.length).toBe(2)
  await choose('All Time')
  await expect.element(page.getByText('1,000', { exact: true })).toBeVisible()
  answerLate()
  await usage.mock.results[1]!.value
  await expect.element(page.getByText('1,000', { exact: true })).toBeVisible()
})

test('figures that were read stay over a failure, and so does the inner tab', async () => {
  await openApp('/admin', { as: 'admin' })
  await page.getByRole('tab', { name: 'Usage' }).click()
  await expect.element(page.getByText('Sessions per Month')).toBeVisible()
  // Refusing the account figures also holds back the usage request, which depends on them.
  const accept = refuse('get', 'The line is busy', '/admin/analytics/users')
  await choose('Last Week')
  await expect.element(page.getByRole('alert')).toHaveTextContent('The line is busy')
  // The earlier chart beside the alert shows that both the old figures and the chosen inner tab
  // survived.
  await expect.element(page.getByText('Sessions per Month')).toBeVisible()
  accept()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument()
  await expect.element(page.getByText('Sessions per Month')).toBeVisible()
})
