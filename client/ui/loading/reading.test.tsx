/*
 * Checks that `useIsHeldFor` holds content for a pending read, lets go after its limit, and
 * ignores a failed read.
 */
import { expect, test } from 'vitest'
import { openPart } from '@/test/openPart'
import { useIsHeldFor } from './reading'

test.each([
  ['waits for a panel above it, but not for ever', { data: undefined, error: null }, true],
  ['does not wait for one that failed', { data: undefined, error: new Error() }, false],
])('what stands below %s', async (_case, above, waits) => {
  const Below = () => (useIsHeldFor(above) ? 'Waiting' : 'Sessions')
  const page = await openPart(<Below />)
  // A single look at the first state; the line below keeps looking until the hold ends.
  expect(page.getByText('Waiting').elements()).toHaveLength(waits ? 1 : 0)
  await expect.element(page.getByText('Sessions')).toBeVisible()
})
