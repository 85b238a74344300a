/*
 * Drives the app in a browser through editing, sharing, archiving and comparing setups. Most tests
 * prepare their data with direct calls, open the app at an address, act by label and role, and
 * then read the record back from the server where the stored result matters. The calls act for
 * whoever signed up last, so the order of sign-ups decides whose data is made and read.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import type { SetupDraft } from '@/contract/setups'
import { sheet } from '@/test/garage'
import { intercept } from '@/test/intercept'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function addSetup(changes: Partial<SetupDraft>) {
  // `changes` comes last, so a given motorcycle replaces the null.
  const body = { ...sheet, motorcycleId: null, ...changes }
  return (await call('POST /setups', { body })).data.id
}

const read = async (id: string) => (await call('GET /setups/:id', { params: { id } })).data

test('a wrong number opens its panel, and one value more loses none of the others', async () => {
  await signUp()
  // `weather` has no field on the form, so it shows whether saving keeps what the form cannot
  // display.
  const extendedData = { geometry: { rake: '24' }, weather: { rain: 'no' } }
  const id = await addSetup({ extendedData })
  await openApp(`/setups/${id}/edit`)
  await page.getByLabelText('Front Rebound').fill('9.5')
  // Folds the panel after typing, so the message can be visible only if the refused save opens it
  // again.
  await button('Suspension').click()
  await button('Update Setup').click()
  await expect.element(page.getByText('Must be an integer')).toBeVisible()

  await page.getByLabelText('Front Rebound').fill('9')
  await page.getByLabelText('Chain Slack').fill('35')
  await button('Update Setup').click()
  await expect.element(page.getByText('Setup updated successfully!')).toBeVisible()
  await expect.poll(() => location.pathname).toBe('/setups')
  // 9 was typed, while 12 comes untouched from the base sheet.
  expect(await read(id)).toMatchObject({ frontRebound: 9, frontCompression: 12 })
  expect((await read(id)).extendedData).toMatchObject({
    ...extendedData,
    misc: { chainSlack: '35' },
  })
})

/** Signs in a mechanic who may edit the setups of a rider with one motorcycle. */
async function workForMira({ hasSetup = true } = {}) {
  // A fresh address for each run; the mechanic must sign up with the very one that was invited.
  const recipientEmail = `${crypto.randomUUID()}@example.com`
  const mira = await signUp({ name: 'Mira Lang' })
  const bike = { bikeMake: 'Yamaha', bikeModel: 'YZF-R6' }
  const motorcycleId = (await call('POST /motorcycles', { body: bike })).data.data!.id
  // Without a setup the id is an empty string, so only callers that keep the default should use
  // it.
  const id = hasSetup ? await addSetup({ motorcycleId }) : ''
  const permissions = { allowSetups: true, canWriteSetups: true }
  const type = 'RIDER_TO_MECHANIC'
  await call('POST /sharing/invite', {
    body: { type, recipientEmail, motorcycleIds: [motorcycleId], permissions },
  })
  // From here on calls are the mechanic's. The motorcycle, the setup and the invitation had to be
  // made before, as the rider.
  await signUp({ role: 'MECHANIC', email: recipientEmail })
  const [invitation] = (await call('GET /sharing/invitations')).data.invitations
  const params = { id: invitation!.id }
  await call('POST /sharing/invitations/:id/accept', { params, body: {} })
  return { mira, motorcycleId, id }
}

test('motorcycles that arrive after the form leave the one of the sheet alone', async () => {
  const { motorcycleId, id } = await workForMira()
  // The promise hands its `resolve` out through this variable, so the test itself decides when the
  // motorcycles arrive.
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve
  })
  // Must be in place before the app opens. It holds back only the motorcycles; other requests go
  // on.
  intercept(async ({ path }) => {
    if (path === '/sharing/shared/motorcycles') await arrival
  })

  await openApp(`/shared/setups/${id}`)
  await button(/^Edit Setup/).click()
  await page.getByLabelText('Setup Name').fill('Brno cold')
  // Proves that the form was already open, and a name typed, while the list was still empty.
  await expect.element(page.getByText('No motorcycles available')).toBeInTheDocument()
  arrive()
  await expect.element(page.getByLabelText('Rider')).toHaveDisplayValue('Mira Lang')
  // The late list must not reset the choice to nothing or to another motorcycle.
  await expect.element(page.getByLabelText('Motorcycle')).toHaveValue(motorcycleId)
  await button('Update Setup').click()
  await expect.element(page.getByRole('heading', { name: 'Brno cold' })).toBeVisible()
  expect(await read(id)).toMatchObject({ name: 'Brno cold', motorcycleId })
})

test('a mechanic names the motorcycle of a new sheet, which is then its rider’s', async () => {
  const { motorcycleId } = await workForMira({ hasSetup: false }) // creates the rider's first setup
  await openApp('/shared/setups')
  await button('Add Setup').first().click()
  await page.getByLabelText('Setup Name').fill('Brno cold')
  await button('Create Setup').click()
  // The first try leaves the motorcycle out, and the save has to be refused.
  await expect.element(page.getByText('Motorcycle selection is required')).toBeVisible()

  // Looking within the dialog avoids a match with the page's own motorcycle controls.
  const dialog = page.getByRole('dialog')
  await dialog.getByLabelText('Motorcycle').selectOptions(motorcycleId)
  await button('Create Setup').click()
  // The cell's name joins the setup's name with the rider's, which shows whose sheet it became.
  await expect.element(page.getByRole('cell', { name: 'Brno cold Mira Lang' })).toBeVisible()
})

test('a mechanic may not archive, and is told so', async () => {
  const { mira, id } = await workForMira()
  // Has to be stored before the app opens, so that `/setups` shows the mechanic this rider's list.
  sessionStorage.setItem('selectedRiderId', mira.id)
  await openApp('/setups')
  await button(/^Archive Setup/).click()
  // The button in the list has a similar name, so the search is limited to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Archive Setup' }).click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Error archiving setup:')
  await button('Cancel').click()
  await expect.element(page.getByRole('cell', { name: sheet.name })).toBeVisible()
  // The screen alone could mislead, so the server's record is checked too.
  expect((await read(id)).isArchived).toBe(false)
})

test('a comparison marks what differs, and nothing else', async () => {
  await signUp()
  const setupId = await addSetup({ name: 'Dry' })
  await addSetup({ name: 'Wet', sprocketRear: 45 })
  await openApp(`/setups/compare?setupId=${setupId}`)
  await expect.element(page.getByRole('checkbox', { name: 'Dry' })).toBeChecked()
  // The setup from the address is ticked already, but one alone cannot be compared.
  await expect.element(button('Compare')).toBeDisabled()
  await page.getByRole('checkbox', { name: 'Wet' }).click()
  await button('Compare').click()
  // 46 is the rear sprocket of the base sheet, 45 the one changed for "Wet".
  await expect.element(page.getByRole('row', { name: 'Rear Sprocket 46 45' })).toBeVisible()

  // A function, because the page must be queried afresh each time `poll` tries again.
  const marked = () =>
    [...document.querySelectorAll('.difference-highlight th')].map((name) => name.textContent)
  // The names "Dry" and "Wet" differ as well, but they are not marked as a difference.
  expect(marked()).toEqual(['Rear Sprocket'])
  await page.getByRole('checkbox', { name: 'Highlight Differences' }).click()
  await expect.poll(marked).toEqual([])
})
