/*
 * Opens the back button on a given history, presses it and compares the address then shown with
 * the expected one.
 */
import { expect, test } from 'vitest'
import { openPart } from '@/test/openPart'
import { BackButton } from './BackButton'

// A row without a fourth value expects to land on its `returnTo`.
test.each([
  ['to `returnTo`', ['/motorcycles/new'], '/teams/7/resources'],
  ['one level up', ['/motorcycles/new'], undefined, '/motorcycles'],
  [
    'to the previous page, if there is no level above',
    ['/sessions', '/dashboard'],
    undefined,
    '/sessions',
  ],
])('leads %s', async (_, pages, returnTo, goal = returnTo) => {
  // Without a `returnTo` the state stays undefined, which leads to the fallback.
  const entries = pages.map((pathname) => ({ pathname, state: returnTo && { returnTo } }))
  const page = await openPart(<BackButton />, entries)
  await page.getByRole('button', { name: 'Back' }).click()
  await expect.element(page.getByLabelText('Address')).toHaveTextContent(goal ?? '')
})
