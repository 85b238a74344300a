/** "My average without the out lap?", "and how much slower than my best lap is that?": "that" is the lap time just told. */

import type { Texts } from '../../lib/language'
import { whenRidden } from '../answers/partOfDay'
import { isForTeam } from '../answers/rides'
import { isTimed, quickest } from '../answers/sessionFigures'
import type { Reply } from '../meanings'
import { anyOf } from '../questions/askingHow'
import { type OtherUnit, unitAsked } from '../questions/otherUnit'
import { recordsTold } from '../recordsTold'
import type { Talk } from '../talk'
import type { Comparison } from './comparisonAsked'

/**
 * Answers short follow-ups by reading figures back out of the last line that was told, instead of
 * working out the earlier answer again. Lap times and a gap in seconds are parsed from that line,
 * and recordsTold links it to a session where it can. From there the told time is set against a
 * best lap, the gap is put in another unit, or the slower laps after the best are listed with
 * their gaps. All of this depends on the wording of told lines: a lap time must look like 1:43.250
 * or 1:43,250, and a gap like "1,3 s". Where the line lacks what is needed, the answer is
 * undefined.
 */
const texts = {
  toBest: {
    en: '{told} is {gap} slower than your best lap, {lap} ({where}).',
    pl: '{told} to o {gap} wolniej niż Twoje najlepsze okrążenie, {lap} ({where}).',
    de: '{told} ist {gap} langsamer als deine beste Runde, {lap} ({where}).',
    es: '{told} es {gap} más lento que tu mejor vuelta, {lap} ({where}).',
  },
  isBest: {
    en: '{told} is your best lap ({where}).',
    pl: '{told} to Twoje najlepsze okrążenie ({where}).',
    de: '{told} ist deine beste Runde ({where}).',
    es: '{told} es tu mejor vuelta ({where}).',
  },
  percent: {
    en: '{share} of the lap time ({gap} of {lap}).',
    pl: '{share} czasu okrążenia ({gap} z {lap}).',
    de: '{share} der Rundenzeit ({gap} von {lap}).',
    es: '{share} del tiempo de vuelta ({gap} de {lap}).',
  },
  tenths: {
    en: '{tenths} tenths of a second ({gap}).',
    pl: 'Dziesiąte sekundy: {tenths} ({gap}).',
    de: '{tenths} Zehntel ({gap}).',
    es: '{tenths} décimas ({gap}).',
  },
  perLap: {
    en: '{gap} a lap: that is already the difference between two laps.',
    pl: '{gap} na okrążeniu: to już różnica między dwoma okrążeniami.',
    de: '{gap} pro Runde: Das ist schon der Unterschied zwischen zwei Runden.',
    es: '{gap} por vuelta: ya es la diferencia entre dos vueltas.',
  },
  afterBest: {
    en: 'Against lap {number} ({lap}): {gaps}.',
    pl: 'Wobec okrążenia nr {number} ({lap}): {gaps}.',
    de: 'Gegenüber Runde {number} ({lap}): {gaps}.',
    es: 'Frente a la vuelta {number} ({lap}): {gaps}.',
  },
  onLap: {
    en: '{gap} slower on lap {number}',
    pl: 'o {gap} wolniej na okrążeniu nr {number}',
    de: '{gap} langsamer in Runde {number}',
    es: '{gap} más lento en la vuelta {number}',
  },
} satisfies Record<string, Texts>

/** The lap times of an answer's first line, in milliseconds. */
const lapsIn = (line: string) =>
  [...line.matchAll(/(?<![\d:])(\d{1,2}):([0-5]\d)[.,](\d{3})(?!\d)/g)].map(
    ([, minutes, seconds, rest]) =>
      Number(minutes) * 60_000 + Number(seconds) * 1000 + Number(rest),
  )

/**
 * Shared by the four languages of toBest. The patterns here have no accents or umlauts, so the
 * text must come without them too.
 */
const best =
  '(?:(?:the|my|mein\\w*|moj\\w*|mi|all time|personal) )*(?:best\\w*|pb|record|fastest|quickest|schnellste\\w*|rekord\\w*|najlepsz\\w+|najszybsz\\w+|zyciowk\\w+|mejor|marca)'
const that = '(?:that|it|this|das|des|dies|to|eso|esto|ese|esa)'
const here = '(?: (?:here|hier|tu|tutaj|aqui))?'
/**
 * The trailing $ lets a question match only if it closes with the best lap, save for a few words
 * such as "here" or "is that". The counted gaps like {0,4} keep "how much" and "slower than" close
 * together.
 */
const toBest = anyOf([
  `(?:how (?:much|far)|what|whats) (?:\\w+ ){0,4}(?:slower|off|from|behind|over|above|away|to|than) (?:\\w+ ){0,2}${best}(?: (?:lap|time))*(?: (?:is|was) ${that})?${here}$`,
  `(?:wie ?(?:viel|weit)|was) (?:\\w+ ){0,4}(?:langsamer|weg|hinter|uber|entfernt|als|auf|von|vo[nm]|zu[rm]?) (?:\\w+ ){0,3}${best}(?: runde| zeit)?${here}(?: (?:ist|war|sind|waren))?(?: ${that})?(?: (?:weg|entfernt))?$`,
  `(?:o )?(?:ile|jak daleko) (?:\\w+ ){0,4}(?:wolniej\\w*|gorzej|gorszy|od|do|niz) (?:\\w+ ){0,2}${best}(?: (?:okrazeni\\w+|kolk\\w+|czas\\w*))?${here}$`,
  `(?:a )?cuanto (?:\\w+ ){0,4}(?:lent[oa]|de|que|sobre) (?:\\w+ ){0,2}${best}(?: (?:vuelta|tiempo))?${here}(?: (?:es|fue|son))?(?: ${that})?$`,
])
/** "How much worse than my record?" needs no "that". */
const names = new RegExp(`\\b(?:${that}|worse|schlechter|gorzej|gorszy|peor)\\b`)

/** "How much slower is that than my best?", after any lap time that isn't the best itself. */
function againstBest(talk: Talk): Reply['answer'] | undefined {
  const { records, formatter, category, question, scope } = talk
  const line = talk.told.at(-1) ?? ''
  // The first lap time of the line is taken as the one that "that" means; without one there is
  // nothing to compare.
  const [toldMs] = lapsIn(line)
  if (!toldMs) return undefined
  // The line counts as being about one session only if exactly one id is found. With none or
  // several, the ride of the open page is used, matched by question.id.
  const [id, ...others] = recordsTold(records, 'session', formatter)(line)
  const shown = records
    .rides()
    .find((ride) => ride.id === (others.length || !id ? question.id : id))
  // Without a ride, the track comes from the place in the scope, then from the home track.
  const trackId = shown?.trackId ?? scope.place?.id ?? scope.home?.id
  const there = records.rides().filter((ride) => ride.trackId === trackId && !isForTeam(ride))
  // On the page of a timed session, the best lap is that session's own. Elsewhere it is the
  // quickest at the track, among rides as wet or as dry as the one shown; if no ride is shown, wet
  // and dry count together.
  const fastest =
    category === 'session' && shown && isTimed(shown)
      ? shown
      : quickest(there.filter((ride) => !shown || ride.isWet === shown.isWet))
  // A told time quicker than this best can't be "slower than your best", so it gets no answer. An
  // equal time passes, and the zero gap then picks the isBest text.
  if (!fastest || fastest.bestLapTime > toldMs) return undefined
  const { say, lap, number } = formatter
  // Told 1:45.300 against a best of 1:43.800 is 105300 - 103800 = 1500 ms, given as 1.5 s with two
  // decimals.
  const gapMs = toldMs - fastest.bestLapTime
  return () => ({
    isOfAll: true,
    head: say(gapMs ? texts.toBest : texts.isBest, {
      told: lap(toldMs),
      gap: `${number(gapMs / 1000, 2)} s`,
      lap: lap(fastest.bestLapTime),
      where: `${fastest.track.name}, ${whenRidden(records, fastest, formatter)}`,
    }),
  })
}

export const toldAgainstBest: Comparison = {
  // Both tests are needed: the first finds the distance to a best lap, the second a word like
  // "that" or "worse" that points back to the time just told.
  isMeant: (text) => toBest.test(text) && names.test(text),
  isFollowUp: true,
  answerTo: againstBest,
}

/** The gap that a line tells, with the lap time that it is a part of. */
export function gapIn(line: string) {
  const [one, other] = lapsIn(line)
  // The lookbehind keeps the match from starting inside a longer number or a lap time, and both
  // "1.3 s" and "1,3 s" are read.
  const seconds = /(?<![\d:.,])(\d+(?:[.,]\d+)?) s\b/.exec(line)?.[1]
  // With two lap times the gap is their exact difference, and the seconds in the line merely
  // confirm that a gap was told. The slower lap becomes lapMs, the base for a percentage, while
  // thanMs is the second lap in the order of the line.
  if (one && other && seconds)
    return { gapMs: Math.abs(one - other), lapMs: Math.max(one, other), thanMs: other }
  // With a single lap time the gap has to come from the text: "1,3 s" becomes 1300 ms. A missing
  // or zero gap ends in undefined, as does a line without a lap time.
  const gapMs = seconds ? Number(seconds.replace(',', '.')) * 1000 : 0
  return one && gapMs ? { gapMs, lapMs: one, thanMs: one } : undefined
}

/**
 * Typed over OtherUnit, so a unit added there won't compile until it has a text here.
 */
const inUnit: Record<OtherUnit, keyof typeof texts> = {
  percent: 'percent',
  tenths: 'tenths',
  perLap: 'perLap',
}

/** "O 1,3 s szybciej", "a w procentach?" */
export const toldInOtherUnit: Comparison = {
  isMeant: (text) => !!unitAsked(text),
  isFollowUp: true,
  answerTo({ formatter, told }, text) {
    const unit = unitAsked(text)
    // Only the last told line is searched, so a gap from further back in the talk isn't picked up.
    const found = gapIn(told.at(-1) ?? '')
    if (!unit || !found) return undefined
    const { say, percent, lap, seconds, number } = formatter
    // Values for all units are passed and the chosen text uses those it names. For laps of
    // 1:42.700 and 1:44.000 the gap is 1300 ms: a share of 1300 / 104000 = 0.0125, or 13 tenths.
    return () => ({
      isOfAll: true,
      head: say(texts[inUnit[unit]], {
        share: percent(found.gapMs / found.lapMs, 1),
        tenths: number(found.gapMs / 100),
        gap: seconds(found.gapMs),
        lap: lap(found.lapMs),
      }),
    })
  },
}

/**
 * Anchored at both ends with a fixed set of filler words, so "how much slower" matches but "how
 * much slower in the rain" doesn't.
 */
const howMuch = anyOf([
  '^(and |so )?(by )?how much( (roughly|about|then|slower|quicker|exactly|is that|was that))*$',
  '^(und )?(um )?(wie ?viel|was)( (ungefahr|etwa|denn|langsamer|schneller|genau))*$',
  '^(a |i )?(o )?ile( (mniej wiecej|okolo|wolniej|szybciej|dokladnie|tak))*$',
  '^(y )?(en |por )?cuanto( (mas o menos|mas lento|aproximadamente|mas))*$',
])

/** "You were quickest on lap 4 and then slower each time", "how much roughly?" */
export const lapsAfterBest: Comparison = {
  isMeant: (text) => howMuch.test(text),
  isFollowUp: true,
  answerTo({ records, formatter, told }) {
    const line = told.at(-1) ?? ''
    // The first time in the line is taken as the best lap, and those after it as the laps that
    // followed.
    const [bestMs, ...later] = lapsIn(line)
    const [id, ...others] = recordsTold(records, 'session', formatter)(line)
    // Laps are looked up only if the line points to exactly one session; otherwise the list is
    // empty and the checks below end in undefined.
    const laps = id && !others.length ? records.lapsOf(id) : []
    const first = laps.find(({ time }) => time === bestMs)
    // Lap numbers keep out a lap from before the best one that happens to have one of the told
    // times.
    const after = laps.filter(
      ({ time, lapNumber }) => later.includes(time) && lapNumber > (first?.lapNumber ?? 0),
    )
    // At least two later laps are required, and fewer laps than told times means that some time
    // wasn't found after the best, so the line wasn't a run of laps after it.
    if (!first || after.length < 2 || after.length < later.length) return undefined
    const { say, lap, number, list } = formatter
    return () => ({
      isOfAll: true,
      head: say(texts.afterBest, {
        number: first.lapNumber,
        lap: lap(first.time),
        gaps: list(
          after.map(({ time, lapNumber }) =>
            say(texts.onLap, {
              gap: `${number((time - first.time) / 1000, 2)} s`,
              number: lapNumber,
            }),
          ),
        ),
      }),
    })
  },
}
