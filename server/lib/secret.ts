import { randomBytes } from 'node:crypto'
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs'

/** The key that signs session tokens. It is generated once and stored beside the database. */
export function keptSecret(database: string) {
  const made = randomBytes(32).toString('base64url')
  if (database === ':memory:') return made
  const file = `${database}.secret`
  const kept = existsSync(file) && readFileSync(file, 'utf8').trim()
  if (kept) return kept // the file can be empty after a full disk
  writeFileSync(`${file}.new`, made, { mode: 0o600, flush: true })
  renameSync(`${file}.new`, file)
  return made
}
