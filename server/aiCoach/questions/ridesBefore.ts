/** Questions about the rides that an earlier question named: those in the wet, or the last ones. */

import { saysThatDay } from './followingOf'
import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { beside, monthNames, nuancesIn, partsOf, type Topic } from './topics'

const skies: Topic[] = ['wet', 'dry']
/** "When did I last use this setup?" */
const ofThings: Topic[] = [
  ...(['use', 'setup', 'rainKind', 'bike'] as const),
  ...(['tire', 'tires', 'rainTire', 'frontTire', 'rearTire'] as const),
]
const ofRiding: Topic[] = [
  ...(['rode', 'ride', 'session', 'day', 'track', 'weather', 'temperature'] as const),
  ...ofThings,
]
const ofBest: Topic[] = ['best', 'record']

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

/** Stands in a question for the day that the one before it asked for. */
export const ofVisitTold = { text: 'then', topics: ['filler' as const], languages: [] }

const asksVisit = (said: ReadonlySet<Topic>) =>
  said.has('when') && said.has('last') && !ofThings.some((topic) => said.has(topic))

/** "How many laps has it done?" counts all of that thing. */
const ofWhole = /\b(has (it|this|she)|hat (sie|er|es)|ma|tiene|lleva)\b/

/** "Did I ever ride here in the wet?", "what was my time?", "which tires?": both are about the wet. */
export function ofRidesBefore(earlier: ParsedQuestion[], now: ParsedQuestion): ParsedQuestion {
  const isMeant = (one: ParsedQuestion) => isOfRides(topicsOf(one)) || !!one.dates.dayOfMonth
  const at = earlier.findLastIndex(isMeant)
  const before = earlier[at]
  const isSame = (one: ParsedQuestion) =>
    namesNoRides(one) || (!!before && namesOnlyPlaceOf(before, one))
  // "my best there?" is that of all days, "my best that day?" isn't
  const ofRide = saysThatDay(textOf(now)) ? [...ofOneRide, ...ofBest] : ofOneRide
  const isOfThing =
    ofWhole.test(textOf(now)) || ofThings.some((topic) => !!before && topicsOf(before).has(topic))
  // "which motorcycle do I ride most?" and "how many days in total?" are about all rides
  const isOfOne =
    !(isOfThing && topicsOf(now).has('count')) &&
    !topicsOf(now).has('most') &&
    !topicsOf(now).has('altogether') &&
    now.words.some(({ topics }) => topics.some((topic) => ofRide.includes(topic)))
  if (!before || !earlier.slice(at + 1).every(isSame) || !namesNoRides(now) || !isOfOne) return now
  const asked = askedLast(withoutSkyAsked(before), now)
  return asksVisit(topicsOf(before)) ? { ...asked, words: [...asked.words, ofVisitTold] } : asked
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
