/** Follow-ups to "have I become quicker?" that ask where. */

import { completed, type Reading } from './followUps'
import { classifyIntent, type Guess, recognisable } from './intentClassifier'
import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { partsOf, type Topic } from './topics'

const ofGain = ['getting_faster', 'track_progress', 'improved_where', 'years_compare']
const ofMost: Topic[] = ['most', 'track', 'where', 'which']

const withoutPlace = ({ words, named, dates }: ParsedQuestion): ParsedQuestion => ({
  words: words.filter(({ topics }) => !partsOf(topics).includes('place')),
  named: { ...named, place: undefined },
  otherPlaces: [],
  dates,
})

/** "Have I become quicker?", "and on which track the most?" asks for the greatest gain, "how much since May?" for that of a time. */
export function mostGained(
  reading: Reading,
  now: ParsedQuestion,
  before: string[],
): { parsed: ParsedQuestion; guesses: Guess[] } | undefined {
  const { known, category } = reading
  const said = topicsOf(now)
  const isOfTracks = said.has('track') || (said.has('where') && category === 'progress')
  const isOnly = [...said].every(
    (topic) => ofMost.includes(topic) || !partsOf([topic]).some((part) => part === 'thing'),
  )
  const isSince =
    said.has('since') &&
    [...said].every(
      (topic) => topic === 'count' || topic === 'howMuch' || !partsOf([topic]).includes('thing'),
    )
  if (!before.length || !(isSince || (isOfTracks && said.has('most') && isOnly))) return undefined
  // "and at Poznań?" may stand between them
  const [last] = completed(reading, before.at(-1)!, before.slice(0, -1)).readings
  const label = isSince ? 'getting_faster' : 'improved_where'
  return ofGain.includes(classifyIntent(known, textOf(last), category)[0]!.label)
    ? {
        parsed: askedLast(isSince ? last : withoutPlace(last), now),
        guesses: [{ label, probability: 1, meant: recognisable[label]?.meant }],
      }
    : undefined
}
