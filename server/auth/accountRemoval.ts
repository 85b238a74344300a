import type { Database } from 'better-sqlite3'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import type { Outbox } from '../mail/outbox'
import type { AccountStore } from './accountStore'

type LedTeam = { id: string; name: string; others: number }

/** The teams that nobody but this person manages, and how many others are in them. */
const teamsLedAlone = `
  SELECT team.id, team.name, (
    SELECT count(*) FROM teamMember
    WHERE teamId = team.id AND userId <> @id AND terminatedAt IS NULL
  ) AS others
  FROM team JOIN teamMember AS own ON own.teamId = team.id
  WHERE own.userId = @id AND own.terminatedAt IS NULL AND own.role IN ('OWNER', 'MANAGER')
    AND NOT EXISTS (
      SELECT 1 FROM teamMember
      WHERE teamId = team.id AND userId <> @id AND terminatedAt IS NULL
        AND role IN ('OWNER', 'MANAGER')
    )`

/** What names people by their address, since they need not have an account. */
const addressed = [
  'DELETE FROM sharingInvitation WHERE recipientEmail = ?',
  'DELETE FROM teamInvitation WHERE recipientEmail = ?',
  'DELETE FROM outboxMail WHERE recipient = ?',
]

/** Gives the one way for an account to go, with all that is its own. */
export function accountRemoval(database: Database, accounts: AccountStore, mails: Outbox) {
  return (id: string) => {
    transaction(database, () => {
      const account = accounts.get(id)
      if (!account) throw new Refusal(404, 'This account no longer exists')
      if (account.role === 'ADMIN' && !accounts.hasAdmin(id))
        throw new Refusal(400, 'The last administrator cannot be deleted')

      for (const team of database.prepare<{ id: string }, LedTeam>(teamsLedAlone).all({ id })) {
        if (team.others)
          throw new Refusal(
            400,
            `The team "${team.name}" would be left without a manager. Make somebody else its manager, or delete it, first.`,
          )
        database.prepare('DELETE FROM team WHERE id = ?').run(team.id)
      }
      for (const statement of addressed) database.prepare(statement).run(account.email)
      // whatever refers to the row goes with it, or forgets the name
      database.prepare('DELETE FROM user WHERE id = ?').run(id)
    })
    mails.work() // takes the copies of his mails off the disk
  }
}
