import { Refusal } from '../lib/refusal'
import { leastConfidence, type Line } from './columns'
import { texts } from './texts'

/** The user who uploads the picture, and the text that he entered with it. */
export type Sender = { name: string; context?: string }

const lettersOf = (text: string): string[] => text.toLowerCase().match(/[\p{L}\p{M}]+/gu) ?? []

/** Words on timing screens that are not names. */
const remarks = new Set(
  `lap laps runde runden rnd vuelta vueltas okr okrazenie tour giro time zeit best last pit out box stop inlap outlap
  invalid valid ungultig ideal total km kmh mph sec sek flag finish start ziel meta fast fastest slow
  qualifying free class over under race warm practice training session run stint`.split(/\s+/),
)

/** Words that may be names: recognised with some confidence, and none of `remarks`. */
export const namesIn = (line: Line) =>
  line
    .filter(({ confidence }) => confidence > 50)
    .flatMap(({ text }) => (/\d/.test(text) ? [] : lettersOf(text)))
    .filter((word) => word.length > 2 && !remarks.has(word))

/** The OCR model is English: it reads each accented letter as one or two English ones. */
function isSameWord(read: string, known: string) {
  const form = [...known].map((letter) => (/[a-z]/.test(letter) ? letter : '\\p{L}{1,2}')).join('')
  return new RegExp(`^${form}$`, 'u').test(read)
}

/** Whether one letter is wrong, missing or added. */
function isMisread(read: string, known: string) {
  const same = [...known].findIndex((letter, index) => !isSameWord(read[index] ?? '', letter))
  const [more, rest] = [read.slice(same), known.slice(same)]
  return [
    [more.slice(1), rest.slice(1)],
    [more.slice(1), rest],
    [more, rest.slice(1)],
  ].some(([one = '', other = '']) => isSameWord(one, other))
}

/**
 * Whether a line names the user: "LANG Mira", "M. Lang" and "Lang" alone match Mira Lang; "Lang, Eva"
 * does not.
 */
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
  // one of two names may be misread, if the OCR confidence was low
  const isAlmost =
    others.length === 1 &&
    others[0]!.length > 4 &&
    read.some(({ word, isSure }) => !isSure && isMisread(word, others[0]!))
  const longest = Math.max(0, ...whole.map(({ length }) => length))
  return longest > 2 && (hasInitials || isAlmost || read.length === 1)
}

/**
 * Start numbers in the text of the user: "#46", "no. 46", or a number alone. Other numbers may be a
 * date or a number of laps.
 */
function startNumbersIn(context: string) {
  const alone = /^\s*(\d{1,3})\s*$/.exec(context)
  const named = context.matchAll(
    /(?:#|\b(?:no|nr|num|number|nummer|startnummer|numer|número|dorsal|start)\b[.:]?)\s*#?(\d{1,3})\b(?![.:/]\d)/giu,
  )
  return [...(alone ? [alone] : []), ...named].map(([, number]) => Number(number))
}

/**
 * Whether a line belongs to the user, by his name or by the name or start number that he entered.
 * `numbers`: start numbers in the line.
 */
export function isSender(line: Line, numbers: number[], { name, context = '' }: Sender) {
  if (startNumbersIn(context).some((number) => numbers.includes(number))) return true
  const written = lettersOf(context)
  const [first, second] = namesIn(line) // club and motorcycle come after the name
  const isWritten = [first, second].some(
    (word) => word && word.length > 3 && written.some((known) => isSameWord(word, known)),
  )
  return isWritten || isNamed(line, name)
}

/** Whether the rows name different people: then it is a ranking, not the laps of one rider. */
export function namePeople(rows: Line[]) {
  const names = rows.map(namesIn)
  const isEverywhere = (word: string) =>
    names.filter((words) => words.includes(word)).length > 0.8 * rows.length
  const own = names.map((words) => words.filter((word) => !isEverywhere(word)).join(' '))
  const named = own.filter(Boolean)
  return named.length >= 0.6 * rows.length && new Set(named).size > 1
}

export const severalRiders = () => new Refusal(422, texts.severalRiders)

/** The only item that belongs to the user; throws if there is none or more than one. */
export function ownOf<Item>(items: Item[], isOwn: (item: Item) => boolean) {
  const own = items.filter(isOwn)
  if (own.length !== 1) throw severalRiders()
  return own[0]!
}
