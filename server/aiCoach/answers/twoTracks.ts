/** The best laps of two tracks, whose times can't be compared: "what am I missing here to my best at Brno?" */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { type Formatter, plainly } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { figureSaid } from '../questions/figureSaid'
import { isOfLapTimes } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { kmh, rankedTracks } from './comparisonAnswers'
import { comparisonTexts } from './comparisonTexts'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { missing, ofAllRiders } from './gapToBest'
import { quickest } from './sessionFigures'
import { ridesAt } from './trackAnswers'

const bestOfBoth: Texts = {
  en: 'Your best laps: {track} {lap}, {other} {past}. The tracks differ in length, so their times cannot be compared.',
  pl: 'Twoje najlepsze okrążenia: {track} {lap}, {other} {past}. Tory mają różną długość, więc tych czasów nie da się porównać.',
  de: 'Deine besten Runden: {track} {lap}, {other} {past}. Die Strecken sind verschieden lang, darum lassen sich die Zeiten nicht vergleichen.',
  es: 'Tus mejores vueltas: {track} {lap}, {other} {past}. Los circuitos no miden lo mismo, así que los tiempos no se pueden comparar.',
}

/** Nothing if one of the tracks has no lap time. */
export function bestAtBoth(
  records: RiderRecords,
  { say, lap, speed }: Formatter,
  tracks: [string, string],
): Answer | undefined {
  const [best, past] = tracks.map((id) => quickest(ridesAt(records, id)))
  const hasSpeeds = !!best?.track.length && !!past?.track.length
  return (
    best &&
    past && {
      head: say(bestOfBoth, {
        track: best.track.name,
        lap: lap(best.bestLapTime),
        other: past.track.name,
        past: lap(past.bestLapTime),
      }),
      facts: [
        hasSpeeds &&
          `${say(comparisonTexts.speed)}: ${[best, past]
            .map((one) => plainly(`${one.track.name} ${speed(kmh(one))}`))
            .join(', ')}`,
      ],
    }
  )
}

const onThisTrack = anyOf(['here', 'hier|da', 'tu|tutaj', 'aqui|aca'])

const matching = anyOf([
  '(to|i) match( what| my)?|equal(l?ing)?|as (quick|fast) (\\w+ )?as',
  'mithalten|so schnell (\\w+ ){0,2}wie',
  'dorowna\\w+|wyrowna\\w+|tak szyb(ko|ka|ki) (\\w+ )?jak',
  'igualar\\w*|tan rapid[oa] (\\w+ )?como',
])
const ownPace = anyOf([
  '(what|how) i (do|did|ride|run|lap|go|manage) (at|in|on)|my (pace|speed|level) (at|in|from)',
  '(was|wie) ich (in|auf|am) (\\w+ ){0,3}(fahre?|schaffe?|mache?|drehe?)',
  'co (robie|krece|jezdze|wykrecam)',
  'lo que (hago|ruedo|giro|marco|saco)',
])

/** "What do I lack to match what I do at Brno?" */
const isToMatch = (text: string) =>
  matching.test(text) || (missing.test(text) && ownPace.test(text))

/** Whether a question sets lap times against those of a track that it names. */
export const setsAgainstTrack = (text: string) => missing.test(text) || isToMatch(text)

const besideGap: Topic[] = ['pack', 'below', 'left', 'far', 'howMuch', 'average', 'dayPart']

/** In Spanish, "the quickest that I did in Brno" has the word for "than", too. */
const thanThere = anyOf([
  'than (in|at|on)',
  '(als|wie) (in|im|am|auf|beim?)',
  '(niz|od) (we?|na)',
  'que en',
])

/** "What am I missing here to my best at Brno?" and "am I quicker here than at Brno?", asked about another track. */
function comparesOtherTrack(scope: Scope, text: string) {
  const { home, place, places, said, past, nuances, times, compared } = scope
  const isPace = nuances.has('than') && (nuances.has('quicker') || nuances.has('slower'))
  const isOther = !!home?.id && !!place?.id && home.id !== place.id
  const isAsThere = isToMatch(text)
  // "am I quicker than in Poznań?"
  const isOnlyThere = places.length === 1 && !times.length && !compared && thanThere.test(text)
  const isOfHere = onThisTrack.test(text) || (isPace && isOnlyThere)
  return (
    isOther &&
    (!past || onThisTrack.test(text)) &&
    // the Polish "to what" is also "ago"
    (isAsThere || (!said.has('last') && isOfHere && (isPace || missing.test(text)))) &&
    isOfLapTimes(said, isAsThere ? [...besideGap, 'last'] : besideGap) &&
    (!figureSaid(said) || figureSaid(said) === 'average') &&
    !ofAllRiders.test(text)
  )
}

const gapToOtherTrack: FigureAnswering = ofRides((records, formatter, { home, place }) => {
  const [here, there] = [home?.id ?? '', place?.id ?? '']
  const without = quickest(ridesAt(records, here)) ? place : home
  return (
    bestAtBoth(records, formatter, [here, there]) ?? {
      head: formatter.say(figureTexts.noTimes, { where: without?.name ?? '' }),
    }
  )
})

/** Nothing if a question doesn't compare the track of its page with another one. */
export function toOtherTrack(scope: Scope, text: string): FigureAnswering | undefined {
  if (!comparesOtherTrack(scope, text)) return undefined
  const isOfBest = scope.said.has('best') || scope.said.has('record') || isToMatch(text)
  // the ranking of the tracks is of no certain day, and of no average
  return isOfBest || scope.past || scope.said.has('average') ? gapToOtherTrack : rankedTracks
}
