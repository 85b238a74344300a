/*
 * Checks that the callback page takes a session from the address only if its `state` equals the
 * one in `sessionStorage`, and that the token then leaves the address. A refused callback must
 * show a reason and leave the stored session as it was.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'

const state = 'drawn-before-leaving'

test('a session from outside opens the dashboard, and leaves the address line', async () => {
  const { token } = await newAccount()
  sessionStorage.setItem('oauthState', state)
  await openApp(`/oauth/callback?provider=APPLE&state=${state}&token=${token}`)
  await expect.element(page.getByText('You have successfully logged in with Apple.')).toBeVisible()
  expect(location.search).not.toContain('token')
  await expect.poll(() => location.pathname, { timeout: 5_000 }).toBe('/dashboard')
})

// Three mismatches: no `state` in the address, an empty one while nothing is stored, and one that
// differs from the stored value.
test.each(['', '&state=', '&state=guessed'])(
  'a link signs nobody into an account, nor out of his own: "%s"',
  async (claimed) => {
    const [victim, attacker] = [await newAccount(), await newAccount()]
    localStorage.setItem('token', victim.token)
    // Leaves nothing stored for the empty `state`, which must not count as equal to a missing one.
    if (claimed !== '&state=') sessionStorage.setItem('oauthState', state)
    await openApp(`/oauth/callback?token=${attacker.token}&error_description=Call+us${claimed}`)
    await expect.element(page.getByRole('alert')).toHaveTextContent('is not set up here')
    expect(localStorage.getItem('token')).toBe(victim.token)
  },
)

test.each([
  ['token=worthless', 'Authorization failed'],
  ['token=x.y.z&error=denied&error_description=You+said+no', 'You said no'],
  ['', 'No authentication token received'],
])('"%s" signs nobody in: %s', async (query, reason) => {
  // The `state` matches in these cases, so the refusal comes from the other parameters.
  sessionStorage.setItem('oauthState', state)
  const first = await openApp(`/oauth/callback?state=${state}&${query}`)
  await expect.element(page.getByRole('alert')).toHaveTextContent(reason)
  expect(localStorage.getItem('token')).toBeNull()
  expect(location.search).not.toContain('token')

  // Ends the first app, so that opening the address it left behind acts as a reload; the reason
  // must survive although the token is gone.
  await first.unmount()
  await openApp(location.pathname + location.search) // a reload shows the same error
  await expect.element(page.getByRole('alert')).toHaveTextContent(reason)
})
