import { plain } from '../../lib/plainText'
import { extractNames, type Names } from './namedRecords'
import { dangerIn, signsIn } from '../dangers/danger'
import { dangers } from '../dangers/dangers'
import { read } from './topics'

/** So many letters of a longer word stand for all its forms. */
const stemLength = 4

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

/**
 * The features by which the coach recognises what a message is about: its words, pairs of neighbouring words, stems
 * and topics. Names of tracks and records are left out, as they say nothing about the question.
 */
export function featuresOf(known: Names, text: string) {
  const { text: left } = extractNames(known, text)
  const words = plain(left)
    .split(' ')
    .filter(Boolean)
    .map((word) => (/^\d+$/.test(word) ? '#' : word))
  const topics = [...new Set(read(left).flatMap((word) => word.topics))]
    .filter((topic) => topic !== 'filler')
    .sort()
  return [
    ...new Set([
      ...words.map((word) => `w${word}`),
      ...words.map((word, at) => `b${words[at - 1] ?? ''} ${word}`),
      ...words
        .filter((word) => word.length > stemLength)
        .map((word) => `s${word.slice(0, stemLength)}`),
      ...topics.map((topic) => `t${topic}`),
      ...pairsOf(topics).map((pair) => `p${pair}`),
      `k${topics.join('+')}`,
    ]),
  ]
}

/** The features by which the coach recognises that a message tells of a danger. */
export function dangerFeaturesOf(text: string) {
  const signs = [...new Set(signsIn(text).flatMap(({ topics }) => topics))].sort()
  const told = dangerIn(text, 'progress')
  return [
    ...featuresOf(nothingKnown, text),
    ...signs.map((sign) => `d${sign}`),
    ...pairsOf(signs).map((pair) => `e${pair}`),
    `r${told ? dangers.indexOf(told) : ''}`,
    `q${!!told}`,
  ]
}
