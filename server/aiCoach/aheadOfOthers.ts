/** "Which session today was the quickest?", "and by how much than the other one?": the ride that was told against the rest of its day. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { comparisonTexts } from './answers/comparisonTexts'
import { ridesOfDay, whenRidden } from './answers/partOfDay'
import { isForTeam } from './answers/rides'
import { isTimed } from './answers/sessionFigures'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { recordsTold } from './recordsTold'
import { figure } from './stepsTold'
import type { Talk } from './talk'

/**
 * Gaps are told from the side of the ride in question: `quicker` means that it beat the session at
 * {hour}, whose own best lap stands in the brackets.
 */
const texts = {
  against: {
    en: '{where} ({lap}): {others}.',
    pl: '{where} ({lap}): {others}.',
    de: '{where} ({lap}): {others}.',
    es: '{where} ({lap}): {others}.',
  },
  quicker: {
    en: '{gap} quicker than at {hour} ({lap})',
    pl: 'o {gap} szybciej niż o {hour} ({lap})',
    de: '{gap} schneller als um {hour} ({lap})',
    es: '{gap} más rápido que a las {hour} ({lap})',
  },
  slower: {
    en: '{gap} slower than at {hour} ({lap})',
    pl: 'o {gap} wolniej niż o {hour} ({lap})',
    de: '{gap} langsamer als um {hour} ({lap})',
    es: '{gap} más lento que a las {hour} ({lap})',
  },
} satisfies Record<string, Texts>

const howMuch = anyOf([
  'how (much|far|many)|by what|what (s|is|was) the (gap|difference)',
  'wie ?(viel|weit)\\w*|um was|(abstand|vorsprung|unterschied)',
  'ile|jaka (byla |jest )?(roznica|przewaga)',
  'cuant[oa]s?|que (diferencia|ventaja)',
])
/**
 * Each pattern ends in `$`, so the message must close with the other sessions: "by how much than
 * the other one" fits, "than the rest of the week" doesn't.
 */
const toTheOther = anyOf([
  '(than|to|of|on|over|from|beat|beaten) (in )?(the |my )?(others?|rest)( (one|ones|two|session|sessions|run|runs|stint|stints))?( by)?$',
  '(als|wie|zu|zur|zum|auf|vor|gegenuber) (bei |in )?(der|die|das|dem|den)? ?(anderen?|andern|anderer|rest|ubrigen)( (beiden|session|sessions|turns?|fahrt|fahrten|ausfahrt))?$',
  '(od|niz|nad|wobec|do) (w )?(tej |tych )?(drug\\w+|inn\\w+|pozostal\\w+|reszt\\w+)( (sesj\\w+|przejazd\\w+|wyjazd\\w+|dwoch))?$',
  '(que|a|con|sobre|respecto a) (en )?(la|las|el|los) (otr[oa]s?|demas|resto)( (dos|tandas?|sesion|sesiones|salidas?))?$',
])

/**
 * Answers only if the question before ranked sessions and the last answer named exactly one.
 * Whatever doesn't fit returns undefined before any lap is compared.
 */
export function aheadOfOthers(talk: Talk): Reply | undefined {
  const { records, formatter, question, earlier, told } = talk
  // Trimmed because a space at the end would keep `toTheOther` from matching.
  const text = plain(question.text).trim()
  // The `!` relies on at least one earlier message, which the caller has to ensure.
  const last = topicsOf(earlier.at(-1)!)
  const isOfSession =
    last.has('session') &&
    (['best', 'fast', 'faster', 'worst', 'slow'] as const).some((topic) => last.has(topic))
  if (!isOfSession || !howMuch.test(text) || !toTheOther.test(text)) return undefined
  // A second id in `more` leaves open which ride is meant, so then none is picked.
  const [id, ...more] = recordsTold(records, 'session', formatter)(told.at(-1) ?? '')
  const ride = more.length ? undefined : records.rides().find((one) => one.id === id)
  if (!ride || !isTimed(ride)) return undefined
  const { say, lap, seconds } = formatter
  const where = `${ride.track.name}, ${whenRidden(records, ride, formatter)}`
  // With a best lap of 100.0 s here and 99.4 s in another ride, 99.4 < 100.0 picks `slower` with a
  // gap of 0.6; `Math.abs` drops the sign. Untimed rides, team rides and the ride itself are left
  // out first, and the rest follow by date.
  const others = ridesOfDay(records.rides(), ride)
    .filter(isTimed)
    .filter((one) => one.id !== ride.id && !isForTeam(one))
    .toSorted((one, other) => one.date.localeCompare(other.date))
    .map((one) =>
      say(one.bestLapTime < ride.bestLapTime ? texts.slower : texts.quicker, {
        gap: seconds(Math.abs(one.bestLapTime - ride.bestLapTime)),
        hour: records.clocks().timeOf(one),
        lap: lap(one.bestLapTime),
      }),
    )
  // With no other ride left, `against` would end in an empty list, so `onlySession` takes its
  // place.
  return figure(() => ({
    head: others.length
      ? say(texts.against, { where, lap: lap(ride.bestLapTime), others: others.join(', ') })
      : say(comparisonTexts.onlySession, { where }),
  }))
}
