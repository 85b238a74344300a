/** Answers about what is recorded of a track: its length, place, direction and bends. */

import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { type Answering, type Asked, saidIn } from './answerParts'
import { numbered } from './cornerAnswers'
import type { FigureAnswering } from './figureAnswers'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { languageIn, nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { trackName } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { trackTexts as texts } from './trackTexts'

/** What is recorded of a track, each fact as a sentence. */
function trackFacts(records: RiderRecords, { say, length: lengthText }: Formatter, id: string) {
  const { name: track, length, numberOfCorners: corners, trackDirection } = records.track(id)
  return {
    length: length
      ? say(texts.length, { track, length: lengthText(length) })
      : say(texts.noLength, { track }),
    corners: corners
      ? say(texts.cornersThere, { track, corners })
      : say(texts.noCornerCount, { track }),
    direction: say(trackDirection ? texts[trackDirection] : texts.noDirection, { track }),
  }
}

type Fact = keyof ReturnType<typeof trackFacts>

/** The words that ask for a fact beside the first one: "how many corners, and which way round?" */
const factTopics: Record<Fact, Topic[]> = {
  length: ['long', 'km', 'far'],
  corners: ['corner', 'cornering'],
  direction: ['direction'],
}

/** All facts that a question asks for, `main` in any case. */
function factsAsked(records: RiderRecords, formatter: Formatter, asked: Asked, main: Fact): Answer {
  const said = saidIn(asked)
  const facts = trackFacts(records, formatter, asked.id)
  const wanted = (Object.keys(factTopics) as Fact[]) // `Object.keys` returns strings
    .filter((fact) => fact === main || factTopics[fact].some((topic) => said.has(topic)))
    .toSorted((one, other) => Number(other === main) - Number(one === main))
  const beside = main === 'length' ? facts.corners : facts.length
  return {
    head: wanted.map((fact) => facts[fact]).join(' '),
    facts: [wanted.length === 1 && beside],
  }
}

export const trackLength: Answering = (records, formatter, asked) =>
  nuancesIn(asked.text).has('straight')
    ? {
        head: formatter.say(texts.noStraights, { track: trackName(records, asked.id) }),
        facts: [trackFacts(records, formatter, asked.id).length],
      }
    : factsAsked(records, formatter, asked, 'length')

/** So many tracks an answer lists. */
const mostTracks = 8

export const trackPlace: Answering = (records, formatter, { id }) => {
  const { name: track, location, country } = records.track(id)
  const place = [...new Set([location, country])].filter(Boolean).join(', ')
  return {
    head: formatter.say(place ? texts.place : texts.noPlace, { track, place }),
    facts: [trackFacts(records, formatter, id).length],
  }
}

/** The longest of the rider's tracks, or the shortest, and the others after it. */
export const tracksByLength: FigureAnswering = (records, formatter, { nuances }) => {
  const { say, length: lengthText } = formatter
  const way = nuances.has('shortest') ? 1 : -1
  const lengths = records
    .tracks()
    .flatMap(({ name: track, length }) => (length ? [{ track, length }] : []))
    .toSorted((one, other) => way * (one.length - other.length))
    .map(({ track, length }) => say(texts.length, { track, length: lengthText(length) }))
  return { head: lengths[0] ?? say(texts.noLengths), facts: lengths.slice(1, mostTracks) }
}

/** In German, "der" is an article and no short form of "right". */
const withoutArticle = (text: string) =>
  languageIn(text) === 'de' ? text.replace(/\bder\b/gi, '') : text

const sides = [
  anyOf(['left', 'links\\w*', 'linke\\w*', 'lew\\w+', 'izquierd\\w+|izq']),
  anyOf(['right', 'rechts\\w*', 'rechte\\w*', 'praw\\w+', 'derech\\w+|dcha']),
]
const mostly = anyOf([
  'mostly|mainly|more|handed|handers?',
  'meist\\w*|mehr|uberwiegend|vorwiegend|hauptsachlich',
  'glownie|wiecej|przewaz\\w+|raczej',
  'mas|mayoria|mayormente|sobre todo|principalmente',
])
/** "Is it mostly left or right handed?" counts the bends, and asks for no direction. */
const comparesSides = (text: string) => mostly.test(text) && sides.every((side) => side.test(text))

/** "How many left-handers?" and "is turn 5 a right?"; undefined if a question is about neither. */
function bendsAsked(
  records: RiderRecords,
  formatter: Formatter,
  { id, corners, text }: Asked,
): Answer | undefined {
  const { say, list } = formatter
  const nuances = nuancesIn(withoutArticle(text))
  const said = topicsIn(text)
  const isForBoth = !corners.length && comparesSides(plain(text))
  const isForRight = isForBoth || nuances.has('rightHander')
  const isForSide = isForRight || nuances.has('leftHander')
  // "does it go round to the left?" is about the whole track
  const isForLap = !isForBoth && said.has('direction') && !said.has('corner') && !said.has('count')
  // "which way does 13 go?"
  const [number] = (!corners.length && !said.has('count') && /\b\d{1,2}\b/.exec(text)) || []
  const asked = number ? [Number(number)] : corners
  if (!asked.length && (!isForSide || isForLap)) return undefined
  const wanted = asked.map(numbered(records, id))
  const bends = records
    .bends(id)
    .filter(({ cornerNumber: corner }) => !wanted.length || wanted.includes(corner))
  const track = trackName(records, id)
  if (!bends.length) return { head: say(texts.noBends, { track }) }
  const [left, right] = (['L', 'R'] as const).map((side) =>
    bends.flatMap(({ cornerNumber, direction }) => (direction === side ? `T${cornerNumber}` : [])),
  ) as [string[], string[]] // one for each side
  const turns = [
    left.length > 0 && say(texts.goesLeft, { corners: list(left) }),
    right.length > 0 && say(texts.goesRight, { corners: list(right) }),
  ].filter((side) => side !== false)
  if (wanted.length) return { head: `${turns.join('; ')}.` }
  const counts = [
    say(texts.leftHanders, { track, count: left.length }),
    say(texts.rightHanders, { track, count: right.length }),
  ]
  if (isForRight && (isForBoth || nuances.has('leftHander')))
    return { head: counts.join(' '), facts: turns }
  const [head = '', other] = isForRight ? counts.toReversed() : counts
  return { head, facts: [...(isForRight ? turns.toReversed() : turns), other] }
}

export const trackCorners: Answering = (records, formatter, asked) =>
  bendsAsked(records, formatter, asked) ?? factsAsked(records, formatter, asked, 'corners')

export const trackDirection: Answering = (records, formatter, asked) =>
  bendsAsked(records, formatter, asked) ?? factsAsked(records, formatter, asked, 'direction')
