/*
 * Answers the request of signed-in users to delete their own account. It checks the typed phrase
 * and the password, then hands over to removeAccount, which can still refuse the last
 * administrator or a team's only manager.
 */
import { z } from 'zod'
import type { AuthApi } from '@/contract/auth'
import { message } from '../lib/checked'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { passwordOf } from './attempts'
import type { AuthParts } from './authParts'
import { typedPassword } from './authFields'
import { texts } from './texts'

type AccountRemovalApi = Pick<AuthApi, 'DELETE /auth/account'>

/**
 * Compared exactly, capitals included: "delete" is refused.
 */
const phrase = 'DELETE MY ACCOUNT'

export const accountRemovalRoutes = ({
  accounts,
  passwords,
  guess,
  removeAccount,
}: AuthParts): Handlers<AccountRemovalApi> => ({
  'DELETE /auth/account': {
    body: z.object({
      password: typedPassword.optional(),
      confirmation: z.literal(phrase, message(texts.typeExactly(phrase))),
    }),
    // A missing password becomes an empty one, which matters only for accounts without a Google
    // link.
    async run({ user, body: { password = '' } }) {
      const { email, googleId, passwordHash } = accounts.get(user.id)!
      const isRight = () => passwords.isRight(password, passwordHash, user.id)
      if (!googleId && !(await guess(passwordOf(email, user.id), isRight)))
        throw new Refusal(400, texts.wrongPassword)
      // the password was changed meanwhile, which ends all other sessions
      if (accounts.get(user.id)?.passwordHash !== passwordHash)
        throw new Refusal(401, sharedTexts.signIn)
      // Resolves only after the job has settled, so the reply comes after the deletion.
      await removeAccount(user.id)
      return { success: true, message: 'Your account and all its data are deleted' }
    },
  },
})
