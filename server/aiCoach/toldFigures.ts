/** The figures that an answer told, and how far apart two of them are: "by how much?", whatever they were about. */

import { amountTexts } from './answers/amountTexts'
import { bothBeside } from './answers/bothFigures'
import { bikeName } from './answers/recordNames'
import { tireName } from './answers/tireRecords'
import type { Answer } from './answer'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { type Figure, figuresIn, firstLine, type Kind } from './figuresIn'
import type { Formatter } from './formatter'
import { anyOf, asksGapOnly } from './questions/askingHow'
import { ofMoney } from './questions/ofMoney'
import { type Topic, topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

const texts = {
  apart: {
    en: 'Difference: {gap}. {one}; {other}.',
    pl: 'Różnica: {gap}. {one}; {other}.',
    de: 'Unterschied: {gap}. {one}; {other}.',
    es: 'Diferencia: {gap}. {one}; {other}.',
  },
} satisfies Record<string, Texts>

const howMuch = anyOf([
  '^(and |so )?(by )?how (much|many) (more|less|fewer|dearer|cheaper|quicker|faster|slower|older|newer|is (between|that apart)|between|apart)( (is|was|are|were))?( (that|it|this|them|they|those|the two|both))?( roughly| exactly)?$',
  '^(und |also )?(um )?wie ?viele? (mehr|weniger|teurer|billiger|gunstiger|schneller|langsamer|alter|unterschied|auseinander|dazwischen)( (ist|war|sind|waren|liegt|liegen))?( (das|es|die|der))?( ungefahr| genau| etwa)?$',
  '^(a |i |to )?o ile( to)? (wiecej|mniej|drozej|drozsz\\w*|taniej|tansz\\w*|szybciej|szybsz\\w*|wolniej|wolniejsz\\w*|starsz\\w*|nowsz\\w*)( to)?$',
  '^(y )?(en |por )?cuant[oa]s? (mas|menos|hay entre (las|los) dos|diferencia)( (car[oa]|barat[oa]|rapid[oa]|lent[oa]|viej[oa]|nuev[oa]))?( (es|fue|son|hay|aproximadamente))?$',
])

/** "By how much?", "how much dearer?", "how much between them?" */
export const asksDifferenceTold = (text: string) =>
  asksGapOnly(text) || howMuch.test(plain(text).trim())

const onlyHowMuch = anyOf([
  '^(and |so )?how much( roughly| exactly| about)?$',
  '^(und |also )?wie ?viel( ungefahr| genau| etwa| circa)?$',
  '^(a |i |to )?ile( mniej wiecej| dokladnie| okolo)?$',
  '^(y )?cuanto( mas o menos| exactamente)?$',
])

/** "How much?" may ask for a price, too. */
export const mayAskDifference = (text: string) =>
  asksDifferenceTold(text) || onlyHowMuch.test(plain(text).trim())

/** "July 2026: 34 laps" */
const opening = /^([^:.]{1,80}): /

/** What a figure belongs to: the last motorcycle, tire, setup or track that its line names before it. */
function nameOf(records: RiderRecords, line: string, { at }: Figure) {
  const names = [
    ...records.allMotorcycles().map(bikeName),
    ...records.tires().map(tireName),
    ...records.setups().map(({ name }) => name),
    ...records.tracks().map(({ name }) => name),
  ]
  const before = line.slice(0, at)
  const [last] = names
    .map((name) => ({ name, from: before.lastIndexOf(name) }))
    .filter(({ from }) => from >= 0)
    .toSorted((one, other) => other.from - one.from || other.name.length - one.name.length)
  return last?.name
}

type Side = { figure: Figure; name?: string }

/** "Difference: 3 days. Brno: 7 days; Poznań: 4 days." */
const isDifference = ([gap, one, other, ...more]: Figure[]) =>
  !!gap && !!one && !!other && !more.length && gap.amount === Math.abs(one.amount - other.amount)

/** Two figures of one kind that a line tells, or the quickest and the slowest of several lap times. */
function pairIn(figures: Figure[]): [Figure, Figure] | undefined {
  for (const kind of ['lap', 'money', 'distance', 'laps', 'days'] as const) {
    const told = figures.filter((one) => one.kind === kind)
    const alike = (isDifference(told) ? told.slice(1) : told).toSorted(
      (one, other) => one.amount - other.amount,
    )
    const [least, most] = [alike[0], alike.at(-1)]
    if (!least || !most || least === most || least.currency !== most.currency) continue
    if (alike.length === 2 || kind === 'lap') return [least, most]
  }
  return undefined
}

function textOf({ formatter, figure }: { formatter: Formatter; figure: Figure }) {
  const { lap, money, number: written, say, units } = formatter
  return (amount: number) => {
    if (figure.kind === 'lap') return lap(amount)
    if (figure.kind === 'money') return money(amount, figure.currency)
    // in the unit in which it was told
    if (figure.kind === 'distance') return `${written(amount)} ${units.distanceUnit}`
    if (figure.kind === 'setting') return written(amount)
    return say(figure.kind === 'days' ? amountTexts.onlyDays : amountTexts.onlyLaps, { amount })
  }
}

const namedAs: [Kind, Topic[]][] = [
  ['laps', ['lap']],
  ['distance', ['km']],
  ['money', ofMoney],
  ['days', ['day']],
]
/** The figure that a question asks for: "how many laps did I do that day?" asks for laps. */
const kindIn = (question: string) =>
  namedAs.find(([, topics]) => topics.some((topic) => topicsIn(question).has(topic)))?.[0]

type Asked = {
  /** The questions that were answered so. */
  questions?: string[]
  /** Only one figure of each answer is meant. */
  isOfBoth?: boolean
  /** In percent of the slower lap; other figures have no such share. */
  isShare?: boolean
}

/** The two figures that the last answer told, or those that the last two answers told. */
function sidesTold(
  records: RiderRecords,
  answers: string[],
  { questions = [], isOfBoth = false }: Asked,
) {
  const [line = '', earlier = ''] = answers.slice(-2).toReversed().map(firstLine)
  const own = figuresIn(line)
  const sideOf = (said: string, figure: Figure): Side => ({
    figure,
    name: figure.kind === 'setting' ? figure.of : nameOf(records, said, figure),
  })
  const inLine = isOfBoth ? undefined : pairIn(own)?.map((figure) => sideOf(line, figure))
  if (inLine) return { sides: inLine, isInLine: true }
  const asked = questions.map(kindIn).findLast(Boolean)
  const now = own.find(({ kind }) => kind === asked) ?? own[0]
  const before = figuresIn(earlier).find(({ kind }) => kind === now?.kind)
  if (!now || !before) return undefined
  const sides = [sideOf(earlier, before), sideOf(line, now)]
  const isOneThing = sides[0]!.name === sides[1]!.name
  return {
    // "Brno, July 2026" and "Brno, August 2026"
    sides: isOneThing
      ? sides.map((side, at) => ({ ...side, name: opening.exec(at ? line : earlier)?.[1] }))
      : sides,
    isOneThing,
  }
}

/** How far apart two figures are that were told, with both named. */
export function differenceTold(
  records: RiderRecords,
  formatter: Formatter,
  answers: string[],
  asked: Asked = {},
): Answer | undefined {
  const { sides = [], isInLine, isOneThing } = sidesTold(records, answers, asked) ?? {}
  const [one, other] = sides
  if (!one || !other || one.figure.currency !== other.figure.currency) return undefined
  const { kind } = one.figure
  const written = textOf({ formatter, figure: one.figure })
  const isOfTwo = !!one.name && !!other.name && one.name !== other.name
  // lap times of two tracks have no difference
  const isComparable = kind !== 'lap' || !isOfTwo || !!isOneThing
  if (asked.isShare && (kind !== 'lap' || !isComparable)) return undefined
  if (isOfTwo && (kind !== 'lap' || !isComparable)) {
    const beside = sides.map(({ name = '', figure }) => ({ name, amount: figure.amount }))
    return bothBeside(formatter, { sides: beside, textOf: written, isComparable }, 'gap')
  }
  const gap = Math.abs(one.figure.amount - other.figure.amount)
  // what nothing tells apart may be one and the same
  if (!gap || (!isInLine && kind !== 'lap')) return undefined
  const slower = Math.max(one.figure.amount, other.figure.amount)
  const gapText = kind === 'lap' ? formatter.seconds(gap) : written(gap)
  const [first, second] = sides.map(({ figure }) => written(figure.amount) + (figure.of ?? ''))
  return {
    head: formatter
      .say(texts.apart, {
        gap: asked.isShare ? formatter.percent(gap / slower, 1) : gapText,
        one: '{one}',
        other: '{other}',
      })
      .replace('{one}', () => first!)
      .replace('{other}', () => second!),
  }
}

/** "0.71 s slower" */
export const tellsDifference = (head: string) => /\d (s|%)(?!\p{L})/u.test(head)

/** Whether an answer tells a difference, or the two figures that it was to compare. */
export const tellsGap = ({ head }: Answer) =>
  tellsDifference(head) || figuresIn(firstLine(head)).length > 1
