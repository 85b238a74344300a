/*
 * Lets users search for mechanics and change their own name. Both handlers take the user's id from
 * the request's `user`, so a search can leave out the searcher and a rename reaches just the
 * user's own account.
 */
import { z } from 'zod'
import { longestName, type UsersApi } from '@/contract/users'
import { type AccountStore, toUser } from '../auth/accountStore'
import { message } from '../lib/checked'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

/**
 * The trimmed name is the one stored, so a name of blanks is refused.
 */
const profile = z.object({
  name: z.string().trim().min(1, message(sharedTexts.enterYourName)).max(longestName),
})

export const usersRoutes = (accounts: AccountStore): Handlers<UsersApi> => ({
  'GET /users/search': {
    perMinute: 120,
    run({ user, query: { role, q } }) {
      // the email addresses of other users are private
      if (role !== 'MECHANIC') throw new Refusal(400, texts.onlyMechanicsSearched)
      // Fewer than two characters after trimming give an empty list without a query: ' a ' counts
      // as one.
      const search = q?.trim() ?? ''
      return {
        success: true,
        users: search.length < 2 ? [] : accounts.findMechanics(search, user.id),
      }
    },
  },
  'PUT /users/profile': {
    body: profile,
    run({ user, body }) {
      // Renamed before the account is read again, so the reply carries the new name.
      accounts.rename(user.id, body.name)
      return { success: true, ...toUser(accounts.get(user.id)!) }
    },
  },
})
