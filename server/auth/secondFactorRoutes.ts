/*
 * Lets a signed-in user set up, confirm and switch off the second factor and draw new recovery
 * codes, and completes a sign-in that waits for one. The last two routes share `finish`, which
 * exchanges a ticket and an accepted code for a session; in their bodies the field `userId` holds
 * that ticket, not a user's id. The state itself is kept by `factor`.
 */
import { z } from 'zod'
import type { AuthApi } from '@/contract/auth'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { toUser } from './accountStore'
import { perAddress } from './attempts'
import type { AuthParts } from './authParts'
import { ticket } from './authFields'
import { texts } from './texts'

type SecondFactorApi = Pick<
  AuthApi,
  | 'POST /auth/mfa/setup'
  | 'POST /auth/mfa/verify'
  | 'POST /auth/mfa/disable'
  | 'POST /auth/mfa/recovery-codes'
  | 'POST /auth/mfa/verify-login'
  | 'POST /auth/mfa/verify-recovery'
>

const code = z.string().trim().max(100)

export function secondFactorRoutes({
  accounts,
  signIns,
  factor,
  guess,
  reportFailure,
}: AuthParts): Handlers<SecondFactorApi> {
  /** The second step of the sign-in, with the ticket from the first step. */
  async function finish(
    ticket: string,
    ip: string,
    accepts: (userId: string) => boolean | Promise<boolean>,
  ) {
    // Uses up a try before the code is checked, so a wrong code or an error from `accepts` counts
    // too.
    const userId = factor.holderOf(ticket)
    if (!userId) throw new Refusal(401, texts.startWithPassword)
    if (!(await accepts(userId))) {
      reportFailure(ip, userId)
      throw new Refusal(401, texts.codeUsed)
    }
    // Dropped just after success: after a wrong code the same ticket serves again while tries and
    // time remain.
    factor.dropTicket(ticket)
    return { success: true, ...(await signIns.start(userId)), user: toUser(accounts.get(userId)!) }
  }

  return {
    'POST /auth/mfa/setup': {
      run: ({ user }) => ({
        success: true,
        ...factor.setUp(accounts.get(user.id)!),
      }),
    },
    'POST /auth/mfa/verify': {
      body: z.object({ token: code, secret: ticket }),
      run({ user, body }) {
        const recoveryCodes = factor.switchOn(user.id, body.secret, body.token)
        if (!recoveryCodes) throw new Refusal(400, texts.wrongCode)
        return { success: true, recoveryCodes }
      },
    },
    'POST /auth/mfa/disable': {
      run({ user }) {
        factor.switchOff(user.id)
        return { success: true }
      },
    },
    'POST /auth/mfa/recovery-codes': {
      run({ user }) {
        if (!accounts.get(user.id)?.mfaSecret) throw new Refusal(400, texts.switchSecondFactorOn)
        // The earlier codes stop working, and since the table holds just hashes, this reply is the
        // one chance to see the new ones.
        return { success: true, recoveryCodes: factor.drawCodes(user.id) }
      },
    },
    'POST /auth/mfa/verify-login': {
      open: true,
      perMinute: perAddress,
      body: z.object({ userId: ticket, token: code }),
      // counted per account, not per ticket: with the password, an attacker can get any number of
      // tickets
      run: ({ body, ip }) =>
        finish(body.userId, ip, (id) =>
          guess(`code ${id}`, () => factor.acceptsCode(id, body.token)),
        ),
    },
    'POST /auth/mfa/verify-recovery': {
      open: true,
      perMinute: perAddress,
      body: z.object({ userId: ticket, recoveryCode: code }),
      // Not counted by `guess`, so too many wrong TOTP codes do not block the recovery codes.
      run: ({ body, ip }) =>
        finish(body.userId, ip, (id) => factor.acceptsRecoveryCode(id, body.recoveryCode)),
    },
  }
}
