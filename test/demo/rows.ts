import Sqlite, { type Database } from 'better-sqlite3'
import { DATABASE } from './settings'

type Row = Record<string, string | number | null>
export type Insert = (table: string, row: Row) => void

/**
 * Writes into the database in one transaction, for data that the API cannot create, such as accounts of
 * last year. NOT NULL columns without a value get an empty text.
 */
export function writeRows(write: (insert: Insert, database: Database) => void) {
  const database = new Sqlite(DATABASE)
  const needed = database
    .prepare<[string], string>(
      `SELECT name FROM pragma_table_info(?) WHERE "notnull" AND dflt_value IS NULL`,
    )
    .pluck()
  const insert: Insert = (table, row) => {
    const full = { ...Object.fromEntries(needed.all(table).map((name) => [name, ''])), ...row }
    const names = Object.keys(full)
    const values = names.map((name) => `@${name}`)
    database.prepare(`INSERT INTO ${table} (${names.join()}) VALUES (${values.join()})`).run(full)
  }
  database.transaction(() => write(insert, database))()
  database.close()
}
