/** "The average and the spread of this session?", "and how does that look against this morning's?": both figures of both. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { comparedInDay, sidesInDay } from '../answers/comparedInDay'
import { whenRidden } from '../answers/partOfDay'
import { readLaps } from '../answers/sessionFigures'
import type { Formatter } from '../formatter'
import { anyOf, asksHowTo } from '../questions/askingHow'
import { comparedRidesIn } from '../questions/comparedRides'
import { topicsOf } from '../questions/parsedQuestion'
import { beside } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Comparison } from './comparisonAsked'

/**
 * The sentence under even doesn't mean a draw: it tells the spread of both rides and follows
 * quicker or slower each time.
 */
const texts = {
  quicker: {
    en: '{gap} quicker on average: {one} against {other}.',
    pl: 'Średnio o {gap} szybciej: {one} wobec {other}.',
    de: 'Im Schnitt {gap} schneller: {one} gegen {other}.',
    es: '{gap} más rápido de media: {one} frente a {other}.',
  },
  slower: {
    en: '{gap} slower on average: {one} against {other}.',
    pl: 'Średnio o {gap} wolniej: {one} wobec {other}.',
    de: 'Im Schnitt {gap} langsamer: {one} gegen {other}.',
    es: '{gap} más lento de media: {one} frente a {other}.',
  },
  even: {
    en: 'Clean laps within {one} against {other}.',
    pl: 'Czyste okrążenia w granicach {one} wobec {other}.',
    de: 'Saubere Runden innerhalb von {one} gegen {other}.',
    es: 'Vueltas limpias dentro de {one} frente a {other}.',
  },
  compared: {
    en: 'Compared: {one} with {other}',
    pl: 'Porównane: {one} i {other}',
    de: 'Verglichen: {one} mit {other}',
    es: 'Comparadas: {one} y {other}',
  },
} satisfies Record<string, Texts>

/** How the clean laps of two rides compare; undefined if the single laps of one aren't known. */
export function averagesCompared(
  records: RiderRecords,
  formatter: Formatter,
  [one, other]: [Session, Session],
): Answer | undefined {
  const [read, past] = [one, other].map((ride) => readLaps(records.lapsOf(ride.id)))
  // Both sides need readable laps, as one average alone compares nothing; a ride set against
  // itself is turned down too.
  if (!read || !past || one.id === other.id) return undefined
  const { say, seconds, meanLap } = formatter
  // An average of 1:46.2 against 1:45.8 gives +400 ms, and above zero the first ride is the slower
  // one. The order of the pair therefore decides the sentence.
  const gapMs = read.average - past.average
  // Mapping the pair loses its fixed length for the type checker, hence the ! further down; two
  // rides go in, so two texts come out.
  const [when, then] = [one, other].map((ride) => whenRidden(records, ride, formatter))
  return {
    head: [
      say(gapMs > 0 ? texts.slower : texts.quicker, {
        gap: seconds(gapMs),
        one: meanLap(read.average),
        other: meanLap(past.average),
      }),
      say(texts.even, { one: seconds(read.spread), other: seconds(past.spread) }),
    ].join(' '),
    facts: [say(texts.compared, { one: when!, other: then! })],
  }
}

/**
 * A follow-up that names one of these topics wants another figure than average and spread, so
 * averagesBeside gives no answer to it.
 */
const ofPace = beside('best fast record worst slow')

export const averagesBeside: Comparison = {
  // "how do I improve that next session?" compares nothing
  isMeant: (text) => !!comparedRidesIn(text) && !asksHowTo(text),
  isFollowUp: true,
  answerTo({ records, formatter, scope, now, earlier, category }) {
    // The follow-up itself needn't say "average": the last earlier message tells which figure is
    // meant. Without one, the message is judged by its own words.
    const last = topicsOf(earlier.at(-1) ?? now)
    const isOfAverage = last.has('average') || last.has('consistent')
    const isOther = ofPace.some((topic) => topicsOf(now).has(topic))
    if (category !== 'session' || !isOfAverage || isOther || !scope.compared) return undefined
    // The message already has the name now, so the two rides are called one and other. If the day
    // doesn't yield both sides, told stays empty and no answer is given.
    const { now: one, before: other } = sidesInDay(records, scope) ?? {}
    const told = one && other && averagesCompared(records, formatter, [one, other])
    return told && (() => told)
  },
}

const bestAndMean = anyOf([
  '(best|pb)\\b.*\\b(average|avg|mean)|(average|avg|mean)\\b.*\\b(best|pb)',
  '(beste\\w*|bestzeit)\\b.*\\b\\w*schnitt|\\w*schnitt\\b.*\\b(beste\\w*|bestzeit)',
  'najlepsz\\w+\\b.*\\bsredni\\w+|sredni\\w+\\b.*\\bnajlepsz\\w+',
  'mejor\\b.*\\b(media|promedio)|(media|promedio)\\b.*\\bmejor',
])

/** "Quali against the first one this afternoon": when it was names no third ride. */
const halfOfToday = anyOf([
  'this (morning|afternoon|arvo)',
  'heut\\w* (vormittag|nachmittag|fruh|morgen)',
  'dzis\\w* (rano|po poludniu)',
  'esta (manana|tarde)',
])
/**
 * First the part of the day is taken out, so that "this afternoon" isn't read as a ride. If that
 * leaves fewer than two sides, as with "this morning against this afternoon", the full text is
 * read instead.
 */
const ridesNamed = (text: string) => {
  const named = comparedRidesIn(text.replace(halfOfToday, ''))
  return named?.now && named.before ? named : comparedRidesIn(text)
}

/** "Qualifying against the first session: how far apart on best and on average?" */
export const bestAndAverage: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => bestAndMean.test(text) && !!ridesNamed(text) && !asksHowTo(text),
  answerTo({ records, formatter, scope, category, question }) {
    // A copy of the scope with the rides as ridesNamed reads them and without past, so that
    // averages and best laps are looked up for the same request.
    const asked = { ...scope, past: undefined, compared: ridesNamed(plain(question.text)) }
    const { now, before } = sidesInDay(records, asked) ?? {}
    const averages = now && before && averagesCompared(records, formatter, [now, before])
    // The best laps are compared only once the averages are there, as the answer joins both heads
    // and keeps the facts of the averages.
    const best = averages && comparedInDay(records, formatter, asked)
    if (category !== 'session' && category !== 'event') return undefined
    return best && (() => ({ ...averages, head: `${best.head} ${averages.head}` }))
  },
}
