/** Recognises messages about two things told before, which they don't name: "which has more?", "and both together?" */

import { plain } from '../../lib/plainText'
import type { BothAsked } from '../answers/bothFigures'
import { ofAge } from '../answers/comparedTires'
import { asksWhatMost } from '../answers/dearestShare'
import { asksHardness } from '../answers/settingsAgainst'
import { anyOf } from './askingHow'
import { ofMoney } from './ofMoney'
import { type ParsedQuestion, topicsOf } from './parsedQuestion'
import { type Nuance, nuancesIn, partsOf, type Topic } from './topics'

const gap = anyOf([
  'difference|gap|apart|by how much|(how much|what) (do|did|am) i los(e|ing)|how (much|many) (more|less|fewer)',
  'unterschied\\w*|differenz|auseinander|um wie ?viel|(wie ?viel|was) verlier\\w*|wie ?viele? (mehr|weniger)',
  'roznic\\w*|ile trace|o ile (wiecej|mniej)',
  'diferencia|(en|por) cuanto|cuanto pierdo|cuant[oa]s? (mas|menos)',
])
const more = anyOf([
  'more|most|higher',
  'mehr|(am |die )meisten|ofter|hoher',
  'wiecej|najwiecej|czesciej|najczesciej',
  'mas',
])
const less = anyOf([
  'less|least|fewer|fewest',
  'weniger|(am |die )wenigsten',
  'mniej|najmniej|rzadziej',
  'menos',
])
const sum = anyOf([
  'both|together|combined|altogether|in total|add up to',
  'beides?|beiden|zusammen|insgesamt|in summe',
  'razem|lacznie|w sumie|ob(a|ie|u|oje|ydwa|ydwie)',
  'en total|junt[oa]s|suman?|amb[oa]s|(los|las) dos',
])
const quicker = anyOf([
  'quicker|faster|slower',
  'schneller|langsamer',
  'szybsz\\w*|szybciej|wolniejsz\\w*|wolniej',
  'mas (rapid|lent)\\w*',
])
const worn = anyOf(['bardziej', 'mas'])

const comparing: Topic[] = [
  ...(['which', 'compare', 'altogether', 'two', 'spoken', 'each', 'details'] as const),
  ...([
    'replace',
    'fresh',
    'compounds',
    'faster',
    'fast',
    'slow',
    'progress',
    'time',
    'far',
    'rate',
    'lose',
    'priced',
  ] as const),
  ...(['bike', 'bikes', 'tire', 'tires', 'setup', 'event', 'track', 'session', 'day'] as const),
]
/** What a message may say of riding. */
export const ofUse: Topic[] = ['rode', 'ride', 'use', 'lap', 'km']

/** Whether it names nothing but what is compared, and at most a time or a motorcycle. */
function isOpen({ words, named, otherPlaces }: ParsedQuestion) {
  const things = [...comparing, ...ofUse, ...ofMoney]
  const isKnownWay = (text: string) =>
    [gap, more, less, sum, quicker, worn, ofAge].some((way) => way.test(text)) || asksHardness(text)
  return (
    Object.keys(named).every((kind) => kind === 'motorcycle') &&
    !otherPlaces.length &&
    words.every(({ text, topics }) =>
      topics.length
        ? text === '2' ||
          topics.some((topic) => topic === 'filler' || things.includes(topic)) ||
          partsOf(topics).every((part) => part === 'asking' || part === 'time')
        : isKnownWay(text),
    )
  )
}

/** "All together" is more than two, and which is dearer is told with the work on it. */
const ofOthers: Nuance[] = ['everything', 'dearer', 'dearest', 'cheapest']

/** What a message asks of the two things told before it; undefined if it is about anything else. */
export function askedOfBoth(
  now: ParsedQuestion,
  text: string,
): BothAsked | 'newer' | 'worn' | 'softer' | 'quicker' | undefined {
  const said = plain(text)
  const nuances = nuancesIn(text)
  if (!isOpen(now) || asksWhatMost(text) || ofOthers.some((one) => nuances.has(one)))
    return undefined
  if (gap.test(said)) return 'gap'
  const asks = topicsOf(now)
  if (asks.has('which') || asks.has('where')) {
    if (asksHardness(text)) return 'softer'
    if (ofAge.test(said)) return 'newer'
    if (nuances.has('wear')) return 'worn'
    if (quicker.test(said)) return 'quicker'
    if (less.test(said)) return 'less'
    if (more.test(said)) return 'more'
  }
  return sum.test(said) ? 'sum' : undefined
}
