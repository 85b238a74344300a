/*
 * Spreads each row's edits over one shared sheet and compares the result of changesOf with the
 * fields a save should send; an edit replaces `data` whole, so its rows repeat the members that
 * stay.
 */
import { expect, test } from 'vitest'
import { changesOf } from './changesOf'

const sheet = {
  name: 'Brno hot',
  notes: 'dry',
  clicks: 12,
  data: { rake: '24', fuel: { map: 'A' } },
}

test.each([
  ['nothing', {}, {}],
  ['a changed field', { clicks: 9 }, { clicks: 9 }],
  ['an emptied field', { notes: null }, { notes: null }],
  [
    'a changed member of an object',
    { data: { rake: '25', fuel: { map: 'A' } } },
    { data: { rake: '25' } },
  ],
  ['a removed member of an object', { data: { fuel: { map: 'A' } } }, { data: { rake: null } }],
])('a save sends %s', (_case, typed, sent) =>
  expect(changesOf(sheet, { ...sheet, ...typed } as typeof sheet)).toEqual(sent),
)
