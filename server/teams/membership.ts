import type { Database } from 'better-sqlite3'
import type { TeamFlag, TeamMemberPermissions, TeamRole } from '@/contract/teams'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

export type Membership = {
  id: string
  userId: string
  teamId: string
  role: TeamRole
  permissions: Partial<TeamMemberPermissions>
}

export type Memberships = ReturnType<typeof memberships>

/** The WHERE of all that belongs to a team: only its active members (`@userId`) find it. */
export const inOwnTeam = `teamId =
  (SELECT teamId FROM teamMember WHERE userId = @userId AND terminatedAt IS NULL)`

export const isManager = ({ role }: Membership) => role === 'MANAGER'

/** Refuses a member without the flag; managers have them all. */
export function demand(member: Membership, flag: TeamFlag) {
  if (!isManager(member) && !member.permissions[flag])
    throw new Refusal(403, sharedTexts.notAllowed)
}

export function demandManager(member: Membership) {
  if (!isManager(member)) throw new Refusal(403, sharedTexts.notAllowed)
}

/** Who belongs to which team now. Nobody is in two. */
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
    /** The caller's membership; to others the team does not exist. */
    in(userId: string, teamId: string) {
      const member = of(userId)
      if (member?.teamId !== teamId) throw new Refusal(404, texts.teamNotFound)
      return member
    },
  }
}
