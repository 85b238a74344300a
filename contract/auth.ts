import type { Outcome } from './api'

export const userRoles = ['RIDER', 'MECHANIC', 'TEAM_MANAGER', 'ADMIN'] as const
export type UserRole = (typeof userRoles)[number]

/** The roles for registration. Administrators assign the others. */
export const registrationRoles = ['RIDER', 'MECHANIC'] as const satisfies UserRole[]

/** The signed-in user. The order of the members is fixed: the client compares users as JSON text. */
export type User = {
  id: string
  name: string
  email: string
  role: UserRole
  /** ISO 3166-1, two letters. */
  country: string
  emailVerified: boolean
  mfaEnabled: boolean
  /** Only for accounts that sign in with an OAuth provider. */
  googleId?: string
}

export type Credentials = { email: string; password: string }
export type Registration = Credentials & {
  name: string
  country: string
  role: (typeof registrationRoles)[number]
}

/** The reply to a sign-in: `token` and `user`, or `mfaRequired` if a second factor is needed. */
export type SignIn = Outcome & {
  token?: string
  user?: User
  mfaRequired?: boolean
  /** A ticket for the second step, valid for five minutes. Not the id of a user. */
  userId?: string
}

export type AuthApi = {
  'POST /auth/register': { body: Registration; reply: SignIn }
  'POST /auth/login': { body: Credentials; reply: SignIn }
  'POST /auth/logout': { reply: Outcome }
  'POST /auth/refresh-token': { reply: SignIn }
  'GET /auth/me': { reply: Outcome & { user?: User } }
  'POST /auth/mfa/setup': { reply: Outcome & { qrCodeDataURL?: string; secret?: string } }
  'POST /auth/mfa/verify': {
    body: { token: string; secret: string }
    reply: Outcome & { recoveryCodes?: string[] }
  }
  'POST /auth/mfa/disable': { reply: Outcome }
  'POST /auth/mfa/recovery-codes': { reply: Outcome & { recoveryCodes?: string[] } }
  'POST /auth/mfa/verify-login': { body: { userId: string; token: string }; reply: SignIn }
  'POST /auth/mfa/verify-recovery': {
    body: { userId: string; recoveryCode: string }
    reply: SignIn
  }
  'POST /auth/change-password': {
    body: { currentPassword: string; newPassword: string }
    reply: Outcome
  }
  'POST /auth/forgot-password': { body: { email: string }; reply: Outcome }
  'GET /auth/reset-password/:token': { reply: Outcome }
  'POST /auth/reset-password': { body: { token: string; password: string }; reply: Outcome }
  'GET /auth/verify-email/:token': { reply: Outcome }
  'POST /auth/resend-verification': { body: { email: string }; reply: Outcome }
  'DELETE /auth/account': { body: { password?: string; confirmation: string }; reply: Outcome }
}
