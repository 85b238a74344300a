/*
 * Starts servers on one database file and checks which of them may use it. A running server, an
 * open connection without the lock, or an unknown migration each make the start fail. Closing what
 * stands in the way lets the next start succeed, so the order of the `close` calls matters.
 */
import Sqlite from 'better-sqlite3'
import { expect, onTestFinished, test } from 'vitest'
import { ownFile } from '@/test/ownFile'
import { serve } from '@/test/serve'

const anew = (file: string) => serve({ env: { DATABASE: file } })

test('a database has one server, on whatever port; the next one takes over when it has ended', async () => {
  const file = ownFile()
  const first = await anew(file)
  await expect(anew(file)).rejects.toThrow('another server uses')
  await first.close()
  const second = await anew(file)
  await second.close()
})

/** A database of the previous release, with one migration due. */
async function earlier() {
  const file = ownFile()
  const app = await anew(file)
  await app.close()
  const database = new Sqlite(file)
  onTestFinished(() => void database.close())
  // The names sort by their number, so this forgets the newest migration, and the next server has
  // to run it.
  database.exec(`DELETE FROM migration WHERE name = (SELECT max(name) FROM migration)`)
  return { file, database }
}

test('nothing is changed while a server of an earlier release is still running', async () => {
  const { file, database } = await earlier()
  const count = database.prepare('SELECT count(*) FROM migration').pluck()
  const before = count.get() // earlier releases did not lock the database, but keep it open
  await expect(anew(file)).rejects.toThrow('release before')
  // A migration that had run would have added its row, so an equal count shows that the refused
  // start changed nothing.
  expect(count.get()).toBe(before)
  database.close()
  const updated = await anew(file)
  await updated.close()
}, 20_000)

test('a database of a later release is refused with a sentence', async () => {
  const { file, database } = await earlier()
  database.exec(`INSERT INTO migration VALUES ('./migrations/9999-to-come.sql')`)
  database.close()
  await expect(anew(file)).rejects.toThrow('written by a later release')
})
