/*
 * Opens the whole application at an address, as a visitor or in a given role, and checks where the
 * guards and redirects lead and what the screen then shows. The tests prepare `localStorage`
 * before `openApp`, because the interface mode and the feature flags must already be there when
 * the application starts. Addresses are polled, since a redirect may follow only after the session
 * has been checked.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { isFeatureEnabled } from '@/client/state/featureFlags'
import { store } from '@/client/state/store'
import { selectTeamFeaturesChecked } from '@/client/state/systemSlice'
import { openApp } from '@/test/openApp'

const expectAddress = (address: string) =>
  expect.poll(() => location.pathname + location.search, { timeout: 5_000 }).toBe(address)

// The row with `/adminx` takes two steps: the guard lets it pass because it starts with `/admin`,
// the catch-all route sends it to `/dashboard`, and from there the guard sends an administrator to
// `/admin`.
test.each([
  [undefined, '/', '/login'],
  [undefined, '/setups/7', '/login'],
  ['rider', '/', '/dashboard'],
  ['rider', '/no/such/screen', '/dashboard'],
  ['rider', '/tires/analytics?tireId=7', '/analytics/tires'],
  ['mechanic', '/', '/mechanic/dashboard'],
  ['team manager', '/dashboard', '/team-manager/dashboard'],
  ['admin', '/dashboard', '/admin'],
  ['admin', '/adminx', '/admin'],
] as const)('%s opens %s and is redirected to %s', async (as, address, end) => {
  await openApp(address, { as })
  await expectAddress(end)
  await expect.element(page.getByRole('heading', { level: 1 })).toBeVisible()
  // Checked again once a heading is visible, so that a late second redirect makes the test fail.
  await expectAddress(end)
})

test.each([
  ['simple', 'Bike Identity'],
  ['standard', 'Add a new motorcycle to your collection'],
])('in the interface mode %s the page for a new motorcycle shows "%s"', async (uiMode, text) => {
  localStorage.setItem('uiMode', uiMode)
  await openApp('/motorcycles/new', { as: 'rider' })
  await expect.element(page.getByText(text).first()).toBeVisible()
})

test('a screen whose feature flag is off says that it is coming soon, inside the layout', async () => {
  // The stored flags count only while this override is `true`.
  localStorage.setItem('__TEST_PANEL_OVERRIDE', 'true')
  localStorage.setItem('__TEST_PANEL_FEATURE_FLAGS', '{"TEAM_MANAGEMENT":false}')
  await openApp('/tasks', { as: 'rider' })
  await expect.element(page.getByText('Task management features are coming soon!')).toBeVisible()
  await expect.element(page.getByRole('button', { name: 'Dashboard' })).toBeVisible()
})

test('an unknown address turns the team features on and detects them on the server', async () => {
  localStorage.setItem('__TEST_PANEL_OVERRIDE', 'true')
  localStorage.setItem('__TEST_PANEL_FEATURE_FLAGS', '{"TEAM_MANAGEMENT":false}')
  await openApp('/nowhere', { as: 'rider' })
  await expectAddress('/dashboard')
  expect(isFeatureEnabled('TEAM_MANAGEMENT')).toBe(true)
  await expect.poll(() => selectTeamFeaturesChecked(store.getState())).toBe(true)
})
