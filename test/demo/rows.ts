import Sqlite, { type Database } from 'better-sqlite3'
import { DATABASE } from './settings'

type Row = Record<string, string | number | null>
export type Insert = (table: string, row: Row) => void

/**
 * Writes straight into the file that the server keeps, all or nothing: no call makes accounts of last
 * year, or tells of hours that have passed. Columns that may not be empty are empty texts.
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
