/*
 * Checks that a repeated create gets the first answer instead of a second record. The first test
 * goes through HTTP with a clock it can move; the others call `once` directly, to control when a
 * create finishes. An answer comes from the map of running creates or from the table
 * `createdOnce`, and a new `idempotentCreates` on the same database stands for a restarted server,
 * whose map is empty.
 */
import { expect, test, vi } from 'vitest'
import { r6 } from '@/test/garage'
import { documentForm, png } from '@/test/documentForm'
import { join, serve } from '@/test/serve'
import { idempotentCreates } from './idempotency'

test('a create that is sent again counts once, for a day', async () => {
  // The server's clock reads this variable at each call, so assigning it later moves the time.
  let now = new Date('2026-05-01T08:00:00Z')
  const app = await serve({ clock: () => now })
  const [rider, other] = [await join(app), await join(app)]
  const form = { 'idempotency-key': 'form-1' }
  const add = async (as = rider, changes = {}) =>
    (await as.post('/motorcycles', { ...r6, ...changes }, form)).body.data?.id as string

  expect(await add(rider, { bikeMake: '' })).toBeUndefined() // a refused request does not use up the key
  const first = await add()
  expect(await add()).toBe(first)
  expect((await rider.get('/motorcycles')).body.data).toHaveLength(1)
  // The user is part of the hash, so two riders may use the same key.
  expect(await add(other)).not.toBe(first)
  // The key is the one used for motorcycles, but the URL and the bytes of the file are hashed too,
  // so only the two uploads match each other.
  for (const file of [png, png]) await rider.post('/documents', documentForm({}, file), form)
  expect((await rider.get('/documents')).body.data).toHaveLength(1)
  expect(await add(rider, { nickname: 'Blue' })).not.toBe(first) // changed after a lost reply
  await rider.delete(`/motorcycles/${first}`)
  const again = await add()
  expect(again).not.toBe(first) // after a deletion, the same request creates a new record
  // Exactly 24 hours later: the limit is now 08:00 on 1 May, the very time of the stored answer.
  // Only later answers count, so this one has expired.
  now = new Date('2026-05-02T08:00:00Z')
  expect(await add()).not.toBe(again)
})

test('a repetition waits for the first that still runs', async () => {
  const { database } = await serve()
  database.exec(
    `INSERT INTO user (id, name, email, role, country, createdAt) VALUES ('u', '', '', 'RIDER', '', '')`,
  )
  const { once } = idempotentCreates(database, () => new Date())
  const create = { userId: 'u', ownerId: 'u', url: '/events', key: 'form-1', body: {} }
  let runs = 0
  const run = async () => {
    await Promise.resolve()
    return ++runs
  }
  // The first call enters its promise in the map before it returns, so the second gets the same
  // promise and `run` is not called again.
  expect(await Promise.all([once(create, run), once(create, run)])).toEqual([1, 1])
  // The map entry is gone by now; this answer is read from the table.
  expect(await once(create, run)).toBe(1)
})

test('what a slow create has written is known, though the server died before it answered', async () => {
  const { database } = await serve()
  const user = database.prepare(
    `INSERT INTO user (id, name, email, role, country, createdAt) VALUES (?, '', ?, 'RIDER', '', '')`,
  )
  user.run('u', 'u')
  const create = { userId: 'u', ownerId: 'u', url: '/telemetry/sessions', key: 'ride-1', body: {} }
  const isWritten = new Promise((resolve) => {
    void idempotentCreates(database, () => new Date()).once(create, async (write) => {
      // The user and the answer, 1 changed row, are committed together, before `run` has returned
      // anything.
      await write(() => user.run('ride', 'ride').changes)
      resolve(true)
      return new Promise(() => {}) // the reply is never sent
    })
  })
  await isWritten
  const run = vi.fn<() => void>()
  expect(idempotentCreates(database, () => new Date()).once(create, run)).toBe(1)
  expect(run).not.toHaveBeenCalled()

  // if the reply cannot be stored, the record is not written either
  database.exec(
    `CREATE TRIGGER full BEFORE INSERT ON createdOnce BEGIN SELECT RAISE(ABORT, 'full'); END`,
  )
  // Another key, so no stored answer is found and `run` is called. The trigger then makes storing
  // the answer throw inside the transaction, which rolls back the user as well.
  const again = idempotentCreates(database, () => new Date()).once(
    { ...create, key: 'ride-2' },
    (write) => write(() => user.run('lost', 'lost').changes),
  )
  await expect(again).rejects.toThrow('full')
  expect(database.prepare(`SELECT 1 FROM user WHERE id = 'lost'`).get()).toBeUndefined()
})
