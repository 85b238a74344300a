/** Questions about the rides that an earlier question named: those in the wet, or the last ones. */

import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { beside, monthNames, nuancesIn, partsOf, type Topic } from './topics'

const skies: Topic[] = ['wet', 'dry']
const ofRiding: Topic[] = ['rode', 'ride', 'session', 'day', 'track', 'weather', 'temperature']

/** Whether a question is about certain rides: those in the wet, or the last ones. */
function isOfRides(said: ReadonlySet<Topic>) {
  const things = [...said].filter((topic) => partsOf([topic]).includes('thing'))
  const isWhen = said.has('when') || said.has('rode') || said.has('ride')
  const isLast = said.has('last') && isWhen && things.every((topic) => ofRiding.includes(topic))
  // "where did I ride in May?", "and what time?"
  const isOfMonth = said.has('where') && monthNames.some((month) => said.has(month))
  return isLast || isOfMonth || skies.some((topic) => said.has(topic))
}

const wasIt = /\b(was|wasnt|were|war|wars|bylo|byla|fue|era|estaba)\b/

/** "Was it wet last time?" is about the last time, whatever the weather was. */
export const withoutSkyAsked = (question: ParsedQuestion): ParsedQuestion =>
  wasIt.test(textOf(question)) && !topicsOf(question).has('rode')
    ? {
        ...question,
        words: question.words.filter(({ topics }) => !topics.some((one) => skies.includes(one))),
      }
    : question

/** What a ride was like. */
const ofOneRide: Topic[] = beside(
  'time fast slow lap km last tire tires pressure setup bike temperature weather asphalt',
)

/** "How many laps?" names no other rides than those that were asked about before. */
const namesNoRides = ({ words }: ParsedQuestion) =>
  words.every(({ text, topics }) =>
    partsOf(topics).every(
      (part) =>
        !['time', 'weather', 'place'].includes(part) ||
        (part === 'time' && topics.includes('last')) ||
        (part === 'place' && nuancesIn(text).has('backThere')),
    ),
  )

/** "When was I last in Brno?", "my time in Brno?", "which tires?": the last one still means that ride. */
const namesOnlyPlaceOf = (before: ParsedQuestion, now: ParsedQuestion) =>
  now.named.place?.id === before.named.place?.id &&
  namesNoRides({
    ...now,
    words: now.words.filter(({ topics }) => !partsOf(topics).includes('place')),
  })

/** "Did I ever ride here in the wet?", "what was my time?", "which tires?": both are about the wet. */
export function ofRidesBefore(earlier: ParsedQuestion[], now: ParsedQuestion): ParsedQuestion {
  const isMeant = (one: ParsedQuestion) => isOfRides(topicsOf(one)) || !!one.dates.dayOfMonth
  const at = earlier.findLastIndex(isMeant)
  const before = earlier[at]
  const isSame = (one: ParsedQuestion) =>
    namesNoRides(one) || (!!before && namesOnlyPlaceOf(before, one))
  // "which motorcycle do I ride most?" and "how many days in total?" are about all rides
  const isOfOne =
    !topicsOf(now).has('most') &&
    !topicsOf(now).has('altogether') &&
    now.words.some(({ topics }) => topics.some((topic) => ofOneRide.includes(topic)))
  return before && earlier.slice(at + 1).every(isSame) && namesNoRides(now) && isOfOne
    ? askedLast(withoutSkyAsked(before), now)
    : now
}

const weathers: Topic[] = [...skies, 'hot', 'cold']

/** "That was in the dry, wasn't it?" asks for the weather, not for the figure before it in the dry. */
export function asksSky(now: ParsedQuestion) {
  const isSky = ({ topics }: ParsedQuestion['words'][number]) =>
    topics.some((topic) => weathers.includes(topic))
  return (
    wasIt.test(textOf(now)) &&
    now.words.some(isSky) &&
    now.words.every((word) => isSky(word) || !partsOf(word.topics).includes('thing'))
  )
}
