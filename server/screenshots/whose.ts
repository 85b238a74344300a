import { Refusal } from '../lib/refusal'
import { leastConfidence, type Line } from './columns'
import { texts } from './texts'

/** Who sends the picture, and what he wrote beside it. */
export type Sender = { name: string; context?: string }

const lettersOf = (text: string): string[] => text.toLowerCase().match(/[\p{L}\p{M}]+/gu) ?? []

/** What timing systems write beside laps, in the languages of their screens; no names. */
const remarks = new Set(
  `lap laps runde runden rnd vuelta vueltas okr okrazenie tour giro time zeit best last pit out box stop inlap outlap
  invalid valid ungultig ideal total km kmh mph sec sek flag finish start ziel meta fast fastest slow
  qualifying free class over under race warm practice training session run stint`.split(/\s+/),
)

/** Words that may be names: the engine is sure of them, and they are no remark. */
export const namesIn = (line: Line) =>
  line
    .filter(({ confidence }) => confidence > 50)
    .flatMap(({ text }) => (/\d/.test(text) ? [] : lettersOf(text)))
    .filter((word) => word.length > 2 && !remarks.has(word))

/** The engine knows no letters but English ones: it reads others as one or two of those. */
function isSameWord(read: string, known: string) {
  const form = [...known].map((letter) => (/[a-z]/.test(letter) ? letter : '\\p{L}{1,2}')).join('')
  return new RegExp(`^${form}$`, 'u').test(read)
}

/** One letter wrong, too many or missing. */
function isMisread(read: string, known: string) {
  const same = [...known].findIndex((letter, index) => !isSameWord(read[index] ?? '', letter))
  const [more, rest] = [read.slice(same), known.slice(same)]
  return [
    [more.slice(1), rest.slice(1)],
    [more.slice(1), rest],
    [more, rest.slice(1)],
  ].some(([one = '', other = '']) => isSameWord(one, other))
}

/** "LANG Mira", "M. Lang" and a lone "Lang" are Mira Lang; "Lang, Eva" is not. */
function isNamed(line: Line, name: string) {
  const read = line.flatMap(({ text, confidence }) =>
    (/\d/.test(text) ? [] : lettersOf(text))
      .filter((word) => !remarks.has(word))
      .map((word) => ({ word, isSure: confidence >= leastConfidence })),
  )
  const known = lettersOf(name)
  const whole = known.filter((own) => read.some(({ word }) => isSameWord(word, own)))
  const others = known.filter((own) => !whole.includes(own))
  const hasInitials = others.every((own) => read.some(({ word }) => word === own[0]))
  // of two names, one may be misread where the engine itself was not sure
  const isAlmost =
    others.length === 1 &&
    others[0]!.length > 4 &&
    read.some(({ word, isSure }) => !isSure && isMisread(word, others[0]!))
  const longest = Math.max(0, ...whole.map(({ length }) => length))
  return longest > 2 && (hasInitials || isAlmost || read.length === 1)
}

/** Start numbers are named as such, or stand alone: a day or a count of laps is none. */
function startNumbersIn(context: string) {
  const alone = /^\s*(\d{1,3})\s*$/.exec(context)
  const named = context.matchAll(
    /(?:#|\b(?:no|nr|num|number|nummer|startnummer|numer|número|dorsal|start)\b[.:]?)\s*#?(\d{1,3})\b(?![.:/]\d)/giu,
  )
  return [...(alone ? [alone] : []), ...named].map(([, number]) => Number(number))
}

/**
 * Whether these words name the sender: as his account does, or as he wrote beside the picture.
 * `numbers` are start numbers, no others.
 */
export function isHis(line: Line, numbers: number[], { name, context = '' }: Sender) {
  if (startNumbersIn(context).some((number) => numbers.includes(number))) return true
  const written = lettersOf(context)
  const [first, second] = namesIn(line) // behind them come clubs and motorcycles
  const isWritten = [first, second].some(
    (word) => word && word.length > 3 && written.some((known) => isSameWord(word, known)),
  )
  return isWritten || isNamed(line, name)
}

/** Rows that name different people: not one rider's laps, but a ranking. */
export function namePeople(rows: Line[]) {
  const names = rows.map(namesIn)
  const isEverywhere = (word: string) =>
    names.filter((words) => words.includes(word)).length > 0.8 * rows.length
  const own = names.map((words) => words.filter((word) => !isEverywhere(word)).join(' '))
  const named = own.filter(Boolean)
  return named.length >= 0.6 * rows.length && new Set(named).size > 1
}

export const severalRiders = () => new Refusal(422, texts.severalRiders)

/** What is the sender's, where others have theirs beside it. */
export function ownOf<Item>(items: Item[], isOwn: (item: Item) => boolean) {
  const own = items.filter(isOwn)
  if (own.length !== 1) throw severalRiders()
  return own[0]!
}
