/*
 * Plays both sides of sharing a motorcycle between a rider and a mechanic. The page belongs to
 * whoever signed in last, while the other person acts through the API with the token from an
 * earlier `signIn`. In the first test the rider invites and removes on screen and the mechanic
 * accepts by request; in the second the rider invites by request and the mechanic accepts on
 * screen. `ask` sends the posts of both.
 */
import type { Page } from '@playwright/test'
import { r6 } from './garage'
import { expect, test } from './journey'
import type { Account } from './newAccount'

test.use({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true })

const buttonOf = (page: Page) => (name: string) => page.getByRole('button', { name, exact: true })

/**
 * Posts as the given account, whoever the page is signed in as, and returns the parsed body
 * without unwrapping `data`.
 */
const ask = async (page: Page, { token, csrfToken }: Account, path: string, data: object) => {
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  return (await page.request.post(`/api${path}`, { headers, data })).json()
}

test('a rider lets a mechanic in, and out again', async ({ page, signIn, expectAccessible }) => {
  const button = buttonOf(page)
  // The random UUID makes the name unique, so that the search finds this mechanic and nobody left
  // by another test.
  const name = `Jan ${crypto.randomUUID()}`
  const mechanic = await signIn({ name, role: 'MECHANIC' })
  const { email } = mechanic.user
  // This second `signIn` makes the rider the page's user; with the two in the other order,
  // /sharing would open as the mechanic.
  await ask(page, await signIn(), '/motorcycles', r6)

  await page.goto('/sharing')
  await expect(page.getByText('You are not sharing data')).toBeVisible()
  await button('Invite Mechanic').click()
  await page.getByLabel('Search by name or email').fill(name)
  await button(`${name} ${email}`).click()
  await expectAccessible()
  await button('Next').click()
  await page.getByRole('checkbox', { name: 'Yamaha YZF-R6' }).click()
  await expectAccessible()
  await button('Next').click()
  await page.getByRole('radio', { name: 'Maintenance' }).click()
  await expectAccessible()
  await button('Next').click()
  await expectAccessible()
  // Finish is pressed twice in quick succession, and the flow must still end in the usual
  // confirmation.
  await button('Finish').dblclick()
  await expect(page.getByText(`An invitation has been sent to ${email}.`)).toBeVisible()
  await button('Close').click()
  await expect(page.getByText('Awaiting response...')).toBeVisible()
  await expectAccessible()

  // the mechanic accepts while the rider's page stays open
  const { invitations } = await (
    await page.request.get('/api/sharing/invitations', {
      headers: { authorization: `Bearer ${mechanic.token}` },
    })
  ).json()
  await ask(page, mechanic, `/sharing/invitations/${invitations[0].id}/accept`, {})
  await button('View Only').click()
  await button('Save').click()
  // 20 characters are `Jan ` and the first 16 of the UUID, so the check also passes when the page
  // shortens the long name.
  await expect(page.getByText(name.slice(0, 20), { exact: false }).first()).toBeVisible()
  await expect(page.getByText('Active', { exact: true })).toBeVisible()
  await button('Remove Access').click()
  // Page and dialog have a button of the same name; searching within the dialog picks the one that
  // confirms.
  await page.getByRole('dialog').getByRole('button', { name: 'Remove Access' }).click()
  await expect(page.getByText('You are not sharing data')).toBeVisible()
})

test('a mechanic finds what his rider shares', async ({ page, signIn, expectAccessible }) => {
  const button = buttonOf(page)
  const mira = await signIn({ name: 'Mira Lang' })
  const { data: motorcycle } = await ask(page, mira, '/motorcycles', r6)
  const { user } = await signIn({ role: 'MECHANIC' })
  // The rest of the test leans on these permissions: the mechanic adds and ticks a checklist item,
  // and then opens the motorcycle.
  await ask(page, mira, '/sharing/invite', {
    type: 'RIDER_TO_MECHANIC',
    recipientEmail: user.email,
    motorcycleIds: [motorcycle.id],
    permissions: { allowGarage: true, allowChecklists: true, canWriteChecklists: true },
  })

  await page.goto('/dashboard')
  await expectAccessible()
  await page.getByRole('link', { name: 'Pending Invitations' }).click()
  await page.getByRole('tab', { name: 'Invitations' }).click()
  await expectAccessible()
  await button('Accept').click()
  await expect(page.getByText('Invitation accepted')).toBeVisible()
  await page.getByRole('tab', { name: 'My Riders' }).click()
  await expectAccessible()
  await page.getByRole('link', { name: 'View Details' }).click()
  await page.getByRole('tab', { name: 'Checklists' }).click()
  await page.getByLabel('Add new item...').fill('Tire warmers')
  await button('Add').click()
  await page.getByRole('checkbox', { name: 'Tire warmers' }).click()
  await expect(page.getByText('1 / 1')).toBeVisible()
  await expectAccessible()
  await page.getByRole('tab', { name: 'Motorcycles' }).click()
  await expectAccessible()
  // A pattern instead of `button`, which matches whole names, because more text follows `View
  // Details` in this name.
  await page.getByRole('button', { name: /^View Details / }).click()
  await expect(page.getByText('Shared by Mira Lang')).toBeVisible()
  await button('Back').click()
  await expect(page.getByRole('heading', { name: 'Mira Lang' })).toBeVisible()
})
