import type { Database } from 'better-sqlite3'
import { setTimeout } from 'node:timers/promises'
import { transaction } from '../lib/database'
import type { Jobs, Write } from '../lib/jobs'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import type { Outbox } from '../mail/outbox'
import type { AccountStore } from './accountStore'
import { texts } from './texts'

type LedTeam = { id: string; name: string; others: number }

/** The teams that have no other manager. `others`: how many members could take over. */
const teamsLedAlone = `
  SELECT team.id, team.name, (
    SELECT count(*) FROM teamMember JOIN user ON user.id = userId
    WHERE teamId = team.id AND userId <> @id AND terminatedAt IS NULL AND NOT isGuest
  ) AS others
  FROM team JOIN teamMember AS own ON own.teamId = team.id
  WHERE own.userId = @id AND own.terminatedAt IS NULL AND own.role IN ('OWNER', 'MANAGER')
    AND NOT EXISTS (
      SELECT 1 FROM teamMember
      WHERE teamId = team.id AND userId <> @id AND terminatedAt IS NULL
        AND role IN ('OWNER', 'MANAGER')
    )`

/** Invitations and their mails name people by email address, since they may have no account. */
const addressed = [
  'DELETE FROM sharingInvitation WHERE recipientEmail = ?',
  'DELETE FROM teamInvitation WHERE recipientEmail = ?',
  `DELETE FROM outboxMail WHERE instr(text, '(' || ? || ')')`, // how invitations name their sender
]

/**
 * Deleted at once: sessions, grants, invitations and memberships. Nobody can reach the rest after that,
 * so a job deletes it later.
 */
const ties = [
  'DELETE FROM signIn WHERE userId = @id',
  'DELETE FROM loginChallenge WHERE userId = @id',
  'DELETE FROM mailToken WHERE userId = @id',
  'DELETE FROM sharingGrant WHERE @id IN (riderId, mechanicId)',
  'DELETE FROM sharingInvitation WHERE senderId = @id',
  'DELETE FROM teamInvitation WHERE senderId = @id',
  'DELETE FROM teamMember WHERE userId = @id',
  // a row without a login, like that of a guest; the email address can be registered again
  `UPDATE user SET email = 'leaving ' || id, passwordHash = NULL, googleId = NULL, role = 'RIDER',
     isGuest = 1 WHERE id = @id`,
]

/** Guest riders belong to one team and are deleted with it. */
const guestsOf = `
  DELETE FROM user WHERE isGuest AND id IN (SELECT userId FROM teamMember WHERE teamId = ?)`

/** Deletes for 10 ms, then lets other requests run for 5 ms. */
const [sliceMs, pauseMs] = [10, 5]

/**
 * Deletes the records of a user in small batches: ten years of laps take seconds. The newest tables
 * come first, since their rows refer to older tables.
 */
async function deleteRecords(database: Database, ownerId: string, write: Write) {
  const tables = database
    .prepare<[], string>(
      `SELECT tables.name
       FROM sqlite_schema AS tables
       JOIN pragma_table_info(tables.name) AS columns
       JOIN pragma_table_list AS list ON list.name = tables.name
       WHERE columns.name = 'ownerId' AND list.wr = 0 ORDER BY tables.rowid DESC`,
    )
    .pluck()
    .all()
  for (const table of tables) {
    const next = database.prepare(
      `DELETE FROM ${table} WHERE rowid = (SELECT rowid FROM ${table} WHERE ownerId = ? LIMIT 1)`,
    )
    const deleteSome = () => {
      const end = performance.now() + sliceMs
      while (next.run(ownerId).changes) if (performance.now() > end) return true
      return false
    }
    while (await write(deleteSome)) await setTimeout(pauseMs)
  }
}

type Parts = { database: Database; accounts: AccountStore; mails: Outbox; jobs: Jobs }

/** Deletes an account with all its records. Users and administrators both use it. */
export function accountRemoval({ database, accounts, mails, jobs }: Parts) {
  const removals = jobs.kind('accountRemoval', {
    mostTries: Infinity, // otherwise records without an owner would remain
    async run(id, _, write) {
      await deleteRecords(database, id, write)
      // foreign keys delete the rows that still refer to it, or set them to null
      return () => void database.prepare('DELETE FROM user WHERE id = ?').run(id)
    },
  })

  /**
   * Refuses the removal of the last administrator or manager. Returns the teams to delete: those
   * without another member who has an account.
   */
  function checkDuties(id: string) {
    const account = accounts.get(id)
    if (!account) throw new Refusal(404, sharedTexts.accountGone)
    if (account.role === 'ADMIN' && !accounts.hasAdmin(id))
      throw new Refusal(400, texts.lastAdminStays)
    const teams = database.prepare<{ id: string }, LedTeam>(teamsLedAlone).all({ id })
    const left = teams.find(({ others }) => others)
    if (left) throw new Refusal(400, texts.teamWithoutManager(left.name))
    return { email: account.email, teams }
  }

  /** Closes the account in one transaction. The job that deletes its records survives a restart. */
  const close = (id: string) =>
    transaction(database, () => {
      const { email, teams } = checkDuties(id)
      for (const team of teams) {
        database.prepare(guestsOf).run(team.id)
        database.prepare('DELETE FROM team WHERE id = ?').run(team.id)
      }
      for (const statement of addressed) database.prepare(statement).run(email)
      for (const statement of ties) database.prepare(statement).run({ id })
      mails.forget(email)
      removals.add(id)
    })

  return {
    removeAccount: async (id: string) => {
      close(id)
      await removals.settled([id])
    },
  }
}
