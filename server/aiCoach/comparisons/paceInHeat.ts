/** "Do my times depend on the air temperature? I feel that I lose above 30." */

import type { Texts } from '../../lib/language'
import { isForTeam } from '../answers/rides'
import { bandOf, closest } from '../answers/sessionFigures'
import { conditionsEffect } from '../answers/sessionAnswers'
import { airRows, ridesAt } from '../answers/trackAnswers'
import { capitalized } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

/**
 * Tells whether lap times suffer in the heat. Rides without the team are grouped by bands of air
 * temperature, each with its average lag behind the best, and the hottest band is set against the
 * one with the smallest lag. The gap between the two chooses between yes, hardly and no, and the
 * rows show the temperatures behind it. On the page of a session, conditionsEffect answers
 * instead.
 */
const texts = {
  yes: {
    en: 'Yes: at {air} you were {lag} off your best on average, at {best} only {least}.',
    pl: 'Tak: przy {air} brakowało Ci średnio {lag} do Twojego najlepszego czasu, przy {best} tylko {least}.',
    de: 'Ja: Bei {air} warst du im Schnitt {lag} hinter deiner Bestzeit, bei {best} nur {least}.',
    es: 'Sí: con {air} te quedaste de media a un {lag} de tu mejor tiempo; con {best}, solo a un {least}.',
  },
  no: {
    en: 'Hardly: at {air} you were {lag} off your best on average, at {best} {least}.',
    pl: 'Prawie nie: przy {air} brakowało Ci średnio {lag} do Twojego najlepszego czasu, przy {best} {least}.',
    de: 'Kaum: Bei {air} warst du im Schnitt {lag} hinter deiner Bestzeit, bei {best} {least}.',
    es: 'Apenas: con {air} te quedaste de media a un {lag} de tu mejor tiempo; con {best}, a un {least}.',
  },
  isBest: {
    en: 'No: at {air} you came closest to your best, within {least} on average.',
    pl: 'Nie: przy {air} było najbliżej do Twojego najlepszego czasu, średnio {least}.',
    de: 'Nein: Bei {air} warst du deiner Bestzeit am nächsten, im Schnitt {least}.',
    es: 'No: con {air} es cuando más te acercaste a tu mejor tiempo, de media a un {least}.',
  },
  few: {
    en: 'Few rides prove little',
    pl: 'Kilka jazd to jeszcze żaden dowód',
    de: 'Wenige Fahrten beweisen noch nichts',
    es: 'Pocas rodadas no demuestran mucho',
  },
} satisfies Record<string, Texts>

/**
 * A number counts as a temperature only after a word like "over" or "above", and only from 20 to
 * 49.
 */
const air = anyOf([
  'temp(erature|s)?|heat|hot(ter)?|warm(er)?|(over|above|past) [234]\\d( degrees)?',
  'temperatur\\w*|hitze|heiss\\w*|warm\\w*|(uber|ab) [234]\\d( grad)?',
  'temperatur\\w*|upa(l|le)\\w*|gorac\\w*|cieplej|(powyzej|ponad) [234]\\d( stopni)?',
  'temperatura|calor|(por encima de|mas de) [234]\\d( grados)?',
])
/**
 * Ties the heat to the rider's own pace, since air alone would also match a plain question about
 * the weather.
 */
const depends = anyOf([
  'my (lap )?(times?|pace) (\\w+ ){0,3}(depend|suffer|change|drop|vary)\\w*|(affect|hurt|change|cost|slow)\\w* (me|my (lap )?(times?|pace))|(am|do|get|m) i? ?(\\w+ ){0,2}(slower|worse) (when|if|in|above|over)|i (lose|struggle) (\\w+ ){0,3}(when|if|in|above|over)|(heat|temps?|temperatures?|hot (days?|weather)) (\\w+ ){0,2}(kill|make|slow|cost|affect|hurt|ruin|bother)s? (me|my (lap )?(times?|pace))',
  '(zeit\\w*|tempo|rundenzeit\\w*) (\\w+ ){0,4}(abhang\\w*|hang\\w*|leid\\w*)|hang\\w* (\\w+ ){0,3}(zeit\\w*|tempo)|(hitze|warme|temperatur) (\\w+ ){0,4}(gebremst|langsamer|gekostet|schuld)|(bin|werde?|fahre?) (ich|i) (\\w+ ){0,3}(bei|wenn|uber|ab|in) .*(langsamer|schlechter)|(macht|bremst|kostet) mich (\\w+ ){0,2}(hitze|warme|temperatur)|(hitze|warme) (macht|bremst|kostet) mich',
  '(czas\\w*|tempo) (\\w+ ){0,3}zalez\\w*|zalez\\w* (\\w+ ){0,2}(czas\\w*|tempo)|(upal|goraco|temperatura) (\\w+ ){0,3}(spowal\\w+|spowoln\\w+|zwolni\\w+|koszt\\w+|przeszkadza\\w*)|(wolniej|wolniejsz\\w+|trace|gorzej|idzie|jezdze) (\\w+ ){0,2}(gdy|kiedy|jak|powyzej|ponad|w upa\\w+)',
  '(tiempos?|ritmo) (\\w+ ){0,3}depend\\w*|depend\\w* (\\w+ ){0,3}(tiempos?|ritmo)|afecta\\w* (\\w+ ){0,4}(tiempos?|ritmo)|calor (\\w+ ){0,3}(fren[oa]|lastr[oa]|afect[oa]|hizo|hace|mata|perjudica)|(mas lent[oa]|pierdo|peor) (\\w+ ){0,2}(cuando|con|si) (\\w+ )?calor',
])
/**
 * Matches a question that opens with "how", with or without an "and" before it. Such a question
 * gets the answer without its yes or no.
 */
const openly = /^(and |und |a |i |y )?(how|wie|jak|como|que tal)\b/
/** Less of the lap time is no difference. */
const noticeable = 0.005
/**
 * With one or two sessions in the hottest band, the answer adds that few rides prove little.
 */
const fewRides = 3

export const paceInHeat: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => air.test(text) && depends.test(text),
  answerTo({ records, formatter, category, question, scope }, message) {
    const { place, said } = scope
    // Tire and setup questions may mention heat too, but the lag by temperature would not answer
    // them.
    if (category === 'training' || said.has('tire') || said.has('setup')) return undefined
    if (category === 'session') return () => conditionsEffect(records, formatter, question)
    // The page or the question may name a track; without one, the rides of all tracks are grouped
    // together.
    const all = place?.id ? ridesAt(records, place.id) : records.rides()
    // Rides for the team are left out here and again in the rows, so that the verdict and the
    // table rest on the same rides.
    const groups = closest(
      all.filter((ride) => !isForTeam(ride)),
      bandOf,
    )
    // Relies on closest putting the band with the smallest lag first.
    const [best] = groups
    // Sorts a copy, so the order by lag in groups stays as it is.
    const hottest = groups.toSorted((one, other) => other.key.from - one.key.from)[0]
    // One band alone has nothing to be compared with.
    if (!best || !hottest || groups.length < 2) return undefined
    const { say, percent, temperatures } = formatter
    const gap = hottest.lag - best.lag
    // The lags are shares of the lap time. 0.021 in the hottest band against 0.009 in the best
    // differ by 0.012, above 0.005, which gives yes; 0.012 against 0.009 gives no. If the hottest
    // band is itself the best, there is no gap to judge and isBest is told.
    const text = hottest === best ? texts.isBest : gap > noticeable ? texts.yes : texts.no
    const told = say(text, {
      air: temperatures(hottest.key),
      lag: percent(hottest.lag, 1),
      best: temperatures(best.key),
      least: percent(best.lag, 1),
    })
    // The replacement cuts up to the first colon, so "Hardly: at ..." becomes "At ...". Each
    // translation of the three verdicts therefore has to keep its yes or no in front of a colon.
    return () => ({
      // "how do I get on in the heat?" can't be answered with yes
      head: openly.test(message) ? capitalized(told.replace(/^[^:]+: /, '')) : told,
      facts: [hottest.sessions.length < fewRides && say(texts.few)],
      rows: airRows(
        all.filter((ride) => !isForTeam(ride)),
        formatter,
      ),
      isOfAll: true,
    })
  },
}
