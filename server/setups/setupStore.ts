import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Setup, SetupDraft, SetupMotorcycle } from '@/contract/setups'
import { type Owner, scope } from '../lib/access'
import { assignments } from '../lib/assignments'
import { Refusal } from '../lib/refusal'

type Person = { name: string; email: string }
type Row = Omit<
  Setup,
  'isArchived' | 'extendedData' | 'motorcycle' | 'createdBy' | 'lastModifiedBy'
> & {
  isArchived: 0 | 1
  extendedData: string | null
  motorcycle: string | null
  createdBy: string | null
  lastModifiedBy: string | null
}

const copied = `motorcycleId, frontCompression, frontRebound, frontSpring, rearCompression,
  rearRebound, rearSpring, sprocketFront, sprocketRear, notes, extendedData`
const values = copied.replace('notes', 'setup.notes') // motorcycles have notes too

/** The names of motorcycle and people are joined, so that they are always the current ones. */
const sheets = `
  SELECT setup.id, setup.name, ${values},
    setup.isArchived, createdById, setup.createdAt, setup.updatedAt,
    iif(motorcycle.id IS NULL, NULL, json_object('id', motorcycle.id, 'bikeMake', bikeMake,
      'bikeModel', bikeModel, 'productionYear', productionYear, 'nickname', nickname,
      'frontSuspensionMake', frontSuspensionMake, 'frontSuspensionModel', frontSuspensionModel,
      'rearSuspensionMake', rearSuspensionMake, 'rearSuspensionModel', rearSuspensionModel,
      'brakeCalipers', brakeCalipers, 'brakePads', brakePads)) AS motorcycle,
    iif(creator.id IS NULL, NULL, json_object('name', creator.name, 'email', creator.email)) AS createdBy,
    iif(editor.id IS NULL, NULL, json_object('name', editor.name, 'email', editor.email)) AS lastModifiedBy
  FROM setup
  LEFT JOIN motorcycle ON motorcycle.id = motorcycleId
  LEFT JOIN user AS creator ON creator.id = createdById
  LEFT JOIN user AS editor ON editor.id = lastModifiedById
  WHERE setup.ownerId = @ownerId
    AND (@only IS NULL OR motorcycleId IS NULL OR motorcycleId IN (SELECT value FROM json_each(@only)))`

const parsed = <T>(json: string | null) => (json === null ? undefined : (JSON.parse(json) as T))

const toSetup = (row: Row): Setup => ({
  ...row, // taking names out of it on the way would cost a long list half its time
  isArchived: row.isArchived === 1,
  extendedData: parsed<Setup['extendedData']>(row.extendedData) ?? null,
  motorcycle: parsed<SetupMotorcycle>(row.motorcycle) ?? null,
  createdBy: parsed<Person>(row.createdBy),
  lastModifiedBy: parsed<Person>(row.lastModifiedBy),
})

const toColumns = ({ extendedData, ...draft }: Partial<SetupDraft>) => ({
  ...draft,
  ...(extendedData !== undefined && { extendedData: extendedData && JSON.stringify(extendedData) }),
})

export type SetupStore = ReturnType<typeof setupStore>

export function setupStore(database: Database, clock: () => Date) {
  const motorcycleOf = database.prepare('SELECT 1 FROM motorcycle WHERE id = ? AND ownerId = ?')

  function get(owner: Owner, id: string) {
    const row = database
      .prepare<object, Row>(`${sheets} AND setup.id = @id`)
      .get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, 'Setup not found')
    return toSetup(row)
  }

  /** A sheet and its motorcycle have one owner, and a mechanic stays with the motorcycles he was granted. */
  function checkMotorcycle({ id, grant }: Owner, motorcycleId: string | null | undefined) {
    if (!motorcycleId) return
    if (
      !motorcycleOf.get(motorcycleId, id) ||
      (grant && !grant.motorcycleIds.includes(motorcycleId))
    )
      throw new Refusal(400, 'This motorcycle is not in the same garage as the setup')
  }

  function add(owner: Owner, authorId: string, draft: SetupDraft) {
    checkMotorcycle(owner, draft.motorcycleId)
    const id = randomUUID()
    const now = clock().toISOString()
    const columns = toColumns({ notes: null, extendedData: null, ...draft })
    const names = Object.keys(columns)
    database
      .prepare(
        `INSERT INTO setup (id, ownerId, createdById, lastModifiedById, createdAt, updatedAt, ${names.join()})
         VALUES (@id, @ownerId, @authorId, @authorId, @now, @now, ${names.map((name) => `@${name}`).join()})`,
      )
      .run({ ...columns, id, ownerId: owner.id, authorId, now })
    return get(owner, id)
  }

  return {
    get,
    add,

    list: (owner: Owner, includeArchived: boolean) =>
      database
        .prepare<object, Row>(
          `${sheets} AND setup.isArchived <= @isArchived ORDER BY setup.createdAt DESC, setup.rowid DESC`,
        )
        .all({ ...scope(owner), isArchived: Number(includeArchived) })
        .map(toSetup),

    change(owner: Owner, id: string, editorId: string, changes: Partial<SetupDraft>) {
      get(owner, id)
      checkMotorcycle(owner, changes.motorcycleId)
      const all = {
        ...toColumns(changes),
        lastModifiedById: editorId,
        updatedAt: clock().toISOString(),
      }
      database.prepare(`UPDATE setup SET ${assignments(all)} WHERE id = @id`).run({ ...all, id })
      return get(owner, id)
    },

    /** Sessions and events go on naming it. */
    archive(owner: Owner, id: string) {
      get(owner, id)
      database
        .prepare('UPDATE setup SET isArchived = 1, updatedAt = ? WHERE id = ?')
        .run(clock().toISOString(), id)
      return get(owner, id)
    },

    duplicate(owner: Owner, id: string, authorId: string) {
      get(owner, id)
      const copyId = randomUUID()
      const now = clock().toISOString()
      database
        .prepare(
          `INSERT INTO setup (id, ownerId, createdById, lastModifiedById, createdAt, updatedAt, name, ${copied})
           SELECT @copyId, ownerId, @authorId, @authorId, @now, @now, name || ' (Copy)', ${copied}
           FROM setup WHERE id = @id`,
        )
        .run({ id, copyId, authorId, now })
      return get(owner, copyId)
    },
  }
}
