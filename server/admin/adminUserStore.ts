/*
 * Lists accounts for administrators and writes changes to them. A change also settles what hangs
 * on the old address or role: verification, mailed links, invitations and grants. Its database
 * writes share one transaction, so a failure does not leave them half done.
 */
import type { Database } from 'better-sqlite3'
import type { AdminUserDraft, AdminUserQuery, AdminUserRow } from '@/contract/admin'
import { transaction } from '../lib/database'
import { table } from '../lib/table'
import { userDraft } from './adminUserFields'
import type { Outbox } from '../mail/outbox'
import { endGrantsOf } from '../sharing/grantStore'

/** ORDER BY for each sort column; the email address decides between equal rows. */
const orders: Record<AdminUserQuery['sortBy'], string> = {
  name: 'name COLLATE NOCASE',
  email: 'email',
  role: 'role',
  country: 'country',
  createdAt: 'createdAt',
}

/**
 * `sortBy` picks the text that goes into ORDER BY, so a request's value must pass here first.
 * `hasOwn` also turns down inherited names such as 'toString'.
 */
export const isOrder = (name = ''): name is AdminUserQuery['sortBy'] => Object.hasOwn(orders, name)

export type AdminUserStore = ReturnType<typeof adminUserStore>

export function adminUserStore(database: Database, clock: () => Date, mails: Outbox) {
  const accounts = table(database, 'user', userDraft.keyof().options)
  return {
    list({ page, limit, search, role, sortBy, sortOrder }: AdminUserQuery) {
      const matching = `FROM user WHERE NOT isGuest AND (role = @role OR @role = '')
        AND (@search = '' OR instr(lowered(name || char(10) || email), @search))`
      // Column and direction cannot be bound as parameters, so both come from fixed texts. The id
      // after them settles ties and keeps the pages apart.
      const direction = sortOrder === 'asc' ? 'ASC' : 'DESC'
      const filter = { role, search: search.toLowerCase() }
      return {
        users: database
          .prepare<object, AdminUserRow>(
            `SELECT id, name, email, role, country, createdAt ${matching}
             ORDER BY ${orders[sortBy]} ${direction}, id LIMIT @limit OFFSET @offset`,
          )
          .all({ ...filter, limit, offset: (page - 1) * limit }),
        total: database.prepare<object, number>(`SELECT count(*) ${matching}`).pluck().get(filter)!,
      }
    },

    /** A new email address counts as verified, and links mailed to the old one become invalid. */
    change: (id: string, draft: AdminUserDraft) =>
      transaction(database, () => {
        // Touches the row only if the address differs, so `changes` tells whether it is a new one.
        // This needs the old address still stored, which is why `accounts.update` comes last.
        const isMoved = database
          .prepare('UPDATE user SET emailVerifiedAt = ? WHERE id = ? AND email <> ?')
          .run(clock().toISOString(), id, draft.email).changes
        if (isMoved) {
          database.prepare('DELETE FROM mailToken WHERE userId = ?').run(id)
          const former = database
            .prepare<[string], string>('SELECT email FROM user WHERE id = ?')
            .pluck()
            .get(id)!
          mails.forget(former)
          // Invitations are found by address, not by account; left alone, they would go to whoever
          // registers the old one.
          for (const invitations of ['sharingInvitation', 'teamInvitation'])
            database
              .prepare(`UPDATE ${invitations} SET recipientEmail = ? WHERE recipientEmail = ?`)
              .run(draft.email, former)
        }
        // Compares with the role still stored, so this too must run before the update.
        const isOther = database
          .prepare('SELECT 1 FROM user WHERE id = ? AND role <> ?')
          .get(id, draft.role)
        if (isOther) endGrantsOf(database, id)
        accounts.update(id, draft)
      }),
  }
}
