import Sqlite from 'better-sqlite3'
import { chmodSync, closeSync, openSync } from 'node:fs'
import { StartError } from './startError'

/**
 * Locks the database, so that no second server uses it. The operating system drops the lock when the
 * process ends, also when it is killed. Returns a function that releases it.
 */
export function lockDatabase(file: string) {
  if (file === ':memory:') return () => {}
  const name = `${file}.lock`
  closeSync(openSync(name, 'a', 0o600))
  chmodSync(name, 0o600)
  const lock = new Sqlite(name, { timeout: 1000 }) // waits for a server that is shutting down
  try {
    lock.exec('BEGIN EXCLUSIVE')
  } catch {
    lock.close()
    throw new StartError(`DATABASE: another server uses ${file}. End it first.`)
  }
  return () => void lock.close()
}
