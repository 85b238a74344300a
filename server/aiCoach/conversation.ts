import { plain } from '../lib/plainText'
import { askedLast, clausesOf, type Reading } from './reading'
import { type Part, partsOf, type Topic } from './topics'

const partsSaid = ({ words }: Reading) =>
  new Set<Part>(words.flatMap(({ topics }) => partsOf(topics)))

const openings = 'n, and, what about, how about, a, i, und, was ist mit, y, e'.split(', ')

/** "When was that?" asks of what was spoken of before. */
const references =
  'was it, by how much, um wie viel, um wieviel, o ile, en cuanto, do that, did that, do it, did it, at what mileage, at how many km, przy jakim przebiegu, bei welchem kilometerstand, bei wie viel km, bei wieviel km, bei wie vielen km, a cuantos km, was that, were those, war das, wars das, waren das, das gemacht, to bylo, bylo to, to zrobilem, fue eso, fue esa, eso fue'.split(
    ', ',
  )

/** Days that only the message before names, unless the record itself has its day. */
const thatDay =
  'then, that day, back then, damals, an dem tag, wtedy, tego dnia, entonces, ese dia'.split(', ')

/** With what somebody rode, and on which occasion: beside where or when they only say which. */
const occasions: Topic[] = ['track', 'day', 'session', 'event', 'bike', 'setup', 'tire']

/** Asked of nothing but things. */
const ofThings: Topic[] = ['change', 'replace', 'due', 'check']

/** Whether a message names what it asks about. */
function namesThing({ words }: Reading, parts: ReadonlySet<Part>) {
  const isWhich = parts.has('time') || parts.has('place') || parts.has('weather')
  return words.some(
    ({ topics }) =>
      partsOf(topics).includes('thing') &&
      !(isWhich && topics.some((topic) => occasions.includes(topic))),
  )
}

/**
 * How a message goes on from the one before it: "when was that?" asks more of the same, "and in June?" needs
 * it, "in June?" may stand alone, "corners?" does unless nobody understands it, and "and how many laps?" means
 * the same days and the same place.
 */
export type Following = 'reference' | 'needed' | 'possible' | 'otherwise' | 'there'

/** Nothing where a message is a question by itself. */
export function followingOf(text: string, now: Reading): Following | undefined {
  const said = ` ${plain(text.slice(0, 200))} `
  const includes = (phrase: string) => said.includes(` ${phrase} `)
  const parts = partsSaid(now)
  if (references.some(includes)) return 'reference'
  if (thatDay.some(includes)) return 'possible'
  const hasThing = namesThing(now, parts)
  const isOpened = openings.some((opening) => said.startsWith(` ${opening} `))
  const saysWhich = parts.has('time') || parts.has('place') || parts.has('weather')
  if (hasThing && parts.has('asking')) return isOpened && !saysWhich ? 'there' : undefined
  if (isOpened) return hasThing ? 'possible' : 'needed'
  // "what year is it" is a question, though of nothing known
  if (now.words.some(({ topics }) => topics.includes('which'))) return undefined
  const meant = now.words.filter(({ topics }) => partsOf(topics).length > 0)
  const isOneWord = meant.length === 1
  // "how much?" asks of the record itself, "the fastest?" of what was spoken of
  if (hasThing || (isOneWord && meant[0]!.topics.includes('count')))
    return isOneWord ? 'otherwise' : undefined
  // "when was it last changed?"
  const needsThing = meant.some(({ topics }) => topics.some((topic) => ofThings.includes(topic)))
  return isOneWord || needsThing || (parts.size > 0 && !parts.has('asking'))
    ? 'possible'
    : undefined
}

const shifts: Topic[] = ['last', 'next']
const spans: Topic[] = ['week', 'month', 'season']

/** What was asked before, as far as a message leaves it out; what it may stand for instead is named. */
function continued(before: Reading, now: Reading, instead: Part[]): Reading {
  const said = partsSaid(now)
  const own = new Set(now.words.flatMap(({ topics }) => topics))
  const isReplaced = (part: Part) =>
    part === 'thing' || part === 'asking' ? instead.includes(part) : said.has(part)
  // "this season, and last?"
  const isShift = now.words.every(
    ({ topics }) => !partsOf(topics).includes('time') || topics.some((one) => shifts.includes(one)),
  )
  const isShifted = (topics: Topic[]) => isShift && topics.some((topic) => spans.includes(topic))
  const kept = before.words.filter(({ topics }) => {
    const parts = partsOf(topics)
    const isSaidAgain = topics.some((topic) => occasions.includes(topic) && own.has(topic))
    return parts.length > 0 && !isSaidAgain && (isShifted(topics) || !parts.every(isReplaced))
  })
  const { place, ...things } = before.named
  return {
    words: [...kept, ...now.words],
    named: { ...things, ...(said.has('place') ? {} : { place }), ...now.named },
    year: said.has('time') ? now.year : before.year,
  }
}

/** The last oil change has nothing to do with the brakes. */
const withoutShifts = (reading: Reading): Reading => ({
  ...reading,
  words: reading.words.filter(({ topics }) => !topics.some((topic) => shifts.includes(topic))),
  named: { place: reading.named.place },
})

/** The ways in which a message may go on from a question: what it says itself stands instead, or beside. */
function continuations(before: Reading, now: Reading, following: Following) {
  if (following === 'there') return [askedLast(withoutShifts(before), now)]
  const parts = partsSaid(now)
  const own: Part[] = [
    ...(parts.has('asking') ? ['asking' as const] : []),
    ...(namesThing(now, parts) ? ['thing' as const] : []),
  ]
  const ways = own.length > 1 ? [own, ...own.map((part) => [part]), []] : [own, []]
  return (following === 'reference' ? ways.toReversed() : ways).map((instead) =>
    continued(before, now, instead),
  )
}

/** Nobody asks so long a question that a table of words understands it as a whole. */
export const longestUnderstood = 400

/** Of "thanks" and "ok" nothing can go on. */
const saysNothing = ({ words }: Reading) =>
  words.every(({ topics }) => topics.length > 0 && !partsOf(topics).length)

/**
 * Understands a message by itself, after what it tells, or as it goes on from those before it. `mean` says
 * whether one of these ways is a question that can be answered.
 */
export function understanding<Understood extends { reading: Reading }>(
  read: (text: string) => Reading,
  mean: (reading: Reading) => Understood | undefined,
) {
  const alone = (text: string, now: Reading) =>
    mean(now) ?? mean(clausesOf(text).map(read).reduce(askedLast, { words: [], named: {} }))

  return function understand(text: string, before: string[]): Understood | undefined {
    if (text.length > longestUnderstood) return undefined
    const now = read(text)
    const last = before.findLastIndex(
      (said) => !saysNothing(read(said.slice(0, longestUnderstood))),
    )
    const following = last < 0 ? undefined : followingOf(text, now)
    const byItself = following === 'otherwise' || !following ? alone(text, now) : undefined
    if (byItself || !following) return byItself
    const asked = understand(before[last]!, before.slice(0, last))
    for (const reading of asked ? continuations(asked.reading, now, following) : []) {
      const understood = mean(reading)
      if (understood) return understood
    }
    return following === 'possible' || following === 'there' ? alone(text, now) : undefined
  }
}
