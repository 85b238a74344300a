/*
 * Checks that `useIsWaitingFor` holds content back for a pending query until its time limit, and
 * not at all after an error.
 */
import { expect, test } from 'vitest'
import { openPart } from '@/test/openPart'
import { useIsWaitingFor } from './queryState'

test.each([
  ['waits for the data above it, but not forever', { data: undefined, error: null }, true],
  ['does not wait after an error', { data: undefined, error: new Error() }, false],
])('content %s', async (_case, above, waits) => {
  const Below = () => (useIsWaitingFor(above) ? 'Waiting' : 'Sessions')
  const page = await openPart(<Below />)
  // Looks once, without retrying, to catch the state before the limit.
  expect(page.getByText('Waiting').elements()).toHaveLength(waits ? 1 : 0)
  await expect.element(page.getByText('Sessions')).toBeVisible()
})
