/*
 * Creates, reads and changes teams. A team is read through the active membership of a user, so the
 * answer carries his own view of it, with `isManager` taken from his role. `add` and `change` both
 * end with that read.
 */
import type { Database } from 'better-sqlite3'
import { rolePermissions, type Team, type TeamDraft, type TeamRole } from '@/contract/teams'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { teamDraft } from './teamFields'
import { texts } from './texts'

type Row = Omit<Team, 'isManager' | 'description'> & { description: string | null; role: TeamRole }

/**
 * A description that is null or empty is left out of the answer.
 */
const toTeam = ({ role, description, ...team }: Row): Team => ({
  ...team,
  ...(description && { description }),
  isManager: role === 'MANAGER',
})

export type TeamStore = ReturnType<typeof teamStore>

export function teamStore(database: Database, clock: () => Date) {
  const teams = table(database, 'team', teamDraft.keyof().options)
  // Memberships have no fields that come from a draft, which is why `add` passes an empty one and
  // sets every column itself.
  const members = table(database, 'teamMember', [])
  const own = database.prepare<[string], Row>(
    `SELECT team.id, name, description, team.createdAt, role
     FROM teamMember JOIN team ON team.id = teamId WHERE userId = ? AND terminatedAt IS NULL`,
  )

  function current(userId: string) {
    const row = own.get(userId)
    return row && toTeam(row)
  }

  return {
    current,

    /** The founder becomes manager, and all his records are shared with the team. */
    add: (userId: string, draft: TeamDraft) =>
      transaction(database, () => {
        if (current(userId)) throw new Refusal(400, texts.oneTeamEach)
        // One timestamp serves both rows, so the founder joins at the very moment the team is
        // created.
        const now = clock().toISOString()
        members.insert(
          {},
          {
            teamId: teams.insert(draft, { createdAt: now }),
            userId,
            role: 'MANAGER',
            permissions: rolePermissions.MANAGER,
            isFounder: true,
            joinedAt: now,
          },
        )
        return current(userId)!
      }),

    /** Checks no rights: callers check the membership first. */
    change(userId: string, teamId: string, changes: Partial<TeamDraft>) {
      teams.update(teamId, changes)
      // The team is read through the user's membership, so there is a result only if he is active
      // in a team, as the callers have checked.
      return current(userId)!
    },
  }
}
