import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openApp } from '@/test/openApp'

const button = (name: string) => page.getByRole('button', { name, exact: true })
const question = page.getByRole('dialog', { name: 'Discard changes?' })
const address = () => location.pathname

test.each([
  ['the phone’s way back', () => history.back()],
  ['the arrow', () => button('Back').first().click()],
  ['the menu', () => button('Dashboard').click(), '/dashboard'],
])('%s asks before a half-filled form is lost', async (_, goAway, goal = '/motorcycles') => {
  await openApp('/motorcycles', { as: 'rider' })
  await button('Add Your First Motorcycle').click()
  await page.getByLabelText('Make').fill('Norvik')
  await page.getByLabelText('Model').fill('R6')
  await button('Next').click()

  await goAway()
  await question.getByRole('button', { name: 'Cancel' }).click()
  await expect.element(question).not.toBeInTheDocument()
  expect(address()).toBe('/motorcycles/new')
  await button('Back').last().click()
  await expect.element(page.getByLabelText('Make')).toHaveValue('Norvik')

  await goAway()
  await question.getByRole('button', { name: 'Discard' }).click()
  await expect.poll(address).toBe(goal)
})

test('a form that was saved, or never touched, is left without a question', async () => {
  await openApp('/setups', { as: 'rider' })
  await button('Add Setup').click()
  await page.getByRole('link', { name: /motorcycle/i }).click()
  await expect.poll(address).toBe('/motorcycles/new')
  history.back()
  await expect.poll(address).toBe('/setups')

  await button('Add Setup').click()
  await page.getByRole('link', { name: /motorcycle/i }).click()
  await page.getByLabelText('Make').fill('Norvik')
  await page.getByLabelText('Model').fill('R6')
  await button('Next').click()
  await button('Next').click()
  await button('Add Motorcycle').click()
  await expect.poll(address).toBe('/setups') // one step back, to the form that lacked it
  await expect.element(question).not.toBeInTheDocument()
})
