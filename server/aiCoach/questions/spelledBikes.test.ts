/*
 * Checks that sound spellings, nicknames, Polish endings and size words become names of the
 * rider's own motorcycles, while words that merely resemble them stay as written.
 */
import { expect, test } from 'vitest'
import type { Names } from './namedRecords'
import { spellBikes, spellBySize } from './spelledBikes'

/**
 * Each name is a single word, because `spellBikes` passes over motorcycles with more.
 */
const things = ['fireblade', 'gsx', 'street', 'honda', 'yamaha'].map((name) => ({
  kind: 'motorcycle' as const,
  id: name,
  name,
  words: [name],
}))

// "straty" and "street" both reduce to "strt", but a name needs five consonants to be matched by
// sound; "fireblade" just has them with "frbld".
test.each([
  ['a w fajerblejda?', 'a w fireblade?'],
  ['ile okrążeń na fajerblejdzie', 'ile okrążeń na fireblade'],
  ['und mit da Feierbläid?', 'und mit da fireblade?'],
  ['a w fajera?', 'a w fireblade?'],
  ['a na fajerce', 'a na fireblade'],
  ['how many laps on the gixxer', 'how many laps on the gsx'],
  ['na yamasze czy na hondzie', 'na yamaha czy na honda'],
  ['ile wydałem na hondę', 'ile wydałem na honda'],
  // these only share some letters with a name
  ['straty na starcie', 'straty na starcie'],
  ['the fire marshal was friendly', 'the fire marshal was friendly'],
])('"%s" is read as "%s"', (text, spelled) => expect(spellBikes({ things }, text)).toBe(spelled))

const garage = {
  motorcycle: ['CBR1000RR-R', 'YZF-R6'].map((bikeModel) => ({ bikeModel })),
} as Names['garage']

// The engines are read as 1000 and 600. "The big crash" stays, since a size must close the
// message.
test.each([
  ['und bei der kleinen?', 'und bei YZF-R6?'],
  ['and on the little one?', 'and on YZF-R6?'],
  ['a przy tej dużej?', 'a przy CBR1000RR-R?'],
  ['y en la pequeña?', 'y en YZF-R6?'],
  ['und die dicke?', 'und CBR1000RR-R?'],
  ['and the big crash?', 'and the big crash?'],
])('of two motorcycles, "%s" is read as "%s"', (text, spelled) =>
  expect(spellBySize({ garage }, text)).toBe(spelled),
)
