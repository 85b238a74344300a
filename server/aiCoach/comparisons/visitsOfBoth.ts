/** "How many times have I ridden here against Brno?" counts the rides at both tracks. */

import { riddenAtEach } from '../answers/mostRidden'
import { distanceUnknown } from '../answers/trackNotRecorded'
import { setsAgainstTrack } from '../answers/twoTracks'
import { anyOf } from '../questions/askingHow'
import { against } from '../questions/comparedRides'
import { ofMoney } from '../questions/ofMoney'
import { beside, type Topic } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

/**
 * Even a plain "or" counts, so this tells little alone; `answerTo` makes up for it by asking for
 * exactly two tracks.
 */
const comparing = anyOf([
  '(than|compared (to|with)|or)',
  '(als|verglichen mit|im vergleich (zu|zum|mit)|oder|wie)',
  '(niz|w porownaniu (z|do)|czy|od)',
  '(mas|menos) (\\w+ ){0,4}que|comparad[oa] con|respecto (a|al)|o',
])
const howMuch = anyOf([
  'how (often|many|much)|more (often|times|laps|days|sessions)',
  'wie (oft|viele?)|wieviele?|(ofter|haufiger|mehr)',
  'ile|jak czesto|(czesciej|wiecej)',
  'cuant[oa]s?|mas (veces|vueltas|dias|tandas)',
])
const wayThere = anyOf([
  '(drive|journey|trip|way) (there|over|up|down)|to get to',
  'anfahrt\\w*|anreise\\w*|hinfahrt|weg dorthin',
  'dojazd\\w*|droga tam',
  'viaje|trayecto|desplazamiento',
])
/**
 * With one of these topics, "how much" asks for a figure or a price and not for a number of
 * visits.
 */
const ofOthers: Topic[] = beside('best fast average tire tires speed lean corner', ofMoney)

export const visitsOfBoth: Comparison = {
  isMeant: (text) =>
    howMuch.test(text) && !setsAgainstTrack(text) && (against.test(text) || comparing.test(text)),
  answerTo({ records, formatter, category, scope }, text) {
    const { home, places, said, nuances } = scope
    const isOfPace = nuances.has('quicker') || nuances.has('slower') || said.has('time')
    const isOther = places.length === 1 && !!home?.id && places[0]!.id !== home.id
    // On a track's page, naming Brno alone gives that track and Brno, in this order. Two named
    // tracks are taken as they stand. Naming just the page's own track leaves one, which is too
    // few to compare.
    const both = isOther ? [home, ...places] : places
    const isOfRides = category === 'track' || category === 'progress'
    if (!isOfRides || both.length !== 2 || isOfPace || ofOthers.some((topic) => said.has(topic)))
      return undefined
    // "is it worth more than Brno, by the way there alone?"
    if (wayThere.test(text)) return () => distanceUnknown(both[0]!.name, formatter)
    // The scope is passed on as one of a track even if the question came from the progress page,
    // with both tracks as its places.
    return () => riddenAtEach(records, formatter, { ...scope, category: 'track', places: both })
  },
}
