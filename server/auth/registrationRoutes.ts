/*
 * Handles registration, the link that proves an email address, and the request for another such
 * link, open to visitors without a session. The handlers turn a failed step into a Refusal with a
 * status and leave the work on accounts and emails to `accounts` and `links`, which come in with
 * the parts.
 */
import { z } from 'zod'
import { type AuthApi } from '@/contract/auth'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { senderOf } from '../lib/senderOf'
import { perAddress } from './attempts'
import { emailAddress, registration } from './authFields'
import type { AuthParts } from './authParts'
import { texts } from './texts'

type RegistrationApi = Pick<
  AuthApi,
  'POST /auth/register' | 'GET /auth/verify-email/:token' | 'POST /auth/resend-verification'
>

export function registrationRoutes({
  accounts,
  passwords,
  links,
  mustVerify,
}: AuthParts): Handlers<RegistrationApi> {
  return {
    'POST /auth/register': {
      open: true,
      perMinute: perAddress,
      body: registration,
      async run({ body: { password, ...person }, locale, ip }) {
        const passwordHash = await passwords.hash(password, senderOf(ip))
        // Looked up after the slow hash: no await lies between this and the call of
        // `links.register`, so no other request of this process gets in between.
        if (accounts.byEmail(person.email)) throw new Refusal(409, texts.accountExists)
        // `person` no longer contains the password; just its hash is passed on.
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
        if (!links.verify(params.token)) throw new Refusal(400, texts.linkUsed)
        return { success: true, message: 'Your email address is verified' }
      },
    },

    'POST /auth/resend-verification': {
      open: true,
      perMinute: perAddress,
      body: z.object({ email: emailAddress }),
      async run({ body: { email }, locale }) {
        await links.request('VERIFY', email, locale)
        // the same reply whether or not the account exists
        return { success: true, message: 'Verification email sent. Please check your inbox.' }
      },
    },
  }
}
