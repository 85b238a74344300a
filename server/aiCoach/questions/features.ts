import { plain } from '../../lib/plainText'
import { extractNames, type Names } from './namedRecords'
import { dangerIn, signsIn, spoken } from '../dangers/danger'
import { dangers } from '../dangers/dangers'
import { doingsIn } from '../dangers/narrowedDanger'
import { read } from './topics'

/** So many letters of a longer word stand for all its forms. */
const stemLength = 4
/** In pairs of neighbouring words, more letters count. */
const pairedLength = 5

/** Without the names of a rider's own records. */
export const nothingKnown: Names = {
  isOwn: true,
  things: [],
  places: [],
  mechanics: new Set(),
  garage: { motorcycle: [], setup: [] },
}

const pairsOf = (items: string[]) =>
  items.flatMap((one, at) => items.slice(at + 1).map((other) => `${one}+${other}`))

const wordsOf = (text: string) =>
  plain(text)
    .split(' ')
    .filter(Boolean)
    .map((word) => (/^\d+$/.test(word) ? '#' : word))

/** The words of a message, pairs of neighbouring words, stems and topics. */
function wordFeatures(text: string, words: string[]) {
  const topics = [...new Set(read(text).flatMap((word) => word.topics))]
    .filter((topic) => topic !== 'filler')
    .sort()
  return [
    ...words.map((word) => `w${word}`),
    ...words.map((word, at) => `b${words[at - 1] ?? ''} ${word}`),
    ...words
      .filter((word) => word.length > stemLength)
      .map((word) => `s${word.slice(0, stemLength)}`),
    ...topics.map((topic) => `t${topic}`),
    ...pairsOf(topics).map((pair) => `p${pair}`),
    `k${topics.join('+')}`,
  ]
}

/** All groups of neighbouring letters, which a word shares with its forms, compounds and typos. */
function lettersOf(word: string) {
  const marked = `^${word}$`
  const count = Math.max(0, marked.length - stemLength + 1)
  return Array.from({ length: count }, (_, at) => marked.slice(at, at + stemLength))
}

/** The features by which the coach recognises what a message is about. */
export function featuresOf(known: Names, text: string) {
  const unnamed = extractNames(known, text).text // names of tracks and records say nothing about the question
  const words = wordsOf(unnamed)
  const stems = words.map((word) => word.slice(0, pairedLength))
  return [
    ...new Set([
      ...wordFeatures(unnamed, words),
      ...words.flatMap(lettersOf).map((letters) => `g${letters}`),
      ...stems.map((stem, at) => `c${stems[at - 1] ?? ''} ${stem}`),
    ]),
  ]
}

/** The same for what a message means on the page where it is asked. */
export const wholeFeaturesOf = (known: Names, text: string, page: string) => [
  ...featuresOf(known, text),
  `@${page}`,
]

/** The features by which the coach recognises the language of a message. */
export const languageFeaturesOf = (text: string) => [
  ...new Set(
    text
      .toLowerCase()
      .split(/[^\p{L}¿¡]+/u)
      .filter(Boolean)
      .flatMap((word) => [`w${word}`, ...lettersOf(word)]),
  ),
]

/** The features by which the coach recognises that a message tells of a danger. */
export function dangerFeaturesOf(text: string) {
  const signs = [...new Set(signsIn(text).flatMap(({ topics }) => topics))].sort()
  const doings = [...doingsIn(text)].sort()
  const told = dangerIn(text, 'progress')
  return [
    ...featuresOf(nothingKnown, spoken(text)),
    ...signs.map((sign) => `d${sign}`),
    ...pairsOf(signs).map((pair) => `e${pair}`),
    ...[...doings, ...pairsOf(doings)].map((doing) => `f${doing}`),
    `r${told ? dangers.indexOf(told) : ''}`,
    `q${!!told}`,
  ]
}
