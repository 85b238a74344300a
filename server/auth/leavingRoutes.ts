/*
 * Deletes the signed-in user's own account once the fixed phrase has been typed. Unless the
 * account has a `googleId`, the password is checked first, under the attempt limit. The stored
 * hash is then read again, and removal comes last.
 */
import { z } from 'zod'
import type { AuthApi } from '@/contract/auth'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { passwordOf } from './attempts'
import type { AuthParts } from './authParts'
import { typedPassword } from './authFields'

type LeavingApi = Pick<AuthApi, 'DELETE /auth/account'>

const phrase = 'DELETE MY ACCOUNT'

export const leavingRoutes = ({
  accounts,
  passwords,
  guess,
  removeAccount,
}: AuthParts): Handlers<LeavingApi> => ({
  'DELETE /auth/account': {
    body: z.object({
      password: typedPassword.optional(),
      confirmation: z.literal(phrase, `Please type "${phrase}" exactly as shown`),
    }),
    async run({ user, body: { password = '' } }) {
      const { email, googleId, passwordHash } = accounts.get(user.id)!
      const isRight = () => passwords.isRight(password, passwordHash)
      // The key is the same as for changing the password, so both share one counter: after six
      // wrong passwords there, four more here use up the ten allowed.
      if (!googleId && !(await guess(passwordOf(email, user.id), isRight)))
        throw new Refusal(400, 'The password is not right')
      // changed while we compared: whoever did that has ended this sign-in
      if (accounts.get(user.id)?.passwordHash !== passwordHash)
        throw new Refusal(401, 'Please sign in')
      await removeAccount(user.id)
      return { success: true, message: 'Your account and all its data are deleted' }
    },
  },
})
