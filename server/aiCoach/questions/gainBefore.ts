/** Follow-ups to "have I become quicker?" that ask where. */

import type { Reading } from './followUps'
import { classifyIntent, type Guess, recognisable } from './intentClassifier'
import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { partsOf, type Topic } from './topics'

const ofGain = ['getting_faster', 'track_progress', 'improved_where', 'years_compare']
const ofMost: Topic[] = ['most', 'track', 'where', 'which']

/** "Have I become quicker?", "and on which track the most?" asks for the greatest gain. */
export function mostGained(
  { known, category }: Pick<Reading, 'known' | 'category'>,
  now: ParsedQuestion,
  last: ParsedQuestion | undefined,
): { parsed: ParsedQuestion; guesses: Guess[] } | undefined {
  const said = topicsOf(now)
  const isOfTracks = said.has('track') || (said.has('where') && category === 'progress')
  const isOnly = [...said].every(
    (topic) => ofMost.includes(topic) || !partsOf([topic]).some((part) => part === 'thing'),
  )
  if (!last || !isOfTracks || !said.has('most') || !isOnly) return undefined
  const label = 'improved_where'
  return ofGain.includes(classifyIntent(known, textOf(last), category)[0]!.label)
    ? {
        parsed: askedLast(last, now),
        guesses: [{ label, probability: 1, meant: recognisable[label]?.meant }],
      }
    : undefined
}
