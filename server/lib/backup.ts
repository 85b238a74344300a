import Sqlite from 'better-sqlite3'
import {
  chmodSync,
  closeSync,
  copyFileSync,
  existsSync,
  openSync,
  realpathSync,
  renameSync,
  rmSync,
} from 'node:fs'
import { StartError } from './startError'

/** Writes to a temporary file and renames it when it is complete. Only the server's own user may read it. */
function put(target: string, fill: (unfinished: string) => void) {
  const unfinished = `${target}.unfinished`
  rmSync(unfinished, { force: true })
  closeSync(openSync(unfinished, 'wx', 0o600))
  try {
    fill(unfinished)
    chmodSync(unfinished, 0o600)
    renameSync(unfinished, target)
  } finally {
    rmSync(unfinished, { force: true })
  }
}

function copyDatabase(database: string, target: string) {
  const source = new Sqlite(database, { readonly: true, fileMustExist: true })
  source.prepare('VACUUM INTO ?').run(target)
  source.close()
  const copy = new Sqlite(target, { readonly: true })
  const verdict = copy.pragma('integrity_check', { simple: true })
  const accounts = copy.prepare<[], number>('SELECT count(*) FROM user').pluck().get()
  copy.close()
  if (verdict !== 'ok') throw new StartError(`${database} is damaged: ${String(verdict)}`)
  return accounts
}

/**
 * Copies the database, also while a server uses it, and the secret that signs the tokens. An earlier
 * copy is replaced only after the new one has passed the integrity check. Returns the number of
 * accounts in it.
 */
export function backUp(database: string, target: string) {
  if (database === ':memory:' || !existsSync(database))
    throw new StartError(`DATABASE: there is no ${database} to copy`)
  // in its place, the copy would lose all that a running server goes on writing
  if (existsSync(target) && realpathSync(target) === realpathSync(database))
    throw new StartError(`${target} is the database itself: name another file for the copy`)
  let accounts: number | undefined
  put(target, (file) => void (accounts = copyDatabase(database, file)))
  const secret = `${database}.secret`
  if (existsSync(secret)) put(`${target}.secret`, (file) => copyFileSync(secret, file))
  return accounts
}
