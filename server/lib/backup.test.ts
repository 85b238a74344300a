import Sqlite from 'better-sqlite3'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { expect, test } from 'vitest'
import { ownFile } from '@/test/ownFile'
import { join, serve } from '@/test/serve'
import { backUp } from './backup'

test('a running server is copied whole, night after night, for its owner alone', async () => {
  const [file, copy] = [ownFile(), ownFile()]
  const app = await serve({ env: { DATABASE: file } })
  await join(app)
  const first = backUp(file, copy)
  await join(app)
  expect(backUp(file, copy)).toBe((first ?? 0) + 1)
  await app.close()

  for (const name of [copy, `${copy}.secret`]) expect(statSync(name).mode & 0o077).toBe(0)
  expect(readFileSync(`${copy}.secret`, 'utf8')).toBe(readFileSync(`${file}.secret`, 'utf8'))
  const restored = await serve({ env: { DATABASE: copy } })
  await restored.close()
})

test('what cannot be copied leaves the last copy alone and says so', async () => {
  const copy = ownFile()
  new Sqlite(copy).exec('CREATE TABLE yesterday (at TEXT)').close()
  expect(() => backUp(ownFile(), copy)).toThrow('there is no')
  expect(() => backUp(copy, copy)).toThrow('the database itself')
  const other = ownFile()
  new Sqlite(other).exec('CREATE TABLE note (text TEXT)').close()
  expect(() => backUp(other, copy)).toThrow('no such table')
  expect(new Sqlite(copy).prepare('SELECT count(*) FROM yesterday').pluck().get()).toBe(0)
  expect(existsSync(`${copy}.unfinished`)).toBe(false)
})
