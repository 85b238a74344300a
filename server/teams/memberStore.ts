/*
 * Reads and changes the members of a team along with what depends on them. Lookups go through
 * `list`, which joins each membership with its user, and `get` picks one member from it. Members
 * leave in two ways: `terminate` keeps the row with an end date, `remove` deletes it. Both call
 * `release` first and in the same transaction, so tasks, calendar entries and invitations change
 * together with the membership or not at all.
 */
import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import {
  countOn,
  flagsWhere,
  leads,
  type MemberRights,
  noPermissions,
  rolePermissions,
  type TeamFlag,
  type TeamMember,
  type TeamMembersApi,
} from '@/contract/teams'
import type { CalendarParticipants } from '../calendar/calendarParticipants'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import type { TaskStore } from '../tasks/taskStore'
import type { Membership } from './membership'
import { addressOf } from './person'
import { memberRights } from './teamFields'
import { texts } from './texts'
import { effectivePermissions } from './effectivePermissions'

/**
 * The flags are stored together as JSON text in one column; `toMember` spreads them into members
 * of their own.
 */
type Row = Omit<TeamMember, 'user' | 'isActive' | TeamFlag> & {
  permissions: string
}

/**
 * The order of the spreads counts: `noPermissions` supplies the flags that the stored JSON lacks,
 * and the stored ones override it.
 */
const toMember = ({ permissions, ...row }: Row): TeamMember => ({
  ...row,
  user: { name: row.name, email: row.email },
  isActive: row.terminatedAt === null,
  ...noPermissions,
  ...JSON.parse(permissions),
})

type Changes = TeamMembersApi['PUT /teams/:id/members/:memberId/permissions']['body']
type Stores = { tasks: TaskStore; participants: CalendarParticipants }

export type MemberStore = ReturnType<typeof memberStore>

/** Checks no rights: callers check the membership first. */
export function memberStore(
  database: Database,
  clock: () => Date,
  { tasks, participants }: Stores,
) {
  const rows = table(database, 'teamMember', memberRights.keyof().options)

  const isGuest = database.prepare('SELECT 1 FROM user WHERE id = ? AND isGuest')

  const list = (teamId: string) =>
    database
      .prepare<[string], Row>(
        `SELECT teamMember.id, userId, name, ${addressOf('user')} AS email, teamMember.role,
           permissions, joinedAt, terminatedAt
         FROM teamMember JOIN user ON user.id = userId WHERE teamId = ?
         ORDER BY joinedAt, teamMember.rowid`,
      )
      .all(teamId)
      .map(toMember)

  // Searching only the team's own list makes the id of another team's member a 404. Former members
  // are found too, so callers check `isActive` where it matters.
  function get(teamId: string, id: string) {
    const member = list(teamId).find((one) => one.id === id)
    if (!member) throw new Refusal(404, texts.memberNotFound)
    return member
  }

  // Invitations that already have another status keep it.
  const recallInvitations = database.prepare(
    `UPDATE teamInvitation SET status = 'CANCELLED'
     WHERE senderId = ? AND teamId = ? AND status = 'PENDING'`,
  )

  /**
   * The manager who takes over the tasks of a leaving member: the one who removes him, or another if a
   * manager leaves.
   */
  function successorOf({ userId, teamId }: Membership, leavingId: string) {
    if (leavingId !== userId) return userId
    // The list is sorted by `joinedAt`, so among the other members for whom `leads` holds, the one
    // with the earliest date takes over.
    const others = list(teamId).filter((member) => member.userId !== userId && leads(member))
    // Thrown before `release` has written anything, since the successor is worked out as an
    // argument of `handOver`.
    if (!others[0]) throw new Refusal(400, texts.lastManagerStays)
    return others[0].userId
  }

  /**
   * When a member leaves, his open tasks go to a manager, his calendar entries are removed and his open
   * invitations are cancelled.
   */
  function release(manager: Membership, member: TeamMember) {
    const { teamId } = manager
    tasks.handOver(teamId, { from: member.userId, to: successorOf(manager, member.userId) })
    participants.removeMember(teamId, member.userId)
    recallInvitations.run(member.userId, teamId)
  }

  return {
    list,
    active: (teamId: string) => list(teamId).filter(({ isActive }) => isActive),

    // Upper and lower case are treated alike, and former members do not count.
    has: (teamId: string, email: string) =>
      list(teamId).some(
        (member) => member.isActive && member.email.toLowerCase() === email.toLowerCase(),
      ),

    /** A former member gets his old membership back, but his earlier records are not shared again. */
    join(userId: string, teamId: string, { role, permissions }: MemberRights) {
      // The query names no team, so a current membership anywhere blocks joining. The conflict
      // below can therefore only meet a row that was terminated.
      const isTaken = database
        .prepare('SELECT 1 FROM teamMember WHERE userId = ? AND terminatedAt IS NULL')
        .get(userId)
      if (isTaken) throw new Refusal(400, texts.oneTeamEach)
      // On a conflict the old row keeps its id and the new UUID is dropped. The role, permissions
      // and joining date are the new ones, and the end date and its reason are cleared.
      database
        .prepare(
          `INSERT INTO teamMember (id, teamId, userId, role, permissions, joinedAt)
           VALUES (?, ?, ?, ?, ?, ?)
           ON CONFLICT (teamId, userId) DO UPDATE
           SET role = excluded.role, permissions = excluded.permissions, isFounder = 0,
             joinedAt = excluded.joinedAt, terminatedAt = NULL, terminationReason = NULL`,
        )
        .run(randomUUID(), teamId, userId, role, JSON.stringify(permissions), clock().toISOString())
      participants.inviteMember(teamId, userId)
    },

    change(teamId: string, id: string, { permissions, ...changes }: Changes) {
      const member = get(teamId, id)
      if (member.role === 'MANAGER') throw new Refusal(400, texts.managersHaveAllRights)
      if (!member.isActive) throw new Refusal(400, texts.memberLeft)
      // A guest has no password, so he cannot become a manager.
      if (changes.role === 'MANAGER' && isGuest.get(member.userId))
        throw new Refusal(400, texts.guestCannotManage)
      // Flags that are not sent keep their value, while a false that is sent counts, because `??`
      // replaces only null and undefined. Taking away a view permission also drops the edit
      // permission that depends on it.
      const granted = effectivePermissions(
        flagsWhere((flag) => permissions?.[flag] ?? member[flag]),
      )
      // Checked after the dropping, so an edit permission without its view permission does not
      // count as granted.
      if (!countOn(granted)) throw new Refusal(400, texts.noneGranted)
      // A new manager gets the permissions of his role, whatever flags were sent.
      rows.update(id, {
        ...changes,
        permissions: changes.role === 'MANAGER' ? rolePermissions.MANAGER : granted,
      })
    },

    terminate: (manager: Membership, id: string, reason: string) =>
      transaction(database, () => {
        const member = get(manager.teamId, id)
        if (!member.isActive) throw new Refusal(400, texts.memberLeft)
        // A refusal in here, such as for the last manager, ends the transaction before the
        // membership is touched.
        release(manager, member)
        const ours = { terminatedAt: clock().toISOString(), terminationReason: reason }
        // The row stays for the history, but without permissions.
        rows.update(id, { permissions: noPermissions }, ours)
      }),

    remove: (manager: Membership, id: string) =>
      transaction(database, () => {
        // `isActive` is not checked, so a member who was terminated earlier can still be removed.
        release(manager, get(manager.teamId, id))
        database.prepare('DELETE FROM teamMember WHERE id = ?').run(id)
      }),

    /** A guest rider: a row in `user` without an email address and a password. */
    addGuest: (teamId: string, name: string) =>
      transaction(database, () => {
        // The clock is read once, so the user and his membership carry the same time.
        const [userId, now] = [randomUUID(), clock().toISOString()]
        database
          .prepare(
            `INSERT INTO user (id, name, email, role, country, isGuest, createdAt)
             VALUES (?, ?, ?, 'RIDER', '', 1, ?)`,
          )
          .run(userId, name, `guest ${userId}`, now)
        const rights = { role: 'RIDER', permissions: noPermissions }
        // `list` joins both tables, so `get` finds the guest only after both rows are inserted.
        // The transaction prevents a user row without a membership if the second insert fails.
        return get(teamId, rows.insert(rights, { teamId, userId, joinedAt: now }))
      }),
  }
}
