/** "Show me my last three sessions": each with its best lap and how far its clean laps lay apart. */

import type { Texts } from '../../lib/language'
import { words } from '../answers/answerParts'
import { whenRidden } from '../answers/partOfDay'
import { isForTeam } from '../answers/rides'
import { isTimed, quickest, readLaps } from '../answers/sessionFigures'
import { rankHead, toBest } from '../answers/sessionHead'
import { plainly } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import { beside, type Topic } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

const texts = {
  sessions: {
    en: 'Your last {count:session}, the latest first.',
    pl: 'Ostatnie sesje ({count}), od najnowszej.',
    de: 'Deine letzten Sessions ({count}), die neueste zuerst.',
    es: 'Tus últimas tandas ({count}), la más reciente primero.',
  },
  inOrder: {
    en: '{where}: {count:session}, the quickest at {hour}, {lap}.',
    pl: '{where}: sesje ({count}), najszybsza o {hour}, {lap}.',
    de: '{where}: {count:session}, die schnellste um {hour}, {lap}.',
    es: '{where}: {count:session}, la más rápida a las {hour}, {lap}.',
  },
  session: { en: 'Session', pl: 'Sesja', de: 'Session', es: 'Tanda' },
  spread: {
    en: 'Clean laps within',
    pl: 'Czyste okrążenia w granicach',
    de: 'Saubere Runden innerhalb',
    es: 'Vueltas limpias en',
  },
} satisfies Record<string, Texts>

/**
 * The order carries the meaning: countIn turns the position of an entry into its number. Entries
 * must therefore rise by one from two, without a gap, and a new one can go only at the end.
 */
const counts = {
  two: /\b(2|two|couple|zwei|dwie|dwa|dwoch|dos)\b/,
  three: /\b(3|three|drei|trzy|trzech|tres)\b/,
  four: /\b(4|four|vier|cztery|czterech|cuatro)\b/,
  five: /\b(5|five|funf|piec|pieciu|cinco)\b/,
  six: /\b(6|six|sechs|szesc|szesciu|seis)\b/,
}
/**
 * The first entry has position 0 and stands for 2, so "three" at position 1 gives 3. If a text
 * holds several numbers, the smallest wins. Anything outside two to six gives undefined, and
 * lastSessions then doesn't take the question.
 */
const countIn = (text: string) => {
  const at = Object.values(counts).findIndex((one) => one.test(text))
  return at < 0 ? undefined : at + 2
}

/**
 * In English and German at least one word has to stand between "last" and "sessions", which is
 * where the number belongs. Polish and Spanish also take it in front, as in "trzy ostatnie sesje".
 */
const lastOnes = anyOf([
  'last (\\w+ ){1,2}(sessions|runs|stints|outings)',
  'letzten? (\\w+ ){1,2}(sessions?|turns?|stints?|laufe|fahrten)',
  'ostatni\\w* (\\w+ )?(sesj\\w+|przejazd\\w+|wyjazd\\w+)|(\\w+) ostatni\\w+ (sesj\\w+|przejazd\\w+|wyjazd\\w+)',
  'ultim[oa]s (\\w+ ){1,2}(tandas|sesiones|salidas)|(\\w+) ultim[oa]s (tandas|sesiones|salidas)',
])
/** Whoever names more asks for that. */
const shown: Topic[] = beside('session last rode ride time lap spoken ordinal progress')
/**
 * A question word means that something about these sessions is asked, and a mere list would not
 * answer it.
 */
const asking = anyOf([
  'how (many|much|often)|what|which|when|why|where',
  'wie ?viele?|wie oft|was|welche\\w*|wann|warum|wo',
  'ile|jak (czesto|duzo)|co|ktor\\w+|kiedy|dlaczego|gdzie',
  'cuant[oa]s?|que|cual\\w*|cuando|por que|donde',
])

export const lastSessions: Comparison = {
  // The count is checked here already, so answerTo can rely on it when it cuts the list.
  isMeant: (text) => lastOnes.test(text) && countIn(text) !== undefined && !asking.test(text),
  answerTo({ records, formatter, scope }, text) {
    const { said, nuances, home, places, named, times, sky } = scope
    const isOfPace = nuances.has('quicker') || nuances.has('slower')
    // "laps in the last two sessions" counts them
    const isCounted = said.has('lap') && !said.has('time')
    // Anything that narrows or changes the question, such as times, sky, other named things or a
    // topic outside the shown ones, declines it, because the table would silently ignore that
    // wish.
    if (
      isOfPace ||
      isCounted ||
      times.length ||
      sky ||
      Object.keys(named).length ||
      !namesOnly(said, shown)
    )
      return undefined
    // A place in the message goes before the home one. With neither, sessions of all tracks are
    // listed, which is why each row names its track.
    const place = places[0] ?? home
    // The cut takes the front of the list, so it relies on the records giving the latest session
    // first, as the head says. Fewer sessions than asked for are fine: the head counts those
    // found.
    const sessions = records
      .sessions()
      .filter(({ trackId }) => !place?.id || trackId === place.id)
      .slice(0, countIn(text))
    if (!sessions.length) return undefined
    const { say, lap, seconds } = formatter
    return () => ({
      head: say(texts.sessions, { count: sessions.length }),
      rows: [
        [say(texts.session), say(words.best), say(texts.spread)],
        ...sessions.map((one) => {
          // A spread needs at least two clean laps, as one alone would always show zero. Missing
          // laps or a missing best time leave a dash, and the row still counts among the sessions.
          const read = readLaps(records.lapsOf(one.id))
          return [
            plainly(`${one.track.name}, ${whenRidden(records, one, formatter)}`),
            isTimed(one) ? lap(one.bestLapTime) : '–',
            read && read.clean > 1 ? seconds(read.spread) : '–',
          ]
        }),
      ],
      isTable: true,
      isOfAll: true,
    })
  },
}

/**
 * Anchored at both ends, so a longer message, with a track or a further wish in it, isn't taken
 * for this short question.
 */
const howItWent = anyOf([
  '^(so |and )?how (did|was|were) (my |the )?last (ride|session|outing|stint|run)( go| like)?$',
  '^(und )?wie (lief|war) (meine?|der|die) letzte[rs]? (fahrt|session|turn|stint|ausfahrt)( so| gelaufen)?$',
  '^(a |i )?jak (mi )?(poszl\\w+|poszedl|wypadl\\w*|byl\\w*|wygladal\\w*) (moj\\w* )?ostatni\\w* (jazd\\w+|sesj\\w+|wyjazd|przejazd)$',
  '^(y )?(como|que tal) (fue|me fue en|estuvo|salio) (mi |la )?ultima (tanda|rodada|sesion|salida)$',
])

/** "How did my last ride go?": its best lap among those of that track. */
export const lastRideWent: Comparison = {
  isMeant: (text) => howItWent.test(text),
  answerTo({ records, formatter, category, scope }) {
    const place = scope.place ?? scope.home
    // The first match is taken as the last ride, so this too relies on the records being ordered
    // from the latest. Rides without a time are dropped first, as a rank needs a best lap; the one
    // told about may thus be older than the very last ride.
    const ride = records
      .rides()
      .filter(isTimed)
      .find((one) => !isForTeam(one) && (!place?.id || one.trackId === place.id))
    // Declined on the pages of a session or an event, where "last" could be read against what is
    // shown.
    if ((category !== 'progress' && category !== 'track') || !ride) return undefined
    return () => ({
      head: rankHead(records, ride, formatter),
      facts: [toBest(records, ride, formatter)],
      isOfAll: true,
    })
  },
}

const inOrder = anyOf([
  '(sessions?|rides?|runs?|stints?|outings?) (\\w+ ){0,6}(one (after|by) (one|another|the other)|in order|in turn)',
  '(sessions?|turns?|fahrt(en)?|ausfahrt(en)?|stints?) (\\w+ ){0,6}(nacheinander|der reihe nach|nach der anderen|einzeln)',
  '(wyjazd\\w*|sesj\\w+|jazd\\w*|przejazd\\w*) (\\w+ ){0,6}(po kolei|po drugiej|po drugim)',
  '(tandas?|sesion(es)?|salidas?) (\\w+ ){0,6}(una (por|a|tras) (una|otra)|en orden)',
])

/** "How did my sessions go that day, one after another?" */
export const sessionsInTurn: Comparison = {
  isMeant: (text) => inOrder.test(text),
  answerTo({ records, formatter, category, question, scope }) {
    const { said, places, past } = scope
    // The event of the page counts only if no other place is named; the home place may be named
    // without changing that.
    const isOfPage = category === 'event' && !places.some(({ id }) => id !== scope.home?.id)
    const all = records.rides().filter((ride) => isTimed(ride) && !isForTeam(ride))
    // On the page the event decides, elsewhere the period asked for, with its first and last day
    // included. Without a period every ride passes here, but the question is declined a few lines
    // below.
    const meant = all.filter(({ eventId, day }) =>
      isOfPage ? eventId === question.id : !past || (day >= past.from && day <= past.to),
    )
    // Keeps a single day, that of the first ride found, since the head names one date and the rows
    // show only hours. Of an event or period over several days, the other days are left out.
    const rides = meant.filter(({ day }) => day === meant[0]?.day)
    const best = quickest(rides)
    // Laps are a different subject, and outside the event page a period is required to know which
    // day is meant. An empty day has no quickest ride and is declined as well.
    if (!best || said.has('lap') || category === 'training' || (!isOfPage && !past))
      return undefined
    const { say, lap, day, gap } = formatter
    const hourOf = records.clocks().timeOf
    // The rows run by time of day, while the head names the quickest ride. Its own row shows a
    // dash and the others their distance to it: 126800 against a best of 126000 gives a gap of
    // 800. The dash goes by the ride itself and not by its time, so a second ride with an equal
    // best lap shows a gap of zero.
    return () => ({
      head: say(texts.inOrder, {
        where: `${best.track.name}, ${day(best.day)}`,
        count: rides.length,
        hour: hourOf(best),
        lap: lap(best.bestLapTime),
      }),
      rows: [
        [texts.session, words.best, words.gap].map((word) => say(word)),
        ...rides
          .filter(isTimed)
          .toSorted((one, other) => one.date.localeCompare(other.date))
          .map((one) => [
            hourOf(one),
            lap(one.bestLapTime),
            one === best ? '–' : gap(one.bestLapTime - best.bestLapTime),
          ]),
      ],
      isTable: true,
    })
  },
}
