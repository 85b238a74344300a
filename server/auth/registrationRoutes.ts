import { z } from 'zod'
import { type AuthApi, registrationRoles } from '@/contract/auth'
import { limits } from '../lib/limits'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { perAddress } from './attempts'
import { emailAddress, newPassword } from './authFields'
import type { AuthParts } from './authParts'

const registration = z.object({
  name: z.string().trim().min(1, 'Enter your name').max(100, 'The name is too long'),
  email: emailAddress,
  password: newPassword,
  country: z.string().regex(/^[A-Z]{2}$/, 'Choose a country'),
  role: z.enum(registrationRoles, 'Register as a rider or a mechanic'),
})

type RegistrationApi = Pick<
  AuthApi,
  'POST /auth/register' | 'GET /auth/verify-email/:token' | 'POST /auth/resend-verification'
>

export function registrationRoutes({
  accounts,
  passwords,
  links,
  mustVerify,
  clock,
}: AuthParts): Handlers<RegistrationApi> {
  const limitMails = limits(clock)
  return {
    'POST /auth/register': {
      open: true,
      perMinute: perAddress,
      body: registration,
      async run({ body: { password, ...person }, locale }) {
        const passwordHash = await passwords.hash(password)
        if (accounts.byEmail(person.email))
          throw new Refusal(409, 'An account with this email address exists already')
        links.register({ ...person, passwordHash }, locale)
        return {
          success: true,
          message: mustVerify
            ? 'Your account is ready. Open the link in the email we sent you, then sign in.'
            : 'Your account is ready. You can sign in now.',
        }
      },
    },

    'GET /auth/verify-email/:token': {
      open: true,
      run({ params }) {
        if (!links.verify(params.token))
          throw new Refusal(400, 'This link was used already or has run out')
        return { success: true, message: 'Your email address is verified' }
      },
    },

    'POST /auth/resend-verification': {
      open: true,
      perMinute: perAddress,
      body: z.object({ email: emailAddress }),
      async run({ body: { email }, locale }) {
        limitMails(email.toLowerCase(), 'verification', 1)
        await links.request('VERIFY', email, locale)
        // the same for every address: nobody learns here who has an account
        return { success: true, message: 'Verification email sent. Please check your inbox.' }
      },
    },
  }
}
