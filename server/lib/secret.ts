import { randomBytes } from 'node:crypto'
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs'

/** The key that signs tokens: made once and kept beside the database, for its owner's eyes only. */
export function keptSecret(database: string) {
  const made = randomBytes(32).toString('base64url')
  if (database === ':memory:') return made
  const file = `${database}.secret`
  const kept = existsSync(file) && readFileSync(file, 'utf8').trim()
  if (kept) return kept // a full disk may have left an empty one
  writeFileSync(`${file}.new`, made, { mode: 0o600, flush: true })
  renameSync(`${file}.new`, file)
  return made
}
