import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { openDatabase } from './database'
import { StartError } from './startError'

let folder = ''
beforeEach(() => void (folder = mkdtempSync(`${tmpdir()}/dovezido-`)))
afterEach(() => rmSync(folder, { recursive: true }))

test.each([
  [
    'of another kind',
    () => Buffer.from('no database at all, but long enough to be looked at '.repeat(40)),
  ],
  ['cut short', (whole: Buffer) => whole.subarray(0, whole.length / 2)],
  ['overwritten in the middle', (whole: Buffer) => Buffer.from(whole).fill(7, 4096 * 8, 4096 * 60)],
])('a file %s is refused with a sentence', (_what, damage) => {
  const file = `${folder}/data.sqlite`
  openDatabase(file).close()
  writeFileSync(file, damage(readFileSync(file)))
  expect(() => openDatabase(file)).toThrow(StartError)
})

test('a migration that comes too late is not run', () => {
  const file = `${folder}/data.sqlite`
  const database = openDatabase(file)
  database.exec(`INSERT INTO migration (name) VALUES ('./migrations/9999-later.sql');
    DELETE FROM migration WHERE name LIKE '%0040-sprint-races.sql'`)
  database.close()
  expect(() => openDatabase(file)).toThrow('higher number')
})
