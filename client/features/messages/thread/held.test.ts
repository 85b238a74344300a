/*
 * Checks how pages of messages are merged and when an answer is awaited. Messages are built from
 * number ranges, so a merge can be read as "from, to, are there older ones". Each case starts from
 * an empty conversation or from `first`, the 50 messages 71 to 120.
 */
import { expect, test } from 'vitest'
import type { Message } from '@/contract/messages'
import { type Held, isAwaited, joined, withOlder, withSent } from './held'

/** Messages by their numbers; an answer to all of them comes from Jan. */
const messages = (from: number, to: number): Message[] =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    id: String(from + index),
    conversationId: 'c',
    senderId: 'jan',
    sender: { name: 'Jan', email: '' },
    content: '',
    createdAt: '',
    isEdited: false,
    isDeleted: false,
    replyTo: null,
  }))
const ids = ({ messages: held }: Held) => held.map(({ id }) => Number(id))
const first = joined(undefined, messages(71, 120))

// In the second case 72 is found at index 1, so 71 is kept and 72 to 121 follow. After a long
// absence 171 is not found, and the new page replaces what was held. Paging back to 60 brings 11
// messages, less than a page, so nothing older remains.
test.each([
  ['the first page', first, [71, 120, true]],
  ['a new message on a full page', joined(first, messages(72, 121)), [71, 121, true]],
  [
    'older ones, then a new one',
    joined(withOlder(first, messages(21, 70)), messages(72, 121)),
    [21, 121, true],
  ],
  ['the oldest', withOlder(first, messages(60, 70)), [60, 120, false]],
  ['after a long time away', joined(first, messages(171, 220)), [171, 220, true]],
  ['one just sent', withSent(first, messages(121, 121)[0]!), [71, 121, true]],
  ['one just sent that was read already', withSent(first, messages(120, 120)[0]!), [71, 120, true]],
  ['a short conversation', joined(joined(undefined, []), messages(1, 2)), [1, 2, false]],
])('%s', (_, held, [from, to, hasOlder]) => {
  // Compares the complete list of ids, which exposes gaps and duplicates as well. `hasOlder` is
  // mere filler here, since `ids` ignores it.
  expect(ids(held)).toEqual(ids({ messages: messages(Number(from), Number(to)), hasOlder: true }))
  expect(held.hasOlder).toBe(hasOlder)
})

test('an answer is awaited after one’s own question, unless it failed', () => {
  const [question] = messages(1, 1) as [Message]
  // The sender stays "jan" throughout; the last case fails to match because another user is
  // asking.
  const heldOf = (content: string) => ({ messages: [{ ...question, content }], hasOlder: false })
  expect(isAwaited({ messages: [], hasOlder: false }, 'jan')).toBe(true)
  expect(isAwaited(heldOf('Why?'), 'jan')).toBe(true)
  expect(isAwaited(heldOf('⚠️ No'), 'jan')).toBe(false)
  expect(isAwaited(heldOf('Because'), 'mira')).toBe(false)
})
