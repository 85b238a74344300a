import { z } from 'zod'
import type { AuthApi } from '@/contract/auth'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { type AccountStore, toUser } from './accountStore'
import { isPassword } from './password'
import type { SignIns } from './signIns'

type SignInApi = Pick<
  AuthApi,
  'POST /auth/login' | 'POST /auth/logout' | 'POST /auth/refresh-token' | 'GET /auth/me'
>

const credentials = z.object({ email: z.string(), password: z.string().max(1000) })

export const signInRoutes = (accounts: AccountStore, signIns: SignIns): Handlers<SignInApi> => ({
  'POST /auth/login': {
    open: true,
    perMinute: 30,
    body: credentials,
    async run({ body }) {
      const account = accounts.byEmail(body.email)
      if (!(await isPassword(body.password, account?.passwordHash)) || !account)
        throw new Refusal(401, 'Invalid email or password')
      return { success: true, ...(await signIns.start(account.id)), user: toUser(account) }
    },
  },
  'POST /auth/logout': {
    open: true, // whatever is wrong with the token, nobody is kept from leaving
    run({ user }) {
      if (user) signIns.end(user.signInId)
      return { success: true }
    },
  },
  'POST /auth/refresh-token': {
    open: true,
    async run({ token }) {
      const renewed = token && (await signIns.renew(token))
      const account = renewed && accounts.get(renewed.caller.id)
      if (!account) throw new Refusal(401, 'Please sign in')
      const csrfToken = signIns.csrfToken(renewed.caller)
      return { success: true, token: renewed.token, user: toUser(account), csrfToken }
    },
  },
  'GET /auth/me': {
    run({ user }) {
      const csrfToken = signIns.csrfToken(user)
      return { success: true, user: toUser(accounts.get(user.id)!), csrfToken }
    },
  },
})
