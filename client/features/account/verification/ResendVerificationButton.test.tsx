/*
 * Tests the resend button on its own, with the server's answers mocked: first a refusal, then a
 * success.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { authService } from '@/client/api/authService'
import { openPart } from '@/test/openPart'
import { ResendVerificationButton } from './ResendVerificationButton'

test('without an address it asks for one; a refusal can be tried again; success has its own text', async () => {
  const message = 'Please wait a minute'
  const resend = vi.spyOn(authService, 'resendVerification')
  // Registered before the first step, so the real method comes back even if an expectation fails.
  onTestFinished(() => resend.mockRestore())
  resend.mockResolvedValueOnce({ success: false, message })
  // The message differs from the translated text on purpose: the alert expected below must show
  // the component's own wording instead.
  resend.mockResolvedValueOnce({ success: true, message: 'Only in English' })

  await openPart(<ResendVerificationButton />)
  const button = page.getByRole('button', { name: 'Resend Verification Email' })
  await button.click()
  await page.getByLabelText('Email Address').fill('mira@example.com')
  await page.getByRole('dialog').getByRole('button', { name: 'Resend' }).click()
  await expect.element(page.getByRole('alert')).toHaveTextContent(message)
  await page.getByRole('button', { name: 'Retry' }).click()
  // No dialog this time, because the typed address was kept. Both recorded calls therefore carry
  // the same address.
  await button.click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Verification email sent.')
  expect(resend.mock.calls).toEqual([['mira@example.com'], ['mira@example.com']])
})
