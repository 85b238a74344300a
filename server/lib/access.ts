import type { Database } from 'better-sqlite3'
import type { UserRole } from '@/contract/auth'
import type { SharingPermissionFlags } from '@/contract/sharing'
import { demand, memberships } from '../teams/membership'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

type Flag = keyof SharingPermissionFlags

type Family = {
  /** Its records: a row with `id` and `ownerId` each. */
  table: string
  /** The column that names the motorcycle a record belongs to. A grant covers chosen motorcycles. */
  motorcycle?: string
  /** Which mechanics see a record of no motorcycle: he who wrote it (`createdById`), or all. */
  loose?: 'author' | 'all'
  /** Any of these flags lets a mechanic see the records; without flags they are their owner's alone. */
  read?: Flag[]
  write?: Flag[]
  /** Members can show their team such records. */
  isForTeams?: true
}

/** Who may see and change whose records. A new family names its row here. */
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
    loose: 'all', // oil fits every motorcycle
    read: ['allowGarage'],
    write: ['canWriteGarage'],
    isForTeams: true,
  },
  /** Who may enter work may say what it took, also from a shelf of his own. */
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
  weather: { table: 'track', read: ['allowSessions', 'allowEvents'] }, // an event shows its weather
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

/** What a rider lets a mechanic do, in force now. */
export type Grant = {
  mechanicId: string
  permissions: SharingPermissionFlags
  motorcycleIds: string[]
}

/** Whose records a call concerns. With a grant it is a mechanic who asks, for the motorcycles in it. */
export type Owner = {
  id: string
  grant?: Grant
  /** The team that he creates a record for: it will see that one. */
  forTeamId?: string
}

/** `own`: only the owner himself may, as with all that deletes. */
export type Need = 'read' | 'write' | 'own'

export type Address = { id: string; family: FamilyName }

type Question = {
  user: { id: string; role: UserRole }
  family: FamilyName
  need: Need
  /** The record that the call addresses, and its family where that is another one. */
  record?: Address
  /** The call asks for something that hangs on the record, as the uses of a part do. */
  isBelow?: boolean
  /** The motorcycle that the call names, in a new record or in the question of a list. */
  motorcycleId?: string
  /** The rider chosen by a mechanic. */
  chosenRiderId?: string
  /** The team for which a new record is meant. */
  forTeamId?: string
}

/** An edit flag counts only while the flag to see the same things is on. */
const viewFlagOf: { [flag in Flag]?: Flag } = {
  canWriteSessions: 'allowSessions',
  canWriteSetups: 'allowSetups',
  canWriteGarage: 'allowGarage',
  canWriteChecklists: 'allowChecklists',
  canWriteEvents: 'allowEvents',
}

export const allows = ({ permissions }: Pick<Grant, 'permissions'>, flag: Flag) =>
  permissions[flag] && permissions[viewFlagOf[flag] ?? flag]

/** Whether a grant lets its mechanic see such records at all. */
export function opens(grant: Grant, family: FamilyName) {
  const { read = [] }: Family = families[family]
  return read.some((flag) => allows(grant, flag))
}

/** Refuses a mechanic what is made of records that his grant does not open. */
export function demandSight({ grant }: Owner, ...made: FamilyName[]) {
  if (grant && !made.every((family) => opens(grant, family)))
    throw new Refusal(403, sharedTexts.noPermission)
}

/**
 * The WHERE of all that reads a family: records of the owner, and of those what his mechanic may see.
 * `scope(owner)` has its values; `alias` is the name that the family's table goes by in the query.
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

/** What `inSight` asks for. `only`: the motorcycles in the grant, or null for the owner himself. */
export const scope = ({ id, grant }: Owner) => ({
  ownerId: id,
  only: grant ? JSON.stringify(grant.motorcycleIds) : null,
  mechanicId: grant?.mechanicId ?? null,
})

/**
 * Whether the team of an owner (a row of `teamMember`) sees a record of his: each of its founder's, of
 * others what they added for it. No right that somebody else gives them opens more.
 */
export const isForTeam = (record: string, owner: string) =>
  `${owner}.terminatedAt IS NULL AND NOT ${record}.isArchived
   AND (${owner}.isFounder OR ${record}.forTeamId = ${owner}.teamId)`

/**
 * A mechanic may be at work on it when its rider takes it back. Whether it was deleted, or never his to see,
 * the words are the same: they tell nothing of what there is.
 */
const missing = ({ role }: Question['user']) =>
  new Refusal(404, role === 'MECHANIC' ? sharedTexts.notShared : sharedTexts.notFound)

export type Access = ReturnType<typeof access>

/** The one place that answers who may do what to whose record. */
export function access(database: Database) {
  const members = memberships(database)
  const grants = database.prepare<[string, string], { permissions: string; motorcycleIds: string }>(
    `SELECT permissions, motorcycleIds FROM sharingGrant
     WHERE riderId = ? AND mechanicId = ? AND status = 'ACCEPTED' AND archivedAt IS NULL`,
  )
  /** Whether somebody is on a team that the record is shown to. */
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

  /** Whose records the call concerns; refuses whoever may not. A record out of sight is a missing one. */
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

    // a team sees the record alone: the work done on a motorcycle, or a track's notes, stay their owner's
    const { isForTeams, table }: Family = families[record?.family ?? family]
    const isItself = !isBelow && table === families[family].table
    const isOnTeam = record && isForTeams && isItself && isTeamMate(user.id, record)
    if (ownerId && need === 'read' && isOnTeam) return { id: ownerId }
    if (found && !may(read) && !isOnTeam) throw missing(user)
    throw new Refusal(403, sharedTexts.noPermission)
  }

  /** Whoever adds something for his team adds it to his own garage, whichever rider he works for. */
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
