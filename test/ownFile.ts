import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { onTestFinished } from 'vitest'

/** A place for a database that outlives its server; when the test is over, its folder goes. */
export function ownFile() {
  const folder = mkdtempSync(`${tmpdir()}/dovezido-`)
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  return `${folder}/data.sqlite`
}
