/*
 * Reads and writes teams for administrators. A list is built in two steps: SQL finds one page of
 * teams and whether a current member was active lately, then the member store supplies the people
 * of each row.
 */
import type { Database } from 'better-sqlite3'
import type { AdminTeamQuery, AdminTeamRow } from '@/contract/admin'
import type { TeamDraft } from '@/contract/teams'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import type { MemberStore } from '../teams/memberStore'
import { teamDraft } from '../teams/teamFields'
import { texts } from './texts'

/**
 * A team as SQLite returns it: the flag is 0 or 1, and members and manager are still to be added.
 */
type Row = Omit<AdminTeamRow, 'description' | 'manager' | '_count' | 'members' | 'isActive'> & {
  description: string | null
  isActive: 0 | 1
}

const halfYearMs = 183 * 86_400_000

const matching = `FROM team
  WHERE @search = '' OR instr(lowered(name), @search) OR EXISTS (
    SELECT 1 FROM teamMember JOIN user ON user.id = userId
    WHERE teamId = team.id AND terminatedAt IS NULL AND teamMember.role IN ('OWNER', 'MANAGER')
      AND instr(lowered(user.name || char(10) || email), @search))`

export type AdminTeamStore = ReturnType<typeof adminTeamStore>

export function adminTeamStore(
  database: Database,
  clock: () => Date,
  people: Pick<MemberStore, 'active'>,
) {
  const teams = table(database, 'team', teamDraft.keyof().options)

  function toRow({ description, isActive, ...team }: Row): AdminTeamRow {
    const members = people
      .active(team.id)
      .map(({ id, role, user: { name, email } }) => ({ id, role, user: { name, email } }))
    // An owner goes before a manager; with neither, the team is shown with `manager: null`.
    const leader =
      members.find(({ role }) => role === 'OWNER') ?? members.find(({ role }) => role === 'MANAGER')
    return {
      ...team,
      ...(description && { description }),
      manager: leader?.user ?? null,
      _count: { members: members.length },
      members,
      isActive: !!isActive,
    }
  }

  return {
    /** The newest first. */
    list({ page, limit, search = '' }: AdminTeamQuery) {
      const filter = { search: search.toLowerCase() }
      const since = new Date(clock().getTime() - halfYearMs).toISOString()
      const rows = database
        .prepare<object, Row>(
          `SELECT id, name, description, createdAt,
             EXISTS (
               SELECT 1 FROM teamMember JOIN user ON user.id = userId
               WHERE teamId = team.id AND terminatedAt IS NULL AND lastActiveAt >= @since
             ) AS isActive
           ${matching}
           ORDER BY createdAt DESC, id LIMIT @limit OFFSET @offset`,
        )
        .all({ ...filter, since, limit, offset: page * limit })
      // Leaves out limit and offset, so the total is the same on each page.
      const total = database.prepare<object, number>(`SELECT count(*) ${matching}`).pluck()
      return { teams: rows.map(toRow), total: total.get(filter)! }
    },

    change(id: string, changes: Partial<TeamDraft>) {
      // Looked up first, so an unknown id ends in 404 rather than in a silent success.
      if (!database.prepare('SELECT 1 FROM team WHERE id = ?').get(id))
        throw new Refusal(404, texts.teamGone)
      teams.update(id, changes)
    },

    /** Foreign keys delete everything that belongs to the team. */
    remove: (id: string) => database.prepare('DELETE FROM team WHERE id = ?').run(id),
  }
}
