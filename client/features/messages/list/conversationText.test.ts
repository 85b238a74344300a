/*
 * Checks the title, initials, search and time text of a list row on one conversation between a
 * rider and a mechanic, seen by the rider.
 */
import { expect, test } from 'vitest'
import type { Conversation } from '@/contract/messages'
import { initialsOf, matches, nameOf, timeText } from './conversationText'

const jan = { id: 'j', name: 'Jan Kowal', email: 'kowal@box.test', role: 'MECHANIC' } as const
const mira = { id: 'm', name: 'Mira Lang', email: 'mira@box.test', role: 'RIDER' } as const
const talk: Conversation = {
  id: 'c',
  participants: [{ user: mira }, { user: jan }],
  channelName: null,
  lastMessageAt: null,
  lastMessagePreview: 'One click softer',
  isArchived: false,
  mayWrite: true,
  unreadCount: 0,
}

// The last two find nothing because neither addresses nor the reader's own name are searched,
// while blank text matches everything.
test.each([
  ['kow', true],
  ['CLICK', true],
  ['  ', true],
  ['box.test', false],
  ['mira', false],
])('looking for "%s" finds the mechanic: %s', (text, isFound) =>
  expect(matches(talk, 'm', text)).toBe(isFound),
)

test('a conversation is called after its subject, else after the other one', () => {
  expect(nameOf(talk, 'm')).toBe('Jan Kowal')
  expect(nameOf({ ...talk, channelName: 'AI Analysis: Brno' }, 'm')).toBe('AI Analysis: Brno')
  expect(initialsOf('Jan Kowal senior')).toBe('JK')
})

const now = Date.parse('2026-06-14T12:00:00Z')
const hoursAgo = (hours: number) => new Date(now - hours * 3_600_000).toISOString()

// Two hours before noon UTC reads 12:00, so the test expects a time zone two hours ahead. 167
// hours make 6 full days and give the weekday; 168 make 7 and give the date.
test.each([
  [null, ''],
  [hoursAgo(2), '12:00'],
  [hoursAgo(26), 'Yesterday'],
  [hoursAgo(7 * 24 - 1), 'Sun'],
  [hoursAgo(7 * 24), '7 Jun'],
])('%s reads "%s"', (moment, text) =>
  expect(timeText(moment, { now, locale: 'en-GB', yesterday: 'Yesterday' })).toBe(text),
)
