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

/** Accounts that were in use before a mail server was configured need no verification. */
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
        // counted per IP address too, so that an attacker cannot lock the owner out
        const sender = senderOf(ip)
        const account = await guess(passwordOf(email, sender), () => open(email, password, sender))
        if (!account) {
          parts.reportFailure(ip, accounts.byEmail(email)?.id)
          throw new Refusal(401, texts.wrongPasswordOrEmail)
        }
        if (mustVerify && isUnproven(account))
          // the client searches the message for "verify your email"
          throw new Refusal(403, texts.verifyFirst)
        if (account.mfaSecret)
          return { success: true, mfaRequired: true, userId: factor.issueTicket(account.id) }
        return { success: true, ...(await signIns.start(account.id)), user: toUser(account) }
      },
    },
    'POST /auth/logout': {
      open: true, // signing out works with an expired token too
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

/** Returns a function that finds the account for an email address and a password. */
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
    // the hash was replaced during the check
    if (now?.passwordHash !== hash) return open(email, password, sender)
    if (passwords.isOutdated(hash))
      // not in the job queue, which would store the password; if it fails, the next sign-in tries again
      void passwords
        .hash(password)
        .then((to) => accounts.replaceHash(now.id, { from: hash, to }))
        .catch(console.error)
    return now
  }
}
