/*
 * Stores what riders share with mechanics, one row for each pair of users. While a grant is
 * active, its motorcycles are looked up from their ids at each read; when it ends, a copy goes
 * into motorcyclesThen, and reads prefer that copy. `settle` writes the answer to an invitation,
 * setTerms changes the terms, and `revoke` or endGrantsOf ends the grant. The reading methods
 * return raw rows, which toPermission turns into the form of the contract.
 */
import type { Database } from 'better-sqlite3'
import type { SharingPermission, SharingPermissionFlags, SharingStatus } from '@/contract/sharing'

type Row = {
  id: string
  riderId: string
  riderName: string
  riderEmail: string
  mechanicId: string
  mechanicName: string
  mechanicEmail: string
  status: SharingStatus
  archivedAt: string | null
  /**
   * JSON text, as are the next two.
   */
  permissions: string
  motorcycleIds: string
  /**
   * The described motorcycles, not just their ids: the stored copy if there is one, otherwise
   * their present state.
   */
  motorcycles: string
  createdAt: string
}

/** SQL for the motorcycles in a JSON list of ids, without deleted ones. `column`: where the list is. */
export const motorcyclesIn = (column: string) => `(
  SELECT json_group_array(json_object('id', id, 'nickname', nickname, 'make', bikeMake, 'model', bikeModel))
  FROM motorcycle WHERE isArchived = 0 AND id IN (SELECT value FROM json_each(${column})))`

/**
 * Both joins are inner joins, so a grant is found only while both users exist. Coalesce takes the
 * present motorcycles only where motorcyclesThen is null.
 */
const rows = `
  SELECT sharingGrant.id, riderId, rider.name AS riderName, rider.email AS riderEmail,
    mechanicId, mechanic.name AS mechanicName, mechanic.email AS mechanicEmail,
    status, archivedAt, permissions, motorcycleIds, sharingGrant.createdAt,
    coalesce(motorcyclesThen, ${motorcyclesIn('motorcycleIds')}) AS motorcycles
  FROM sharingGrant
  JOIN user AS rider ON rider.id = riderId
  JOIN user AS mechanic ON mechanic.id = mechanicId`

/**
 * archivedAt alone holds the archived state: null gives isArchived false and leaves archivedAt
 * undefined.
 */
export const toPermission = (row: Row): SharingPermission => ({
  id: row.id,
  status: row.status,
  isArchived: row.archivedAt !== null,
  archivedAt: row.archivedAt ?? undefined,
  createdAt: row.createdAt,
  rider: { id: row.riderId, name: row.riderName, email: row.riderEmail },
  riderId: row.riderId,
  mechanic: { id: row.mechanicId, name: row.mechanicName, email: row.mechanicEmail },
  motorcycles: JSON.parse(row.motorcycles),
  permissions: JSON.parse(row.permissions) as SharingPermissionFlags,
})

type Pair = { riderId: string; mechanicId: string }
/**
 * The permissions and ids are JSON text here already. An answer other than ACCEPTED is stored too,
 * with the copy of its motorcycles made at once.
 */
type Answer = Pair & Pick<Row, 'id' | 'status' | 'permissions' | 'motorcycleIds'>

/** Ends a grant and keeps a copy of its motorcycles, so that the mechanic sees no later changes. */
const ending = `UPDATE sharingGrant
  SET status = 'REVOKED', motorcyclesThen = ${motorcyclesIn('motorcycleIds')}`

/** When a user's role changes, all his grants end. */
export const endGrantsOf = (database: Database, userId: string) =>
  database.prepare(`${ending} WHERE status = 'ACCEPTED' AND ? IN (riderId, mechanicId)`).run(userId)

/**
 * The upsert in `settle` resets archivedAt and motorcyclesThen as well, so a renewed grant is
 * neither archived nor tied to an old copy.
 */
export const grantStore = (database: Database, clock: () => Date) => ({
  // Leaves out ended grants but not archived ones, which are still active.
  given: (riderId: string) =>
    database
      .prepare<[string], Row>(
        `${rows} WHERE riderId = ? AND status = 'ACCEPTED' ORDER BY sharingGrant.createdAt`,
      )
      .all(riderId),

  // Grants of any status, so ended ones stay visible. The flag is bound as 0 or 1, because
  // better-sqlite3 does not bind booleans; with 1 the condition holds for archived rows too.
  received: (mechanicId: string, includeArchived: boolean) =>
    database
      .prepare<[string, number], Row>(
        `${rows} WHERE mechanicId = ? AND (archivedAt IS NULL OR ?) ORDER BY sharingGrant.createdAt`,
      )
      .all(mechanicId, Number(includeArchived)),

  // Finds a grant of any status, so the caller has to look at the status; undefined if there is no
  // row.
  between: ({ riderId, mechanicId }: Pair) =>
    database
      .prepare<[string, string], Row>(`${rows} WHERE riderId = ? AND mechanicId = ?`)
      .get(riderId, mechanicId),

  /** Replaces an earlier grant between the two users. It keeps the id of its invitation. */
  settle: (answer: Answer) =>
    database
      .prepare(
        `INSERT INTO sharingGrant
           (id, riderId, mechanicId, status, permissions, motorcycleIds, motorcyclesThen, createdAt)
         VALUES (@id, @riderId, @mechanicId, @status, @permissions, @motorcycleIds,
           iif(@status = 'ACCEPTED', NULL, ${motorcyclesIn('@motorcycleIds')}), @now)
         ON CONFLICT (riderId, mechanicId) DO UPDATE SET id = excluded.id, status = excluded.status,
           archivedAt = NULL, permissions = excluded.permissions, motorcycleIds = excluded.motorcycleIds,
           motorcyclesThen = excluded.motorcyclesThen, createdAt = excluded.createdAt`,
      )
      .run({ ...answer, now: clock().toISOString() }),

  // Leaves motorcyclesThen alone, so new ids do not change what is read from an ended grant.
  setTerms: (id: string, permissions: string, motorcycleIds: string) =>
    database
      .prepare('UPDATE sharingGrant SET permissions = ?, motorcycleIds = ? WHERE id = ?')
      .run(permissions, motorcycleIds, id),

  // Goes by id whatever the status, and each call makes the copy afresh from the motorcycles as
  // they are then.
  revoke: (id: string) => database.prepare(`${ending} WHERE id = ?`).run(id),

  /** Returns the number of changed rows: 0 if there is no active grant. */
  archive: ({ riderId, mechanicId }: Pair, isArchived: boolean) =>
    database
      .prepare(
        `UPDATE sharingGrant SET archivedAt = ?
         WHERE riderId = ? AND mechanicId = ? AND status = 'ACCEPTED'`,
      )
      .run(isArchived ? clock().toISOString() : null, riderId, mechanicId).changes,
})
