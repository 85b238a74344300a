/*
 * Sends JSON through a temporary file into the streaming parser and puts the batches it hands over
 * back into the result, so that whole bodies can be compared with what was sent.
 */
import { closeSync, openSync, writeFileSync } from 'node:fs'
import { expect, onTestFinished, test } from 'vitest'
import { z } from 'zod'
import { ownFile } from '@/test/ownFile'
import { readJson } from './jsonFile'

const schema = z.object({ name: z.string(), lists: z.unknown(), items: z.array(z.unknown()) })

function read(text: string) {
  const path = ownFile()
  writeFileSync(path, text)
  const file = openSync(path, 'r')
  onTestFinished(() => closeSync(file))
  const items: unknown[] = []
  const texts: string[] = []
  // Counted in bytes, not characters: "Łódź" has 4 characters but 7 bytes, and the parser reads no
  // further than this length.
  const stored = { file, length: Buffer.byteLength(text), hash: '' }
  const rest = readJson(schema, stored, {
    items(some, json) {
      items.push(...some)
      texts.push(json)
    },
  })
  expect(JSON.parse(`[${texts.join()}]`)).toEqual(items)
  return { ...rest, items }
}

test.each([0, 1, 3, 40_000])(
  '%i items are read as they were sent, wherever a piece ends',
  (count) => {
    const items = Array.from({ length: count }, (_, index) => [
      { text: `Łódź "]},{[" \\ ${'x'.repeat(index % 50)}`, deep: [[index], {}] },
      index / 3,
    ])
    // Only the list at depth 2 is handed over: the bracket in the name is text, and the inner
    // `items` lies at depth 3.
    const sent = { name: 'items: [', lists: { items: [1, 2], none: [] }, items }
    expect(read(JSON.stringify(sent))).toEqual(sent)
    expect(read(JSON.stringify(sent, null, 2))).toEqual(sent)
  },
)

test.each(['', '{', '{"items":[1,2', '{"items":[1,,2]}', '{"items":[1}]', '{"items":[1 2]}'])(
  '%s is no JSON',
  (text) => expect(() => read(text)).toThrow('Body is not valid JSON'),
)

test('what would fill the memory is refused', () => {
  const long = 'x'.repeat(40 * 1024 * 1024)
  // One item without a comma piles up as the unread rest, while the name below adds to what is
  // kept outside of the lists. Each exceeds its own limit of 32 MiB.
  expect(() => read(`{"items":["${long}"]}`)).toThrow('too large')
  expect(() => read(`{"name":"${long}"}`)).toThrow('too large')
})
