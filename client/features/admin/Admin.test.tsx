/*
 * Drives the admin area in a browser: who gets in, and how the user list behaves on edits,
 * deletions and overlapping searches. The list tests share find, which creates accounts, opens the
 * page as an administrator and narrows the list to them. A random word in each name keeps other
 * accounts out of the results, so exact counts can be expected.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'
import { adminAnalyticsService } from './adminAnalyticsService'
import { adminUserService } from './adminUserService'

const button = (name: string) => page.getByRole('button', { name, exact: true })
const dialog = () => page.getByRole('dialog')

/** Searches the list and waits until it shows exactly these people. */
async function find(word: string, ...names: string[]) {
  // Promise.all keeps the order of the names, so callers can destructure the accounts in the order
  // they asked for them.
  const people = await Promise.all(names.map((name) => newAccount({ name: `${name} ${word}` })))
  await openApp('/admin', { as: 'admin' })
  await page.getByRole('tab', { name: 'Users' }).first().click()
  await page.getByLabelText('Search').fill(word)
  // For two names this waits for "1-2 of 2", which shows that the search has taken effect.
  await expect.element(page.getByText(`1-${names.length} of ${names.length}`)).toBeVisible()
  return people
}

test('nobody but an administrator gets in', async () => {
  // The spy still calls the real method; it only records whether the figures were requested.
  const figures = vi.spyOn(adminAnalyticsService, 'users')
  onTestFinished(() => figures.mockRestore())
  await openApp('/admin', { as: 'rider' })
  // The redirect happens after rendering, so the path is polled. Checking the spy before that
  // would prove little.
  await expect.poll(() => location.pathname).toBe('/dashboard')
  expect(figures).not.toHaveBeenCalled()
})

test('a refused change stays open and says why; an accepted one shows in the list', async () => {
  const word = crypto.randomUUID().slice(0, 8)
  const [tom, jan] = await find(word, 'Tom', 'Jan')
  await page.getByRole('row', { name: 'Tom' }).getByRole('button', { name: 'Edit' }).click()
  await dialog().getByLabelText('Email').fill(jan!.user.email)
  await button('Save').click()
  await expect.element(dialog().getByRole('alert')).toHaveTextContent('Another account has this')

  // Puts Tom's own address back, so the second save differs from his account only in the role.
  await dialog().getByLabelText('Email').fill(tom!.user.email)
  await dialog().getByLabelText('Role').selectOptions('Manager')
  await button('Save').click()
  await expect.element(dialog()).not.toBeInTheDocument()
  await expect.element(page.getByRole('row', { name: 'Tom' })).toHaveTextContent('Manager')
})

test('a deleted person leaves the list', async () => {
  const word = crypto.randomUUID().slice(0, 8)
  await find(word, 'Eva')
  await page.getByRole('row', { name: 'Eva' }).getByRole('button', { name: 'Delete' }).click()
  await expect.element(dialog()).toHaveTextContent(`delete user Eva ${word}?`)
  await dialog().getByRole('button', { name: 'Delete' }).click()
  // Eva was the only match for the word, so deleting her empties the list.
  await expect.element(page.getByText('No users found')).toBeVisible()
})

test('the answer to an older search never replaces a newer one', async () => {
  const word = crypto.randomUUID().slice(0, 8)
  await find(word, 'Ada', 'Zoe')
  let answerLate = () => {}
  // The promise callback runs at once, so answerLate is already the real resolver when the test
  // calls it.
  const slowly = new Promise<void>((resolve) => (answerLate = resolve))
  // Taken before the spy is installed; otherwise the replacement would call itself without end.
  const read = adminUserService.list
  const list = vi.spyOn(adminUserService, 'list').mockImplementation(async (query) => {
    if (query.search === `Ada ${word}`) await slowly
    return read(query)
  })
  onTestFinished(() => list.mockRestore())

  await page.getByLabelText('Search').fill(`Ada ${word}`)
  await page.getByLabelText('Search').fill(`Zoe ${word}`)
  await expect.element(page.getByText('1-1 of 1')).toBeVisible()
  answerLate()
  // The first call since the spy was installed. Awaiting it gives a late answer the chance to do
  // harm before the list is checked.
  await list.mock.results[0]!.value
  await expect.element(page.getByRole('row', { name: 'Zoe' })).toBeVisible()
  await expect.element(page.getByRole('row', { name: 'Ada' })).not.toBeInTheDocument()
})
