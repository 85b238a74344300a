/*
 * Checks which words `saidBy` finds in a failure: those of a `Refused` or `Unavailable` reply, and
 * undefined where there are none.
 */
import { expect, test } from 'vitest'
import { Refused } from '@/client/api/call'
import { NoLine, Unavailable } from '@/client/api/send'
import { saidBy } from './failure'

/**
 * The text given first is the client's own; rows that expect undefined show that it never passes
 * for the server's.
 */
const refused = (data: unknown) => new Refused('Failed to update profile', { status: 400, data })

test.each([
  [
    'a refusal',
    refused({ success: false, message: 'This name is too long' }),
    'This name is too long',
  ],
  ['a refusal without a reason', refused({ success: false }), undefined],
  ['a page in place of a reply', refused('<html>'), undefined],
  ['a busy server', new Unavailable({ message: 'Back at noon' }), 'Back at noon'],
  ['a dead line', new NoLine('Network Error'), undefined],
])('the words of the server in %s', (_, failure, words) => expect(saidBy(failure)).toBe(words))
