import { randomBytes } from 'node:crypto'
import { readFileSync, writeFileSync } from 'node:fs'

/** The key that signs tokens: made once and kept beside the database, for its owner's eyes only. */
export function keptSecret(database: string) {
  const made = randomBytes(32).toString('base64url')
  if (database === ':memory:') return made
  const file = `${database}.secret`
  try {
    // flushed: with the empty one that a power cut could leave, nobody could sign in
    writeFileSync(file, made, { mode: 0o600, flag: 'wx', flush: true })
    return made
  } catch {
    return readFileSync(file, 'utf8') // it stands already
  }
}
