/*
 * Checks how pages of messages are merged, using numbered messages so that a result can be
 * described by its first id, its last id and its hasOlder flag. The table covers refetched, older
 * and sent messages, while a separate test covers when an answer still counts as awaited.
 */
import { expect, test } from 'vitest'
import type { Message } from '@/contract/messages'
import {
  type LoadedMessages,
  isAwaited,
  withNewestPage,
  withOlder,
  withSent,
} from './loadedMessages'

/** Creates numbered messages from Jan. */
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
const ids = ({ messages: loaded }: LoadedMessages) => loaded.map(({ id }) => Number(id))
/**
 * These are 50 messages. hasOlder becomes true only if that equals pageSize, so the ranges in the
 * table depend on it: the 11 messages from 60 to 70 are a short page and end the history.
 */
const first = withNewestPage(undefined, messages(71, 120))

test.each([
  ['the first page', first, [71, 120, true]],
  ['a new message on a full page', withNewestPage(first, messages(72, 121)), [71, 121, true]],
  [
    'older ones, then a new one',
    withNewestPage(withOlder(first, messages(21, 70)), messages(72, 121)),
    [21, 121, true],
  ],
  ['the oldest', withOlder(first, messages(60, 70)), [60, 120, false]],
  ['after a long time away', withNewestPage(first, messages(171, 220)), [171, 220, true]],
  ['one just sent', withSent(first, messages(121, 121)[0]!), [71, 121, true]],
  ['one just sent that was read already', withSent(first, messages(120, 120)[0]!), [71, 120, true]],
  [
    'a short conversation',
    withNewestPage(withNewestPage(undefined, []), messages(1, 2)),
    [1, 2, false],
  ],
])('%s', (_, loaded, [from, to, hasOlder]) => {
  // Compares every id between the bounds, so a gap, a duplicate or a wrong order fails too.
  expect(ids(loaded)).toEqual(ids({ messages: messages(Number(from), Number(to)), hasOlder: true }))
  expect(loaded.hasOlder).toBe(hasOlder)
})

test('an answer is awaited after one’s own question, unless it failed', () => {
  const [question] = messages(1, 1) as [Message]
  // The sender is jan throughout. For mira the same message is therefore an answer, and nothing is
  // awaited.
  const heldOf = (content: string) => ({ messages: [{ ...question, content }], hasOlder: false })
  expect(isAwaited({ messages: [], hasOlder: false }, 'jan')).toBe(true)
  expect(isAwaited(heldOf('Why?'), 'jan')).toBe(true)
  expect(isAwaited(heldOf('⚠️ No'), 'jan')).toBe(false)
  expect(isAwaited(heldOf('Because'), 'mira')).toBe(false)
})
