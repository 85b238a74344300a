/** Questions that go on with one about money. */

import { anyOf } from './askingHow'
import { isPerLap } from './rates'
import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { ofMoney } from './ofMoney'
import { nuancesIn, partsOf, type Topic } from './topics'

const ofTotals: Topic[] = ['count', 'howMuch', 'fee', 'priced', 'spent']

/** "And in total?" after "how much for pads this year?" asks the same of all years, "and in total this year?" of that year. */
export function inTotal(
  earlier: ParsedQuestion[],
  now: ParsedQuestion,
): ParsedQuestion | undefined {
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

export const allCosts = {
  text: 'all costs together',
  topics: ['fee', 'altogether'] as Topic[],
  languages: [],
}
const everyCost = anyOf([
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
])

/** "And all costs together?" after "what did the pads cost?" is about more than the pads. */
export const asksAllCosts = (question: ParsedQuestion) => everyCost.test(textOf(question))

export function costsTogether(
  earlier: ParsedQuestion[],
  now: ParsedQuestion,
): ParsedQuestion | undefined {
  // "and on fuel?" may stand between them
  const before = earlier.findLast(({ words }) =>
    words.some(({ topics }) => partsOf(topics).includes('asking')),
  )
  if (!before) return undefined
  const isOfMoney = ofMoney.some((topic) => topicsOf(before).has(topic))
  const nuances = nuancesIn(textOf(now))
  // "and is everything paid?" asks for no sum
  const isEverything =
    nuances.has('everything') &&
    !nuances.has('isPaid') &&
    now.words.every(({ topics }) => !partsOf(topics).length || topics.includes('altogether'))
  if (!isOfMoney || !(isEverything || asksAllCosts(now))) return undefined
  const { tire: _tire, setup: _setup, mechanic: _mechanic, ...named } = before.named
  const times = now.words.filter(({ topics }) => partsOf(topics).includes('time'))
  return askedLast({ ...before, named }, { ...now, words: [allCosts, ...times] })
}

/** "What's that per lap?" after "what did it cost?" */
export function pricePerLap(
  before: ParsedQuestion,
  now: ParsedQuestion,
): ParsedQuestion | undefined {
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
export function dearestThen(
  before: ParsedQuestion,
  now: ParsedQuestion,
): ParsedQuestion | undefined {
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
export function ofBothBikes(before: ParsedQuestion[], now: ParsedQuestion) {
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
