/** "My best lap this morning?", "which lap number was that?", "and the second best?": both are about the very ride that was told. */

import { plain } from '../lib/plainText'
import { lapTexts as texts } from './answers/lapTexts'
import { nthLap, placeOfLap } from './answers/nthLap'
import { whenRidden } from './answers/partOfDay'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { askedBefore } from './questions/toldBefore'
import { nuancesIn, type Topic } from './questions/topics'
import { recordsTold } from './recordsTold'
import type { Talk } from './talk'

export const whichNumber = anyOf([
  '^(and |so |n )*(on |in )?((which|what|wot) (lap|number|number lap)|((which|what|wot) )?lap (number|no|nr))( (of|the|session|run|was|is|did|i|do|that|it|this|set|get|ride|one|on|in|then))*$',
  '^(und |also )*(in |auf )?((der |die |das )?wievielte[rnsm]?( runde)?|(welche[rnm]?|was fur eine) (runde|rundennummer|nummer))( (war|ist|wars|das|die|es|hab|habe|ich|bin|gefahren|denn|so|geschafft|runde))*$',
  '^(a |i |to )*(na |w )?(ktor\\w+|jaki\\w*) (to )?(bylo |byl )?(z kolei )?(numer )?(okrazeni\\w+|kol\\w+|numer)( (to|bylo|byl|je|zrobil\\w*|wykrecil\\w*|pojechal\\w*|okrazenia|kolka))*$',
  '^(y |e )*(en |de )?(que|q|k|cual) (fue )?(numero de vuelta|numero|vuelta)( (la|lo|fue|era|eran|hice|marque|es|esa|eso|de|vuelta|consegui|rode|saque))*$',
])
/** "And the second best?", "and the third?" */
const nextBest = (names: { en: string; de: string; pl: string; es: string }) =>
  anyOf([
    `^(and |so |what about |how about |whats |what was |which was )*(the |my )*(${names.en})( (best|quickest|fastest|one|lap|then|time))*$`,
    `^(und |was war |welche war |wie war )*(die |meine )?(${names.de}) ?(beste|schnellste)?( (runde|zeit|davon|dann))*$`,
    `^(a |i |jakie |bylo |to )*(${names.pl})( (najlepsze|najszybsze|najlepszy|w kolejnosci|co do szybkosci|okrazenie|kolko|czas))*$`,
    `^(y |cual |fue |es )*(la |mi )?(${names.es})( (vuelta|mejor|mas rapida))*$`,
  ])
const nextBests = [
  nextBest({
    en: 'second|2nd|next',
    de: 'zweite?|2|nachste?',
    pl: 'drugie|drugi|nastepne',
    es: 'segunda|2a?|siguiente',
  }),
  nextBest({ en: 'third|3rd', de: 'dritte?|3', pl: 'trzecie|trzeci', es: 'tercera|3a?' }),
]

const ofWholeTrack: Topic[] = ['record', 'track', 'altogether', 'season']
const ofOneRide: Topic[] = ['session', 'qualifying', 'raceRun']

/** The ride that the last answer told, with its laps, the quickest first, and the place of the one that was told. */
function rideTold({ records, formatter, told }: Talk) {
  const line = told.at(-1) ?? ''
  const [id, ...others] = recordsTold(records, 'session', formatter)(line)
  const rides = records.rides()
  // the best lap of a track is told with its day, and not with its hour
  const ofLap = rides.find(
    ({ track, bestLapTime }) =>
      !!bestLapTime && line.includes(track.name) && line.includes(formatter.lap(bestLapTime)),
  )
  const ride = others.length ? undefined : (rides.find((one) => one.id === id) ?? ofLap)
  const laps = ride ? records.lapsOf(ride.id) : []
  const sorted = laps.toSorted((one, other) => one.time - other.time)
  const at = sorted.findIndex(({ time }) => line.includes(formatter.lap(time)))
  return ride && at >= 0 ? { ride, sorted, at } : undefined
}

/** The place among the best laps that a message asks for; 0 if it asks for none. */
const placeAsked = (text: string) => nextBests.findIndex((words) => words.test(text)) + 1

const asksMore = (message: string) => {
  const text = plain(message).trim()
  return placeAsked(text) > 0 || whichNumber.test(text)
}

/** "My best lap here?", "and the second best?" may be of another day. */
function isOfThatRide({ category, earlier, before }: Talk) {
  const at = Math.max(
    0,
    before.findLastIndex((message) => !asksMore(message)),
  )
  const said = topicsOf(earlier[at]!)
  return (
    !nuancesIn(before[at]!).has('allTime') &&
    // "my best in the first session?", "and the second?" may mean the next session
    !said.has('first') &&
    (ofOneRide.some((topic) => said.has(topic)) ||
      (category === 'session' && !ofWholeTrack.some((topic) => said.has(topic))))
  )
}

const isOfSector = ({ earlier }: Talk) =>
  earlier.length > 0 && topicsOf(earlier.at(-1)!).has('sector')

/** "My second best lap here?", "and the third?": of all days, as the one before it. */
function placeOfAll(talk: Talk, place: number): Reply | undefined {
  const { records, formatter, before, category } = talk
  const at = Math.max(
    0,
    before.findLastIndex((message) => !asksMore(message)),
  )
  const first = plain(before[at]!)
  const told = category === 'session' ? undefined : askedBefore(talk, before.slice(0, at + 1))
  const ranked = placeOfLap(first)
  const isOfLaps = ranked?.end === 'best' || (!!told?.isOfBest && told.scope.said.has('lap'))
  if (!told?.scope.place || !isOfLaps) return undefined
  const answer = nthLap({ end: 'best', place })
  return { kind: 'figure', goesOn: true, answer: () => answer(records, formatter, told.scope) }
}

export function moreOfLapTold(talk: Talk): Reply | undefined {
  const { records, formatter, question } = talk
  if (!asksMore(question.text)) return undefined
  const next = placeAsked(plain(question.text).trim())
  const ofAll = next && !isOfThatRide(talk) ? placeOfAll(talk, next + 1) : undefined
  if (ofAll) return ofAll
  const found = next && !isOfThatRide(talk) ? undefined : rideTold(talk)
  // "my best sector 2?", "which lap was that on?"
  if (!found && !next && isOfSector(talk))
    return { kind: 'figure', goesOn: true, answer: () => ({ head: formatter.say(texts.notOnLap) }) }
  // "and the third?" goes on with the best lap or the second, but not with the slowest
  if (!found || (next && found.at >= next)) return undefined
  const { ride, sorted } = found
  const place = next || found.at
  const [best, meant] = [sorted[0], sorted[place]]
  if (!best || !meant) return undefined
  const { say, lap, seconds } = formatter
  const where = `${ride.track.name}, ${whenRidden(records, ride, formatter)}`
  const known = { where, lap: lap(meant.time), number: meant.lapNumber, laps: sorted.length }
  const ofBest = say(texts.toBest, { lap: lap(best.time), number: best.lapNumber })
  return {
    kind: 'figure',
    goesOn: true,
    answer: () =>
      place
        ? {
            head: say(texts.behindBest, {
              told: say(place === 1 ? texts.second : texts.nth, known),
              gap: seconds(meant.time - best.time),
            }),
            facts: [ofBest],
          }
        : { head: say(texts.onLap, known) },
  }
}
