/*
 * Checks the pages that mailed links lead to, against the requests they send and the text they
 * show. The first test covers a verification link in StrictMode, the second a password reset link
 * that carries no token.
 */
import { StrictMode } from 'react'
import { Route, Routes } from 'react-router'
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { intercept } from '@/test/intercept'
import { openPart } from '@/test/openPart'
import ResetPasswordPage from '../recovery/ResetPasswordPage'
import EmailVerificationPage from './EmailVerificationPage'

test('a link is used once, however often the page is drawn', async () => {
  const asked: string[] = []
  // The path is recorded before answering, so the first request succeeds and a second would be
  // refused. StrictMode runs effects twice in development, which would expose a page that sends
  // once per effect.
  intercept(({ path }) => {
    asked.push(path)
    return Response.json({ success: asked.length === 1, message: 'This link was used already' })
  })
  await openPart(
    <StrictMode>
      <Routes>
        <Route path="/auth/verify-email/:token" element={<EmailVerificationPage />} />
      </Routes>
    </StrictMode>,
    ['/auth/verify-email/..%2Fme'],
  )
  await expect.element(page.getByText('Email Verified Successfully!')).toBeVisible()
  // One entry proves a single request. The token decodes to "../me", so it must be encoded again,
  // or its slash would change the path.
  expect(asked).toEqual(['/auth/verify-email/..%2Fme'])
})

test('a link without its secret is told from a used one', async () => {
  await openPart(<ResetPasswordPage />, ['/reset-password'])
  await expect.element(page.getByRole('alert')).toHaveTextContent('Invalid reset link')
  await page.getByRole('link', { name: 'Request New Link' }).click()
  await expect.element(page.getByLabelText('Address')).toHaveTextContent('/forgot-password')
})
