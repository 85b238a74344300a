/** "Is this one quicker than R3?", "by how much?": the gap between the two laps that were told. */

import type { Texts } from '../../lib/language'
import { lapsBeside, tiresMeant } from '../answers/comparedTires'
import { anyOf, asksGapOnly } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

const between: Texts = {
  en: '{gap}: {lap} against {past}.',
  pl: '{gap}: {lap} wobec {past}.',
  de: '{gap}: {lap} gegen {past}.',
  es: '{gap}: {lap} frente a {past}.',
}

/**
 * The anchors let a message through if it is nothing but this follow-up, as "and how many laps
 * more"; a longer question doesn't match.
 */
const howManyMore = anyOf([
  '^(and |so )?(by )?how many( laps)?( more| fewer| less)?$',
  '^(und )?(um )?wie ?viele( runden)? (mehr|weniger)$',
  '^(a |i )?o? ?ile( okrazen| kolek)? (wiecej|mniej)$',
  '^(y )?cuantas( vueltas)? (mas|menos)$',
])

/** "Has it done more laps than R4?", "how many more?" */
export const lapsMore: Comparison = {
  isMeant: (text) => howManyMore.test(text),
  isFollowUp: true,
  answerTo({ records, formatter, category, question, before }) {
    // The follow-up names no tires itself, so the rider's previous message stands in as the text
    // in which `tiresMeant` looks for them. This needs at least one earlier message.
    const asked = { ...question, text: before.at(-1)! }
    const tires = category === 'tire' && records.sees('tires') ? tiresMeant(records, asked) : []
    // A difference takes exactly two tires; with one or three there is nothing to tell, and
    // `undefined` leaves the question unanswered here.
    const told = tires.length === 2 ? lapsBeside(formatter, tires) : undefined
    return told && (() => told)
  },
}

/**
 * Needs minutes, a colon and three decimals, so a mere gap such as "0.512" in the same line is not
 * taken for a lap. The `g` flag has to stay, as `matchAll` throws without it.
 */
const lapTimes = /(\d+):(\d\d)[.,](\d{3})/g

export const tireGap: Comparison = {
  isMeant: asksGapOnly,
  isFollowUp: true,
  answerTo({ records, formatter, category, told }) {
    const line = told.at(-1) ?? ''
    // Reads the laps back in milliseconds: "2:07.412" gives 2 * 60000 + 7412 = 127412. Sorting
    // puts the quicker one first, so the gap is never negative whichever lap was told first.
    const laps = [...line.matchAll(lapTimes)]
      .map(([, minutes, seconds, rest]) => Number(minutes) * 60_000 + Number(`${seconds}${rest}`))
      .toSorted((one, other) => one - other)
    const [quick, slow] = laps
    // laps of two tracks can't be compared
    const tracks = records.tracks().filter(({ name }) => line.includes(name))
    // Exactly two laps are also what makes `quick` and `slow` defined for the `!` below.
    if (category !== 'tire' || laps.length !== 2 || tracks.length !== 1) return undefined
    const { say, lap, seconds } = formatter
    return () => ({
      head: say(between, { gap: seconds(slow! - quick!), lap: lap(quick!), past: lap(slow!) }),
    })
  },
}
