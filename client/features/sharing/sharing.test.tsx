/*
 * Drives the sharing screens in a real browser and checks the results on the page and through the
 * API. `call` acts for the session opened last, so the order of openSession, signUp and offer
 * decides who does what. Helpers prepare riders, invitations and acceptances over the API; the
 * steps under test go through the interface. Addresses are random where a test signs up a new
 * invitee.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { closeSession, openSession } from '@/client/api/session'
import type { SharingPermissionFlags } from '@/contract/sharing'
import { r6, sheet } from '@/test/garage'
import { intercept } from '@/test/intercept'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'

/**
 * The exact match matters: 'Accept' would otherwise also find 'Accept & Share Selected
 * Motorcycles'.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })

/** Creates a signed-in rider with a motorcycle and a setup, who invites a mechanic. */
async function offer(
  name: string,
  recipientEmail: string,
  permissions: Partial<SharingPermissionFlags>,
) {
  const rider = await newAccount({ name })
  // This session stays open after the function returns, so later calls in a test act as this rider
  // until another session is opened.
  openSession(rider.token, rider.user)
  const { id } = (await call('POST /motorcycles', { body: { ...r6, nickname: `${name}'s` } })).data
    .data!
  // The rider's name goes into the motorcycle and the setup, so a test can tell whose data is on
  // the page.
  await call('POST /setups', { body: { ...sheet, name: `${name}'s sheet`, motorcycleId: id } })
  const type = 'RIDER_TO_MECHANIC'
  await call('POST /sharing/invite', {
    body: { recipientEmail, type, motorcycleIds: [id], permissions },
  })
  return rider
}

/**
 * Accepts for whoever is signed in. The body is empty because the rider named the motorcycles when
 * inviting.
 */
async function acceptAll() {
  const { invitations } = (await call('GET /sharing/invitations')).data
  for (const { id } of invitations)
    await call('POST /sharing/invitations/:id/accept', { params: { id }, body: {} })
}

// The two changes below travel in separate requests, one for motorcycles and one for settings. No
// step accepts the invitation, so the test relies on the grant being editable for the rider
// beforehand.
test('a save that is half refused says so, keeps what was chosen, and finishes the rest', async () => {
  const mechanic = await newAccount({ role: 'MECHANIC', name: 'Jan Kowal' })
  await offer('Mira', mechanic.user.email, { allowGarage: true })
  // Belongs to Mira, whose session `offer` left open, and is not part of the grant yet.
  await call('POST /motorcycles', { body: { ...r6, nickname: 'Second' } })
  await openApp('/sharing')
  await page.getByRole('checkbox', { name: 'Second' }).click()
  await page.getByRole('checkbox', { name: 'Allow viewing events' }).click()
  // Refuses the settings request with this text until the returned function is called; the
  // motorcycles go to another path.
  const accept = refuse('put', 'Not today', '/settings')
  await button('Save').click()
  await expect.element(page.getByRole('alert').first()).toHaveTextContent('Not today')
  await expect.element(page.getByText('Unsaved changes')).toBeVisible()
  // Asks the server anew at each call, so the expectations check what is stored and not what the
  // page shows.
  const granted = async () => (await call('GET /sharing/permissions/rider')).data.permissions[0]!
  expect((await granted()).permissions.allowEvents).toBe(false)

  accept()
  // the rider changes the permissions on another device
  const params = { id: (await granted()).id }
  // The open page does not know of this change. A second save that sent all settings as the page
  // first read them would switch allowChecklists off again.
  await call('PUT /sharing/permissions/:id/settings', { params, body: { allowChecklists: true } })
  await button('Save').click()
  await expect.element(page.getByText('Sharing permissions updated')).toBeVisible()
  await expect.element(page.getByText('Unsaved changes')).not.toBeInTheDocument()
  // allowEvents comes from the repeated save, allowGarage from the invitation and allowChecklists
  // from the other device.
  expect(await granted()).toMatchObject({
    permissions: { allowEvents: true, allowGarage: true, allowChecklists: true },
  })
  // One motorcycle from the invitation and the one ticked on the page.
  expect((await granted()).motorcycles).toHaveLength(2)
})

// Covers two things on one page: the guard on unsaved changes when switching tabs, and separate
// failures of the two invitation lists.
test('a list that fails takes nothing else along, and changed rights are not dropped unasked', async () => {
  const mechanic = await newAccount({ role: 'MECHANIC', name: 'Jan Kowal' })
  await offer('Mira', mechanic.user.email, { allowGarage: true })
  // Throws what `fetch` throws when the network fails, for this one path; other requests go
  // through.
  const mend = intercept(({ path }) => {
    if (path.endsWith('/sent-invitations')) throw new TypeError('Failed to fetch')
  })
  await openApp('/sharing')
  const events = page.getByRole('checkbox', { name: 'Allow viewing events' })
  await events.click()
  const invitations = page.getByRole('tab', { name: 'Invitations' })
  await invitations.click()
  // Declining to leave must keep both the tab and the tick, which the next line checks.
  await button('Cancel').click()
  await expect.element(events).toBeChecked()
  await invitations.click()
  // The second attempt gives up the changes, and the invitations tab opens.
  await button('Discard').click()
  await expect.element(page.getByText('No received invitations')).toBeVisible()
  // The received list above has already loaded, so this alert belongs to the sent list alone.
  await expect
    .element(page.getByRole('alert'))
    .toHaveTextContent('Failed to fetch sent invitations')
  // Lifts the failure first, as Retry would otherwise run into it again.
  mend()
  await button('Retry').click()
  await expect.element(page.getByText(mechanic.user.email).first()).toBeVisible()
})

// The mechanic works on the page of Tomas while Mira is stored as the chosen rider; what he
// creates there must go to Tomas.
test("what a mechanic writes on a rider's page is hers, whomever he has chosen elsewhere", async () => {
  const email = `${crypto.randomUUID()}@example.com`
  const may = { allowSetups: true, canWriteSetups: true }
  // Array elements are awaited from left to right, so the two sessions do not mix. The invited
  // address has no account yet; signUp creates it afterwards.
  const [mira, tomas] = [await offer('Mira', email, may), await offer('Tomas', email, may)]
  await signUp({ role: 'MECHANIC', email })
  await acceptAll()
  // Set before the app opens, so that the stored choice is there when the page starts.
  sessionStorage.setItem('selectedRiderId', mira.user.id)

  await openApp(`/mechanic/riders/${tomas.user.id}`)
  await expect.element(page.getByRole('heading', { name: 'Tomas', exact: true })).toBeVisible()
  await page.getByRole('tab', { name: 'Setups' }).click()
  await expect.element(page.getByText("Tomas's sheet")).toBeVisible()
  await expect.element(page.getByText("Mira's sheet")).not.toBeInTheDocument()
  await button('Add Setup').click()
  await page.getByLabelText('Setup Name').fill('Rain')
  await expect.element(page.getByLabelText('Rider')).toHaveDisplayValue('Tomas')
  await page.getByLabelText('Motorcycle').selectOptions("Tomas's (2020)")
  await button('Create Setup').click()
  // Duplicates a setup from the list, which gives a second write that has to end up with the same
  // rider.
  await page
    .getByRole('button', { name: /^Duplicate / })
    .first()
    .click()
  // `location` is not a locator that retries by itself, so poll repeats the read until the app has
  // moved on. The counts below change the session and must come after that.
  await expect.poll(() => location.pathname).toBe('/shared/setups')

  // Counts as the owner, by opening the rider's own session first.
  const countOf = async ({ token, user }: typeof mira) => {
    openSession(token, user)
    return (await call('GET /setups', { query: {} })).data.length
  }
  // Both start with one sheet from `offer`. Tomas gains 'Rain' and the duplicate, 1 + 1 + 1 = 3,
  // while Mira stays at 1.
  expect([await countOf(mira), await countOf(tomas)]).toEqual([1, 3])
})

// Mira shares setups alone, so she is listed but cannot be picked for the inventory. The stored
// rider matches nobody, which the picker shows as 'Access Ended' until the mechanic selects his
// own shelf.
test('a mechanic goes on with his own shelf when the rider he had chosen ends it', async () => {
  const email = `${crypto.randomUUID()}@example.com`
  await offer('Mira', email, { allowSetups: true })
  await signUp({ role: 'MECHANIC', email })
  await acceptAll()
  sessionStorage.setItem('selectedRiderId', crypto.randomUUID()) // a rider who has stopped sharing

  await openApp('/maintenance')
  await expect.element(page.getByText('No data has been shared with you yet')).toBeVisible()
  await button('Spare Parts').click()
  await button('Inventory').click()
  const shelf = page.getByLabelText('Mechanic Context')
  await expect.element(shelf).toHaveDisplayValue('Access Ended')
  await expect.element(page.getByRole('option', { name: 'Mira' })).toBeDisabled()
  await shelf.selectOptions('My Inventory')
  await expect.element(page.getByText('No spare parts found')).toBeVisible()
})

// acceptAll is left out, so the invitation is still pending when the dashboard opens.
test('a waiting invitation is one press away from the mechanic’s home', async () => {
  const email = `${crypto.randomUUID()}@example.com`
  await offer('Mira', email, { allowSetups: true })
  await signUp({ role: 'MECHANIC', email })
  await openApp('/mechanic/dashboard')
  await page.getByRole('link', { name: /Pending Invitations/ }).click()
  await button('Accept').click()
  await expect.element(page.getByText('Invitation accepted')).toBeVisible()
})

// Follows an invited person without an account from the link through sign-up and sign-in to the
// accepted invitation, including the detour for a first motorcycle.
test('whoever registers on a mailed invitation finds it first, and adds the motorcycle it asks for', async () => {
  const mechanic = await newAccount({ role: 'MECHANIC', name: 'Jan Kowal' })
  openSession(mechanic.token, mechanic.user)
  const email = `${crypto.randomUUID()}@example.com`
  await call('POST /sharing/invite', {
    body: { recipientEmail: email, type: 'MECHANIC_TO_RIDER' },
  })
  // The link has to be opened signed out, or the login page would meet the mechanic's session.
  closeSession()

  // Email and role travel in the fragment; URLSearchParams encodes them, so the @ of the address
  // arrives intact.
  await openApp(`/login#${new URLSearchParams({ email, role: 'RIDER' }).toString()}`)
  await expect.element(page.getByText('You have an invitation')).toBeVisible()
  await page.getByRole('link', { name: 'Sign Up' }).click()
  await page.getByLabelText('Name').fill('Mira')
  await page.getByLabelText(/^Password/).fill('Paddock1')
  await page.getByLabelText('Confirm Password').fill('Paddock1')
  await page.getByLabelText('Country').selectOptions('Poland')
  await page.getByRole('checkbox').click()
  await button('Sign Up').click()
  await expect.element(button('Sign In')).toBeVisible()
  // The address was never typed in this test, so it must have come from the link.
  await expect.element(page.getByLabelText('Email Address')).toHaveValue(email)
  await page.getByLabelText('Password').fill('Paddock1')
  await button('Sign In').click()

  await button('Accept').click()
  // This is the button of the dialog's empty state, as the new rider owns no motorcycle. The same
  // name further down belongs to the form that saves it.
  await button('Add Motorcycle').click()
  await page.getByLabelText('Make').fill('Yamaha')
  await page.getByLabelText('Model').fill('YZF-R6')
  await button('Next').click()
  await button('Next').click()
  await button('Add Motorcycle').click()
  // No step presses Accept a second time: the dialog is open again because its invitation id was
  // kept in the history entry.
  await page.getByRole('dialog').getByRole('checkbox', { name: 'Yamaha YZF-R6' }).click()
  await button('Accept & Share Selected Motorcycles').click()
  await expect.element(page.getByText('Invitation accepted')).toBeVisible()
  expect((await call('GET /sharing/permissions/rider')).data.permissions).toHaveLength(1)
})
