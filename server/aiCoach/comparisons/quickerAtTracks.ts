/** "Am I quicker at Poznań or at Brno?": lap times of two tracks can't be compared, only the average speeds. */

import type { Texts } from '../../lib/language'
import { kmh, rankedTracks } from '../answers/comparisonAnswers'
import { isForTeam } from '../answers/rides'
import { quickest } from '../answers/sessionFigures'
import { anyOf, asksGapOnly } from '../questions/askingHow'
import { or } from '../questions/comparedRides'
import { isOfLapTimes } from '../questions/namesOnly'
import { askedBefore } from '../questions/toldBefore'
import { beside, type Topic } from '../questions/topics'
import { gainsIn } from '../answers/trackGains'
import type { Comparison } from './comparisonAsked'

/**
 * Compares two tracks in ways that don't depend on how long their laps are. quickerAtTracks passes
 * both tracks to rankedTracks, slowerThere sets the average speeds of the best laps side by side
 * and names the longer lap, and gainedAtTracks compares what was gained at each since the first
 * day. The last one also answers "by how much?", for which it reads the tracks out of its own
 * previous answer. All of them need exactly two tracks and decline when the question names a time.
 */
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
/**
 * Topics that may be named while the question is still about gained lap time; any talk of other
 * things is checked by isOfLapTimes.
 */
const ofGain: Topic[] = beside(
  'progress faster most best good slow where which season rode ride count',
)
const where = anyOf([
  '^(and )?(where|at which)( one| track)?( am i| was i)? (quicker|faster)$',
  '^(und )?(wo|auf welcher)( strecke)?( bin ich| fahr ich)? schneller$',
  '^(a |i )?(gdzie|na ktorym)( torze)?( jezdze| jestem)? (szybciej|szybsz\\w+)$',
  '^(y )?(donde|en cual)( voy| soy)? mas rapid[oa]$',
])

export const quickerAtTracks: Comparison = {
  // A word like "than" or "improved" rules the question out, because it asks for a gain or another
  // kind of comparison.
  isMeant: (text) =>
    quicker.test(text) && (or.test(text) || where.test(text)) && !gained.test(text),
  answerTo(talk, text) {
    const { records, formatter, category, scope, before } = talk
    // The bare question takes its tracks from the one asked before; without an earlier message the
    // current scope has to name them.
    const told = where.test(text) && before.length ? askedBefore(talk, before)?.scope : undefined
    const places = told?.places ?? scope.places
    const isOfRides = category === 'progress' || category === 'track'
    // place is set along with places, so that the scope doesn't still point to a track from
    // elsewhere.
    return isOfRides && places.length === 2 && !scope.times.length
      ? () => rankedTracks(records, formatter, { ...scope, places, place: places[0] })
      : undefined
  },
}

/**
 * The words of gained before its first placeholder ("More at ") also serve to recognize that
 * answer later. Each translation needs such words, as an empty opening would be found in any
 * answer.
 */
const texts = {
  gained: {
    en: 'More at {most}: {gap} since {since}. {least}: {other} since {earlier}.',
    pl: 'Więcej: {most}, {gap} od {since}. {least}: {other} od {earlier}.',
    de: 'Mehr in {most}: {gap} seit {since}. {least}: {other} seit {earlier}.',
    es: 'Más en {most}: {gap} desde el {since}. {least}: {other} desde el {earlier}.',
  },
  apart: {
    en: 'By {gap}: {most}, {least}.',
    pl: 'O {gap}: {most}, {least}.',
    de: 'Um {gap}: {most}, {least}.',
    es: 'Por {gap}: {most}, {least}.',
  },
  onlyOne: {
    en: '{most}: {gap} since {since}. At {least} you have lap times of one day only.',
    pl: '{most}: {gap} od {since}. {least}: czasy są tylko z jednego dnia.',
    de: '{most}: {gap} seit {since}. In {least} gibt es nur von einem Tag Rundenzeiten.',
    es: '{most}: {gap} desde el {since}. En {least} solo hay tiempos de un día.',
  },
  alike: {
    en: 'You ride equally fast at both: {speed} on average over your best lap. A lap of {longer} is longer, {length} against {other}.',
    pl: 'Na obu torach tempo jest takie samo: średnio {speed} na najlepszym okrążeniu. Okrążenie jest dłuższe na torze {longer}: {length} wobec {other}.',
    de: 'Du bist auf beiden gleich schnell: im Schnitt {speed} auf deiner besten Runde. Eine Runde ist länger in {longer}, {length} gegen {other}.',
    es: 'Vas igual de rápido en ambos: {speed} de media en tu mejor vuelta. La vuelta es más larga en {longer}, {length} frente a {other}.',
  },
  slower: {
    en: '{track}: there you are slower, {speed} on average over your best lap against {past}. A lap of {longer} is longer, {length} against {other}.',
    pl: '{track}: tam jeździsz wolniej, średnio {speed} na najlepszym okrążeniu wobec {past}. Okrążenie jest dłuższe na torze {longer}: {length} wobec {other}.',
    de: '{track}: Dort bist du langsamer, im Schnitt {speed} auf deiner besten Runde gegen {past}. Eine Runde ist länger in {longer}, {length} gegen {other}.',
    es: '{track}: allí vas más lento, {speed} de media en tu mejor vuelta frente a {past}. La vuelta es más larga en {longer}, {length} frente a {other}.',
  },
} satisfies Record<string, Texts>

const slowerOrNot = anyOf([
  'slow\\w*|quicker|faster|snail|crawl\\w*|am i (\\w+ )?(good|bad|better|rubbish|crap|worse)',
  'langsam\\w*|schneller|schnecke|lahm\\w*|schlechter|(gut|schlecht) unterwegs',
  'woln\\w+|szybci?ej|slimak\\w*|zolw\\w*|gorzej',
  'mas (lent[oa]|rapid[oa])|tortuga|caracol|peor|(tan )?mal voy|voy (tan )?mal',
])
/**
 * These words are very common, which is why they count only together with a word for slow or
 * quick.
 */
const thanThere = anyOf([
  'than|compared (to|with)|against|vs',
  'als|wie|verglichen mit|im vergleich (zu|zum|mit)|gegen\\w*',
  'niz|od|w porownaniu (z|do)|wobec',
  'que|q|comparad[oa] con|respecto al?',
])
/** "Brno is 2:07, why am I so slow here?" */
const hereToo = anyOf(['here', 'hier|da', 'tu|tutaj', 'aqui|aca'])
/** A smaller difference of the average speeds tells nothing. */
const leastShare = 0.01

/** "I'm so much slower here than at Brno! Or is the lap just longer?" */
export const slowerThere: Comparison = {
  isMeant: (text) => slowerOrNot.test(text) && (thanThere.test(text) || hereToo.test(text)),
  tellsSeveral: true,
  answerTo({ records, formatter, category, scope }) {
    const { home, places, times, said } = scope
    // The track of the page is the unspoken side: on the page of Brno, "slower than at Poznań"
    // gives Brno and Poznań. If it is already named first, it is not added twice.
    const between = home && home.id !== places[0]?.id ? [home, ...places] : places
    const isOfRides = category === 'track' || category === 'progress'
    const isOfMore = said.has('corner') || said.has('sector') || said.has('average')
    if (!isOfRides || between.length !== 2 || times.length || isOfMore) return undefined
    // Takes the best own lap at each track, from wet rides if the question says wet and from dry
    // ones otherwise. A track without such a lap or without a known length drops out, as no speed
    // can be worked out for it. The rest are sorted by speed, the slower first.
    const [slow, quick] = between
      .flatMap(
        ({ id }) =>
          quickest(
            records
              .rides()
              .filter((ride) => ride.trackId === id && !isForTeam(ride))
              .filter(({ isWet }) => isWet === said.has('wet')),
          ) ?? [],
      )
      .filter(({ track }) => track.length)
      .toSorted((one, other) => kmh(one) - kmh(other))
    // With one side gone there is nothing to compare.
    if (!slow || !quick) return undefined
    const { say, speed, length } = formatter
    // Sorted again by length, because the slower track can be the shorter or the longer one.
    const [short, long] = [slow.track, quick.track].toSorted(
      (one, other) => one.length! - other.length!, // only tracks with a length are left
    )
    // At 150 against 151 km/h the difference of 1 is below 1.51, one percent of the quicker speed,
    // so both count as alike. 147 against 151 differ by 4 and are told as slower.
    const isAlike = kmh(quick) - kmh(slow) < leastShare * kmh(quick)
    return () => ({
      head: say(isAlike ? texts.alike : texts.slower, {
        track: slow.track.name,
        speed: speed(kmh(slow)),
        past: speed(kmh(quick)),
        longer: long!.name,
        length: length(long!.length!),
        other: length(short!.length!),
      }),
      isOfAll: true,
    })
  },
}

/** "Where did I improve more, at Brno or at Poznań?", on the own motorcycle. */
export const gainedAtTracks: Comparison = {
  // A question for the gap alone passes without naming tracks; answerTo then checks what was told
  // last.
  isMeant: (text) => (gained.test(text) && or.test(text)) || asksGapOnly(text),
  answerTo({ records, formatter, category, scope, told }, text) {
    const { say, seconds, day, number } = formatter
    // Gains of 1240 and 880 ms would read 1.2 and 0.9 s in tenths, with a difference of 0.4. In
    // hundredths, 1.24 and 0.88 give 0.36, which adds up.
    const exactly = (ms: number) => `${number(ms / 1000, 2)} s`
    const isGap = asksGapOnly(text)
    // "by how much?" goes on with this answer only
    const [opening = ''] = say(texts.gained).split('{')
    // The last answer has to contain the opening of the gained text, or "by how much?" refers to
    // something else.
    if (isGap && !told.at(-1)?.includes(opening)) return undefined
    const { times, said } = scope
    // The follow-up names no tracks, so they are found by their names in the last answer.
    const places = isGap
      ? records.tracks().filter(({ name }) => told.at(-1)?.includes(name))
      : scope.places
    const isOfRides = category === 'track' || category === 'progress'
    if (!isOfRides || places.length !== 2 || times.length || !isOfLapTimes(said, ofGain))
      return undefined
    // Relies on gainsIn putting the larger gain first. Team rides are left out before the gains
    // are worked out, so neither the first day nor the best lap can come from one.
    const [most, least] = gainsIn(
      records
        .rides()
        .filter((ride) => !isForTeam(ride) && places.some(({ id }) => id === ride.trackId)),
    )
    if (!most) return undefined
    // Without a second gain there is no difference to tell, and the full answer below is given
    // instead.
    if (isGap && least)
      return () => ({
        head: say(texts.apart, {
          // rounded to a tenth, the difference would look wrong
          gap: exactly(most.gapMs - least.gapMs),
          most: `${most.best.track.name} ${exactly(most.gapMs)}`,
          least: `${least.best.track.name} ${exactly(least.gapMs)}`,
        }),
      })
    // Looked up among the tracks asked about, since least is undefined when the second track has
    // no gain, and the onlyOne text still has to name it.
    const other = places.find(({ id }) => id !== most.best.trackId)
    return () => ({
      head: say(least ? texts.gained : texts.onlyOne, {
        most: most.best.track.name,
        gap: seconds(most.gapMs),
        since: day(most.first.day),
        least: other?.name ?? '',
        other: least ? seconds(least.gapMs) : '',
        earlier: least ? day(least.first.day) : '',
      }),
      isOfAll: true,
    })
  },
}
