/*
 * Runs the team administration in a browser, from search through editing to deletion. Every test
 * starts with find, which creates a team under a fresh account and then opens the admin page as
 * administrator. Random name suffixes keep the teams of different runs apart, so a search can
 * expect exactly one row. Failures are staged with refuse, and the function it returns is called
 * before the attempt that should succeed.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { teamService } from '@/client/state/teamService'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'

/**
 * Locators are resolved when they are used, so these can be shared by the tests before any page is
 * open.
 */
const dialog = page.getByRole('dialog')
const row = (name: string) => page.getByRole('row', { name })
const search = page.getByLabelText('Search teams...')

/** Signs in as administrator and searches until the list shows only this team. */
async function find(name: string) {
  const manager = await signUp({ name: 'Ola Berg' })
  await teamService.createTeam({ name })
  await openApp('/admin', { as: 'admin' })
  await page.getByRole('tab', { name: 'Teams' }).click()
  await search.fill(name)
  // Waiting for the count ensures that the search result has arrived before a test acts on a row.
  await expect.element(page.getByText('1-1 of 1')).toBeVisible()
  return manager
}

test('a team shows its members, keeps a name, and goes when it is deleted', async () => {
  const name = `Night Shift ${crypto.randomUUID().slice(0, 8)}`
  const { email } = await find(name)
  await row(name).getByRole('button', { name: 'Edit' }).click()
  await dialog.getByLabelText('Team Name').fill(' ')
  await dialog.getByRole('button', { name: 'Save' }).click()
  await expect.element(dialog.getByRole('alert')).toHaveTextContent('Team name is required')
  await dialog.getByLabelText('Team Name').fill(`${name} II`)
  // The double click checks that a second click during saving does no harm.
  await dialog.getByRole('button', { name: 'Save' }).dblClick()
  await expect.element(dialog).not.toBeInTheDocument()

  await expect.element(page.getByText(email)).not.toBeInTheDocument() // the buttons of a row don't expand it
  await row(`${name} II`).getByText('Ola Berg').click()
  await expect.element(page.getByText(email)).toBeVisible()

  await row(`${name} II`).getByRole('button', { name: 'Delete' }).click()
  const accept = refuse('delete', 'The line is busy')
  await dialog.getByRole('button', { name: 'Delete' }).click()
  await expect.element(dialog.getByRole('alert')).toHaveTextContent('The line is busy')
  accept()
  // The dialog is still open after the refusal, so the same button can repeat the deletion.
  await dialog.getByRole('button', { name: 'Delete' }).dblClick()
  await expect.element(page.getByText('No teams match your search criteria')).toBeVisible()
})

test('a search that fails leaves the rows that were found before', async () => {
  const name = `Red Kerb ${crypto.randomUUID().slice(0, 8)}`
  await find(name)
  const accept = refuse('get', 'The line is busy', '/admin/teams')
  // This text matches no team, so a visible old row shows that the failed search did not replace
  // the list.
  await search.fill('nobody')
  await expect.element(page.getByRole('alert')).toHaveTextContent('The line is busy')
  await expect.element(row(name)).toBeVisible()
  accept()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect.element(page.getByText('No teams match your search criteria')).toBeVisible()
})
