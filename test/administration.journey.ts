/*
 * Follows one team through the administrator's pages while its manager watches through the API.
 * The manager makes the team by request, then the administrator signs in on the page, looks at the
 * charts, finds the team, renames it and deletes it. The manager's own headers stay usable after
 * the second sign-in, so each change is also checked from the manager's side.
 */
import { expect, test } from './journey'

test('an administrator sees how the house grows, renames a team and deletes it', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  // Eight random characters keep the search down to one row when teams of earlier runs are still
  // there.
  const name = `Night Shift ${crypto.randomUUID().slice(0, 8)}`
  const manager = await signIn({ name: 'Ola Berg', role: 'TEAM_MANAGER' })
  const headers = {
    authorization: `Bearer ${manager.token}`,
    'x-csrf-token': manager.csrfToken,
  }
  await page.request.post('/api/teams', { headers, data: { name } })
  const teamOf = async () => (await page.request.get('/api/teams/my-team', { headers })).json()
  expect((await teamOf()).team.name).toBe(name)

  await signIn({ role: 'ADMIN' })
  await page.goto('/admin')
  await expect(page.getByText('Total Users')).toBeVisible()
  await page.getByLabel('Time Range').selectOption('All Time')
  for (const [tab, chart] of [
    ['Usage', 'Sessions per Month'],
    ['Users', 'Users by Role'],
  ] as const) {
    await page.getByRole('tab', { name: tab, exact: true }).last().click()
    await expect(page.getByText(chart)).toBeVisible()
    await expect(page.locator('.recharts-surface').first()).toBeVisible()
    await expectAccessible()
  }

  await page.getByRole('tab', { name: 'Teams' }).click()
  await page.getByLabel('Search teams...').pressSequentially(name)
  await expect(page.getByText('1-1 of 1')).toBeVisible()
  await page.getByRole('row', { name }).getByText('Ola Berg').click()
  await expect(page.getByText(manager.user.email)).toBeVisible()
  await expectAccessible()

  const dialog = page.getByRole('dialog')
  await page.getByRole('row', { name }).getByRole('button', { name: 'Edit' }).click()
  await dialog.getByLabel('Team Name').fill(`${name} II`)
  // The double click checks that a second press does no harm: one renamed team is expected after
  // it.
  await dialog.getByRole('button', { name: 'Save' }).dblclick()
  await expect(page.getByRole('row', { name: `${name} II` })).toBeVisible()
  expect((await teamOf()).team.name).toBe(`${name} II`)

  // The old name still finds the row, since "… II" contains it.
  await page.getByRole('row', { name }).getByRole('button', { name: 'Delete' }).click()
  await expectAccessible()
  await dialog.getByRole('button', { name: 'Delete' }).dblclick()
  await expect(page.getByText('No teams match your search criteria')).toBeVisible()
  // Without a team the reply has no `team` field at all, so the whole object is compared.
  expect(await teamOf()).toEqual({ success: true })
})
