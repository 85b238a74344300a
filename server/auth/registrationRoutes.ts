import { z } from 'zod'
import type { AuthApi } from '@/contract/auth'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import type { AccountStore } from './accountStore'
import { hashPassword } from './password'

export const newPassword = z
  .string()
  .min(8, 'The password needs at least 8 characters')
  .max(1000)
  .regex(/[A-Z]/, 'The password needs a capital letter')
  .regex(/[a-z]/, 'The password needs a small letter')
  .regex(/[0-9]/, 'The password needs a digit')

const registration = z.object({
  name: z.string().trim().min(1, 'Enter your name').max(100),
  email: z.email('Enter an e-mail address').trim().max(254),
  password: newPassword,
  country: z.string().regex(/^[A-Z]{2}$/, 'Choose a country'),
  role: z.enum(['RIDER', 'MECHANIC'], 'Register as a rider or a mechanic'),
})

type RegistrationApi = Pick<AuthApi, 'POST /auth/register'>

export const registrationRoutes = (accounts: AccountStore): Handlers<RegistrationApi> => ({
  'POST /auth/register': {
    open: true,
    perMinute: 30,
    body: registration,
    async run({ body: { password, ...person } }) {
      const passwordHash = await hashPassword(password)
      if (accounts.byEmail(person.email))
        throw new Refusal(409, 'An account with this email address exists already')
      accounts.add({ ...person, passwordHash })
      return { success: true, message: 'Your account is ready. You can sign in now.' }
    },
  },
})
