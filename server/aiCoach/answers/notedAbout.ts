/** Finds what the rider noted about a thing, such as the fork or a corner, in any session or event. */

import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import { partsOf, type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { trackName } from './recordNames'
import { sessionTexts as texts } from './sessionTexts'

/** Where and when something was noted, not what about. */
const besideThings: Topic[] = [
  'note',
  'session',
  'event',
  'day',
  'track',
  'bike',
  'lap',
  'time',
  'analyze',
  'raceRun',
  'qualifying',
  'setup',
  'closing',
]

/** More would fill the screen of a phone. */
const mostTold = 4

const thingsIn = (said: Scope['said']) =>
  [...said].filter(
    (topic) =>
      !besideThings.includes(topic) &&
      partsOf([topic]).some((part) => part === 'thing' || part === 'end'),
  )

const isOfWheel = (topic: Topic) =>
  topic === 'tire' || topic === 'tires' || partsOf([topic]).includes('end')

/** Whether a note passes over all things that a question names; a note on the rear is one on the tires. */
export function isSilentOn(note: string, { said }: Pick<Scope, 'said'>) {
  const things = thingsIn(said)
  const noted = topicsIn(note)
  const isOfTires = said.has('tire') || said.has('tires')
  return (
    things.length > 0 &&
    !things.some((topic) => noted.has(topic)) &&
    !(isOfTires && [...noted].some(isOfWheel))
  )
}

/** Nothing if the question names no thing, or is about one session. */
export function notedAbout(
  records: RiderRecords,
  { say, day }: Formatter,
  { category, said, place, order }: Scope,
): Answer | undefined {
  const things = thingsIn(said)
  if (category === 'session' || order.length || !things.length) return undefined
  const [first, ...others] = records
    .notes()
    .filter(({ trackId }) => !place || trackId === place.id)
    .filter(({ text }) => things.some((topic) => topicsIn(text).has(topic)))
    .map(({ trackId, at, text }) =>
      say(texts.noted, {
        where: `${trackName(records, trackId)}, ${day(at.slice(0, 10))}`,
        note: text,
      }),
    )
  return first
    ? { head: first, facts: others.slice(0, mostTold - 1) }
    : { head: say(texts.notNoted) }
}
