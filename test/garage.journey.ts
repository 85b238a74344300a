import type { Page } from '@playwright/test'
import { r6, sheet } from './garage'
import { expect, test } from './journey'
import type { Account } from './newAccount'

const buttonOf = (page: Page) => (name: string) => page.getByRole('button', { name, exact: true })

/** Sends a request to the API as one of the users. */
const askAs = (page: Page) => async (by: Account, path: string, data: object) => {
  const headers = { authorization: `Bearer ${by.token}`, 'x-csrf-token': by.csrfToken }
  return (await page.request.post(`/api${path}`, { headers, data })).json()
}

test('a new rider enters motorcycles and changes the oil', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const button = buttonOf(page)
  const card = (name: string) => page.locator('.motorcycle-card', { hasText: name })

  await signIn()
  await page.goto('/motorcycles')
  await expectAccessible()
  await button('Add Your First Motorcycle').click()
  await page.getByLabel('Make').fill('Yamaha')
  await page.getByLabel('Model').fill('YZF-R6')
  await expectAccessible()
  await button('Next').click()
  await page.getByLabel('Odometer').fill('12,000')
  await expectAccessible()
  await button('Next').click()
  await expectAccessible()
  await button('Add Motorcycle').click()
  await expect(card('YZF-R6')).toContainText('5,000 km remaining')
  await expectAccessible()

  await page.getByRole('link', { name: 'Yamaha YZF-R6', exact: true }).click()
  await button('Add Record').click()
  await page.getByLabel('Maintenance Type').selectOption('Oil Change')
  await page.getByLabel('Odometer').fill('11000')
  await expectAccessible()
  await button('Add Record').last().click()
  await expect(page.getByText('Due in 4000 km')).toBeVisible()
  await button('Back').click()
  await expect(card('YZF-R6')).toContainText('4,000 km remaining')

  await page.goto('/settings')
  await page.getByRole('button', { name: /^Standard/ }).click()
  await page.goto('/motorcycles/new')
  await page.getByLabel('Make', { exact: true }).fill('Aprilia')
  await page.getByLabel('Model', { exact: true }).fill('RS 660')
  await expectAccessible()
  await button('Create').click()
  await expect(card('RS 660')).toBeVisible()
})

test('a rider compares two setups, and one tooth less', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const button = buttonOf(page)
  const mira = await signIn()
  const { data: motorcycle } = await askAs(page)(mira, '/motorcycles', r6)
  await askAs(page)(mira, '/setups', { ...sheet, motorcycleId: motorcycle.id })

  await page.goto('/setups')
  await button('Add Setup').click()
  await page.getByLabel('Setup Name').fill('Brno wet')
  await page.getByLabel('Motorcycle').selectOption('Yamaha YZF-R6 (2020)')
  await page.getByLabel('Rear Sprocket').fill('45')
  await expectAccessible()
  await button('Create Setup').click()
  await page.getByRole('cell', { name: 'Brno wet' }).click()
  await expect(page.getByText('0/45')).toBeVisible()
  await expectAccessible()
  await button('Back').click()
  await expectAccessible()
  await button('Compare Setups').click()
  await page.getByRole('checkbox', { name: 'Brno hot' }).check()
  await page.getByRole('checkbox', { name: 'Brno wet' }).check()
  await expectAccessible()
  await button('Compare').click()
  await expect(page.getByRole('row', { name: 'Rear Sprocket 46 45' })).toBeVisible()
  await expectAccessible()

  await page.goto('/gearing')
  await page.getByRole('combobox').selectOption({ index: 1 })
  await button('Calculate & Compare').click()
  await expect(page.getByText(/^Shorter Gearing/)).toBeVisible()
  await expectAccessible()
  await button('View Detailed Analysis Chart').click()
  await expect(page.getByRole('row', { name: /^4000/ })).toBeVisible()
  await expectAccessible()
})

test('a mechanic reads the same figures as the rider, and logs the work of an evening', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const button = buttonOf(page)
  const post = askAs(page)
  const card = page.locator('.motorcycle-card', { hasText: 'YZF-R6' })

  const mira = await signIn({ name: 'Mira Lang' })
  const inMiles = { ...r6, oil_change_interval: 5000, oil_change_unit: 'mi' }
  const { data: motorcycle } = await post(mira, '/motorcycles', inMiles)
  const motorcycleId: string = motorcycle.id
  const oilChange = { motorcycleId, type: 'OIL_CHANGE', date: '2026-05-02', odometer: 6000 }
  await post(mira, '/maintenance-records', oilChange)
  await post(mira, '/setups', { ...sheet, motorcycleId })
  await page.goto('/motorcycles')
  await expect(card).toContainText('2,047 km remaining')
  await page.goto(`/motorcycles/${motorcycleId}`)
  await expect(page.getByText('Due in 2047 km')).toBeVisible()

  const mechanic = await signIn({ role: 'MECHANIC' })
  const { invitation } = await post(mira, '/sharing/invite', {
    type: 'RIDER_TO_MECHANIC',
    recipientEmail: mechanic.user.email,
    motorcycleIds: [motorcycleId],
    permissions: { allowGarage: true, allowSetups: true, canAddMaintenance: true },
  })
  await post(mechanic, `/sharing/invitations/${invitation.id}/accept`, {})

  await page.goto('/shared/motorcycles')
  await expect(card).toContainText('2,047 km remaining')
  await expectAccessible()
  await button('Back').click()
  await expect(card).toContainText('2,047 km remaining')
  await button('Select All').click()
  await expectAccessible()
  await button('Bulk Operation').click()
  await expectAccessible()
  await button('Save').click()
  await expect(card).toContainText('8,047 km remaining')

  await card.getByRole('link', { name: 'View Details' }).click()
  await expect(page.getByText('Shared by Mira Lang')).toBeVisible()
  // the mechanic may edit the records below the motorcycle, but not the motorcycle
  await expect(button('Edit').filter({ hasText: 'Edit' })).toBeHidden()
  await expect(page.getByRole('cell', { name: 'Oil Change' })).toHaveCount(2)
  await expectAccessible()
  await page.goto('/shared/setups')
  await expectAccessible()
  await page.getByRole('cell', { name: sheet.name }).click()
  await expect(page.getByText('Shared by Mira Lang')).toBeVisible()
  await expect(button('Edit Setup')).toBeHidden()
  await expectAccessible()
})
