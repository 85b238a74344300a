/*
 * Walks through the whole life of an account on a phone-sized screen: sign up, sign in, change a
 * setting, upload a document, delete the account. The steps build on each other, because each
 * needs the session or the data that the one before has left. Accessibility is checked at several
 * stops, with forms filled or dialogs open.
 */
import { expect, test } from './journey'
import { png } from './documentForm'

test.use({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true })

test('a rider comes with her phone, settles in and leaves', async ({ page, expectAccessible }) => {
  await page.goto('/login')
  await expectAccessible()
  await page.getByRole('link', { name: 'Sign Up' }).click()
  await page.getByLabel('Name').fill('Mira Lang')
  // A random address lets the test run again on the same database.
  await page.getByLabel('Email Address').fill(`${crypto.randomUUID()}@example.com`)
  // Labels match by part of their text, so the anchor keeps "Confirm Password" out.
  await page.getByLabel(/^Password/).fill('Paddock1')
  await page.getByLabel('Confirm Password').fill('Paddock1')
  await page.getByLabel('Country').selectOption('PL')
  await page.getByRole('checkbox').check()
  await expectAccessible()
  // The address is read back before the form is sent, because signing in needs it again.
  const email = await page.getByLabel('Email Address').inputValue()
  await page.getByRole('button', { name: 'Sign Up' }).click()
  await expect(page.getByText('Registration successful!')).toBeVisible()

  await page.getByLabel('Email Address').fill(email)
  await page.getByLabel('Password').fill('Paddock1')
  await page.getByRole('button', { name: 'Sign In' }).click()
  await expect(page).toHaveURL('/dashboard')

  await page.goto('/settings')
  await page.getByRole('radio', { name: 'Miles' }).click()
  // The message shows that the choice was saved; leaving the page earlier could cut the request
  // off.
  await expect(page.getByText('Settings updated successfully!')).toBeVisible()
  await expectAccessible()

  await page.goto('/documents')
  await page.getByRole('button', { name: 'UPLOAD NEW DOCUMENT' }).click()
  await page.getByLabel('Document Title').fill('Racing licence')
  await page.getByLabel('Document Type').selectOption('License')
  await page
    .getByLabel('Upload File')
    .setInputFiles({ name: 'licence.png', mimeType: 'image/png', buffer: png })
  await expectAccessible()
  // Names match without regard to case, so `exact` tells this button from "UPLOAD NEW DOCUMENT",
  // which opened the form.
  await page.getByRole('button', { name: 'Upload New Document', exact: true }).click()
  await page.getByRole('button', { name: 'View details' }).click()
  await expect(page.getByRole('img', { name: 'Racing licence preview' })).toBeVisible()

  await page.goto('/settings')
  await page.getByRole('link', { name: 'View Profile' }).click()
  await expect(page.getByRole('heading', { name: 'My Profile' })).toBeVisible()
  await expectAccessible()
  await page.getByRole('button', { name: 'Delete Account' }).click()
  await page.getByRole('button', { name: 'I understand, proceed' }).click()
  // Deleting takes a warning, the password and a typed phrase; landing on the login page shows
  // that the session has ended too.
  await page.getByLabel('Enter your password').fill('Paddock1')
  await page.getByLabel('to confirm').fill('delete my account')
  await page.getByRole('button', { name: 'Permanently Delete Account' }).click()
  await expect(page).toHaveURL('/login')
})
