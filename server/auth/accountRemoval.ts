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

/** The teams that nobody but this person manages, and how many are in them who could do it. */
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

/** What names people by their address, since they need not have an account. */
const addressed = [
  'DELETE FROM sharingInvitation WHERE recipientEmail = ?',
  'DELETE FROM teamInvitation WHERE recipientEmail = ?',
  `DELETE FROM outboxMail WHERE instr(text, '(' || ? || ')')`, // invitations name their sender so
]

/** What lets people in, or others see them. All else of theirs is nobody's once these are gone. */
const ties = [
  'DELETE FROM signIn WHERE userId = @id',
  'DELETE FROM loginChallenge WHERE userId = @id',
  'DELETE FROM mailToken WHERE userId = @id',
  'DELETE FROM sharingGrant WHERE @id IN (riderId, mechanicId)',
  'DELETE FROM sharingInvitation WHERE senderId = @id',
  'DELETE FROM teamInvitation WHERE senderId = @id',
  'DELETE FROM teamMember WHERE userId = @id',
  // like a guest, who has no account; his address is free for a new one
  `UPDATE user SET email = 'leaving ' || id, passwordHash = NULL, googleId = NULL, role = 'RIDER',
     isGuest = 1 WHERE id = @id`,
]

/** Guest riders exist for their team alone. */
const guestsOf = `
  DELETE FROM user WHERE isGuest AND id IN (SELECT userId FROM teamMember WHERE teamId = ?)`

/** Others wait for one slice at most, and are answered in the pause after it. */
const [sliceMs, pauseMs] = [10, 5]

/**
 * Deletes what somebody owns bit by bit: ten years of laps take seconds.
 * The newest tables come first, since they refer to the older ones.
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

/** Gives the one way for an account to go, with all that is its own. */
export function accountRemoval({ database, accounts, mails, jobs }: Parts) {
  const removals = jobs.kind('accountRemoval', {
    mostTries: Infinity, // nobody else would ever delete the rest
    async run(id, _, write) {
      await deleteRecords(database, id, write)
      // whatever still refers to the row goes with it, or forgets the name
      return () => void database.prepare('DELETE FROM user WHERE id = ?').run(id)
    },
  })

  /** Gives the teams that go too, having no other member with an account. */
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

  /** From here on the account is gone for everybody, whatever becomes of the server. */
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
