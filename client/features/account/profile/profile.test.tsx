import { Secret, TOTP } from 'otpauth'
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { authService } from '@/client/api/authService'
import { openApp } from '@/test/openApp'
import { signUp } from '@/test/signUp'

const button = (name: string) => page.getByRole('button', { name, exact: true })
const dialog = page.getByRole('dialog')

test('a new name shows once the server has taken it', async () => {
  await openApp('/profile', { as: 'rider' })
  await button('Edit name').click()
  const field = page.getByRole('textbox', { name: 'Name', exact: true })
  await field.click()
  await userEvent.keyboard('{Enter}')
  await expect.element(field).not.toBeInTheDocument() // the field closed without a change
  await button('Edit name').click()
  await field.fill('  ')
  await userEvent.keyboard('{Enter}')
  await expect.element(page.getByText('Name is required')).toBeVisible()
  await field.fill(' Mira Novak ')
  await userEvent.keyboard('{Enter}')
  await expect.element(page.getByText('Name updated successfully')).toBeVisible()
  await expect.element(page.getByRole('main').getByText('Mira Novak')).toBeVisible()
})

test('the password changes with the current one, and the session stays', async () => {
  const { email } = await signUp()
  await openApp('/profile')
  const change = async (current: string, next: string, confirmation = next) => {
    await page.getByLabelText('Current Password').fill(current)
    await page.getByLabelText(/^New Password/).fill(next)
    await page.getByLabelText('Confirm New Password').fill(confirmation)
    await button('Change Password').click()
  }
  const alert = page.getByRole('alert')
  await change('Paddock1', 'Pitlane22', 'Pitlane22 ')
  await expect.element(alert).toHaveTextContent('New passwords do not match')
  await change('wrong', 'Pitlane22')
  await expect.element(alert).toHaveTextContent('The current password is not right')
  await change('Paddock1', 'Pitlane22')
  await expect.element(alert).toHaveTextContent('Password changed successfully')
  await expect.element(page.getByLabelText('Current Password')).toHaveValue('')
  expect(await authService.login({ email, password: 'Pitlane22' })).toMatchObject({ success: true })
})

test('the second factor comes with the first right code and goes when asked', async () => {
  await openApp('/profile', { as: 'rider' })
  await button('Enable MFA').click()
  const secret = page.getByRole('code')
  await expect.element(secret).toBeVisible()
  const shown = secret.element().textContent
  const code = page.getByLabelText('Authentication Code')
  await code.fill('abcdef')
  await button('Verify').click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('This code is not valid')
  await expect.element(code).toHaveValue('')
  await expect.element(secret).toHaveTextContent(shown)

  await code.fill(new TOTP({ secret: Secret.fromBase32(shown) }).generate())
  await button('Verify').click()
  await expect.element(page.getByText('Save these recovery codes')).toBeVisible()
  expect(secret.elements().length).toBeGreaterThan(5)

  await openApp('/profile')
  await button('Disable MFA').click()
  await dialog.getByRole('button', { name: 'Cancel' }).click()
  await expect.element(dialog).not.toBeInTheDocument()
  await button('Disable MFA').click()
  await dialog.getByRole('button', { name: 'Disable MFA' }).click()
  await expect.element(button('Enable MFA')).toBeVisible()
})

test('an account goes only with its password and the phrase', async () => {
  const { email, password } = await signUp()
  await openApp('/profile')
  await button('Delete Account').click()
  await button('I understand, proceed').click()
  const remove = button('Permanently Delete Account')
  await dialog.getByLabelText('Enter your password').fill('wrong')
  await dialog.getByLabelText('to confirm').fill('delete my account ')
  await expect.element(dialog.getByText('Text does not match')).toBeVisible()
  await expect.element(remove).toBeDisabled()
  await dialog.getByLabelText('to confirm').fill('delete my account')
  await remove.click()
  await expect.element(dialog.getByRole('alert')).toHaveTextContent('The password is not right')

  await dialog.getByLabelText('Enter your password').fill(password)
  await remove.click()
  await expect.poll(() => location.pathname).toBe('/login')
  expect(localStorage.getItem('token')).toBeNull()
  expect(await authService.login({ email, password })).toMatchObject({ success: false })
})
