/*
 * Reads what the members of a team share with it, and counts it for the statistics. One query
 * template serves five kinds of record; each caller supplies the table and its columns, and `read`
 * turns the JSON columns into objects. Callers must have checked the membership, since nothing
 * here looks at the user who asks.
 */
import type { Database } from 'better-sqlite3'
import type { TeamResourceLists, TeamResourceStats, TeamStats } from '@/contract/teams'
import { isForTeam } from '../lib/access'

/** The records that members share with their team, the oldest first. */
const shownOf = (table: string, columns: string) => `
  SELECT record.id, ${columns}, json_object('name', user.name) AS user
  FROM ${table} AS record
  JOIN teamMember AS owner ON owner.userId = record.ownerId
  JOIN user ON user.id = record.ownerId
  WHERE owner.teamId = ? AND ${isForTeam('record', 'owner')}
  ORDER BY record.createdAt, record.id`

/**
 * Only setups select this column. A setup without a motorcycle yields null, which `read` passes on
 * as null, while records of other kinds get no `motorcycle` key at all.
 */
const machine = `(SELECT json_object('bikeMake', bikeMake, 'bikeModel', bikeModel)
  FROM motorcycle WHERE id = record.motorcycleId) AS motorcycle`

/** The JSON columns of a row. */
type Raw = { user: string; motorcycle?: string | null }

export type TeamResources = ReturnType<typeof teamResources>

export function teamResources(database: Database) {
  /** `Row`: the type that the columns give. */
  const read = <Row>(teamId: string, table: string, columns: string) =>
    database
      .prepare<[string], Raw>(shownOf(table, columns))
      .all(teamId)
      .map(
        ({ user, motorcycle, ...row }) =>
          ({
            ...row,
            ...(motorcycle !== undefined && { motorcycle: motorcycle && JSON.parse(motorcycle) }),
            user: JSON.parse(user),
          }) as Row,
      )

  const motorcycles = (teamId: string): TeamResourceLists['motorcycles'] =>
    read(teamId, 'motorcycle', 'nickname, bikeMake, bikeModel')
  const tires = (teamId: string): TeamResourceLists['tires'] =>
    read(teamId, 'tire', 'make, model, uniqueID')
  // `record.` is needed before `name` because the joined `user` table has a column of that name
  // too.
  const tracks = (teamId: string): TeamResourceLists['tracks'] =>
    read(teamId, 'track', 'record.name, location, length')

  const lists = (teamId: string): TeamResourceLists => ({
    motorcycles: motorcycles(teamId),
    setups: read(teamId, 'setup', `record.name, ${machine}`),
    tires: tires(teamId),
    spareParts: read(teamId, 'sparePart', 'record.name'),
    tracks: tracks(teamId),
  })

  // `from` holds the table together with its WHERE clause, which must contain exactly one `?` for
  // the team. A count returns a row even when nothing matches, so the result is 0 and not
  // undefined.
  const count = (teamId: string, from: string) =>
    database.prepare<[string], number>(`SELECT count(*) FROM ${from}`).pluck().get(teamId)!
  const activeMembers = (teamId: string) =>
    count(teamId, 'teamMember WHERE teamId = ? AND terminatedAt IS NULL')

  return {
    lists,
    tires,
    tracks,

    // The totals are the lengths of the lists themselves, so they agree with what the team is
    // shown.
    resourceStats(teamId: string): TeamResourceStats {
      const { motorcycles, setups, tires, spareParts, tracks } = lists(teamId)
      return {
        activeMembers: activeMembers(teamId),
        totalMotorcycles: motorcycles.length,
        totalSetups: setups.length,
        totalTires: tires.length,
        totalSpareParts: spareParts.length,
        totalTracks: tracks.length,
      }
    },

    // Tasks in a status other than these three are not counted as active.
    stats: (teamId: string): TeamStats => ({
      activeMembers: activeMembers(teamId),
      totalMotorcycles: motorcycles(teamId).length,
      activeTasks: count(
        teamId,
        `task WHERE teamId = ? AND status IN ('PENDING', 'ACKNOWLEDGED', 'IN_PROGRESS')`,
      ),
    }),
  }
}
