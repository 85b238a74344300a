/*
 * Reads and writes setups in SQLite for an owner, whose scope decides which setups are found. Full
 * setups come from one prepared query and pass through toSetup, which adds the people and the
 * motorcycle. Writes begin with `get`, checkMotorcycle or both, so their refusals come before
 * anything is stored, and they end with `get` to return what was stored.
 */
import type { Database } from 'better-sqlite3'
import type { Setup, SetupChanges, SetupDraft, SetupMotorcycle } from '@/contract/setups'
import { inSight, type Owner, scope } from '../lib/access'
import { LongList } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { setupDraft } from './setupFields'
import { texts } from './texts'

/**
 * A setup as the query returns it: the flag is a number, the details are JSON text, and the names
 * and emails are null where a LEFT JOIN finds no user.
 */
type Row = Omit<
  Setup,
  'isArchived' | 'extendedData' | 'motorcycle' | 'createdBy' | 'lastModifiedBy'
> & {
  isArchived: 0 | 1
  extendedData: string | null
  creatorName: string | null
  creatorEmail: string | null
  editorName: string | null
  editorEmail: string | null
}

/**
 * Taken from the schema, so a field added to setupDraft also needs a column of the same name.
 * extendedData is kept apart because it is JSON text and is merged, not overwritten.
 */
const columns = setupDraft.keyof().exclude(['extendedData']).options

/** Names of people are joined, not copied, so that they are always up to date. */
const sheets = `
  SELECT setup.id, ${columns.map((column) => `setup.${column}`).join()}, extendedData,
    isArchived, createdById, setup.createdAt, updatedAt,
    creator.name AS creatorName, creator.email AS creatorEmail,
    editor.name AS editorName, editor.email AS editorEmail
  FROM setup
  LEFT JOIN user AS creator ON creator.id = createdById
  LEFT JOIN user AS editor ON editor.id = lastModifiedById`

const person = (name: string | null, email: string | null) =>
  name === null || email === null ? undefined : { name, email }

/**
 * The name and email columns are split off first, so that they do not appear in the result beside
 * createdBy and lastModifiedBy. A motorcycle that is not in the map becomes null.
 */
const toSetup = (
  { creatorName, creatorEmail, editorName, editorEmail, ...row }: Row,
  motorcycles: Map<string, SetupMotorcycle>,
): Setup => ({
  ...row,
  isArchived: row.isArchived === 1,
  extendedData: row.extendedData === null ? null : JSON.parse(row.extendedData),
  motorcycle: motorcycles.get(row.motorcycleId ?? '') ?? null,
  createdBy: person(creatorName, creatorEmail),
  lastModifiedBy: person(editorName, editorEmail),
})

export type SetupStore = ReturnType<typeof setupStore>

export function setupStore(database: Database, clock: () => Date) {
  const setups = table(database, 'setup', columns)
  // The scope is part of the condition, so a setup out of sight gives no row, just like an unknown
  // id, and `get` answers 404 to both.
  const one = database.prepare<object, Row>(
    `${sheets} WHERE ${inSight('setups')} AND setup.id = @id`,
  )

  /** Loaded once for the whole list: hundreds of setups share a few motorcycles. */
  function motorcyclesOf({ id }: Owner) {
    const rows = database
      .prepare<[string], SetupMotorcycle>(
        `SELECT id, bikeMake, bikeModel, productionYear, nickname, frontSuspensionMake,
           frontSuspensionModel, rearSuspensionMake, rearSuspensionModel, brakeCalipers, brakePads
         FROM motorcycle WHERE ownerId = ?`,
      )
      .all(id)
    return new Map(rows.map((row) => [row.id, row]))
  }

  function get(owner: Owner, id: string) {
    const row = one.get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, sharedTexts.setupNotFound)
    return toSetup(row, motorcyclesOf(owner))
  }

  /** Newest first. `ids` restricts the list to these setups. */
  function longList(owner: Owner, includeArchived: boolean, ids?: string[]) {
    const values = scope(owner)
    const found = database
      .prepare<object, string>(
        `SELECT id FROM setup WHERE ${inSight('setups')} AND isArchived <= @isArchived
           AND (@ids IS NULL OR id IN (SELECT value FROM json_each(@ids)))
         ORDER BY createdAt DESC, rowid DESC`,
      )
      .pluck()
      .all({
        ...values,
        isArchived: Number(includeArchived),
        ids: ids ? JSON.stringify(ids) : null,
      })
    const motorcycles = motorcyclesOf(owner)
    // Loads the full rows for some of the ids. An id whose row is no longer found is dropped, as
    // flatMap flattens the empty array away.
    const sheetsOf = (some: readonly string[]) =>
      some.flatMap((id) => one.get({ ...values, id }) ?? [])
    return new LongList(found, sheetsOf).map((row) => toSetup(row, motorcycles))
  }

  /** The motorcycle must belong to the setup's owner and, for a mechanic, be shared. */
  function checkMotorcycle(owner: Owner, motorcycleId: string | null | undefined) {
    // Null takes the motorcycle off, which only the owner may do: a mechanic could lose sight of
    // the setup. Undefined means that a change does not name the motorcycle, so there is nothing
    // to check.
    if (motorcycleId === null && owner.grant) throw new Refusal(400, texts.chooseSharedMotorcycle)
    if (!motorcycleId) return
    const found = database
      .prepare(`SELECT 1 FROM motorcycle
         WHERE id = @motorcycleId AND isArchived = 0 AND ${inSight('motorcycles')}`)
      .get({ ...scope(owner), motorcycleId })
    if (!found) throw new Refusal(400, texts.motorcycleElsewhere)
  }

  // ISO text in UTC sorts as text in the order of time, which ORDER BY createdAt relies on.
  const now = () => clock().toISOString()

  function add(owner: Owner, authorId: string, { extendedData, ...draft }: SetupDraft) {
    checkMotorcycle(owner, draft.motorcycleId)
    const { id: ownerId, forTeamId } = owner
    const people = { ownerId, createdById: authorId, lastModifiedById: authorId }
    // Read once, so that a new setup has equal times of creation and update.
    const at = now()
    const id = setups.insert(draft, {
      ...people,
      forTeamId,
      extendedData,
      createdAt: at,
      updatedAt: at,
    })
    return get(owner, id)
  }

  return {
    get,
    add,

    longList,
    list: (...which: Parameters<typeof longList>) => [...longList(...which)],

    change(owner: Owner, id: string, editorId: string, { extendedData, ...changes }: SetupChanges) {
      // Throws 404 for a setup out of sight; the statements below go by id alone.
      const { motorcycleId } = get(owner, id)
      // An unchanged motorcycle is not checked again, so a setup can still be saved after its
      // motorcycle was archived.
      if (changes.motorcycleId !== motorcycleId) checkMotorcycle(owner, changes.motorcycleId)
      // json_patch merges objects member by member and deletes members given as null. { misc: {
      // fuelMap: '3' } } changes fuelMap and leaves suspension alone, so two people can edit
      // different details. Coalesce gives the patch an empty object to start from when nothing is
      // stored.
      const merged =
        extendedData &&
        database
          .prepare<[string, string], string>(
            `SELECT json_patch(coalesce(extendedData, '{}'), ?) FROM setup WHERE id = ?`,
          )
          .pluck()
          .get(JSON.stringify(extendedData), id)
      // Without details to merge, extendedData is passed on as it came: undefined if not named, or
      // null.
      setups.update(id, changes, {
        extendedData: merged ?? extendedData,
        lastModifiedById: editorId,
        updatedAt: now(),
      })
      return get(owner, id)
    },

    /** Archives instead of deleting, because sessions and events refer to the setup. */
    archive(owner: Owner, id: string) {
      // Called for its 404, since the update does not look at the owner.
      get(owner, id)
      setups.update(id, {}, { isArchived: true, updatedAt: now() })
      return get(owner, id)
    },

    duplicate(owner: Owner, id: string, authorId: string) {
      // Goes through `add`, so the motorcycle is checked again: copying a setup whose motorcycle
      // has been archived is refused. The copy gets its own author and times.
      const { name, ...sheet } = get(owner, id)
      return add(owner, authorId, { ...sheet, name: `${name} (Copy)` })
    },
  }
}
