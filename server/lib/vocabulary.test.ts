/*
 * Runs a small table of four topics through the vocabulary to check typo correction, the
 * preference for phrases, language detection and nearness.
 */
import { expect, test } from 'vitest'
import { isSaid, vocabulary } from './vocabulary'

const { languageIn, read, topicsIn } = vocabulary({
  best: { en: 'best, fastest', pl: 'najlep*', de: 'beste, schnellste', es: 'mejor' },
  lap: { en: 'lap, laps', pl: 'okraz*', de: 'runde, runden', es: 'vuelta*' },
  last: { en: 'last', pl: 'ostatni*', de: 'letzte', es: 'ultim*' },
  final: { en: 'last lap', pl: 'ostatnie okraz*', de: 'letzte runde', es: 'ultima vuelta' },
})

// `fasest` and `fastest` share `fas` and `est`; the single `t` left over counts as one slip.
test.each([
  ['fasest lap', ['best', 'lap']],
  ['Najlepsze okrążenie', ['best', 'lap']],
  ['shcnellste runde', ['best', 'lap']],
  ['last lap', ['final']],
  ['fast food', []],
])('"%s" is about %j', (text, topics) =>
  expect(read(text).flatMap((word) => word.topics)).toEqual(topics),
)

test('the language of a text is that of most of its words', () => {
  expect(languageIn('mejor vuelta')).toBe('es')
  expect(languageIn('Brno')).toBeUndefined()
})

test('words that belong together stand near each other', () => {
  const said = read('best of all that I ever did in a lap')
  expect(isSaid(said, ['best', 'lap'])).toBe(true)
  // `lap` stands nine tokens after `best`, beyond the limit of 3.
  expect(isSaid(said, ['best', 'lap'], 3)).toBe(false)
  // Unlike `read`, which keeps only `final` here, `topicsIn` collects the terms starting at each
  // word.
  expect(topicsIn('last lap')).toEqual(new Set(['last', 'final', 'lap']))
})
