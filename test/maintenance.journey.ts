/*
 * Follows a stock of engine oil on a phone-sized touch screen. Five units are seeded over the API,
 * an oil change in the maintenance dialog uses four, and the spare parts pages must then show a
 * low stock, a link to that service and one unit left. `expectAccessible` runs again after each
 * change of view, because a dialog or a filled list brings elements that the earlier check could
 * not see.
 */
import { r6 } from './garage'
import { expect, test } from './journey'

test.use({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true })

test('an oil change takes its oil from the shelf, and the shelf tells where it went', async ({
  page,
  signIn,
  expectAccessible,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const { token, csrfToken } = await signIn()
  const headers = { authorization: `Bearer ${token}`, 'x-csrf-token': csrfToken }
  const oil = { name: 'Engine oil, 1 l', category: 'FLUIDS_CHEMICALS', quantity: 5, unitCost: 15 }
  await page.request.post('/api/motorcycles', { headers, data: r6 })
  await page.request.post('/api/spare-parts', { headers, data: oil })

  await page.goto('/maintenance')
  await expect(page.getByText('No maintenance records yet')).toBeVisible()
  await expectAccessible()
  // A click fails when its locator matches several buttons, so this takes the first.
  await button('Add Record').first().click()
  const dialog = page.getByRole('dialog')
  await dialog.getByLabel('Maintenance Type').selectOption('Oil Change')
  await dialog.getByLabel('Add Spare Part').fill('oil')
  await page.getByRole('option', { name: 'Engine oil' }).click()
  await dialog.getByLabel('Quantity').fill('4')
  await expectAccessible()
  await dialog.getByRole('button', { name: 'Add Record' }).click()
  await expect(dialog).toBeHidden()
  // Four units at a `unitCost` of 15 make 60.00.
  await expect(page.getByText('€60.00')).toBeVisible()
  await expectAccessible()

  await page.goto('/spare-parts')
  await expect(page.getByText('Low Stock', { exact: true })).toBeVisible()
  await expectAccessible()
  await page.getByRole('heading', { name: 'Engine oil, 1 l' }).click()
  await expect(page.getByRole('link', { name: 'Linked Maintenance' })).toBeVisible()
  await expectAccessible()
  await button('Record Usage').click()
  await expect(dialog.getByLabel('Odometer')).toHaveValue('')
  await expectAccessible()
  await dialog.getByRole('button', { name: 'Cancel' }).click()
  await page.getByRole('link', { name: 'Edit' }).click()
  // 5 - 4 = 1. The usage dialog was cancelled, so it must not have taken anything more.
  await expect(page.getByLabel('Current Quantity')).toHaveValue('1')
  await expectAccessible()
})
