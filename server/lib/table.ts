import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import { mostRows } from './mostRows'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

type Values = Record<string, unknown>

/** As SQLite keeps it: truth as 0 or 1, lists and objects as JSON. */
const toStored = (value: unknown) =>
  typeof value === 'boolean'
    ? Number(value)
    : typeof value === 'object' && value !== null && !Buffer.isBuffer(value)
      ? JSON.stringify(value)
      : value

/**
 * Writes the rows of a table. What people send reaches the named columns only,
 * whatever else it holds; an absent member leaves its column alone, null clears it. `ours` is what
 * the server itself says of the row: its owner, its times. Columns are read off the schema of what is
 * sent: one forgotten in a list would be lost in silence.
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
    /** Gives the new row's id. */
    insert(sent: Sent, ours: Values = {}) {
      if (isFull(ours[listedBy] ?? null)) throw new Refusal(409, sharedTexts.listFull(most))
      const id = randomUUID()
      const values = given(sent, { id, ...ours })
      const names = values.map(([column]) => column)
      database
        .prepare(`INSERT INTO ${name} (${names.join()}) VALUES (${names.map(() => '?').join()})`)
        .run(values.map(([, value]) => value))
      return id
    },

    /** Only after the store has read the record as its owner's: an id says nothing about that. */
    update(id: string, sent: Sent, ours: Values = {}) {
      const values = given(sent, ours)
      if (!values.length) return
      database
        .prepare(
          `UPDATE ${name} SET ${values.map(([column]) => `${column} = ?`).join()} WHERE id = ?`,
        )
        .run([...values.map(([, value]) => value), id])
    },

    /** For rows without an `id`: writes into the one that `key` tells from all others, or makes it. */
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
