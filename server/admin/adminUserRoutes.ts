/*
 * Lets administrators list, change and delete accounts. The routes decide what is refused, such as
 * an address in use or the loss of one's own role, before the store writes a change. Deletion is
 * left to `removeAccount`, which comes from the authentication parts.
 */
import type { AdminUserQuery, AdminUsersApi } from '@/contract/admin'
import type { AuthParts } from '../auth/authParts'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { userDraft } from './adminUserFields'
import { sharedTexts } from '../lib/sharedTexts'
import { type AdminUserStore, isOrder } from './adminUserStore'
import { positiveInteger } from './pagination'
import { texts } from './texts'

/**
 * Replaces what is missing or unknown instead of refusing it: `sortBy=passwordHash` gives the
 * order by `createdAt`, descending unless 'asc' is sent.
 */
const toQuery = (sent: { [Name in keyof AdminUserQuery]?: string }): AdminUserQuery => ({
  page: positiveInteger(sent.page, 1, 1_000_000),
  limit: positiveInteger(sent.limit, 10, 100),
  search: sent.search?.trim() ?? '',
  role: userDraft.shape.role.safeParse(sent.role).data ?? '',
  sortBy: isOrder(sent.sortBy) ? sent.sortBy : 'createdAt',
  sortOrder: sent.sortOrder === 'asc' ? 'asc' : 'desc',
})

type Parts = Pick<AuthParts, 'accounts' | 'removeAccount'>

export const adminUserRoutes = (
  users: AdminUserStore,
  { accounts, removeAccount }: Parts,
): Handlers<AdminUsersApi> => ({
  'GET /admin/users': {
    role: 'ADMIN',
    run({ query }) {
      const { users: rows, total } = users.list(toQuery(query))
      return { success: true, users: rows, pagination: { total } }
    },
  },
  'PUT /admin/users/:id': {
    role: 'ADMIN',
    body: userDraft.partial(),
    run({ user, params: { id }, body }) {
      const account = accounts.get(id)
      if (!account) throw new Refusal(404, sharedTexts.accountGone)
      const { name, email, role: held } = account
      // The store needs a whole draft, so fields that were not sent keep the values held: a body
      // with only an email leaves name and role as they are.
      const next = { name, email, role: held, ...body }
      if (held === 'ADMIN' && next.role !== 'ADMIN') {
        if (id === user.id) throw new Refusal(400, texts.ownRoleStays)
        if (!accounts.hasAdmin(id)) throw new Refusal(400, texts.lastAdminStaysOne)
      }
      // An unchanged address is held by the account itself, so only another id is a conflict.
      const holder = accounts.byEmail(next.email)
      if (holder && holder.id !== id) throw new Refusal(400, texts.emailOfAnother)
      users.change(id, next)
      return { success: true }
    },
  },
  'DELETE /admin/users/:id': {
    role: 'ADMIN',
    async run({ user, params: { id } }) {
      if (id === user.id) throw new Refusal(400, texts.ownAccountStays)
      await removeAccount(id)
      return { success: true }
    },
  },
})
