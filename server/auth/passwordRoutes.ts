/*
 * Changes a known password, or replaces a forgotten one through a mailed link. A signed-in user
 * proves the current password; the open routes rely on the token instead, which is requested,
 * checked and then used up. Both ways end sessions, and both guard against changes made while a
 * hash is being computed.
 */
import { z } from 'zod'
import type { AuthApi } from '@/contract/auth'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { senderOf } from '../lib/senderOf'
import { sharedTexts } from '../lib/sharedTexts'
import { passwordOf, perAddress } from './attempts'
import type { AuthParts } from './authParts'
import { emailAddress, newPassword, ticket, typedPassword } from './authFields'
import { texts } from './texts'

type PasswordApi = Pick<
  AuthApi,
  | 'POST /auth/change-password'
  | 'POST /auth/forgot-password'
  | 'GET /auth/reset-password/:token'
  | 'POST /auth/reset-password'
>

const badLink = () => new Refusal(400, texts.linkUsed)

export function passwordRoutes({
  accounts,
  signIns,
  passwords,
  links,
  guess,
  forgive,
}: AuthParts): Handlers<PasswordApi> {
  return {
    'POST /auth/change-password': {
      body: z.object({ currentPassword: typedPassword, newPassword }),
      async run({ user, body }) {
        const { email, passwordHash } = accounts.get(user.id)!
        if (!passwordHash) throw new Refusal(400, texts.noPassword)
        // Compares with the hash read above, which `replaceHash` later expects to find still
        // stored.
        const isRight = () => passwords.isRight(body.currentPassword, passwordHash, user.id)
        if (!(await guess(passwordOf(email, user.id), isRight)))
          throw new Refusal(400, texts.wrongCurrentPassword)
        const to = await passwords.hash(body.newPassword, user.id)
        // the password was changed meanwhile, which ends all other sessions
        if (!accounts.replaceHash(user.id, { from: passwordHash, to }))
          throw new Refusal(401, sharedTexts.signIn)
        // Spares the session that made the change.
        signIns.endAll(user.id, user.signInId)
        return { success: true, message: 'Password changed successfully' }
      },
    },

    'POST /auth/forgot-password': {
      open: true,
      perMinute: perAddress,
      body: z.object({ email: emailAddress }),
      async run({ body: { email }, locale }) {
        await links.request('RESET', email, locale)
        return { success: true } // the same reply whether or not the account exists
      },
    },

    'GET /auth/reset-password/:token': {
      open: true,
      // Only looks, so opening the link does not use it up.
      run({ params }) {
        if (!links.canReset(params.token)) throw badLink()
        return { success: true, message: 'Choose a new password' }
      },
    },

    'POST /auth/reset-password': {
      open: true,
      perMinute: perAddress,
      body: z.object({ token: ticket, password: newPassword }),
      async run({ body: { token, password }, ip }) {
        // Turns away a bad link before the slow hashing. `links.reset` checks again in its
        // transaction, since the link may expire or be used in the meantime; then it returns
        // undefined.
        if (!links.canReset(token)) throw badLink()
        const account = links.reset(token, await passwords.hash(password, senderOf(ip)))
        if (!account) throw badLink()
        // Without a client the key is a prefix, so the counters of all clients for this address
        // are cleared.
        forgive(passwordOf(account.email)) // the failed attempts before the reset no longer count
        return { success: true, message: 'Your new password is set. You can sign in now.' }
      },
    },
  }
}
