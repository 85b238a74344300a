/** What "and before that?" counts from: the last questions that were no steps, and what the answers since then name. */

import { dayTexts } from './formatter'
import type { Reply } from './meanings'
import { type Step, stepSaid, type Thing } from './questions/stepSaid'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import { askedBefore } from './questions/toldBefore'
import { beside, type Topic } from './questions/topics'
import type { Talk } from './talk'

export type Told = NonNullable<ReturnType<typeof askedBefore>> & {
  /** The question in the rider's own words. */
  text: string
  /** The heads of its answer and of all since, the latest first. */
  lines: string[]
  /** The steps since then, the latest first. */
  steps: Step[]
}

const ofMore: Topic[] = beside('details booked lineup clock weather temperature', ofMoney)

/** "What does it cost?" and "where is it?" ask for more of what was told before. */
const asksMore = (asked: ParsedQuestion) => namesOnly(topicsOf(asked), ofMore)

/** What a step may count from: the latest question that is no step, and those that it asks for more of. */
export function toldLast(talk: Talk): Told[] {
  const { before, earlier, told } = talk
  const found: Told[] = []
  const lines: string[] = []
  const steps: Step[] = []
  for (const [at, text] of [...before.entries()].toReversed()) {
    lines.push(told[at] ?? '')
    const step = stepSaid(text)
    if (step) {
      steps.push(step)
      continue
    }
    const asked = askedBefore(talk, before.slice(0, at + 1))
    if (asked) found.push({ ...asked, text, lines: [...lines], steps: [...steps] })
    if (!asksMore(earlier[at]!)) break
  }
  return found
}

/** A stretch of days, from the first to the last. */
type Dated = { from: string; to: string }

const dayMs = 86_400_000
const daysOf = ({ from, to }: Dated) =>
  Array.from({ length: (Date.parse(to) - Date.parse(from)) / dayMs + 1 }, (_, at) =>
    new Date(Date.parse(from) + at * dayMs).toISOString().slice(0, 10),
  )

/** Where a line names a day; "2 May 2026" isn't named by "12 May 2026", but may follow it. */
function placeOf(line: string, day: string) {
  let at = line.indexOf(day)
  while (at > 0 && /\d/.test(line.charAt(at - 1))) at = line.indexOf(day, at + 1)
  return at < 0 ? Infinity : at
}

/** Where a line names one of some days. */
const placeIn = (line: string, dated: Dated) =>
  Math.min(
    ...daysOf(dated)
      .flatMap(dayTexts)
      .map((day) => placeOf(line, day)),
  )

/** Those of a list that a line names, in the order of its words. */
export const allNamedIn = <One extends Dated>(line: string, all: One[]) =>
  all
    .map((one) => ({ one, at: placeIn(line, one) }))
    .filter(({ at }) => at < Infinity)
    .toSorted((one, other) => one.at - other.at)
    .map(({ one }) => one)

/** The one of a list that the latest answer names first. */
export function namedIn<One extends Dated>(lines: string[], all: One[]) {
  for (const line of lines) {
    const [first] = allNamedIn(line, all)
    if (first) return first
  }
  return undefined
}

/** Those on the next day before or after it; `all` are in the order of time. */
export function besideIt<One extends Dated>(
  all: One[],
  { from }: Pick<Dated, 'from'>,
  way: Step['way'],
): One[] {
  const others = all.filter((one) => (way === 'before' ? one.from < from : one.from > from))
  const day = others.at(way === 'before' ? -1 : 0)?.from
  return others.filter((one) => one.from === day)
}

/** Whether a step may mean one of these things. */
export const mayMean = ({ names }: Step, things: Thing[]) =>
  !names.length || names.some((name) => things.includes(name))

export const figure = (answer: Reply['answer']): Reply => ({ kind: 'figure', goesOn: true, answer })
