/** Sessions that a question names by their order in a day, like "the second session". */

import { ordinals } from './lapFigures'

/** The last session of a day, whatever its number. */
export const lastOfDay = -1

const noun = String.raw`(?:session|one|runs?|outings?|stints?|practice|sesj[aieę]|przejazd\w*|wyjazd\w*|tur[azey]|trening\w*|lauf|durchgang|training|tanda|sesion|manga|salida|(?<=te[nrs]?\s)turn)\b`
/** What may follow an ordinal whose noun is left out: "than in the first today?" */
const noNoun = String.raw`(?=\s*$|\s(?:ones?|of|from|today|to|and|or|than|vs|versus|against|was|i|a|do|niz|od|czy|dzis\w*|und|oder|als|gegen|zur?|heute?|war|schneller|besser|langsamer|verbessert|gutgemacht|gewonnen|verloren|quicker|faster|better|slower|szybs\w+|lepsz\w+|wolni\w+|mejor|mas|which|cual|ktora|welche\w?|y|o|e|con|que|hoy|de hoy|fue)\b)`
/** "A second slower" and "how many second slower" name no session. */
const notSeconds = String.raw`(?<!\b(?:a|one|half|per|many|few|\d+)\s(?=second))`
const last = 'last|final|ostatni\\w*|letzte[nr]?|ultima'

const ordinal = new RegExp(`^(?:${[...ordinals, last].join('|')})$`)

export const isOrdinal = (word: string) => ordinal.test(word)

/** "second" is 2; undefined for "last" and all other words. */
export function ordinalOf(word: string) {
  const at = ordinals.findIndex((words) => new RegExp(`^(?:${words})$`).test(word))
  return at < 0 ? undefined : at + 1
}

const numbers = [...ordinals, last].map((words, at) => ({
  number: at < ordinals.length ? at + 1 : lastOfDay,
  words,
}))

const both =
  /\b(?:both|two|2|obie|dwie|obu|dwoch|beiden?|zwei|dos|ambas)\s(?:\w+\s){0,2}(?:sessions|runs|outings|stints|sesj[ei]|przejazdy|turns|laufe|tandas|sesiones)\b/
const numbered =
  /\b(?:session|sesj[aie]|tanda|sesion)\s(?:nr\s|no\s|numero\s)?(\d)\b|\b(\d)(?:st|nd|rd|th|a)?\s(?:session|sesja|sesji|tanda|sesion)\b/g

type Found = { number: number; at: number; hasNoun: boolean }

const found = (text: string): Found[] =>
  [
    ...numbers.flatMap(({ number, words }) =>
      [
        ...text.matchAll(
          new RegExp(String.raw`${notSeconds}\b(?:${words})(?:(\s${noun})|${noNoun})`, 'g'),
        ),
      ].map(({ index, 1: named }) => ({ number, at: index, hasNoun: !!named })),
    ),
    ...[...text.matchAll(numbered)].map(({ index, 1: after, 2: before }) => ({
      number: Number(after ?? before),
      at: index,
      hasNoun: true,
    })),
  ].toSorted((one, other) => one.at - other.at)

/** The same for a part of a question, where a noun isn't needed to tell what "the first" is. */
export const ordinalsIn = (text: string) => found(text).map(({ number }) => number)

/** "Why were the last laps slower than the first ones?" */
const lapsCompared =
  /\b(?:last|final) (?:\w+ )?laps\b.*\bfirst ones\b|\b(?:first|opening) (?:\w+ )?laps\b.*\blast ones\b|\bletzten runden\b.*\bersten\b|\bostatnie okrazenia\b.*\bpierwsze\b|\bultimas vueltas\b.*\bprimeras\b/

const than = /\b(?:than|als|niz|que)\b/

/**
 * The numbers of the sessions that a question names: of two that it compares, the one that may be
 * the better one comes first. "The first" alone needs a comparison to mean a session.
 */
export function sessionOrderIn(text: string): number[] {
  if (lapsCompared.test(text)) return []
  const all = found(text)
  const isOfSessions = all.some(({ hasNoun }) => hasNoun) || all.length > 1
  const isCompared = than.test(text)
  // "the last session" alone is the latest one, of whatever day
  const isNumbered = all.some(({ number }) => number !== lastOfDay)
  if (!isNumbered || !(isOfSessions || isCompared)) return both.test(text) ? [lastOfDay, 1] : []
  const [one, other] = all
  if (!one || !other) return all.map(({ number }) => number)
  if (than.test(text.slice(one.at, other.at))) return [one.number, other.number]
  const rank = ({ number }: Found) => (number === lastOfDay ? Infinity : number)
  return [one, other].toSorted((a, b) => rank(b) - rank(a)).map(({ number }) => number)
}
