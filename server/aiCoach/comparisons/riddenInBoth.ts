/** "Did I ride more in June or in July?", "more laps today than in June?": both times side by side. */

import { amountTexts } from '../answers/amountTexts'
import { bothBeside } from '../answers/bothFigures'
import { figureTexts } from '../answers/figureTexts'
import { sumOf } from '../answers/rideSums'
import { trainedIn } from '../answers/trainingDone'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { DateRange } from '../questions/dateRanges'
import { namesOnly } from '../questions/namesOnly'
import { dateRangeText, type Scope } from '../questions/scope'
import { beside, type Topic } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

/**
 * The lookaheads leave out words for how somebody rode: "more laps" matches, "more consistent" and
 * "less grip" do not. The patterns are spelled without accents ("haufiger", "czesciej"), so a text
 * has to be in that plain form before it is tested.
 */
const moreOrLess = anyOf([
  '(more|less|fewer)(?! (even|consistent|quick|fast|lean|grip))',
  '(mehr|weniger|ofter|haufiger)',
  '(wiecej|mniej|czesciej|rzadziej)',
  '(mas|menos)(?! (rapid|lent|regular|constant|fri|cal)\\w*)',
])
const often = anyOf(['often|times', 'ofter|haufiger', 'czesciej|rzadziej', 'veces|a menudo'])
const lessOf = anyOf(['less|fewer', 'weniger', 'mniej|rzadziej', 'menos'])

/**
 * A text that has such a word, but neither more nor less, leans on the question before it for its
 * two times.
 */
const ofEach = anyOf([
  'each|(in )?both',
  'jeweils|pro monat|(in )?beiden?',
  'po ile|kazd\\w+|w obu',
  'cada (uno|mes|dia)|en (los )?dos|ambos',
])

const ofRiding: Topic[] = beside('rode ride session lap km day event here today track season')
const categories = ['progress', 'track', 'event', 'session', 'motorcycle']

/**
 * Both ends of the range count, so a ride on the first or the last day is in.
 */
const isDuring =
  ({ from, to }: DateRange) =>
  ({ day }: { day: string }) =>
    day >= from && day <= to

/** What is counted: laps, where the question names nothing else. */
function measureOf({ said }: Scope, text: string) {
  // The order decides when several are named: laps win over km, and km over days.
  if (said.has('lap')) return 'laps'
  if (said.has('km')) return 'metres'
  // "More often" counts days, though the word day is not in it.
  return said.has('day') || often.test(text) ? 'days' : 'laps'
}

export const riddenInBoth: Comparison = {
  isMeant: (text) => moreOrLess.test(text) || ofEach.test(text),
  answerTo(talk, text) {
    const { records, formatter, category, before } = talk
    // "did I ride more in June or in July?", "how many laps each?"
    const isMore = !moreOrLess.test(text) && !talk.scope.times.length
    // A text without more or less and without a time of its own can only go on with the last
    // question. That one must have asked for more or less itself, or there is no answer here.
    const last = before.at(-1) ?? ''
    const told = isMore && moreOrLess.test(plain(last)) ? talk.scopeOf(talk.read(last)) : undefined
    if (isMore && !told) return undefined
    // Times and places come from the earlier question, the topics from the present one. So after
    // "more in June or in July?", "how many km each?" keeps both months and switches the measure
    // to metres.
    const scope: Scope = told ? { ...told, said: talk.scope.said } : talk.scope
    const { said, nuances, times, places, home, related } = scope
    const [one, other, ...more] = times
    // Exactly two times can be set side by side: one alone or a third gives no answer, and neither
    // does a question about pace.
    if (!one || !other || more.length || nuances.has('quicker') || nuances.has('slower'))
      return undefined
    // Training has to be handled ahead of the riding checks, because its category is not in the
    // list and would be turned away there.
    if (category === 'training' && said.has('train') && !records.owner.grant)
      return () => ({
        head: [one, other].map((time) => trainedIn(records, formatter, time).text).join(' '),
      })
    // "Today" is a time and does not show that riding is meant, so it doesn't count here. It stays
    // in the list for the next check, where it may stand beside the other topics.
    const isOfRiding = ofRiding.some((topic) => topic !== 'today' && said.has(topic))
    if (!categories.includes(category) || !isOfRiding || !namesOnly(said, ofRiding))
      return undefined
    // The place named first wins over home. Without a place id the filter below lets rides at all
    // tracks through.
    const place = places[0] ?? home
    // The motorcycle of the scope counts only on a motorcycle's own page, unless one is named in
    // the question.
    const bike =
      scope.named.motorcycle ?? (category === 'motorcycle' ? related.motorcycle : undefined)
    const rides = records
      .rides()
      .filter(({ trackId }) => !place?.id || trackId === place.id)
      .filter(({ motorcycleId }) => !bike || motorcycleId === bike)
    const measure = measureOf(scope, text)
    const { say, distance } = formatter
    // Without a place the name is just the date range, as the empty part is dropped before
    // joining.
    const sides = [one, other].map((time) => ({
      name: [place?.name, dateRangeText(time, formatter)].filter(Boolean).join(', '),
      sum: sumOf(rides.filter(isDuring(time)), formatter),
    }))
    const textOf = {
      laps: (amount: number) => say(amountTexts.onlyLaps, { amount }),
      days: (amount: number) => say(amountTexts.onlyDays, { amount }),
      // The sum is in metres and the formatter gets kilometres: 42500 is handed over as 42.5.
      metres: (amount: number) => distance(amount / 1000),
    }[measure]
    const compared = {
      sides: sides.map(({ name, sum }) => ({ name, amount: sum[measure] })),
      textOf,
    }
    // A side without any ride still gets its own sentence, the one for no sessions, so that both
    // times are told.
    return () => ({
      ...bothBeside(formatter, compared, lessOf.test(text) ? 'less' : 'more'),
      facts: sides.map(({ name, sum }) =>
        say(sum.count ? amountTexts.ridden : figureTexts.noSessions, { where: name, ...sum }),
      ),
    })
  },
}
