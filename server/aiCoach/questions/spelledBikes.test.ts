import { expect, test } from 'vitest'
import { spellBikes } from './spelledBikes'

const things = ['fireblade', 'gsx', 'street'].map((name) => ({
  kind: 'motorcycle' as const,
  id: name,
  name,
  words: [name],
}))

test.each([
  ['a w fajerblejda?', 'a w fireblade?'],
  ['ile okrążeń na fajerblejdzie', 'ile okrążeń na fireblade'],
  ['und mit da Feierbläid?', 'und mit da fireblade?'],
  ['a w fajera?', 'a w fireblade?'],
  ['a na fajerce', 'a na fireblade'],
  ['how many laps on the gixxer', 'how many laps on the gsx'],
  // these only share some letters with a name
  ['straty na starcie', 'straty na starcie'],
  ['the fire marshal was friendly', 'the fire marshal was friendly'],
])('"%s" is read as "%s"', (text, spelled) => expect(spellBikes({ things }, text)).toBe(spelled))
