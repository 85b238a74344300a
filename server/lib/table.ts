import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import { mostRows } from './mostRows'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

type Values = Record<string, unknown>

/** SQLite stores booleans as 0 or 1; lists and objects are stored as JSON. */
const toStored = (value: unknown) =>
  typeof value === 'boolean'
    ? Number(value)
    : typeof value === 'object' && value !== null && !Buffer.isBuffer(value)
      ? JSON.stringify(value)
      : value

/**
 * Inserts and updates rows of a table. Of `sent`, the data of the client, only the named columns are
 * written: undefined leaves a column as it is, null clears it. `ours` are values of the server, such as
 * owner and timestamps. Take `columns` from the schema of the request: a column missing in a list of
 * its own would be lost without an error.
 */
export function table<Column extends string>(
  database: Database,
  name: string,
  columns: readonly Column[],
) {
  type Sent = { [column in Column]?: unknown }

  const given = (sent: Sent, ours: Values) =>
    Object.entries({ ...pick(sent, columns), ...ours })
      .filter(([, value]) => value !== undefined)
      .map(([column, value]) => [column, toStored(value)] as const)

  const [listedBy = '', most = 0] = mostRows[name] ?? []
  const isFull = (list: unknown) =>
    most > 0 &&
    database
      .prepare<unknown[], number>(`SELECT count(*) >= ${most} FROM ${name} WHERE ${listedBy} = ?`)
      .pluck()
      .get(list) === 1

  return {
    /** Returns the id of the new row. */
    insert(sent: Sent, ours: Values = {}, id: string = randomUUID()) {
      if (isFull(ours[listedBy] ?? null)) throw new Refusal(409, sharedTexts.listFull(most))
      const values = given(sent, { id, ...ours })
      const names = values.map(([column]) => column)
      database
        .prepare(`INSERT INTO ${name} (${names.join()}) VALUES (${names.map(() => '?').join()})`)
        .run(values.map(([, value]) => value))
      return id
    },

    /** Checks no rights: read the record as its owner's first. */
    update(id: string, sent: Sent, ours: Values = {}) {
      const values = given(sent, ours)
      if (!values.length) return
      database
        .prepare(
          `UPDATE ${name} SET ${values.map(([column]) => `${column} = ?`).join()} WHERE id = ?`,
        )
        .run([...values.map(([, value]) => value), id])
    },

    /** Upsert, for tables without an `id`: `key` is their unique key. */
    put(key: Values, sent: Sent) {
      const values = given(sent, {})
      if (!values.length) return
      const all = [...Object.entries(key), ...values]
      database
        .prepare(
          `INSERT INTO ${name} (${all.map(([column]) => column).join()})
           VALUES (${all.map(() => '?').join()})
           ON CONFLICT DO UPDATE SET ${values.map(([column]) => `${column} = excluded.${column}`).join()}`,
        )
        .run(all.map(([, value]) => value))
    },
  }
}

const pick = (values: Values, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, values[name]]))
