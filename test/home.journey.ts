import type { UserRole } from '@/contract/auth'
import { expect, test } from './journey'

const homes: [UserRole, string, string][] = [
  ['RIDER', '/dashboard', 'Racing'],
  ['MECHANIC', '/mechanic/dashboard', 'My Riders'],
  ['TEAM_MANAGER', '/team-manager/dashboard', 'Team Overview'],
  ['ADMIN', '/admin', 'Admin'],
]

for (const [role, home, entry] of homes)
  test(`${role} finds the way home`, async ({ page, signIn, expectAccessible }) => {
    await signIn({ role })
    await page.goto('/')
    await expect(page).toHaveURL(home)
    await expect(page.getByText(entry).first()).toBeVisible()
    await expectAccessible()

    await page.setViewportSize({ width: 390, height: 844 })
    if (role !== 'ADMIN') await page.getByRole('button', { name: 'open drawer' }).click()
    await expect(page.getByText(entry).first()).toBeInViewport()
    await expectAccessible()
  })

test('an address that lost its end on the way opens the application', async ({ page }) => {
  await page.goto('/%E0%A4%A')
  await expect(page).toHaveURL('/login')
})

test('another language speaks before the page has come to rest', async ({ page }) => {
  await page.goto('/login')
  await page.getByLabel('Language').selectOption('pl')
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible()
})
