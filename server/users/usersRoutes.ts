import { z } from 'zod'
import type { UsersApi } from '@/contract/users'
import { type AccountStore, toUser } from '../auth/accountStore'
import type { Handlers } from '../lib/routes'

const profile = z.object({ name: z.string().trim().min(1, 'Enter your name').max(100) })

export const usersRoutes = (accounts: AccountStore): Handlers<UsersApi> => ({
  'PUT /users/profile': {
    body: profile,
    run({ user, body }) {
      accounts.rename(user.id, body.name)
      return { success: true, ...toUser(accounts.get(user.id)!) }
    },
  },
})
