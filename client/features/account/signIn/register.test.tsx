/*
 * Walks through a registration in a real browser, from an empty form to the sign-in page. Each
 * attempt gets one gate further: faulty fields, missing consent, an address that is taken, and
 * finally success.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { newAccount } from '@/test/newAccount'
import { openApp } from '@/test/openApp'

const signUp = () => page.getByRole('button', { name: 'Sign Up' }).click()

test('a newcomer registers, once the terms are accepted and the address is free', async () => {
  // Creates the account whose address the form is going to be refused for.
  const { user } = await newAccount()
  await openApp('/register')
  await signUp()
  await expect.element(page.getByText('Name is required')).toBeVisible()
  await expect.element(page.getByLabelText('Name')).toHaveFocus()
  await page.getByLabelText('Name').fill('Tom')
  // The message goes away without another submission, since the faults follow what is typed.
  await expect.element(page.getByText('Name is required')).not.toBeInTheDocument()
  await page.getByLabelText('Email Address').fill(user.email)
  // The anchored pattern keeps "Confirm Password" from matching too.
  await page.getByLabelText(/^Password/).fill('Paddock1')
  await page.getByLabelText('Confirm Password').fill('Paddock1')
  await page.getByLabelText('Country').selectOptions('Poland')
  await signUp()
  await expect.element(page.getByText('You must agree')).toBeVisible()
  await page.getByRole('checkbox').click()
  await expect.element(page.getByText('You must agree')).not.toBeInTheDocument()
  await signUp()
  await expect.element(page.getByRole('alert')).toHaveTextContent('exists already')

  // A random address is free on each run. The other fields are not filled in again, which shows
  // that a refusal keeps them.
  await page.getByLabelText('Email Address').fill(`${crypto.randomUUID()}@example.com`)
  await signUp()
  await expect.element(page.getByText('Registration successful!')).toBeVisible()
  expect(location.pathname).toBe('/login')
})
