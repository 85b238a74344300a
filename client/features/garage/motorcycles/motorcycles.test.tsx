/*
 * Runs the garage in a real browser, from the first motorcycle to an edit and a failed read. The
 * steps go through the page as a rider would take them, while direct API calls prepare data and
 * check what was stored.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

/**
 * The fraction is needed: the form shows 12000, so saving that rounded text would be noticed.
 */
const r6 = { bikeMake: 'Yamaha', bikeModel: 'YZF-R6', odometer: 12_000.4 }

/**
 * Creates the motorcycle through the API, on behalf of the current user, so `signUp` has to come
 * first.
 */
async function addMotorcycle() {
  const { data } = await call('POST /motorcycles', { body: r6 })
  return data.data!.id
}

test('a new rider adds a motorcycle and logs its oil change', async () => {
  await openApp('/motorcycles', { as: 'rider' })
  await page.getByRole('button', { name: 'Add Your First Motorcycle' }).click()
  // The make is still empty, so the wizard must stay on this step and show an error.
  await page.getByRole('button', { name: 'Next' }).click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Motorcycle make is required')
  await page.getByLabelText('Make').fill('Yamaha')
  await page.getByLabelText('Model').fill('YZF-R6')
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByLabelText('Odometer').fill('12000')
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('button', { name: 'Add Motorcycle' }).click()
  // The default interval of 5000 km is still whole.
  await expect.element(page.getByText('5,000 km remaining')).toBeVisible()

  await page.getByRole('link', { name: 'Yamaha YZF-R6', exact: true }).click()
  await page.getByRole('button', { name: 'Add Record' }).click()
  await page.getByLabelText('Maintenance Type').selectOptions('Oil Change')
  await page.getByLabelText('Odometer').fill('11000')
  // The button that opened the form has the same name, so the last match is the one that submits.
  await page.getByRole('button', { name: 'Add Record' }).last().click()
  // The oil was changed at 11000 km and is due at 16000; with the odometer at 12000, 4000 km are
  // left.
  await expect.element(page.getByText('Due in 4000 km')).toBeVisible()
})

test('correcting a name leaves the odometer alone', async () => {
  await signUp()
  const id = await addMotorcycle()
  await openApp(`/motorcycles/${id}/edit`)
  await expect.element(page.getByLabelText('Odometer (km)')).toHaveValue('12000')
  await page.getByLabelText('Nickname').fill('Blue')
  await page.getByRole('button', { name: 'Update' }).click()
  await expect.element(page.getByRole('link', { name: 'Blue', exact: true })).toBeVisible()
  const { data } = await call('GET /motorcycles/:id', { params: { id } })
  // Read from the API, because the page would show 12000 in either case.
  expect(data.data).toMatchObject({ nickname: 'Blue', odometer: 12_000.4 })
})

test('a motorcycle that cannot be read is never shown as an empty form', async () => {
  // A fresh random id belongs to no motorcycle.
  await openApp(`/motorcycles/${crypto.randomUUID()}/edit`, { as: 'rider' })
  await expect.element(page.getByRole('alert')).toHaveTextContent('Not found')
  // Runs after the alert has appeared, so an empty result does not merely mean that the page is
  // still loading.
  expect(page.getByLabelText('Make').elements()).toHaveLength(0)
})
