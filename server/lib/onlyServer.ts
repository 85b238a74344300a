import Sqlite from 'better-sqlite3'
import { chmodSync, closeSync, openSync } from 'node:fs'
import { StartError } from './startError'

/**
 * Keeps a second server away from the database, on whatever port. The lock is one of the system's: a server
 * that is killed loses it. Gives what lets go of it.
 */
export function claimDatabase(file: string) {
  if (file === ':memory:') return () => {}
  const name = `${file}.lock`
  closeSync(openSync(name, 'a', 0o600))
  chmodSync(name, 0o600)
  const lock = new Sqlite(name, { timeout: 1000 }) // one that is just ending
  try {
    lock.exec('BEGIN EXCLUSIVE')
  } catch {
    lock.close()
    throw new StartError(`DATABASE: another server uses ${file}. End it first.`)
  }
  return () => void lock.close()
}
