/*
 * Runs the sidebar layout in a real browser, within the whole app, and covers the menu groups, the
 * invitation badge, the drawer on narrow windows and signing out. The tests find buttons by their
 * accessible names and read the outcome from the address, from local storage or from the state of
 * the page. Navigation and window changes take effect with a delay, so those results are polled.
 */
import { expect, onTestFinished, test } from 'vitest'
import { page } from 'vitest/browser'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

/**
 * The exact match matters for the badge, whose number is part of the button's name. A loose search
 * for `Data Sharing` would also find `Data Sharing 1`, and the invitation test would pass with the
 * badge still there.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })

// Starts deep inside a group without having touched the menu, so the open group can only come from
// the address.
test('the menu expands the group of the current screen, stores which groups are open, and navigates', async () => {
  await openApp('/analytics/tires', { as: 'rider' })
  await expect.element(button('Tire Performance')).toHaveAttribute('aria-current', 'page')
  await expect.element(button('My Motorcycles')).not.toBeInTheDocument()
  await button('Tools').click()
  await button('My Documents').click()
  await expect.poll(() => location.pathname).toBe('/documents')

  const stored = JSON.parse(localStorage.getItem('dovezido-sidebar-groups')!)
  // True stands for a collapsed group here. Analytics was expanded for the first screen and Tools
  // by the click, so both are false, while the two untouched groups stay true.
  expect(stored).toEqual({ garage: true, racing: true, analytics: false, tools: false })
})

// Needs two accounts: the rider who looks at the menu and a mechanic who sends the invitation.
test('an invitation to share data is counted in the menu until it is answered', async () => {
  const { email } = await signUp()
  const mechanic = await newAccount({ role: 'MECHANIC' })
  // Sent with the mechanic's own token and before the app opens, so the invitation already exists
  // when the menu asks for the count.
  await fetch('/api/sharing/invite', {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      authorization: `Bearer ${mechanic.token}`,
      'x-csrf-token': mechanic.csrfToken,
    },
    body: JSON.stringify({ recipientEmail: email, type: 'MECHANIC_TO_RIDER' }),
  })
  await openApp('/documents')
  await button('Data Sharing 1').click()
  await page.getByRole('tab', { name: 'Invitations' }).click()
  await button('Reject').click()
  // A count of zero draws no badge, so the button goes back to its plain name once the invitation
  // is rejected.
  await expect.element(button('Data Sharing')).toBeVisible()
})

test('on a phone the menu is a drawer, and the page behind it does not scroll', async () => {
  await page.viewport(390, 844)
  // Registered before anything can fail, so the next test gets the wide window back even if this
  // one stops halfway.
  onTestFinished(() => page.viewport(1280, 800))
  await openApp('/documents', { as: 'rider' })
  // The layout renders the sidebar at any width. A search by role skips elements hidden from
  // assistive technology, so a menu hidden by styles counts as absent.
  await expect.element(button('Dashboard')).not.toBeInTheDocument()
  await button('open drawer').click()
  await button('Racing').click()
  await expect.element(button('Tracks')).toBeVisible()
  expect(document.body.classList).toContain('sidebar-open')

  await button('Tracks').click()
  await expect.poll(() => location.pathname).toBe('/tracks')
  // Choosing an entry has to close the drawer as well as navigate.
  await expect.element(button('Tracks')).not.toBeInTheDocument()
  await expect.poll(() => document.body.classList).not.toContain('sidebar-open')
})

test('the page reacts again after a tablet was turned with its drawer open', async () => {
  // The drawer's limit is 1024 pixels: 820 lies below it, and the turned window with 1180 lies
  // above it. Crossing the limit is what closes the drawer.
  await page.viewport(820, 1180)
  onTestFinished(() => page.viewport(1280, 800))
  await openApp('/documents', { as: 'rider' })
  await button('open drawer').click()
  // An open drawer makes the page inert. If it stayed open after the turn, the page would not
  // react although the sidebar no longer covers it.
  expect(document.querySelector('main')?.inert).toBe(true)
  await page.viewport(1180, 820)
  await expect.poll(() => document.querySelector('main')?.inert).toBe(false)
})

test('signing out opens the sign-in page and deletes the token', async () => {
  await openApp('/documents', { as: 'rider' })
  await button('Logout').click()
  await expect.poll(() => location.pathname).toBe('/login')
  expect(localStorage.getItem('token')).toBeNull()
})
