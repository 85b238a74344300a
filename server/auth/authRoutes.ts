/*
 * Merges the handlers of five route groups into one table typed against `AuthApi`. All groups
 * receive the same `parts`, so they share state such as the attempt counters. For a route named in
 * two groups, the later spread would win.
 */
import type { AuthApi } from '@/contract/auth'
import type { Handlers } from '../lib/routes'
import type { AuthParts } from './authParts'
import { accountRemovalRoutes } from './accountRemovalRoutes'
import { passwordRoutes } from './passwordRoutes'
import { registrationRoutes } from './registrationRoutes'
import { secondFactorRoutes } from './secondFactorRoutes'
import { signInRoutes } from './signInRoutes'

export const authRoutes = (parts: AuthParts): Handlers<AuthApi> => ({
  ...signInRoutes(parts),
  ...registrationRoutes(parts),
  ...passwordRoutes(parts),
  ...secondFactorRoutes(parts),
  ...accountRemovalRoutes(parts),
})
