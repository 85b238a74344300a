/*
 * Runs the checklist page in a browser and covers adding, ticking, refused requests and a slow
 * connection. Replies are refused or held back per test, which makes the order of typing and
 * answering predictable.
 */
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { call } from '@/client/api/call'
import { intercept } from '@/test/intercept'
import { openApp } from '@/test/openApp'
import { refuse } from '@/test/refuse'
import { signUp } from '@/test/signUp'

const field = page.getByLabelText('New Checklist Item')
const tick = (name: string) => page.getByRole('checkbox', { name })

test('items are added one after the other, each once, and ticked', async () => {
  await openApp('/checklist', { as: 'rider' })
  await field.fill(' Helmet ')
  // The first Enter empties the field, so the second finds no name while the request is pending
  // and is ignored.
  await userEvent.keyboard('{Enter}{Enter}')
  await expect.element(page.getByText('Item "Helmet" added.')).toBeVisible()
  // Differs only in case and counts as a duplicate, so the total below stays at 1.
  await field.fill('HELMET')
  await userEvent.keyboard('{Enter}')
  await expect.element(page.getByText('Item "HELMET" already exists.')).toBeVisible()
  await tick('Helmet').click()
  await expect.element(page.getByText('1 of 1 items completed')).toBeVisible()
})

test('what the server refuses comes back: the text into its field, the tick off', async () => {
  await signUp()
  await call('POST /checklist', { body: { name: 'Helmet' } })
  await openApp('/checklist')
  await expect.element(tick('Helmet')).toBeVisible()
  // Only from here on, because the item above was created with a POST too.
  refuse('post', 'Not today')
  await field.fill('Fuel')
  await userEvent.keyboard('{Enter}')
  // The text appears twice, as a notice and below the field.
  await expect.element(page.getByText('Failed to add item: Not today').first()).toBeVisible()
  await expect.element(field).toHaveValue('Fuel')
  refuse('put', 'Not today')
  await tick('Helmet').click()
  await expect.element(page.getByText('Failed to update item: Not today')).toBeVisible()
  await expect.element(tick('Helmet')).not.toBeChecked()
})

test('on a slow line the next item can be typed, and a refused one waits for its turn', async () => {
  await openApp('/checklist', { as: 'rider' })
  await expect.element(field).toBeVisible()
  const accept = refuse('post', 'Not today')
  // Becomes the function that resolves the promise, so the reply waits until the test calls it.
  let answer = () => {}
  const line = new Promise<void>((arrived) => (answer = arrived))
  intercept(async () => {
    await line
  })

  await field.fill('Fuel')
  await userEvent.keyboard('{Enter}')
  await field.fill('Gloves')
  answer()
  await expect.element(page.getByText('Failed to add item: Not today').first()).toBeVisible()
  // The refused "Fuel" is queued behind "Gloves" instead of overwriting it.
  await expect.element(field).toHaveValue('Gloves')
  accept()
  await userEvent.keyboard('{Enter}')
  // Sending "Gloves" has emptied the field, so the queued name moves up into it.
  await expect.element(field).toHaveValue('Fuel')
  await userEvent.keyboard('{Enter}')
  await expect.element(tick('Gloves')).toBeVisible()
  await expect.element(tick('Fuel')).toBeVisible()
})
