/** "How hot was the track, and did it affect my times?": the temperature of that day, then what other days there tell. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { weatherThen, withAir } from '../answers/pastWeather'
import { asphaltAndAir } from '../answers/recordingAnswers'
import { ridesMeant } from '../answers/ridesMeant'
import { isForTeam } from '../answers/rides'
import { bandOf, closest } from '../answers/sessionFigures'
import { airRows, ridesAt } from '../answers/trackAnswers'
import type { Reply } from '../meanings'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { Talk } from '../talk'
import type { Comparison } from './comparisonAsked'

/**
 * Joins two answers: how hot it was on the day that is meant, and whether rides at that track come
 * closer to their best in another temperature band. heatOf picks the rides and their air
 * temperature, gets the weather or asphalt text, and lets effectOn place that temperature among
 * the bands. A single question gets both parts. A follow-up to a question about the heat goes the
 * same way with the earlier scope, but gets just the effect, as the temperature was already told.
 */
const texts = {
  unknown: {
    en: 'Whether that changed your times cannot be told: too few rides there have a temperature to compare with.',
    pl: 'Nie da się powiedzieć, czy to zmieniło Twoje czasy: za mało jazd na tym torze ma temperaturę do porównania.',
    de: 'Ob das deine Zeiten verändert hat, lässt sich nicht sagen: Zu wenige Fahrten dort haben eine Temperatur zum Vergleichen.',
    es: 'No se puede saber si eso cambió tus tiempos: muy pocas rodadas allí tienen una temperatura con la que comparar.',
  },
  best: {
    en: 'It cost you no time: at {air} you come closest to your best there.',
    pl: 'To nie kosztowało czasu: przy {air} jest najbliżej do Twojego najlepszego czasu na tym torze.',
    de: 'Zeit gekostet hat es nicht: Bei {air} bist du deiner Bestzeit dort am nächsten.',
    es: 'No te costó tiempo: con {air} es cuando más te acercas a tu mejor tiempo allí.',
  },
  little: {
    en: 'It hardly changed your times: at {air} you are {lag} off your best there on average, at {best} {least}.',
    pl: 'Prawie nie zmieniło to Twoich czasów: przy {air} brakuje średnio {lag} do najlepszego czasu na tym torze, przy {best} {least}.',
    de: 'Deine Zeiten hat es kaum verändert: Bei {air} liegst du dort im Schnitt {lag} hinter deiner Bestzeit, bei {best} {least}.',
    es: 'Apenas cambió tus tiempos: con {air} estás de media a un {lag} de tu mejor tiempo allí; con {best}, a un {least}.',
  },
  slower: {
    en: 'It may have cost you time: at {air} you are {lag} off your best there on average, at {best} only {least}.',
    pl: 'Mogło to kosztować czas: przy {air} brakuje średnio {lag} do najlepszego czasu na tym torze, przy {best} tylko {least}.',
    de: 'Das kann Zeit gekostet haben: Bei {air} liegst du dort im Schnitt {lag} hinter deiner Bestzeit, bei {best} nur {least}.',
    es: 'Puede haberte costado tiempo: con {air} estás de media a un {lag} de tu mejor tiempo allí; con {best}, solo a un {least}.',
  },
} satisfies Record<string, Texts>

/**
 * Also run on the earlier message by the follow-up below, so a change here alters which questions
 * can be followed by "did that affect my times?".
 */
const howHot = anyOf([
  'how (hot|warm|cold|cool) (was|were|did)|(was|were) (it|the (track|asphalt)) (\\w+ )?(hot|warm|cold)|(what|how high) (\\w+ ){0,4}(temperature|temp)',
  'wie (heiss|warm|kalt|kuhl) (war|wars|wurde)|war (es|die strecke|der asphalt) (\\w+ )?(heiss|warm|kalt)|(welche|wie hoch) (\\w+ ){0,3}\\w*temperatur',
  'jak (goraco|cieplo|zimno|gorac\\w+|ciepl\\w+|zimn\\w+|nagrzan\\w+)|bylo (\\w+ )?(goraco|cieplo|zimno)|jaka (\\w+ ){0,2}temperatura|ile stopni',
  '(que|q|cuanta) temperatura|cuantos grados|(como|que tan|cuanto) (de )?(caliente|fri[oa])|cuanto calor|(hacia|hizo) (\\w+ )?(calor|frio)',
])
/**
 * Decides between asphalt and air for the first part of the answer; the effect on the times goes
 * by air temperature either way.
 */
const ofTrack = anyOf([
  'track|asphalt|tarmac|surface',
  'strecke\\w*|asphalt\\w*|belag\\w*',
  'tor(u|ze)?|asfalt\\w*|nawierzchni\\w*',
  'pista|asfalto|circuito',
])
const affected = anyOf([
  '(affect|influenc|hurt|cost|slow|matter|impact|chang|bother|help)\\w*|make (\\w+ )?difference',
  'beeinfluss\\w*|auswirk\\w*|ausgewirkt|gekostet|gebremst|langsamer|geschadet|ausgemacht|einfluss|gestort',
  'wplyw\\w*|wplyn\\w*|kosztowal\\w*|spowoln\\w*|zwolni\\w*|wolniej|przeszkadza\\w*|zmienil\\w*|przelozy\\w*',
  'afect\\w*|influ\\w*|cost[oe]\\w*|fren[oe]\\w*|perjudic\\w*|cambi\\w*|noto|repercut\\w*',
])
/**
 * Words as common as "me" and "it" are let in, which works because this pattern is always tested
 * together with affected.
 */
const ofTimes = anyOf([
  'times?|laps?|pace|me|it',
  '\\w*zeit\\w*|runden?|tempo|mich|schnell\\w*',
  'czas\\w*|okrazeni\\w*|tempo|mnie|mi',
  'tiempos?|vueltas?|ritmo|me|crono',
])

/** Of one ride alone, nothing can be said. */
const fewestRides = 2
/** Less of the lap time is no difference. */
const noticeable = 0.005

function effectOn({ records, formatter }: Talk, trackId: string, air: number | null) {
  const { say, percent, temperatures } = formatter
  const there = ridesAt(records, trackId).filter((ride) => !isForTeam(ride))
  // Bands with a single ride are dropped before anything is compared, so one odd day can't become
  // the best band.
  const groups = closest(there, bandOf).filter(({ sessions }) => sessions.length >= fewestRides)
  // The same bandOf that made the groups turns this temperature into a key, so the two can be
  // matched directly.
  const own = groups.find(({ key }) => key === bandOf({ airTemperature: air }))
  // The first group is read as the best band, so this relies on the order in which closest returns
  // them.
  const [best] = groups
  // The day's own band may be gone after the filter, or no second band may be left to compare
  // with; both lead to the text that nothing can be told.
  if (!own || !best || groups.length < 2) return say(texts.unknown)
  // Lags are shares of the lap time, and their difference decides. With 0.021 here and 0.012 in
  // the best band, 0.009 is above 0.005 and reads as slower; 0.015 against 0.012 differs by 0.003
  // and reads as little.
  const text =
    own === best ? texts.best : own.lag - best.lag > noticeable ? texts.slower : texts.little
  return say(text, {
    air: temperatures(own.key),
    lag: percent(own.lag, 1),
    best: temperatures(best.key),
    least: percent(best.lag, 1),
  })
}

/** The temperature of the rides that are meant, and what it did to the times; only the latter where it was just told. */
function heatOf(
  talk: Talk,
  scope: Scope,
  text: string,
  isTold = false,
): Reply['answer'] | undefined {
  const { records, formatter, category } = talk
  // The first of these rides sets the day and the track for what follows, so without any ride
  // there is no answer.
  const rides = ridesMeant(records, formatter, { id: scope.id, scope })
  const [ride] = rides
  const isOfDay = category === 'event' || category === 'session' || !!scope.past
  // Outside event and session pages a past time must be named, or it would be unclear which day is
  // meant. Questions that also mention tires are left alone.
  if (!isOfDay || !ride || scope.said.has('tire')) return undefined
  const there = ridesAt(records, ride.trackId)
  // Rides without an air temperature yield an empty array here and so vanish from the list instead
  // of becoming a gap in it.
  const airOf = (some: Session[]) =>
    some.flatMap((one) => withAir(records, one).airTemperature ?? [])
  // If the meant rides have no temperature, the other rides of that day at the same track stand in
  // for them.
  const air = airOf(rides).length
    ? airOf(rides)
    : airOf(there.filter(({ day }) => day === ride.day))
  // Asphalt is answered from recordings only if one of that day and track has a track temperature;
  // otherwise weatherThen answers, and is told that asphalt was asked for.
  const isMeasured = records
    .recordings()
    .some((one) => one.day === ride.day && one.trackId === ride.trackId && one.trackTemperature)
  const isForAsphalt = ofTrack.test(text)
  return async () => {
    const told =
      isForAsphalt && isMeasured
        ? await asphaltAndAir(records, formatter, scope)
        : weatherThen(records, formatter, { rides, isForAsphalt })
    // The warmest reading stands for the day: 24 and 29 degrees count as 29. The check for an
    // empty list is needed because Math.max without arguments gives -Infinity.
    const effect = effectOn(talk, ride.trackId, air.length ? Math.max(...air) : null)
    // Once the temperature was told, its sentence and facts are left out, but the table by air
    // temperature is still shown.
    return {
      head: isTold ? effect : `${told.head} ${effect}`,
      facts: isTold ? [] : told.facts,
      rows: airRows(
        there.filter((one) => !isForTeam(one)),
        formatter,
      ),
      isOfAll: true,
    }
  }
}

export const heatThen: Comparison = {
  tellsSeveral: true,
  // All three must match: a question about heat alone, or about what cost time alone, isn't about
  // the link between them.
  isMeant: (text) => howHot.test(text) && affected.test(text) && ofTimes.test(text),
  answerTo: (talk, text) => heatOf(talk, talk.scope, text),
}

const that = anyOf(['that|it', 'das|es|dies', 'to', 'eso|esto'])

/** "How hot was the asphalt?", "and did that affect my times?" */
export const heatToldThen: Comparison = {
  isFollowUp: true,
  // Needs a word like "that" to point back, as the follow-up doesn't name the heat itself.
  isMeant: (text) => affected.test(text) && ofTimes.test(text) && that.test(text),
  answerTo(talk, text) {
    const last = talk.earlier.at(-1)
    // The earlier message goes through plain first, because howHot is written without accents.
    // Only the message right before counts.
    const isOfHeat = !!last && howHot.test(plain(talk.before.at(-1) ?? ''))
    // The earlier question supplies the scope, so the effect is worked out for the day whose
    // temperature was told.
    return isOfHeat ? heatOf(talk, talk.scopeOf(last), text, true) : undefined
  },
}
