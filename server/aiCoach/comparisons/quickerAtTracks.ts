/** "Am I quicker at Poznań or at Brno?": lap times of two tracks can't be compared, only the average speeds. */

import { rankedTracks } from '../answers/comparisonAnswers'
import { anyOf } from '../questions/askingHow'
import { or } from '../questions/comparedRides'
import { askedBefore } from '../questions/toldBefore'
import type { Comparison } from './comparisonAsked'

const quicker = anyOf([
  'quicker|faster|quickest|fastest|slower',
  'schneller|am schnellsten|langsamer',
  'szybciej|szybsz\\w+|wolniej\\w*',
  'mas (rapid[oa]|lent[oa])',
])
/** "Where did I get quicker?" asks for what was gained. */
const gained = anyOf([
  'got|gotten|getting|improv\\w*|than',
  'geworden|verbesser\\w*|als',
  'popraw\\w*|niz|od',
  'mejor\\w*|que',
])
const where = anyOf([
  '^(and )?(where|at which)( one| track)?( am i| was i)? (quicker|faster)$',
  '^(und )?(wo|auf welcher)( strecke)?( bin ich| fahr ich)? schneller$',
  '^(a |i )?(gdzie|na ktorym)( torze)?( jezdze| jestem)? (szybciej|szybsz\\w+)$',
  '^(y )?(donde|en cual)( voy| soy)? mas rapid[oa]$',
])

export const quickerAtTracks: Comparison = {
  isMeant: (text) =>
    quicker.test(text) && (or.test(text) || where.test(text)) && !gained.test(text),
  answerTo(talk, text) {
    const { records, formatter, category, scope, before } = talk
    const told = where.test(text) && before.length ? askedBefore(talk, before)?.scope : undefined
    const places = told?.places ?? scope.places
    const isOfRides = category === 'progress' || category === 'track'
    return isOfRides && places.length === 2 && !scope.times.length
      ? () => rankedTracks(records, formatter, { ...scope, places, place: places[0] })
      : undefined
  },
}
