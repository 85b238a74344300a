/*
 * Tests the flag page through its buttons, and the reading of stored flags directly.
 * `featureFlagInitializer` is called by hand to stand for a page load, because a real reload would
 * end the test.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { loadPage } from '@/client/api/pageLoad'
import { featureFlagInitializer, isFeatureEnabled } from '@/client/state/featureFlags'
import { openApp } from '@/test/openApp'

// The real function would leave the page in which the test runs.
vi.mock('@/client/api/pageLoad', () => ({ loadPage: vi.fn() }))
afterEach(() => void vi.restoreAllMocks())

test('a flag switched on the test page works at once and after a reload, until all are reset', async () => {
  await openApp('/feature-test')
  await page.getByRole('switch', { name: 'TEAM_MANAGEMENT' }).click()
  await expect.element(page.getByText('Team Management is DISABLED')).toBeVisible()
  await expect.element(page.getByText('Test Panel Mode Active')).toBeVisible()

  featureFlagInitializer() // runs again after a reload
  expect(isFeatureEnabled('TEAM_MANAGEMENT')).toBe(false)

  vi.spyOn(window, 'confirm').mockReturnValue(true)
  await page.getByRole('button', { name: 'Reset All Flags' }).click()
  expect(loadPage).toHaveBeenCalledOnce()
  featureFlagInitializer()
  expect(isFeatureEnabled('TEAM_MANAGEMENT')).toBe(true)
})

// Columns: mode, stored flags, then the expected TEAM_MANAGEMENT and TEAM_ANALYTICS. In the first
// row `"yes"` is not `true` and so counts as off, and the unknown NO_FLAG is ignored. The other
// rows give the defaults, on and off, because the mode is off, the JSON is broken or it holds no
// object.
test.each([
  ['true', '{"TEAM_MANAGEMENT":"yes","TEAM_ANALYTICS":true,"NO_FLAG":true}', false, true],
  ['false', '{"TEAM_MANAGEMENT":false}', true, false],
  ['true', '{broken', true, false],
  ['true', 'null', true, false],
])(
  'in mode %s the stored flags %s give the right values',
  (mode, stored, teamManagement, teamAnalytics) => {
    vi.spyOn(console, 'error').mockImplementation(() => {})
    localStorage.setItem('__TEST_PANEL_OVERRIDE', mode)
    localStorage.setItem('__TEST_PANEL_FEATURE_FLAGS', stored)
    featureFlagInitializer()
    expect(isFeatureEnabled('TEAM_MANAGEMENT')).toBe(teamManagement)
    expect(isFeatureEnabled('TEAM_ANALYTICS')).toBe(teamAnalytics)
    expect(isFeatureEnabled('NO_FLAG')).toBe(false)
  },
)
