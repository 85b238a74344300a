/*
 * Runs the spare parts screens in a real browser page against the app and its API. Each test signs
 * up first, prepares data through call where the screens are not the subject, and then opens the
 * app at the path it needs. The first test follows one part from the form to a maintenance record,
 * and the second covers a refused deletion.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'

/**
 * The exact match keeps a short name such as "Next" from also finding buttons that merely contain
 * it.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })

test('a part is entered, used on a motorcycle, and found again in its maintenance record', async () => {
  await signUp()
  await call('POST /motorcycles', { body: { bikeMake: 'Yamaha', bikeModel: 'YZF-R6' } })
  await openApp('/spare-parts/new')
  await button('Next').click()
  await expect.element(page.getByText('Name is required')).toBeVisible()
  await page.getByLabelText('Part Name').fill('Brake pads')
  await page.getByLabelText('Category').selectOptions('Brakes')
  await page.getByLabelText('Current Quantity').fill('3')
  await button('Next').click()
  await button('Skip').click()
  await page.getByLabelText('Unit Cost (€)').fill('12,5')
  await button('Finish').click()

  await page.getByRole('cell', { name: 'Brake pads' }).click()
  await button('Record Usage').click()
  const dialog = page.getByRole('dialog')
  await dialog.getByLabelText('Quantity Used').fill('2')
  // The unit cost was typed with a decimal comma as 12,5, so 2 units cost 2 × 12.5 = 25.
  await expect.element(dialog.getByLabelText('Cost for this usage')).toHaveValue('25')
  await dialog.getByRole('button', { name: 'Record Usage' }).click()
  await expect.element(dialog.getByText(/^Motorcycle is required/)).toBeVisible()
  await dialog.getByLabelText('Motorcycle').selectOptions('Yamaha YZF-R6')
  await dialog.getByRole('button', { name: 'Record Usage' }).click()

  // Of the 3 units entered, 2 are now used, which leaves 1.
  await expect
    .element(page.getByText('Low stock warning - consider reordering soon.'))
    .toBeVisible()
  await page.getByRole('link', { name: 'Linked Maintenance' }).click()
  await expect.element(page.getByRole('dialog').getByText('2 × Brake pads')).toBeVisible()
  // The record is open in a dialog, yet the address must carry no query string.
  expect(location.search).toBe('')
})

test('a part that the server keeps stays on the screen, with the reason', async () => {
  await signUp()
  await call('POST /spare-parts', { body: { name: 'Chain', category: 'CHAIN_SPROCKETS' } })
  await openApp('/spare-parts')
  // The refusal has to be in place before the deletion is confirmed; its text is expected after
  // the colon of the message.
  refuse('delete', 'Not today')
  await button('Delete Chain').click()
  const dialog = page.getByRole('dialog')
  await dialog.getByRole('button', { name: 'Delete' }).click()
  await expect.element(dialog.getByText('Failed to delete spare part: Not today')).toBeVisible()
  await dialog.getByRole('button', { name: 'Cancel' }).click()
  await expect.element(page.getByRole('cell', { name: 'Chain', exact: true })).toBeVisible()
})
