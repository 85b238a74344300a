import type { Database } from 'better-sqlite3'
import type { TeamFlag, TeamMemberPermissions, TeamRole } from '@/contract/teams'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'

export type Membership = {
  id: string
  userId: string
  teamId: string
  role: TeamRole
  permissions: Partial<TeamMemberPermissions>
}

export type Memberships = ReturnType<typeof memberships>

/** The WHERE condition of every query for records of a team: only active members (`@userId`) find them. */
export const inOwnTeam = `teamId =
  (SELECT teamId FROM teamMember WHERE userId = @userId AND terminatedAt IS NULL)`

export const isManager = ({ role }: Membership) => role === 'MANAGER'

/** Refuses members without this permission. Managers have all permissions. */
export function demand(member: Membership, flag: TeamFlag) {
  if (!isManager(member) && !member.permissions[flag])
    throw new Refusal(403, sharedTexts.notAllowed)
}

export function demandManager(member: Membership) {
  if (!isManager(member)) throw new Refusal(403, sharedTexts.notAllowed)
}

/** The active memberships. A user is in one team at most. */
export function memberships(database: Database) {
  const current = database.prepare<[string], Membership & { permissions: string }>(
    `SELECT id, userId, teamId, role, permissions FROM teamMember
     WHERE userId = ? AND terminatedAt IS NULL`,
  )

  function of(userId: string): Membership | undefined {
    const row = current.get(userId)
    return row && { ...row, permissions: JSON.parse(row.permissions) }
  }

  return {
    of,
    /** The membership of a user. For others the team answers 404. */
    in(userId: string, teamId: string) {
      const member = of(userId)
      if (member?.teamId !== teamId) throw new Refusal(404, sharedTexts.notInTeam)
      return member
    },
  }
}
