/*
 * Drives the tire screens in a real browser and then checks through the API what was stored. The
 * tests cover creating, editing, the empty session history and the way from the wizard to the
 * rider's own tires. Each one first gets a rider, through `openApp` or `signUp`, and calls the API
 * afterwards.
 */
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { call } from '@/client/api/call'
import type { NewTire } from '@/contract/tires'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

/**
 * Names must match exactly, so that a longer label containing the same word does not make the
 * locator ambiguous.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })
const choice = (name: string) => page.getByRole('combobox', { name, exact: true })
const text = (name: string) => page.getByRole('textbox', { name, exact: true })

/**
 * Creates a tire without going through the form; fields in `more` override the default make and
 * model.
 */
const addTire = async (more: Partial<NewTire> = {}) =>
  (await call('POST /tires', { body: { make: 'Torvik', model: 'Apex GP', ...more } })).data.data!

const stored = async (id: string) => (await call('GET /tires/:id', { params: { id } })).data.data!

/**
 * Opens the combobox before looking for the option, because the options are looked up on the whole
 * page and not inside the field.
 */
async function choose(name: string, option: string) {
  await choice(name).click()
  await page.getByRole('option', { name: option, exact: true }).click()
}

test('another make clears what belonged to the old one; typing clears nothing', async () => {
  await openApp('/tires/new', { as: 'rider' })
  await choose('Make', 'Torvik')
  await choose('Model', 'Apex GP')
  await choose('Compound', 'Soft')
  await choice('Orientation').selectOptions('Rear')
  // "Bren" is only part of a make. The model must survive until an option is really chosen.
  await choice('Make').fill('Bren')
  await expect.element(choice('Model')).toHaveValue('Apex GP')

  await page.getByRole('option', { name: 'Brennar' }).click()
  await expect.element(choice('Model')).toHaveValue('')
  await expect.element(choice('Compound')).toHaveValue('')
  await expect.element(choice('Orientation')).toHaveValue('Rear')
  // `elements()` looks once and does not retry, so this stands after the awaited checks, when the
  // form has already reacted. A field that was cleared for the rider must not be reported as an
  // error.
  expect(page.getByText('Model is required').elements()).toEqual([])

  await choice('Model').fill('Own Mix')
  await userEvent.keyboard('{Enter}') // confirms the text without submitting the form
  // A quantity of 2 makes two separate tires out of one form, which the labels R1 and R2 below
  // confirm.
  await text('Quantity').fill('2')
  await button('Create').click()
  await expect.element(page.getByText('2 tires created successfully')).toBeVisible()
  await expect.element(page.getByRole('cell', { name: 'Own Mix' }).first()).toBeVisible()
  expect((await call('GET /tires', { query: {} })).data.data).toMatchObject([
    { make: 'Brennar', model: 'Own Mix', orientation: 'Rear', uniqueID: 'R1' },
    { uniqueID: 'R2' },
  ])
})

test('a ridden tire does not become new again, and a price alone changes nothing else', async () => {
  await signUp()
  // The 12 laps are what forbids the status "New" later on. The price in USD is there to show that
  // the currency follows a newly entered price.
  const { id } = await addTire({ status: 'Used', laps: 12, purchasePrice: 180, currency: 'USD' })
  await openApp(`/tires/${id}`)
  await button('Edit').click()
  await choice('Status').selectOptions('New')
  await button('Update').click()
  await expect.element(page.getByText(/^Cannot change tire status to "New"/)).toBeVisible()

  await choice('Status').selectOptions('Used')
  // This change bypasses the open form, which still holds the old `dot`. If the form sent all its
  // fields, the update below would overwrite "1126".
  await call('PUT /tires/:id', { params: { id }, body: { dot: '1126' } }) // a mechanic changes the tire meanwhile
  // The comma is a decimal separator here: "99,5" has to be stored as 99.5, not 995.
  await text('Purchase Price (€)').fill('99,5')
  await button('Update').click()
  await expect.element(page.getByText('€99.50')).toBeVisible()
  // The new price brings its currency EUR with it, while the `dot` written meanwhile is kept.
  expect(await stored(id)).toMatchObject({ purchasePrice: 99.5, currency: 'EUR', dot: '1126' })
})

test('an unridden tire says that it has no sessions yet, where they will stand', async () => {
  await signUp()
  const { id } = await addTire()
  // Opens the analysis of a tire with no laps; the heading must appear along with the hint, not be
  // replaced by it.
  await openApp(`/analytics/tires?tireId=${id}`)
  await expect.element(page.getByRole('heading', { name: 'Session History' })).toBeVisible()
  await expect.element(page.getByText('No session was ridden on this tire yet.')).toBeVisible()
})

test('a tire that the wizard found joins the own ones', async () => {
  await openApp('/tire-wizard', { as: 'rider' })
  await page.getByRole('radio', { name: 'Wet' }).click()
  await choice('Manufacturer').selectOptions('Calvessa')
  await button('Find Tires').click()
  await expect.element(page.getByText('2 matches')).toBeVisible()
  // Both matches have an "Add" button, so the first is taken. Its tire is the "Nube" expected at
  // the end.
  await button('Add').first().click()
  // The form must be filled from the catalogue before it is submitted, as the test types nothing
  // into it.
  await expect.element(choice('Make')).toHaveValue('Calvessa')
  await button('Create').click()
  await expect.element(page.getByText('Tire created successfully')).toBeVisible()
  expect((await call('GET /tires', { query: {} })).data.data).toMatchObject([
    { model: 'Nube', type: 'Wet' },
  ])
})
