/** What the laps of a session come to without some of them, and how far they scatter: "take the first lap out", "the standard deviation?" */

import type { Texts } from '../../lib/language'
import { evenness } from '../answers/averageLaps'
import { averageWithoutPits } from '../answers/averageWithoutPits'
import { ofSessions } from '../answers/figureAnswers'
import { lapTexts } from '../answers/lapTexts'
import { asksMostEven, mostEven } from '../answers/mostEven'
import { mean, readLaps } from '../answers/sessionFigures'
import {
  lapsWithoutPits,
  leavesOutPits,
  noLaps,
  sessionName,
  sessionsWithLaps,
} from '../answers/singleLaps'
import { anyOf } from '../questions/askingHow'
import { topicsOf } from '../questions/parsedQuestion'
import { leftOut } from '../questions/pitLaps'
import { isSession } from '../questions/sessionSaid'
import { beside, type Topic } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

const deviation: Texts = {
  en: '{where}: the standard deviation is {clean} over the {laps:cleanLap}, {all} over all {count}.',
  pl: '{where}: odchylenie standardowe to {clean} ({laps:cleanLap}), a dla wszystkich {count}: {all}.',
  de: '{where}: Die Standardabweichung ist {clean} ({laps:cleanLap}), über alle {count} {all}.',
  es: '{where}: la desviación estándar es {clean} ({laps:cleanLap}), con las {count} es {all}.',
}

const withoutPits: Texts = {
  en: '{where}: the standard deviation is {all} over laps {first} to {last}.',
  pl: '{where}: odchylenie standardowe okrążeń od {first} do {last} to {all}.',
  de: '{where}: Die Standardabweichung der Runden {first} bis {last} ist {all}.',
  es: '{where}: la desviación estándar de las vueltas {first} a {last} es {all}.',
}

const onlyClean: Texts = {
  en: 'Over the {laps:cleanLap} only: {clean}',
  pl: 'Tylko {laps:cleanLap}: {clean}',
  de: 'Nur {laps:cleanLap}: {clean}',
  es: 'Solo {laps:cleanLap}: {clean}',
}

const within: Texts = {
  en: 'All of them within {spread}',
  pl: 'Wszystkie w granicach {spread}',
  de: 'Alle innerhalb von {spread}',
  es: 'Todas dentro de {spread}',
}

/**
 * Population deviation: the squared distances from the mean are themselves averaged, so the sum is
 * divided by the number of laps and not by one less. Times of 90, 92 and 94 have a mean of 92,
 * squares of 4, 0 and 4, and so a deviation of about 1.63. The result has the unit of the times
 * passed in.
 */
const deviationOf = (times: number[]) => {
  const average = mean(times)
  return Math.sqrt(mean(times.map((time) => (time - average) ** 2)))
}

/**
 * The patterns are spelled without accents, so they match only text that has been folded to plain
 * letters beforehand.
 */
const ofDeviation = anyOf([
  '(standard|std) dev\\w*|sigma',
  'standardabweichung',
  'odchyleni\\w+ standardow\\w+',
  'desviacion (estandar|tipica)',
])

/**
 * Works on the first session in scope that has laps. Without one, or if its laps can't be read, it
 * answers with noLaps and goes no further.
 */
const lapDeviation = (text: string) =>
  ofSessions((records, formatter, scope) => {
    const { say, seconds } = formatter
    const [found] = sessionsWithLaps(records, scope)
    const read = found && readLaps(found.laps)
    if (!read) return noLaps(scope, formatter)
    // The wording of the question decides which laps stay, so the text is passed along with the
    // laps.
    const laps = lapsWithoutPits(found.laps, text)
    const where = sessionName(records, found.session, formatter)
    const all = seconds(deviationOf(laps.map(({ time }) => time)))
    // The variation is relative to the average, and multiplying by the average turns it back into
    // a time: 0.01 on an average of 120000 gives 1200.
    const clean = seconds(read.variation * read.average)
    // Fewer laps than the session has means that some were left out. The head then gives the
    // deviation of the remaining ones, named by their own lap numbers, and the clean laps move
    // into a fact. With nothing left out, the clean laps lead and all laps follow in the same
    // sentence.
    return laps.length < found.laps.length
      ? {
          head: say(withoutPits, {
            where,
            all,
            first: laps[0]!.lapNumber,
            last: laps.at(-1)!.lapNumber,
          }),
          facts: [say(onlyClean, { clean, laps: read.clean })],
        }
      : { head: say(deviation, { where, clean, laps: read.clean, all, count: laps.length }) }
  })

export const lapsScatter: Comparison = {
  isMeant: (text) => ofDeviation.test(text),
  // Returning undefined declines the question; otherwise the answer comes as a function, and
  // nothing is computed until that is called.
  answerTo: ({ records, formatter, scope }, text) =>
    scope.category === 'training' ? undefined : () => lapDeviation(text)(records, formatter, scope),
}

const lap = anyOf(['laps?', 'runden?', 'okrazeni\\w+|kol(k|ecz)\\w+|kolo', 'vueltas?'])
/**
 * Words of spread let a question through in answerTo even when neither it nor the message before
 * it speaks of an average or of steadiness.
 */
const ofSpread = anyOf(['spread|scatter', 'streuung|spanne', 'rozrzut\\w*', 'dispersion'])
/** Those are never counted for how even a session was. */
const slowOnes = anyOf([
  'slow (ones|laps)|outliers?|traffic',
  'langsamen?( runden)?|ausreisser',
  'woln(ych|e)( okrazen| kolek)?',
  '(las )?lentas',
])
const ofOneLap = beside('worst best slow fast')

/** "Was I steady?", "take the first lap out", or both at once */
export const averageWithout: Comparison = {
  tellsSeveral: true,
  // Words of leaving out are not enough alone: the text must also speak of laps, of slow ones or
  // of pit laps, or "without" something else would land here.
  isMeant: (text) =>
    leftOut.test(text) && (lap.test(text) || slowOnes.test(text) || leavesOutPits(text)),
  answerTo({ records, formatter, scope, earlier, now }, text) {
    const said = topicsOf(now)
    // Asked for steadiness without the slow laps, the usual evenness already fits, as it doesn't
    // count them. This is settled before the check for a single lap, because a topic such as
    // "slow" would otherwise decline the question there.
    const isOfAll = scope.category === 'session' && said.has('consistent') && slowOnes.test(text)
    // The topics are replaced by "consistent" alone, so that the others found in the message don't
    // reach evenness.
    if (isOfAll)
      return () => evenness(records, formatter, { ...scope, said: new Set<Topic>(['consistent']) })
    const isOfOne = ofOneLap.some((topic) => said.has(topic))
    // A follow-up such as "take the first lap out" names no average itself, so the message just
    // before it counts too. With no earlier message, slice(-1) gives an empty list and only the
    // present one is looked at.
    const isOfAverage = [now, ...earlier.slice(-1)].some((one) => {
      const topics = topicsOf(one)
      return topics.has('average') || topics.has('consistent')
    })
    // Declines outside a session page, for a question about one lap, and where neither average,
    // steadiness nor spread is the subject.
    if (scope.category !== 'session' || isOfOne || !(isOfAverage || ofSpread.test(text)))
      return undefined
    return () => averageWithoutPits(text)(records, formatter, scope)
  },
}

/** "How even was my race in July?", "and in which session at Brno was I steadiest?" names its own rides. */
export const mostEvenThere: Comparison = {
  isMeant: (text) => isSession(text),
  isFollowUp: true,
  // Needs a place named in this very message; one that is only carried over in the scope doesn't
  // count.
  answerTo: ({ records, formatter, now, scope }, text) =>
    now.named.place && asksMostEven(scope, text)
      ? async () => ({ ...(await mostEven(records, formatter, scope)), isOfAll: true })
      : undefined,
}

/**
 * Captures two lap numbers of one or two digits, with the joining word optional: "laps 2 to 6"
 * gives 2 and 6. Its only capturing groups are these two, and averageOfRange reads them by
 * position.
 */
const lapsFromTo =
  /\b(?:laps?|runden?|okrazeni\w*|okrazen|kol(?:k|ek)\w*|vueltas?) (?:\w+ )?(\d{1,2}) (?:(?:to|till|until|through|thru|bis|do|al?|hasta) )?(?:(?:the|la|lap|runde) )*(\d{1,2})\b/
const ofAverage = anyOf(['average|avg|mean', '\\w*schnitt|mittel', 'sredni\\w+', 'media|promedio'])

/** "The average of laps 2 to 6" */
export const averageOfRange: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => lapsFromTo.test(text) && ofAverage.test(text),
  answerTo({ records, formatter, scope }, text) {
    // slice(1) drops the whole match and leaves the two numbers. Without a match both fall back to
    // 0, the list of times stays empty, and the question is declined below.
    const [from = 0, to = 0] = (lapsFromTo.exec(text) ?? []).slice(1).map(Number)
    const [found] = scope.category === 'session' ? sessionsWithLaps(records, scope) : []
    // Both ends belong to the range. One that runs past the session is cut to the laps that exist:
    // "laps 2 to 20" of an eight-lap session covers 2 to 8, and the head names those real ends. A
    // reversed range, such as 6 to 2, finds nothing.
    const laps = found?.laps.filter(({ lapNumber }) => lapNumber >= from && lapNumber <= to) ?? []
    const times = laps.map(({ time }) => time)
    // A single lap has neither an average nor a spread worth telling, so at least two are needed.
    if (!found || times.length < 2) return undefined
    const { say, meanLap, seconds } = formatter
    return () => ({
      head: say(lapTexts.someLaps, {
        where: sessionName(records, found.session, formatter),
        lap: meanLap(mean(times)),
        first: laps[0]!.lapNumber,
        last: laps.at(-1)!.lapNumber,
      }),
      facts: [say(within, { spread: seconds(Math.max(...times) - Math.min(...times)) })],
    })
  },
}
