/*
 * Runs the creator against a small in-memory server whose replies can get lost after the data was
 * stored. Each test calls one creator repeatedly, as a form does when its user saves again,
 * because the creator remembers the unanswered draft between calls. The stored records then show
 * whether a repeat made a duplicate.
 */
import { expect, test } from 'vitest'
import { Refused } from '@/client/api/call'
import { idempotentCreator } from './idempotentCreator'

type Track = { name: string; length: number }
type Change = { id: string; data: Partial<Track> }

const noReply = () => Promise.reject(new Error('Network Error'))

/** Mocks a server that recognises repeated requests, and a connection that loses the first replies. */
function mockServer(lost: number) {
  const stored = new Map<string, Track & { id: string }>()
  const create = async (draft: Track) => {
    if (draft.length < 0) throw new Refused('Too short', { status: 400, data: {} })
    // The draft's own text serves as the idempotency key, so only an identical draft is recognised
    // as a repeat.
    const key = JSON.stringify(draft)
    const track = stored.get(key) ?? { ...draft, id: String(stored.size + 1) }
    stored.set(key, track)
    // Thrown after storing: the caller sees a failure although the record exists.
    if (lost-- > 0) throw new Error('Network Error')
    return track
  }
  const update = async ({ id, data }: Change) => {
    const track = [...stored.values()].find((one) => one.id === id)!
    // Changes the stored object in place under its old key, so a repeat of the first draft would
    // still find it.
    return Object.assign(track, data)
  }
  return { stored, service: { create, update } }
}

// The same draft goes straight to create again; a changed one first repeats the old draft to learn
// the id, then sends the new name as an update.
test.each([
  ['sent again as it was', { name: 'Brno', length: 5403 }],
  ['sent again with more typed', { name: 'Brno GP', length: 5403 }],
])('after a lost reply, %s, there is one record', async (_case, second) => {
  const { stored, service } = mockServer(1)
  const create = idempotentCreator<Track, Track & { id: string }>()
  await expect(create(service, { name: 'Brno', length: 5403 })).rejects.toThrow('Network Error')
  expect(await create(service, second)).toMatchObject(second)
  expect([...stored.values()]).toMatchObject([second])
})

test('a refused draft is not sent again', async () => {
  const { stored, service } = mockServer(0)
  const create = idempotentCreator<Track, Track & { id: string }>()
  await expect(create(service, { name: 'Brno', length: -1 })).rejects.toThrow('Too short')
  await create(service, { name: 'Brno', length: 5403 })
  expect(stored.size).toBe(1)
})

test('an update with a lost reply creates no second record, and can be reverted', async () => {
  const { stored, service } = mockServer(1)
  const create = idempotentCreator<Track, Track & { id: string }>()
  const brno = { name: 'Brno', length: 5403 }
  await expect(create(service, brno)).rejects.toThrow('Network Error')
  // The update takes effect before its reply is lost, so the server already has the new name.
  const late = { ...service, update: (change: Change) => service.update(change).then(noReply) }
  await expect(create(late, { ...brno, name: 'Brno GP' })).rejects.toThrow('Network Error')
  expect([...stored.values()]).toMatchObject([{ name: 'Brno GP' }])
  // The name equals the first draft again, but must still be sent, since the server may hold
  // either name.
  await create(service, brno)
  expect([...stored.values()]).toMatchObject([brno])
})
