/*
 * Checks through `call` when two creates share an idempotency key and when they do not. `listen`
 * stands in for the server and returns the array that it fills as requests arrive, so keys are
 * compared after the calls.
 */
import { expect, test } from 'vitest'
import { intercept } from '@/test/intercept'
import { call } from './call'

/** A fake server that records the keys and loses some of its replies. */
function listen(...lost: boolean[]) {
  const keys: (string | null)[] = []
  intercept(({ headers }) => {
    keys.push(headers.get('Idempotency-Key'))
    // `listen(true)` loses only the first reply; later indexes are undefined and get an answer.
    return lost[keys.length - 1]
      ? Promise.reject(new TypeError('Failed to fetch'))
      : Response.json({ success: true })
  })
  return keys
}

const form = (name: string) => {
  // Each call builds a new form, so a match rests on the name and size of the file, not on the
  // object.
  const body = new FormData()
  body.append('file', new File(['lap'], name))
  return body
}
const params = { id: '1' }

test.each([
  ['a change', () => call('POST /conversations/:id/archive', { params }), false],
  ['a note', () => call('POST /tasks/:id/notes', { params, body: { content: 'Chain' } }), true],
  ['a file', () => call('POST /tasks/:id/attachments', { params, body: form('a.pdf') }), true],
  ['a copy', () => call('POST /setups/:id/duplicate', { params }), true],
])('%s: after a lost answer the same key, after an answer a new one', async (_, create, isNew) => {
  const keys = listen(true)
  await expect(create()).rejects.toThrow('Network Error')
  await create()
  await create()
  const [lost, repeated, another] = keys
  expect(repeated).toBe(lost)
  // A change sends no key, so all three are null and both values are false.
  expect([!!lost, another !== lost]).toEqual([isNew, isNew])
})

test('a second press while the first is under way is a repetition, another record is none', async () => {
  const keys = listen()
  const note = (content: string) => call('POST /tasks/:id/notes', { params, body: { content } })
  // The calls start without waiting for each other: the first has noted its key before the second
  // looks for one.
  await Promise.all([note('Chain'), note('Chain'), note('Brakes')])
  expect(keys[1]).toBe(keys[0])
  expect(keys[2]).not.toBe(keys[0])
})
