/*
 * Runs the maintenance page in a browser and checks the outcome through the API as well as on the
 * screen. Each test signs up its own user, prepares motorcycles and parts with direct calls, opens
 * the page and works through its dialog. Direct calls made while a dialog is open play the part of
 * somebody else's change.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import type { NewSparePart } from '@/contract/spareParts'
import { liveIn } from '@/test/liveIn'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'

/**
 * exact applies to names given as text; a regular expression matches by its own rules, such as
 * /^Edit / for the button of a row.
 */
const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
const dialog = page.getByRole('dialog')

const addMotorcycle = async () =>
  (await call('POST /motorcycles', { body: { bikeMake: 'Yamaha', bikeModel: 'YZF-R6' } })).data
    .data!.id

/**
 * The default unit cost of 12.50 is the base of the totals expected below; fields in more override
 * the defaults.
 */
const addPart = async (name: string, quantity: number, more: Partial<NewSparePart> = {}) => {
  const body = { name, quantity, category: 'BRAKES', unitCost: 12.5, ...more } as const
  return (await call('POST /spare-parts', { body })).data.data!.id
}
const stockOf = async (id: string) =>
  (await call('GET /spare-parts/:id', { params: { id } })).data.data!.quantity
const recordsOf = async (id: string) =>
  (await call('GET /maintenance-records/motorcycle/:id', { params: { id } })).data.data!

/**
 * Adds one unit of the part to the job; a test that needs more fills in the quantity.
 */
async function take(part: string) {
  await page.getByLabelText('Add Spare Part').click()
  await page.getByRole('option', { name: part }).click()
}

test('a job whose parts ran out meanwhile is finished by a second press, not entered twice', async () => {
  await signUp()
  const motorcycleId = await addMotorcycle()
  const [pads, lever] = [await addPart('Brake pads', 4), await addPart('Brake lever', 1)]
  await openApp('/maintenance')
  await button('Add Record').first().click()
  await take('Brake pads')
  await dialog.getByLabelText('Quantity').fill('2')
  await take('Brake lever')
  // 2 x 12.50 for the pads and 1 x 12.50 for the lever.
  await expect.element(dialog.getByText('Total Parts Cost: €37.50')).toBeVisible()

  const usedAt = '2026-06-14'
  // Uses up the only lever behind the open dialog. The dialog still counts one in stock, so its
  // own check passes and the refusal has to come from the server.
  await call('POST /spare-parts/usage', { body: { sparePartId: lever, quantity: 1, usedAt } })
  await dialog.getByRole('button', { name: 'Add Record' }).click()
  await expect.element(dialog.getByText(/Insufficient quantity available/)).toBeVisible()
  await dialog.getByRole('button', { name: 'Remove Part: Brake lever' }).click()
  await dialog.getByRole('button', { name: 'Add Record' }).click()
  await expect.element(page.getByText('€25.00')).toBeVisible()

  // toMatchObject compares the length of arrays as well, so a second record from the second press
  // would fail here.
  expect(await recordsOf(motorcycleId)).toMatchObject([
    { sparePartUsages: [{ quantity: 2, cost: 25, sparePart: { id: pads } }] },
  ])
  // 4 - 2: the refused first attempt must not have taken pads.
  expect(await stockOf(pads)).toBe(2)
})

test('correcting a job leaves its parts alone; deleting it puts them back', async () => {
  await signUp()
  const motorcycleId = await addMotorcycle()
  const pads = await addPart('Brake pads', 4)
  // The cost is 30 and not 3 x 12.50 = 37.50, so a recalculation during the edit would be noticed.
  const use = { sparePartId: pads, quantity: 3, usedAt: '2026-06-14', cost: 30, reason: 'Worn' }
  const maintenanceData = { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-06-14' } as const
  const body = { ...use, createMaintenanceRecord: true, maintenanceData }
  const { id } = (await call('POST /spare-parts/usage', { body })).data.data!

  // West of UTC, midnight UTC on 14 June is still 13 June, so a date converted to local time would
  // be shown a day early.
  await liveIn('America/New_York')
  await openApp('/maintenance')
  await expect.element(page.getByRole('cell', { name: '14 Jun 2026' })).toBeVisible()
  await button(/^Edit /).click()
  await dialog.getByLabelText('Cost').fill('50')
  await button('Update Record').click()
  // 50 for the work and 30 for the pads.
  await expect.element(page.getByText('€80.00')).toBeVisible()
  const [record] = await recordsOf(motorcycleId)
  // The same id proves that the usage was kept, not deleted and created again.
  expect(record!.sparePartUsages).toMatchObject([{ id, cost: 30, reason: 'Worn' }])

  await button(/^Delete /).click()
  // Deletions are refused until accept is called, so the first confirmation fails and the second
  // one succeeds.
  const accept = refuse('delete', 'Not today')
  await dialog.getByRole('button', { name: 'Delete' }).click()
  await expect.element(dialog.getByText(/Not today/)).toBeVisible()
  await expect.element(page.getByText('€80.00')).toBeInTheDocument() // the record was restored
  accept()
  await dialog.getByRole('button', { name: 'Delete' }).click()
  await expect.element(page.getByText('No maintenance records yet')).toBeVisible()
  expect(await stockOf(pads)).toBe(4)
})

test('a mechanic works for the rider of the motorcycle, with a part of his own', async () => {
  // The invitation needs the address before the mechanic has an account; the random part keeps
  // runs apart.
  const email = `${crypto.randomUUID()}@example.com`
  await signUp({ name: 'Mira Lang' })
  const motorcycleId = await addMotorcycle()
  await call('POST /sharing/invite', {
    body: {
      type: 'RIDER_TO_MECHANIC',
      recipientEmail: email,
      motorcycleIds: [motorcycleId],
      permissions: { canAddMaintenance: true, allowGarage: true },
    },
  })
  // From here on the calls are made as the mechanic, so the part added below is his own.
  await signUp({ role: 'MECHANIC', email, name: 'Jan Kowal' })
  const { data } = await call('GET /sharing/invitations')
  const { id } = data.invitations[0]!
  await call('POST /sharing/invitations/:id/accept', { params: { id }, body: {} })
  const pads = await addPart('My pads', 4)

  await openApp('/maintenance')
  await button('Add Record').click()
  await dialog.getByLabelText('Select Motorcycle').selectOptions(motorcycleId)
  await dialog.getByLabelText('Use parts from my inventory').click()
  await take('My pads')
  // This price replaces the unit cost of 12.50 in the total that the page shows.
  await dialog.getByLabelText('Billable Price').fill('20')
  await dialog.getByRole('button', { name: 'Add Record' }).click()
  await expect.element(page.getByRole('cell', { name: 'Yamaha YZF-R6 Mira Lang' })).toBeVisible()
  await expect.element(page.getByText('€20.00')).toBeVisible()
  expect(await stockOf(pads)).toBe(3)
  expect(sessionStorage.getItem('selectedRiderId')).toBeNull()
})

test('two people who work on the parts of one job keep what the other did', async () => {
  await signUp()
  const motorcycleId = await addMotorcycle()
  const [pads, lever] = [await addPart('Brake pads', 9), await addPart('Brake lever', 9)]
  await addPart('Oil filter', 9)
  const use = { sparePartId: pads, quantity: 1, usedAt: '2026-06-14' }
  const maintenanceData = { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-06-14' } as const
  const body = { ...use, createMaintenanceRecord: true, maintenanceData }
  const { id, maintenanceRecordId } = (await call('POST /spare-parts/usage', { body })).data.data!
  await openApp('/maintenance')
  // Opened before the two direct calls, so the dialog knows the pads with a quantity of 1 and does
  // not know the lever.
  await button(/^Edit /).click()
  await take('Oil filter')

  await call('PUT /spare-parts/usage/:id', { params: { id }, body: { quantity: 4 } })
  const more = { ...use, sparePartId: lever, maintenanceRecordId }
  await call('POST /spare-parts/usage', { body: more })
  await button('Update Record').click()
  await expect.element(page.getByText('Maintenance record saved')).toBeVisible()
  const [record] = await recordsOf(motorcycleId)
  const parts = record!.sparePartUsages.map(({ sparePart, quantity }) => [sparePart.name, quantity])
  // Pads at 4 and a lever that is still there mean that saving did not write back the dialog's
  // older view of the parts. Comparing an object makes their order irrelevant.
  expect(Object.fromEntries(parts)).toEqual({ 'Brake pads': 4, 'Brake lever': 1, 'Oil filter': 1 })
})
