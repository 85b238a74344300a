/*
 * Runs the settings page in a browser and checks which changes reach the server and which stay on
 * the device. The tests act through visible labels, then compare the page with the values read
 * back by `stored` or from `localStorage`.
 */
import { onlineManager } from '@tanstack/react-query'
import { expect, onTestFinished, test } from 'vitest'
import { page } from 'vitest/browser'
import { call } from '@/client/api/call'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

const notice = page.getByRole('alert')
const currency = page.getByLabelText('Display Currency')
const code = page.getByRole('textbox', { name: 'Other (enter code)' })

/**
 * Asks the server directly, so that a choice merely displayed by the page cannot pass for a saved
 * one.
 */
const stored = async () => (await call('GET /settings')).data.data

test('a choice is stored alone, and shows once it is', async () => {
  await openApp('/settings', { as: 'rider' })
  await page.getByRole('radio', { name: 'Miles (mi)' }).click()
  await expect.element(notice).toHaveTextContent('Settings updated successfully!')
  await expect.element(page.getByRole('radio', { name: 'Miles (mi)' })).toBeChecked()
  const usual = { temperatureUnit: 'C', pressureUnit: 'bar', displayCurrency: 'EUR' }
  // Comparing the whole object also proves that saving the distance left the other three settings
  // as they were.
  expect(await stored()).toEqual({ distanceUnit: 'mi', ...usual })
})

test('a change made without a line is answered, and does not wait for one', async () => {
  await openApp('/settings', { as: 'rider' })
  // Waits for the loaded page before going offline, because React Query by default pauses queries
  // as well as mutations without a connection.
  await expect.element(page.getByRole('radio', { name: 'Miles (mi)' })).toBeVisible()
  onlineManager.setOnline(false)
  // The manager is shared by the whole module, so it is restored even if the test fails; otherwise
  // later tests would start offline.
  onTestFinished(() => onlineManager.setOnline(true))
  await page.getByRole('radio', { name: 'Miles (mi)' }).click()
  await expect.element(notice).toBeVisible()
})

test('any currency can be had by its code', async () => {
  await signUp()
  await call('PUT /settings', { body: { displayCurrency: 'BRL' } })
  await openApp('/settings')
  await expect.element(code).toHaveValue('BRL')
  // Becomes `H F`, whose three characters enable the button, but the space fails the check for
  // letters.
  await code.fill('h f')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect.element(notice).toHaveTextContent('Currency must be a 3-letter code')
  // Becomes `EUR`: the field changes to upper case and keeps three characters. Since EUR is
  // listed, the field disappears after the save.
  await code.fill('eurx')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect.element(code).not.toBeInTheDocument()
  await expect.element(currency).toHaveValue('EUR')

  await currency.selectOptions('Other (enter code)')
  await expect.element(code).toHaveValue('')
  // Choosing Other only opens the empty field; the server must still have the previous currency.
  expect((await stored())?.displayCurrency).toBe('EUR')
})

test('the form style and the language stay on this device', async () => {
  await openApp('/settings', { as: 'rider' })
  await page.getByRole('button', { name: 'Standard' }).click()
  await expect.element(notice).toHaveTextContent('UI Mode changed successfully!')
  await page.getByLabelText('Language', { exact: true }).selectOptions('German')
  await expect.element(page.getByRole('heading', { name: 'Einstellungen' })).toBeVisible()
  expect({ ...localStorage }).toMatchObject({ uiMode: 'standard', uiLanguage: 'de' })
})
