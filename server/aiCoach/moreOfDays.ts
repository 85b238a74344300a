/** Follow-ups about the days that the last answer named: "how warm was it each time?" and "what did I ride first after it?" */

import { plain } from '../lib/plainText'
import { daysRidden } from './answers/occasions'
import { weatherOf } from './answers/pastWeather'
import { surroundings } from './answers/recordingAnswers'
import { equipmentRidden } from './answers/riddenWith'
import type { Ride } from './answers/rides'
import { isTimed } from './answers/sessionFigures'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { classifyIntent } from './questions/intentClassifier'
import { namesOnly } from './questions/namesOnly'
import { askedLast, topicsOf } from './questions/parsedQuestion'
import { askedBefore } from './questions/toldBefore'
import { beside, nuancesIn, partsOf, type Topic } from './questions/topics'
import { allNamedIn, figure } from './stepsTold'
import type { Talk } from './talk'

/** The days with rides that the last answer names, in the order of its words. */
export function daysTold({ records, formatter, told }: Talk) {
  // With nothing told yet the line is empty, so no day can be found in it by its track or wording.
  const line = told.at(-1) ?? ''
  const days = daysRidden(records.rides(), formatter)
  const there = days.filter(({ where }) => line.includes(where))
  // Days whose place stands in the answer are preferred, which keeps a day at another track from
  // being matched. When the answer names no place, all ridden days remain candidates and the
  // wording alone decides.
  return allNamedIn(line, there.length ? there : days)
}

/** The ride of each of these days whose lap was told, or all of a day without a known one; the latest first. */
function ridesTold(talk: Talk, isKnown: (ride: Ride) => boolean) {
  // Laps are compared as text, so commas become points on both sides: "1:42,350" in the answer and
  // "1:42.350" from the formatter then count as the same lap.
  const withPoints = (text: string) => text.replaceAll(',', '.')
  const line = withPoints(talk.told.at(-1) ?? '')
  // The check for a timed ride comes first, so that a ride without a valid lap is never formatted
  // and searched for.
  const isTold = (ride: Ride) =>
    isTimed(ride) && line.includes(withPoints(talk.formatter.lap(ride.bestLapTime)))
  // The order of the answer's words is given up here for latest first. otherDayTold relies on this
  // when it picks the earlier of two days by its index.
  return daysTold(talk)
    .toSorted((one, other) => other.from.localeCompare(one.from))
    .map(({ rides }) => {
      // Only the first ride with a told lap counts. If it fails isKnown, the whole day is returned
      // instead, so that another ride of that day can supply the missing value.
      const quick = rides.find(isTold)
      return quick && isKnown(quick) ? [quick] : rides
    })
}

/**
 * These patterns are matched against the output of plain(), which is why they are written without
 * accents or umlauts.
 */
const eachTime = anyOf([
  'each (time|day|of (them|those|the two))|each$|(on |in )?both( of (them|those))?( the)? (days|times|months)|on both|both times|either (day|time)',
  'jeweils|beide (male|tage)|beiden (tagen|malen|monaten)|an beiden',
  'za kazdym razem|(w )?(oba|obydwa|obu|kazdy z tych) dni\\w*|(za )?oboma razami|i wtedy i wtedy',
  '(cada|ambos|los dos) dias?|cada (vez|un[oa])|(ambas|las dos) veces',
])

const ofWeather = ['session_weather', 'event_weather', 'track_conditions']

/** "Was I quicker in July than in June?", "how warm was it each time?" */
function eachDay(talk: Talk): Reply | undefined {
  // Answers only when the last answer named at least two ridden days, and then either with the
  // weather or with the equipment of each. Any other intent returns undefined and leaves the
  // question to the next handler.
  const { records, formatter, known, category, question, now } = talk
  if (!eachTime.test(plain(question.text)) || !records.sees('sessions')) return undefined
  // "will it rain on both days?"
  const isAhead = nuancesIn(question.text).has('ahead')
  // A question about the future, or one that names a time of its own, does not refer back to the
  // told days.
  if (isAhead || now.words.some(({ topics }) => partsOf(topics).includes('time'))) return undefined
  const label = classifyIntent(known, question.text, category)[0]?.label ?? ''
  const isOfWeather = ofWeather.includes(label)
  // For a weather question a ride without an air temperature is not known, so its day contributes
  // all of its rides. For other questions the ride with the told lap is enough.
  const days = ridesTold(talk, ({ airTemperature }) => !isOfWeather || airTemperature !== null)
  // Taking the first ride apart from the rest proves to the type checker that the list passed to
  // weatherOf is not empty.
  const [latest, ...others] = days.flat()
  if (days.length < 2 || !latest) return undefined
  if (isOfWeather) return figure(() => weatherOf(records, formatter, [latest, ...others]))
  if (label !== 'ridden_with') return undefined
  const said = topicsOf(now)
  // Equipment is asked for day by day, latest first, and a day without an answer drops out; the
  // remaining heads are joined into one text.
  const used = days.flatMap((rides) => equipmentRidden(records, formatter, { rides, said }) ?? [])
  return figure(() => ({ head: used.map(({ head }) => head).join(' ') }))
}

const thatTime = anyOf([
  'that time|that day|last time|(back )?then',
  'damals|(das|jenes|letztes) mal|beim letzten mal|an dem tag',
  'wtedy|tamt(ym|ego) (razem|razu|dnia)|poprzednim razem',
  '(esa|aquella|la otra|la ultima) vez|(ese|aquel) dia|entonces',
])

/** "Am I quicker than last time I came?", "and which tires did I have that time?" */
function otherDayTold(talk: Talk): Reply | undefined {
  const { records, formatter, known, category, question, now, before } = talk
  // "That time" is only clear after a comparison, so the message before must have contained a
  // "than".
  const isCompared = nuancesIn(before.at(-1) ?? '').has('than')
  if (!isCompared || !thatTime.test(plain(question.text)) || !records.sees('sessions'))
    return undefined
  const label = classifyIntent(known, question.text, category)[0]?.label
  const days = ridesTold(talk, () => true)
  // With exactly two days, latest first, index 1 is the earlier one: after "quicker in July than
  // in June?" it is the day in June. One day, or three, leaves open which is meant, so nothing is
  // answered.
  const rides = days.length === 2 ? days[1]! : []
  if (label !== 'ridden_with' || !rides.length) return undefined
  const used = equipmentRidden(records, formatter, { rides, said: topicsOf(now) })
  return used && figure(() => used)
}

const ofAsphalt: Topic[] = beside('asphalt temperature hot cold')

/** "What was the weather like that weekend?", "and the asphalt?" */
function asphaltThen(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before, read, scopeOf } = talk
  const said = topicsOf(now)
  const isOpen = !now.words.some(({ topics }) => partsOf(topics).includes('time'))
  // The question must name the asphalt and nothing beyond ofAsphalt, with no time or place of its
  // own; otherwise it is not about the day just told.
  const isAsked = said.has('asphalt') && namesOnly(said, ofAsphalt) && isOpen && !now.named.place
  if (!isAsked || nuancesIn(question.text).has('ahead') || !records.sees('sessions'))
    return undefined
  const days = daysTold(talk)
  const [ride] = days.flatMap(({ rides }) => rides)
  const isOfWeather = ofWeather.includes(askedBefore(talk, before)?.label ?? '')
  // The day must be unambiguous and the question before must have been about weather. Two told
  // days would leave open whose asphalt is meant.
  if (!ride || days.length > 1 || !isOfWeather) return undefined
  const place = { id: ride.trackId, name: ride.track.name }
  // The ride's day is stored as year-month-day. Turned round and joined with points it becomes
  // day.month.year, which is read like a typed message, so the scope is built the same way as for
  // a date the rider names.
  const dated = askedLast(read(ride.day.split('-').toReversed().join('.')), now)
  // The track comes from the ride itself, since the question was only let through without a place.
  const scope = scopeOf({ ...dated, named: { ...dated.named, place } })
  return figure(() => surroundings('trackTemperature')(records, formatter, scope))
}

const afterIt = anyOf([
  'after(wards| (it|that|this|the (break|gap|pause|layoff)))',
  'danach|nach (der|dieser) (pause|unterbrechung)|darauf',
  'po (niej|tym|tej przerwie|przerwie)|potem',
  'despues|tras (eso|ella|la pausa|el paron)',
])
const beforeIt = anyOf([
  'before (it|that|this|the (break|gap|pause|layoff))',
  'davor|vorher|vor (der|dieser) (pause|unterbrechung)',
  'przed (nia|tym|ta przerwa|przerwa)|wczesniej',
  'antes( de (eso|ella|la pausa|el paron))?',
])
const ofRiding: Topic[] = beside(
  'ride rode riddenOn outfit bike track session day event use done last',
)

/** "What was my longest break?", "and what did I ride first after it?" */
function rideBesideBreak(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before } = talk
  const text = plain(question.text)
  const said = topicsOf(now)
  // Exactly one direction must be named: a question with both "after it" and "before it", or with
  // neither, is not answered.
  const isAfter = afterIt.test(text)
  const isAsked =
    isAfter !== beforeIt.test(text) &&
    ofRiding.some((topic) => said.has(topic)) &&
    namesOnly(said, ofRiding)
  const told = isAsked && records.sees('sessions') ? askedBefore(talk, before) : undefined
  if (!told?.scope.said.has('longPause')) return undefined
  const days = daysTold(talk)
  // The answer names the day before the break first and the day after it last, so "after" takes
  // the last day and "before" the first.
  const day = days.at(isAfter ? -1 : 0)?.from
  // One date can appear in several entries, so the rides of all entries with that date are
  // gathered before sorting by time.
  const rides = days
    .filter(({ from }) => from === day)
    .flatMap((one) => one.rides)
    .toSorted((one, other) => one.date.localeCompare(other.date))
  // Nearest to the break means the earliest ride of the day after it, or the latest ride of the
  // day before it.
  const ride = rides.at(isAfter ? 0 : -1)
  const used =
    ride && equipmentRidden(records, formatter, { rides: [ride], said: new Set<Topic>(['bike']) })
  return used && figure(() => used)
}

/**
 * The first handler with a reply wins. eachDay precedes otherDayTold, as both can answer about
 * equipment, and a question for both days should not be cut down to the earlier one.
 */
export const moreOfDays = (talk: Talk): Reply | undefined =>
  rideBesideBreak(talk) ?? eachDay(talk) ?? otherDayTold(talk) ?? asphaltThen(talk)
