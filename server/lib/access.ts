import type { Database } from 'better-sqlite3'
import type { UserRole } from '@/contract/auth'
import type { SharingPermissionFlags } from '@/contract/sharing'
import { demand, memberships } from '../teams/membership'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

type Flag = keyof SharingPermissionFlags

type Family = {
  /** A table with the columns `id` and `ownerId`. */
  table: string
  /** The column with the motorcycle of a record. A grant covers only chosen motorcycles. */
  motorcycle?: string
  /** Which mechanics see a record without a motorcycle: only its author (`createdById`), or all. */
  loose?: 'author' | 'all'
  /** A mechanic may read with any of these flags. Without flags only the owner may. */
  read?: Flag[]
  write?: Flag[]
  /** Whether members can share such records with their team. */
  isForTeams?: true
}

/** The permissions of each family of records. A new family needs a row here. */
const families = {
  motorcycles: {
    table: 'motorcycle',
    motorcycle: 'id',
    read: ['allowGarage', 'allowSetups', 'canAddMaintenance'],
    write: ['canWriteGarage'],
    isForTeams: true,
  },
  setups: {
    table: 'setup',
    motorcycle: 'motorcycleId',
    loose: 'author',
    read: ['allowSetups'],
    write: ['canWriteSetups'],
    isForTeams: true,
  },
  maintenance: {
    table: 'maintenanceRecord',
    motorcycle: 'motorcycleId',
    read: ['allowGarage', 'canAddMaintenance'],
    write: ['canAddMaintenance'],
  },
  spareParts: {
    table: 'sparePart',
    motorcycle: 'motorcycleId',
    loose: 'all', // such as oil
    read: ['allowGarage'],
    write: ['canWriteGarage'],
    isForTeams: true,
  },
  /** Users who may enter maintenance may also record the parts used, also from their own stock. */
  sparePartUsage: {
    table: 'sparePartUsage',
    motorcycle: 'motorcycleId',
    loose: 'all',
    read: ['allowGarage', 'canAddMaintenance'],
    write: ['canWriteGarage', 'canAddMaintenance'],
  },
  sessions: {
    table: 'session',
    motorcycle: 'motorcycleId',
    loose: 'author',
    read: ['allowSessions'],
    write: ['canWriteSessions'],
  },
  telemetry: {
    table: 'telemetrySession',
    motorcycle: 'motorcycleId',
    loose: 'author',
    read: ['allowSessions'],
    write: ['canWriteSessions'],
  },
  telemetrySources: { table: 'telemetrySource' },
  tracks: {
    table: 'track',
    read: ['allowSessions'],
    write: ['canWriteSessions'],
    isForTeams: true,
  },
  // events show the weather of their track
  weather: { table: 'track', read: ['allowSessions', 'allowEvents'] },
  tires: {
    table: 'tire',
    read: ['allowGarage', 'allowSessions'],
    write: ['canWriteGarage'],
    isForTeams: true,
  },
  events: { table: 'event', read: ['allowEvents'], write: ['canWriteEvents'] },
  checklists: {
    table: 'checklistItem',
    read: ['allowChecklists'],
    write: ['canWriteChecklists'],
  },
  documents: { table: 'document' },
} satisfies Record<string, Family>

export type FamilyName = keyof typeof families

/** The permissions that a rider has granted to a mechanic. */
export type Grant = {
  mechanicId: string
  permissions: SharingPermissionFlags
  motorcycleIds: string[]
}

/**
 * The owner of the records that a call reads or writes. `grant` is set if a mechanic makes the call for
 * the owner.
 */
export type Owner = {
  id: string
  grant?: Grant
  /** A new record is shared with this team. */
  forTeamId?: string
}

/** `own`: only the owner, for example to delete a record. */
export type Need = 'read' | 'write' | 'own'

export type Address = { id: string; family: FamilyName }

type Question = {
  user: { id: string; role: UserRole }
  family: FamilyName
  need: Need
  /** The record named in the path. */
  record?: Address
  /** The call reads or writes something below the record, such as the uses of a spare part. */
  isBelow?: boolean
  /** The motorcycle named in the body or in the query. */
  motorcycleId?: string
  /** The rider for whom a mechanic works (`X-On-Behalf-Of-Rider`). */
  chosenRiderId?: string
  /** The team with which a new record is shared. */
  forTeamId?: string
}

/** An edit flag counts only together with its view flag. */
const viewFlagOf: { [flag in Flag]?: Flag } = {
  canWriteSessions: 'allowSessions',
  canWriteSetups: 'allowSetups',
  canWriteGarage: 'allowGarage',
  canWriteChecklists: 'allowChecklists',
  canWriteEvents: 'allowEvents',
}

export const allows = ({ permissions }: Pick<Grant, 'permissions'>, flag: Flag) =>
  permissions[flag] && permissions[viewFlagOf[flag] ?? flag]

/** Whether a grant lets the mechanic read any records of a family. */
export function opens(grant: Grant, family: FamilyName) {
  const { read = [] }: Family = families[family]
  return read.some((flag) => allows(grant, flag))
}

/** Refuses a mechanic figures that are computed from records which he may not read. */
export function demandSight({ grant }: Owner, ...made: FamilyName[]) {
  if (grant && !made.every((family) => opens(grant, family)))
    throw new Refusal(403, sharedTexts.noPermission)
}

/**
 * The WHERE condition of every query for records of a family: only those of the owner, and for a
 * mechanic only those that his grant covers. `scope(owner)` gives the parameters, `alias` is the alias
 * of the table.
 */
export function inSight(family: FamilyName, alias?: string) {
  const { table, motorcycle, loose }: Family = families[family]
  const row = alias ?? table
  const own = `${row}.ownerId = @ownerId`
  if (!motorcycle) return own
  const isLoose = {
    author: `OR ${row}.${motorcycle} IS NULL AND ${row}.createdById = @mechanicId`,
    all: `OR ${row}.${motorcycle} IS NULL`,
    none: '',
  }
  return `(${own} AND (@only IS NULL
    OR ${row}.${motorcycle} IN (SELECT value FROM json_each(@only)) ${isLoose[loose ?? 'none']}))`
}

/** The parameters of `inSight`. `only`: the motorcycles in the grant, or null for the owner. */
export const scope = ({ id, grant }: Owner) => ({
  ownerId: id,
  only: grant ? JSON.stringify(grant.motorcycleIds) : null,
  mechanicId: grant?.mechanicId ?? null,
})

/**
 * SQL condition: whether a record is shared with the team of its owner (`owner` is a row of
 * `teamMember`). The founder shares all records, other members those that they added for the team.
 */
export const isForTeam = (record: string, owner: string) =>
  `${owner}.terminatedAt IS NULL AND NOT ${record}.isArchived
   AND (${owner}.isFounder OR ${record}.forTeamId = ${owner}.teamId)`

/**
 * 404 for a record that the user may not see. Deleted and forbidden records get the same text, so that
 * it does not reveal which exist.
 */
export const missing = ({ role }: Question['user']) =>
  new Refusal(404, role === 'MECHANIC' ? sharedTexts.notShared : sharedTexts.notFound)

export type Access = ReturnType<typeof access>

/** Authorization: the only place that decides who may read or write a record. */
export function access(database: Database) {
  const members = memberships(database)
  const grants = database.prepare<[string, string], { permissions: string; motorcycleIds: string }>(
    `SELECT permissions, motorcycleIds FROM sharingGrant
     WHERE riderId = ? AND mechanicId = ? AND status = 'ACCEPTED' AND archivedAt IS NULL`,
  )
  /** Whether the user is a member of a team that the record is shared with. */
  const isTeamMate = (userId: string, { id, family }: Address) =>
    !!database
      .prepare(
        `SELECT 1 FROM ${families[family].table} AS record
         JOIN teamMember AS owner ON owner.userId = record.ownerId
         JOIN teamMember AS mate ON mate.teamId = owner.teamId
         WHERE record.id = ? AND ${isForTeam('record', 'owner')}
         AND mate.userId = ? AND mate.terminatedAt IS NULL`,
      )
      .get(id, userId)

  function grantOf(riderId: string, mechanicId: string): Grant | undefined {
    const row = grants.get(riderId, mechanicId)
    return (
      row && {
        mechanicId,
        permissions: JSON.parse(row.permissions),
        motorcycleIds: JSON.parse(row.motorcycleIds),
      }
    )
  }

  const ownerOf = ({ id, family }: Address) =>
    database
      .prepare<[string], { ownerId: string | null }>(
        `SELECT ownerId FROM ${families[family].table} WHERE id = ?`,
      )
      .get(id)

  const isInSight = ({ id, family }: Address, owner: Owner) =>
    !!database
      .prepare(`SELECT 1 FROM ${families[family].table} WHERE id = @id AND ${inSight(family)}`)
      .get({ id, ...scope(owner) })

  /**
   * Returns the owner of the records, or throws if the user has no right to them. Records that he may
   * not see are answered with 404.
   */
  function ownerFor(question: Question): Owner {
    const { user, family, need, record, isBelow, motorcycleId, chosenRiderId } = question
    const { read, write }: Family = families[family]
    const address =
      record ?? (motorcycleId ? { id: motorcycleId, family: 'motorcycles' as const } : undefined)
    const found = address && ownerOf(address)
    if (address && !found) throw missing(user)
    if (!read && found && found.ownerId !== user.id) throw new Refusal(404, sharedTexts.notFound)
    if (!read) return { id: user.id }

    const ownerId = found ? found.ownerId : (user.role === 'MECHANIC' && chosenRiderId) || user.id
    if (ownerId === user.id) return { id: user.id }

    const grant = ownerId && user.role === 'MECHANIC' ? grantOf(ownerId, user.id) : undefined
    const isCovered =
      !!ownerId && !!grant && (!address || isInSight(address, { id: ownerId, grant }))
    const may = (flags: Flag[] = []) => isCovered && flags.some((flag) => allows(grant, flag))
    if (ownerId && need === 'read' && may(read)) return { id: ownerId, grant }
    if (ownerId && need === 'write' && may(read) && may(write)) return { id: ownerId, grant }

    // the team sees only the record itself, not what is below it, such as the maintenance of a
    // motorcycle
    const { isForTeams, table }: Family = families[record?.family ?? family]
    const isItself = !isBelow && table === families[family].table
    const isOnTeam = record && isForTeams && isItself && isTeamMate(user.id, record)
    if (ownerId && need === 'read' && isOnTeam) return { id: ownerId }
    if (found && !may(read) && !isOnTeam) throw missing(user)
    // without a record it was the chosen rider who decided
    throw new Refusal(403, found || grant ? sharedTexts.noPermission : sharedTexts.riderEndedIt)
  }

  /** A record for the team always belongs to the user himself, even if a mechanic has chosen a rider. */
  function creatorFor(forTeamId: string, question: Question): Owner {
    const { user, family } = question
    const { isForTeams }: Family = families[family]
    if (!isForTeams) throw new Refusal(400, sharedTexts.notForTeams)
    demand(members.in(user.id, forTeamId), 'canManageResources')
    const { id } = ownerFor({ ...question, chosenRiderId: undefined })
    if (id !== user.id) throw new Refusal(400, sharedTexts.onlyOwnForTeam)
    return { id, forTeamId }
  }

  return {
    ownerFor: (question: Question) =>
      question.forTeamId ? creatorFor(question.forTeamId, question) : ownerFor(question),
    grantOf,
  }
}
