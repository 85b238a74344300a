/** What a message takes from the questions before it, though it could stand by itself. */

import { isPerLap } from './costsByWords'
import { comparesIn, figureSaid } from './figureSaid'
import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { asksIfNormal } from './ridesByWords'
import { ofMoney } from './ofMoney'
import { isOrdinal, ordinalOf, sessionOrderIn } from './sessionOrder'
import { beside, monthNames, nuancesIn, partsOf, type Topic } from './topics'

/** "More than in June?" compares the figure that an earlier question asked for: returns that question. */
function figureBefore(now: ParsedQuestion, before: ParsedQuestion[]) {
  if (!comparesIn(now) || figureSaid(topicsOf(now))) return undefined
  // "and than in August?" goes on with the same
  const last = before.findLast((one) => figureSaid(topicsOf(one)) || !comparesIn(one))
  const figure = last && figureSaid(topicsOf(last))
  const said = nuancesIn(textOf(now))
  // nobody leans quicker
  const isOfPace = said.has('quicker') || said.has('slower')
  return isOfPace && (figure === 'lean' || figure === 'heartRate') ? undefined : figure && last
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
  'time fast slow lap km last tire tires pressure setup bike temperature',
)

/** "How many laps?" names no other rides than those that were asked about before. */
const namesNoRides = ({ words }: ParsedQuestion) =>
  words.every(({ topics }) =>
    partsOf(topics).every(
      (part) =>
        !['time', 'weather', 'place'].includes(part) ||
        (part === 'time' && topics.includes('last')),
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
  // "which motorcycle do I ride most?" is about all rides
  const isOfOne =
    !topicsOf(now).has('most') &&
    now.words.some(({ topics }) => topics.some((topic) => ofOneRide.includes(topic)))
  return before && earlier.slice(at + 1).every(isSame) && namesNoRides(now) && isOfOne
    ? askedLast(withoutSkyAsked(before), now)
    : now
}

const isLapNumber = ({ text, topics }: ParsedQuestion['words'][number]) =>
  /^xlapnumber\d/.test(text) || topics.includes('lastLap')

/** "And 7?" after a question about lap 4 asks the same of lap 7. */
function otherLap(before: ParsedQuestion, { words }: ParsedQuestion) {
  const numbers = words.flatMap(({ text, topics }) =>
    topics.includes('first')
      ? '1'
      : (ordinalOf(text)?.toString() ?? /^(?:xlapnumber)?(\d{1,2})$/.exec(text)?.[1] ?? []),
  )
  const beside: Topic[] = ['filler', 'lap', 'first']
  const isOnly = words.every(
    ({ text, topics }) =>
      /\d$/.test(text) || isOrdinal(text) || topics.some((topic) => beside.includes(topic)),
  )
  return numbers.length === 1 && isOnly && before.words.some(isLapNumber)
    ? {
        ...before,
        words: before.words.map((word) =>
          isLapNumber(word)
            ? { ...word, text: `xlapnumber${numbers[0]}`, topics: ['nthLap' as const] }
            : word,
        ),
      }
    : undefined
}

/** "Lap 5", "and 6?", "and the last one?": the question that named a lap, if all since went on with it. */
function lapBefore(before: ParsedQuestion[]) {
  const at = before.findLastIndex(({ words }) => words.some(isLapNumber))
  const asked = before[at]
  return asked && before.slice(at + 1).every((one) => otherLap(asked, one)) ? asked : undefined
}

const betweenThem =
  /\b(between (the (two|2)|those|them|both)|zwischen (den (beiden|zwei|2)|denen|beiden)|miedzy (nimi|tymi (dwoma|2)|obom\w*)|entre (l[ao]s (dos|2)|ambas|ambos|ellas))\b/

/** "Lap 3?", "and 4?", "the difference between the two?" */
function lapsBefore(before: ParsedQuestion[], now: ParsedQuestion) {
  const [one, other] = before.slice(-2)
  const first = one && lapBefore(before.slice(0, -1))
  if (!first || !other || !betweenThem.test(textOf(now))) return undefined
  const ofLap = (question: ParsedQuestion | undefined) =>
    question?.words.filter(isLapNumber).slice(0, 1) ?? []
  const named = [...ofLap(otherLap(first, one) ?? first), ...ofLap(otherLap(first, other) ?? other)]
  return named.length === 2 ? { ...first, words: [...named, ...now.words] } : undefined
}

const kinds: Topic[] = ['raceRun', 'qualifying']
const isOfKind = ({ topics }: ParsedQuestion['words'][number]) =>
  topics.some((topic) => kinds.includes(topic))

const besideBefore: Topic[] = ['session', 'last', 'next']

/** "And in the race?" and "and the session before?" ask the same of another session. */
export function otherKind(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const said = nuancesIn(textOf(now))
  const isBefore =
    said.has('sessionBefore') || (said.has('oneAfter') && topicsOf(now).has('session'))
  const isOnly = now.words.every(
    (word) =>
      isOfKind(word) ||
      !partsOf(word.topics).length ||
      (isBefore && word.topics.some((topic) => besideBefore.includes(topic))) ||
      (said.has('thatDay') && word.topics.includes('day')),
  )
  return isOnly && (isBefore || now.words.some(isOfKind))
    ? { ...before, words: [...before.words.filter((word) => !isOfKind(word)), ...now.words] }
    : undefined
}

const ofPace: Topic[] = beside('lap time best fast worst slow average consistent km')
const isPractice = ({ text, topics }: ParsedQuestion['words'][number]) =>
  topics.includes('train') || nuancesIn(text).has('practiceRun')
const isOfDay = ({ topics }: ParsedQuestion['words'][number]) =>
  topics.includes('day') || partsOf(topics).every((part) => part === 'time')

/** "And in the morning practice of that day?" after a question about a ride means another ride, and no exercises. */
function otherPractice(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const isOnly = now.words.every((word) => isPractice(word) || isOfDay(word))
  const isOfRide = before.words.some(({ topics }) => topics.some((topic) => ofPace.includes(topic)))
  if (!isOnly || !isOfRide || !now.words.some(isPractice) || before.words.some(isPractice))
    return undefined
  const practice = { text: 'free practice', topics: ['session' as const], languages: [] }
  const named = now.words.map((word) => (isPractice(word) ? practice : word))
  return { ...before, words: [...before.words.filter((word) => !isOfKind(word)), ...named] }
}

/** "And in the first?" after a question about the second session asks the same of the first. */
function otherSession(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const isOnly = now.words.every(
    (word) =>
      isOrdinal(word.text) || !partsOf(word.topics).length || word.topics.includes('session'),
  )
  const ofBefore = sessionOrderIn(textOf(before)).length
  // "and in the second session?" after a question about this one
  const isSame = ofBefore === 1 || (!ofBefore && topicsOf(now).has('session'))
  if (!isSame || !isOnly || !now.words.some(({ text }) => isOrdinal(text))) return undefined
  const session = { text: 'session', topics: ['session' as const], languages: [] }
  const ordinal = now.words.filter(({ text }) => isOrdinal(text))
  const kept = before.words.filter(
    ({ text, topics }) => !isOrdinal(text) && !topics.includes('session'),
  )
  return { ...before, words: [...kept, ...ordinal, session] }
}

const weathers: Topic[] = [...skies, 'hot', 'cold']

/** "That was in the dry, wasn't it?" asks for the weather, not for the figure before it in the dry. */
function asksSky(now: ParsedQuestion) {
  const isSky = ({ topics }: ParsedQuestion['words'][number]) =>
    topics.some((topic) => weathers.includes(topic))
  return (
    wasIt.test(textOf(now)) &&
    now.words.some(isSky) &&
    now.words.every((word) => isSky(word) || !partsOf(word.topics).includes('thing'))
  )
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
  const times = before.words.filter(({ topics }) => partsOf(topics).includes('time'))
  return { ...before, named: {}, words: [...times, mostOften] }
}

const ofTotals: Topic[] = ['count', 'howMuch', 'fee', 'priced', 'spent']

/** "And in total?" after "how much for pads this year?" asks the same of all years, "and in total this year?" of that year. */
function inTotal(earlier: ParsedQuestion[], now: ParsedQuestion): ParsedQuestion | undefined {
  const isOnly = now.words.every(
    ({ topics }) =>
      topics.includes('altogether') || partsOf(topics).every((part) => part === 'time'),
  )
  const before = earlier.findLast(({ words }) =>
    words.some(({ topics }) =>
      partsOf(topics).some((part) => part === 'thing' || part === 'asking'),
    ),
  )
  const isCounted = !!before && ofTotals.some((topic) => topicsOf(before).has(topic))
  if (!isCounted || !isOnly || !topicsOf(now).has('altogether')) return undefined
  const kept = before.words.filter(({ topics }) => !partsOf(topics).includes('time'))
  return { ...before, dates: now.dates, words: [...kept, ...now.words] }
}

const allCosts = {
  text: 'all costs together',
  topics: ['fee', 'altogether'] as Topic[],
  languages: [],
}
const everyCost = new RegExp(
  [
    '(all|total|overall)( of)?( the| my| these)? (costs|expenses|spending)',
    'costs (all )?(together|altogether)',
    '(whole|entire) bike',
    '(alle|samtliche|gesamte|die ganzen) (kosten|ausgaben)',
    'gesamt(kosten|ausgaben)',
    'kosten zusammen',
    'ganze (motorrad|maschine|bike|moped)',
    '(wszystkie|calkowite|laczne) (koszty|wydatki)',
    '(koszty|wydatki) (razem|lacznie|w sumie)',
    'caly motocykl',
    'todos los (gastos|costes|costos)',
    '(gastos|costes|costos) (totales|juntos|en total)',
    'toda la moto',
  ]
    .map((way) => `\\b${way}\\b`)
    .join('|'),
)

/** "And all costs together?" after "what did the pads cost?" is about more than the pads. */
export const asksAllCosts = (question: ParsedQuestion) => everyCost.test(textOf(question))

function costsTogether(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const isOfMoney = ofMoney.some((topic) => topicsOf(before).has(topic))
  const nuances = nuancesIn(textOf(now))
  // "and is everything paid?" asks for no sum
  const isEverything =
    nuances.has('everything') &&
    !nuances.has('isPaid') &&
    now.words.every(({ topics }) => !partsOf(topics).length)
  if (!isOfMoney || !(isEverything || asksAllCosts(now))) return undefined
  const { tire: _tire, setup: _setup, mechanic: _mechanic, ...named } = before.named
  const times = now.words.filter(({ topics }) => partsOf(topics).includes('time'))
  return askedLast({ ...before, named }, { ...now, words: [allCosts, ...times] })
}

/** "What's that per lap?" after "what did it cost?" */
function pricePerLap(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const isOnly = now.words.every(
    ({ topics }) =>
      topics.some((topic) => topic === 'lap' || topic === 'rate') ||
      partsOf(topics).every((part) => part === 'asking'),
  )
  const isOfMoney = ofMoney.some((topic) => topicsOf(before).has(topic))
  return isOfMoney && isOnly && isPerLap(textOf(now))
    ? { ...before, words: [...before.words, ...now.words] }
    : undefined
}

/** "What did I spend most on?" after "what did I spend on 22 August?" is still about that day. */
function dearestThen(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const said = topicsOf(now)
  const isMost = nuancesIn(textOf(now)).has('dearest') || said.has('most')
  const isOnly = now.words.every(
    ({ topics }) =>
      topics.some((topic) => ofMoney.includes(topic)) ||
      partsOf(topics).every((part) => part === 'asking'),
  )
  const isOfTime = before.words.some(({ topics }) => partsOf(topics).includes('time'))
  const isOfMoney = ofMoney.some((topic) => topicsOf(before).has(topic))
  if (!isMost || !isOnly || !isOfTime || !isOfMoney || said.has('when')) return undefined
  const money = before.words.filter(({ topics }) => topics.some((topic) => ofMoney.includes(topic)))
  return askedLast(before, { ...now, words: [...money, ...now.words] })
}

/** "Is that normal?" after a question about the pressures. */
const normalPressure = (before: ParsedQuestion, now: ParsedQuestion) =>
  topicsOf(before).has('pressure') &&
  asksIfNormal(textOf(now)) &&
  now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'asking'))
    ? { ...before, words: [...before.words, ...now.words] }
    : undefined

/** Lap times, but no sessions or days: "the last one" is a lap then. */
const ofLaps: Topic[] = ['lap', 'nthLap', 'lastLap']
const besideLaps: Topic[] = ['session', 'day', 'event', 'track', 'compare']
const ofLastLap: Topic[] = [
  'last',
  'slow',
  'why',
  'lose',
  'count',
  'howMuch',
  'filler',
  'best',
  'fast',
  'next',
]

/** "What went wrong on the last one?" after a question about the best lap means the last lap. */
function lastLapAfter(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const said = topicsOf(before)
  const isOfLaps =
    ofLaps.some((topic) => said.has(topic)) && !besideLaps.some((topic) => said.has(topic))
  const isOnly = now.words.every(
    ({ topics }) => !partsOf(topics).length || topics.some((topic) => ofLastLap.includes(topic)),
  )
  // "and the one before?" is another session
  const isBefore = nuancesIn(textOf(now)).has('sessionBefore')
  if (!isOfLaps || !isOnly || isBefore || !topicsOf(now).has('last')) return undefined
  return {
    ...now,
    words: now.words.map((word) =>
      word.topics.includes('last') ? { ...word, topics: ['lastLap' as const] } : word,
    ),
  }
}

const ofCosts: Topic[] = ['part', 'service', ...ofMoney]
const ofClock: Topic[] = ['km', 'odometer']

/** "Which one cost me more, this or the Fireblade?" */
const comparesBikes = (one: ParsedQuestion) =>
  !!one.named.motorcycle &&
  (nuancesIn(textOf(one)).has('dearer') || topicsOf(one).has('compare')) &&
  ofMoney.some((topic) => topicsOf(one).has(topic))

const isOfLabour = (one: ParsedQuestion) =>
  nuancesIn(textOf(one)).has('labour') && !topicsOf(one).has('part')

/** Whether a message names such things only, and no other motorcycle. */
const namesOnly = ({ words, named }: ParsedQuestion, things: Topic[]) =>
  !named.motorcycle &&
  words.some(({ topics }) => topics.some((topic) => things.includes(topic))) &&
  words.every(
    ({ topics }) =>
      !partsOf(topics).includes('thing') || topics.some((topic) => things.includes(topic)),
  )

const bothBikes = {
  text: 'which bike',
  topics: ['which' as const, 'bikes' as const],
  languages: [],
}

/** "And only in parts?" and "which has more km?" after a question about two motorcycles still compare them. */
function ofBothBikes(before: ParsedQuestion[], now: ParsedQuestion) {
  const at = before.findLastIndex(comparesBikes)
  const compared = before[at]
  const isOfCosts = (one: ParsedQuestion) => namesOnly(one, ofCosts) || isOfLabour(one)
  const goesOn = (one: ParsedQuestion) => isOfCosts(one) || namesOnly(one, ofClock)
  if (!compared || ![...before.slice(at + 1), now].every(goesOn)) return undefined
  if (isOfCosts(now))
    return { parsed: { ...compared, words: [...compared.words, ...now.words] }, subject: compared }
  const parsed = { ...now, words: [bothBikes, ...now.words] }
  return topicsOf(now).has('which') ? { parsed, subject: parsed } : undefined
}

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
  const costs = last && costsTogether(last, now)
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
