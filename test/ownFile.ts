import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { onTestFinished } from 'vitest'

/**
 * A path for a temporary database file, for tests that restart the server. Its folder is deleted after
 * the test.
 */
export function ownFile() {
  const folder = mkdtempSync(`${tmpdir()}/dovezido-`)
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  return `${folder}/data.sqlite`
}
