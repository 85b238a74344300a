/*
 * Checks that `serverMessage` returns a reason only if the reply of a `Refused` or `Unavailable`
 * holds one, and undefined otherwise.
 */
import { expect, test } from 'vitest'
import { Refused } from '@/client/api/call'
import { NoLine, Unavailable } from '@/client/api/send'
import { serverMessage } from './failureText'

/**
 * Only `data` varies between the rows. The fixed text is the client's own, so it must not come
 * back as the server's message.
 */
const refused = (data: unknown) => new Refused('Failed to update profile', { status: 400, data })

test.each([
  [
    'a refused request',
    refused({ success: false, message: 'This name is too long' }),
    'This name is too long',
  ],
  ['a refused request without a reason', refused({ success: false }), undefined],
  ['an HTML page instead of JSON', refused('<html>'), undefined],
  ['an unavailable server', new Unavailable({ message: 'Back at noon' }), 'Back at noon'],
  ['a network error', new NoLine('Network Error'), undefined],
])('the message of the server in %s', (_, failure, message) =>
  expect(serverMessage(failure)).toBe(message),
)
