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
  ['what was typed', { clicks: 9 }, { clicks: 9 }],
  ['an emptied field', { notes: null }, { notes: null }],
  ['one of a group', { data: { rake: '25', fuel: { map: 'A' } } }, { data: { rake: '25' } }],
  ['what is gone from a group', { data: { fuel: { map: 'A' } } }, { data: { rake: null } }],
])('a save sends %s', (_case, typed, sent) =>
  expect(changesOf(sheet, { ...sheet, ...typed } as typeof sheet)).toEqual(sent),
)
