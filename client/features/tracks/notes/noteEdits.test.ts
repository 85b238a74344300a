import { expect, test } from 'vitest'
import { readCornerCount } from './cornerCount'
import { hasContent, toNotes, withCleared, withoutSaved, withText } from './noteEdits'

test('what was typed while a save ran is still to be saved', () => {
  const sent = withText(withText({}, 1, 'apex', 'late'), 2, 'notes', 'flat')
  const typedOn = withText(withText(sent, 1, 'apex', 'later'), 1, 'cornerExit', '')
  expect(withoutSaved(typedOn, sent)).toEqual({ 1: { apex: 'later', cornerExit: null } })
  expect(withoutSaved(withCleared(sent, 2), sent)[2]).toMatchObject({ notes: null, apex: null })
  expect(withoutSaved(sent, sent)).toEqual({})
})

test('a save has an entry a corner, with the changes alone', () => {
  const edits = withText(withText(withText({}, 3, 'apex', 'x'), 3, 'apex', ''), 9, 'notes', 'far')
  expect(toNotes(edits, 4)).toEqual([
    { cornerNumber: 1 },
    { cornerNumber: 2 },
    { cornerNumber: 3, apex: null },
    { cornerNumber: 4 },
  ])
})

test.each([
  [{}, false],
  [{ notes: '', apex: null }, false],
  [{ cornerName: 'Hairpin' }, true],
])('%o has content: %s', (note, expected) => expect(hasContent(note)).toBe(expected))

test.each([
  ['12', 12],
  ['7.9', 7],
  ['150', 99],
  ['-3', 1],
  ['', 0],
])('"%s" means %i corners', (text, count) => expect(readCornerCount(text)).toBe(count))
