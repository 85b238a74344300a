/** What a message takes from the questions before it, though it could stand by itself. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { comparesIn, figureSaid } from './figureSaid'
import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { asksIfNormal } from './ridesByWords'
import { beside, nuancesIn, partsOf, type Topic } from './topics'
import {
  allCosts,
  costsTogether,
  dearestThen,
  inTotal,
  ofBothBikes,
  pricePerLap,
} from './costsBefore'
import { asksSky } from './ridesBefore'
import { lapBefore, lapsBefore, lastLapAfter, otherLap } from './otherLaps'
import { otherKind, otherPractice, otherSession } from './otherSessions'

/** "Better" may also mean more even laps. */
const ofSpeed =
  /\b(quicker|faster|slower|schneller|flotter|fixer|zugiger|langsamer|szybciej|szybsz\w+|predzej|wolniej\w*|mas (rapid\w+|deprisa|lent\w+|despacio))\b/

/** "More than in June?" compares the figure that an earlier question asked for: returns that question. */
function figureBefore(now: ParsedQuestion, before: ParsedQuestion[]) {
  if (!comparesIn(now) || figureSaid(topicsOf(now))) return undefined
  // "and than in August?" goes on with the same
  const last = before.findLast((one) => figureSaid(topicsOf(one)) || !comparesIn(one))
  const figure = last && figureSaid(topicsOf(last))
  const said = nuancesIn(textOf(now))
  // nobody leans quicker, and even laps aren't quick ones
  const isOfPace = said.has('quicker') || said.has('slower')
  const isOther =
    figure === 'lean' ||
    figure === 'heartRate' ||
    (figure === 'consistent' && ofSpeed.test(plain(textOf(now))))
  return isOfPace && isOther ? undefined : figure && last
}

/** The words of a comparison, with the figure that it means. */
const withFigureOf = (before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion => ({
  ...now,
  named: { ...before.named, ...now.named },
  words: [...before.words.filter(({ topics }) => figureSaid(new Set(topics))), ...now.words],
})

const bestOnes: Topic[] = ['best', 'fast', 'record']

/** What the answer to a question can tell more of. */
function occasionsOf(said: ReadonlySet<Topic>): Topic[] {
  if (said.has('crash')) return ['track', 'corner']
  if (figureSaid(said)) return ['track']
  return bestOnes.some((topic) => said.has(topic)) ? ['track', 'session', 'lap'] : []
}

/** "Which track was that?" and "which corner?" ask for more of the answer before them. */
function moreOf(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const things = now.words.flatMap(({ topics }) =>
    topics.filter((one) => one !== 'which' && partsOf([one]).length > 0),
  )
  const isAsked =
    things.length > 0 &&
    now.words.some(({ text, topics }) => topics.includes('which') || text === 'q') // "qué"
  const occasions = occasionsOf(topicsOf(before))
  return isAsked && things.every((topic) => occasions.includes(topic))
    ? { ...before, words: [...before.words, ...now.words] }
    : undefined
}

const ofSheets: Topic[] = beside('compare setup wet dry hot cold temperature weather')

/** "How is that on the wet one?" after a question about the pressures compares the pressures of two sheets. */
function pressuresCompared(before: ParsedQuestion, now: ParsedQuestion) {
  const isOnly = now.words.every(
    ({ topics }) =>
      partsOf(topics).every((part) => part === 'asking') ||
      topics.some((topic) => ofSheets.includes(topic)),
  )
  const isMeant = isOnly && topicsOf(now).has('compare') && topicsOf(before).has('pressure')
  const isSheet = ({ topics }: ParsedQuestion['words'][number]) =>
    topics.some((topic) => topic !== 'compare' && ofSheets.includes(topic))
  const words = [...before.words, ...now.words].filter((word) => !isSheet(word))
  return isMeant ? { ...before, words } : undefined
}

const ofComparison: Topic[] = ['compare', 'faster', 'progress', 'slow']
const bestOne = { text: 'best', topics: ['best' as const], languages: [] }

/** "Which lap was that?" after "was I quicker than in the session before?" is about the best lap of this one. */
function lapCompared(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const said = topicsOf(before)
  const isOfPace = ofComparison.some((topic) => said.has(topic)) && !figureSaid(said)
  const isOnly = now.words.every(
    ({ topics }) => !partsOf(topics).length || topics.includes('lap') || topics.includes('which'),
  )
  return isOfPace && isOnly && nuancesIn(textOf(now)).has('whichLap')
    ? { ...now, words: [bestOne, ...now.words] }
    : undefined
}

const recurring: Topic[] = ['crash', 'oil', 'oilChange', 'service']
/** Questions about these still belong to the same job. */
const besideJobs: Topic[] = ['km', 'grade', 'fee', 'details']

/** "The last one, where?" after a question about crashes is about a crash, and the next one after an oil change another. */
function ofRecurring(before: ParsedQuestion[], now: ParsedQuestion): ParsedQuestion | undefined {
  const parts = now.words.flatMap(({ topics }) => partsOf(topics))
  const isOpen =
    parts.includes('asking') && parts.every((one) => one === 'asking' || one === 'time')
  const subject = before.findLast(({ words }) =>
    words.some(
      ({ topics }) =>
        partsOf(topics).includes('thing') && !topics.some((topic) => besideJobs.includes(topic)),
    ),
  )
  const things = subject?.words.filter(({ topics }) =>
    topics.some((topic) => recurring.includes(topic)),
  )
  // a crash has a place, and "where?" after an oil change asks for no other job
  const isOfOne = parts.includes('time') || !!things?.some(({ topics }) => topics.includes('crash'))
  return isOpen && isOfOne && things?.length
    ? { ...now, words: [...things, ...now.words] }
    : undefined
}

const ranking: Topic[] = ['best', 'worst']

/** "And the worst?" after "at which track are my laps most even?" means another track. */
function otherTrack(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const said = topicsOf(before)
  const isRanking = ({ text, topics }: ParsedQuestion['words'][number]) =>
    topics.some((topic) => ranking.includes(topic)) || nuancesIn(text).has('least')
  const isOnly = now.words.every((word) => isRanking(word) || !partsOf(word.topics).length)
  return said.has('track') && said.has('which') && isOnly && now.words.some(isRanking)
    ? { ...before, words: [...before.words.filter((word) => !isRanking(word)), ...now.words] }
    : undefined
}

const countingRides: Topic[] = ['count', 'most']
const sessionAsked = {
  text: 'which session was the best',
  topics: ['which', 'session', 'best'] as Topic[],
  languages: [],
}

/** "And in which one was I quickest?" after "how many sessions today?" */
function bestOfCounted(before: ParsedQuestion, now: ParsedQuestion) {
  const [said, own] = [topicsOf(before), topicsOf(now)]
  const isOnly = now.words.every(
    ({ topics }) =>
      partsOf(topics).every((part) => part === 'asking') ||
      topics.some((topic) => bestOnes.includes(topic) || topic === 'session'),
  )
  const isPicked = own.has('which') && bestOnes.some((topic) => own.has(topic))
  if (!said.has('count') || !said.has('session') || !isOnly || !isPicked) return undefined
  const kept = before.words.filter(
    ({ topics }) => !topics.some((topic) => topic === 'session' || countingRides.includes(topic)),
  )
  return { ...before, words: [...kept, sessionAsked] }
}

const mostOften = {
  text: 'at which track did i ride most',
  topics: ['which', 'track', 'rode', 'most'] as Topic[],
  languages: [],
}
const ofAmount: Topic[] = ['rode', 'ride', 'lap', 'km', 'session', 'day', 'track']

/** "And where did I improve most?" */
const gaining = anyOf([
  'improv\\w*|gain(ed|ing)?|progress\\w*|better|faster|quicker',
  'verbesser\\w*|steiger\\w*|gesteigert|schneller|besser|zugelegt|fortschritt\\w*',
  '(po)?prawil\\w*|popraw\\w*|postep\\w*|szybci?ej|szybsz\\w+|zyskal\\w*',
  'mejor\\w*|progres\\w*|avanz\\w*|rapid[oa]',
])

/** "Where most?" after "how often did I ride this year?", and "where did I ride most?" after anything. */
function whereMost(earlier: ParsedQuestion[], now: ParsedQuestion) {
  const own = topicsOf(now)
  // "and the year before?" may stand between them
  const counted = earlier.findLast((one) => topicsOf(one).has('count'))
  const before = counted ?? now
  const isAmount = !!counted && ofAmount.some((topic) => topicsOf(counted).has(topic))
  const isRidden = own.has('rode') || own.has('ride')
  const isOnly = now.words.every(
    ({ topics }) =>
      partsOf(topics).every((part) => part === 'asking') ||
      topics.some((topic) => topic === 'most' || topic === 'rode' || topic === 'ride'),
  )
  if (!own.has('where') || !own.has('most') || !isOnly || !(isAmount || isRidden)) return undefined
  if (gaining.test(plain(textOf(now)))) return undefined
  const times = before.words.filter(({ topics }) => partsOf(topics).includes('time'))
  return { ...before, named: {}, words: [...times, mostOften] }
}

/** "Is that normal?" after a question about the pressures. */
const normalPressure = (before: ParsedQuestion, now: ParsedQuestion) =>
  topicsOf(before).has('pressure') &&
  asksIfNormal(textOf(now)) &&
  now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'asking'))
    ? { ...before, words: [...before.words, ...now.words] }
    : undefined

const onWhich =
  /^((and|und|a|i|y) )?(on|with|mit|auf|na|con|en) (which|what|welche[mnr]?|was|ktor\w+|jakim|jakiej|czym|cual|que)( one)?( was (it|that)| war das| to bylo| fue)?$/
const ofWhichBike: Topic[] = ['which', 'bike', 'filler']
const bikeRidden = {
  text: 'on which bike did i ride that lap',
  topics: ['which' as const, 'bike' as const],
  languages: [],
}

/** "My best lap here?", "and on which one?" asks for the motorcycle of that lap, and for no other best lap. */
function bikeOfBest(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const said = topicsOf(now)
  const isOfBike =
    !now.named.motorcycle &&
    said.has('bike') &&
    said.has('which') &&
    now.words.every(({ topics }) => topics.some((topic) => ofWhichBike.includes(topic)))
  const isAsked = isOfBike || onWhich.test(textOf(now).trim())
  return isAsked && bestOnes.some((topic) => topicsOf(before).has(topic))
    ? { ...now, words: [bikeRidden] }
    : undefined
}

/**
 * A message that asks for more of what was asked before: `subject` is the question that it goes on
 * with, `parsed` has the words of both.
 */
export function goingOn(
  now: ParsedQuestion,
  before: ParsedQuestion[],
): { parsed: ParsedQuestion; subject: ParsedQuestion } | undefined {
  const ofBikes = ofBothBikes(before, now)
  if (ofBikes) return ofBikes
  const figured = figureBefore(now, before)
  if (figured) return { parsed: withFigureOf(figured, now), subject: figured }
  const last = before.at(-1)
  if (last && asksSky(now)) return { parsed: askedLast(last, now), subject: now }
  const bike = last && bikeOfBest(last, now)
  if (bike) return { parsed: bike, subject: bike }
  const more =
    last && (pricePerLap(last, now) ?? dearestThen(last, now) ?? normalPressure(last, now))
  if (more) return { parsed: more, subject: last }
  const picked = last && bestOfCounted(last, now)
  if (picked) return { parsed: picked, subject: { ...picked, words: [sessionAsked] } }
  const costs = costsTogether(before, now)
  if (costs) return { parsed: costs, subject: { ...costs, words: [allCosts] } }
  const total = inTotal(before, now)
  if (total) return { parsed: total, subject: total }
  const most = last && whereMost(before, now)
  if (most) return { parsed: most, subject: { ...most, words: [mostOften] } }
  const laps = lapsBefore(before, now)
  if (laps) return { parsed: laps, subject: before.at(-2)! } // two laps were named
  const ofLap = lapBefore(before) ?? last
  const lastLap = ofLap && lastLapAfter(ofLap, now)
  if (lastLap) return { parsed: lastLap, subject: ofLap }
  const kind =
    last &&
    (otherKind(last, now) ??
      otherPractice(last, now) ??
      otherTrack(last, now) ??
      pressuresCompared(last, now))
  if (kind) return { parsed: kind, subject: last }
  const whole =
    last && (lapCompared(last, now) ?? otherSession(last, now) ?? ofRecurring(before, now))
  if (whole) return { parsed: whole, subject: whole }
  const lap = ofLap && otherLap(ofLap, now)
  if (lap) return { parsed: lap, subject: ofLap }
  const parsed = last && moreOf(last, now)
  return parsed && { parsed, subject: last }
}
