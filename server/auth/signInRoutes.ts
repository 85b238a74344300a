import { z } from 'zod'
import type { AuthApi } from '@/contract/auth'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { senderOf } from '../lib/senderOf'
import { sharedTexts } from '../lib/sharedTexts'
import { type Account, toUser } from './accountStore'
import { passwordOf, perAddress } from './attempts'
import type { AuthParts } from './authParts'
import { typedPassword } from './authFields'
import { texts } from './texts'

type SignInApi = Pick<
  AuthApi,
  'POST /auth/login' | 'POST /auth/logout' | 'POST /auth/refresh-token' | 'GET /auth/me'
>

const credentials = z.object({ email: z.string().trim().max(254), password: typedPassword })

/** Whoever has been here before is not shut out when a mail server is set up later. */
const isUnproven = ({ emailVerifiedAt, lastActiveAt }: Account) => !emailVerifiedAt && !lastActiveAt

export function signInRoutes(parts: AuthParts): Handlers<SignInApi> {
  const { accounts, signIns, factor, guess, mustVerify } = parts
  const open = opener(parts)
  return {
    'POST /auth/login': {
      open: true,
      perMinute: perAddress,
      body: credentials,
      async run({ body: { email, password }, ip }) {
        // by sender too: nobody can keep a rider out by guessing at his address
        const sender = senderOf(ip)
        const account = await guess(passwordOf(email, sender), () => open(email, password, sender))
        if (!account) {
          parts.reportFailure(ip, accounts.byEmail(email)?.id)
          throw new Refusal(401, texts.wrongPasswordOrEmail)
        }
        if (mustVerify && isUnproven(account))
          // the client looks for "verify your email"
          throw new Refusal(403, texts.verifyFirst)
        if (account.mfaSecret)
          return { success: true, mfaRequired: true, userId: factor.issueTicket(account.id) }
        return { success: true, ...(await signIns.start(account.id)), user: toUser(account) }
      },
    },
    'POST /auth/logout': {
      open: true, // whatever is wrong with the token, nobody is kept from leaving
      async run({ token }) {
        if (token) await signIns.end(token)
        return { success: true }
      },
    },
    'POST /auth/refresh-token': {
      open: true,
      async run({ token }) {
        const renewed = token && (await signIns.renew(token))
        const account = renewed && accounts.get(renewed.caller.id)
        if (!account) throw new Refusal(401, sharedTexts.signIn)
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
  }
}

/** Gives a function that finds the account which a password opens. */
function opener({ accounts, passwords }: AuthParts) {
  return async function open(
    email: string,
    password: string,
    sender: string,
  ): Promise<Account | undefined> {
    const account = accounts.byEmail(email)
    const hash = account?.passwordHash
    if (!(await passwords.isRight(password, hash, sender)) || !hash) return undefined
    const now = accounts.byEmail(email)
    // it was changed, or its hash renewed, while we compared
    if (now?.passwordHash !== hash) return open(email, password, sender)
    if (passwords.isOutdated(hash))
      // no job, which would write the password down: what fails here, the next sign-in makes up for
      void passwords
        .hash(password)
        .then((to) => accounts.replaceHash(now.id, { from: hash, to }))
        .catch(console.error)
    return now
  }
}
