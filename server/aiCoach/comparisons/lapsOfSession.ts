/** Questions about all laps of a session: each with its time, how many were good ones, and from which on the pace fell. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { evenness } from '../answers/averageLaps'
import { sessionNamedBeside } from '../answers/comparedInDay'
import { lapTexts } from '../answers/lapTexts'
import { riddenPer } from '../answers/riddenPer'
import { isForTeam } from '../answers/rides'
import { halvesOfSession } from '../answers/partsOfSession'
import { groupsOf, readLaps } from '../answers/sessionFigures'
import { sessionName } from '../answers/singleLaps'
import { anyOf } from '../questions/askingHow'
import { nuancesIn, type Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Comparison } from './comparisonAsked'

const texts = {
  listed: {
    en: '{where}: {laps:lap}, the best one {best}.',
    pl: '{where}: {laps:lap}, najlepsze {best}.',
    de: '{where}: {laps:lap}, die beste {best}.',
    es: '{where}: {laps:lap}, la mejor {best}.',
  },
  usualLap: {
    en: '{track}: mostly on lap {number}, in {count} of {all} sessions.',
    pl: '{track}: najczęściej na okrążeniu nr {number} (sesje: {count} z {all}).',
    de: '{track}: meist in Runde {number}, in {count} von {all} Sessions.',
    es: '{track}: casi siempre en la vuelta {number}, en {count} de {all} tandas.',
  },
} satisfies Record<string, Texts>

/**
 * The question forms that end in $ must close the message, so "what were my lap times" matches
 * while the same words followed by a condition do not.
 */
const oneByOne = anyOf([
  '(show|list|give|gimme|tell|read) (\\w+ ){0,5}(laps|times|lap times?)|(all|every) (\\w+ ){0,2}(laps?|times?|lap times?)|lap by lap|one by one|what (were|are) my (lap times|laps)$',
  '(zeig|liste|sag|gib) (\\w+ ){0,6}(runden\\w*|zeiten)|alle (\\w+ )?(runden\\w*|zeiten)|runde fur runde|der reihe nach|(was|wie) (waren|sind) meine (rundenzeiten|zeiten|runden)$',
  '(pokaz|podaj|wypisz|lista) (\\w+ ){0,5}(czasy|okrazeni\\w+|kolk\\w+)|wszystkie (\\w+ )?(czasy|okrazenia|kolka)|po kolei|jakie (byly|mial[ea]m) (moje )?czasy( okrazen| kolek)?$',
  '(muestra|dime|lista|dame|ensena)\\w* (\\w+ ){0,5}(tiempos|vueltas)|tod[oa]s (l[oa]s |mis )?(tiempos|vueltas)|vuelta a vuelta|una por una|cuales fueron mis (tiempos|vueltas)( (de|por) vuelta)?$',
])
/**
 * Very broad, so it is safe to use only together with a second test: oneByOne for the list, and
 * the count of quickest laps in the scope for quickestLaps.
 */
const ofTimes = anyOf([
  'times?|lap times?|laps',
  '\\w*zeiten|runden',
  'czasy|okrazenia|kolka',
  'tiempos|vueltas',
])
const morning = /\b(morning|fruh|vormittag\w*|morgen|rano|rana|porann\w+|manana)\b/

/** The session that a message names, of the day of the page. */
function sessionMeant(records: RiderRecords, shown: Session | undefined, text: string) {
  // Without a session to start from there is no day to search, and the caller gets undefined.
  if (!shown) return undefined
  const named = sessionNamedBeside(records, shown.id, text)
  // Only sessions of the same day at the same track can be meant, so a name or hour in the message
  // never leads to another day.
  const ofDay = records.sessions().filter(({ day, trackId }) => {
    return day === shown.day && trackId === shown.trackId
  })
  // of several in the morning, the first one was meant
  const early = morning.test(text)
    ? ofDay
        .filter((one) => records.clocks().hourOf(one) < 12)
        .toSorted((one, other) => one.date.localeCompare(other.date))[0]
    : undefined
  // A session named outright goes before the guess from "morning", which takes the earliest one
  // that began before 12. If neither fits, undefined lets the caller fall back to the session of
  // the page.
  return ofDay.find(({ id }) => id === named) ?? early
}

/** "Show me the lap times of the morning session one by one" */
export const lapsListed: Comparison = {
  isMeant: (text) => oneByOne.test(text) && ofTimes.test(text),
  answerTo({ records, formatter, category, question, scope }, text) {
    const isOfPage = category === 'event' || category === 'session'
    // These topics ask for one figure or for a part of the lap, even if the words sound like a
    // list, so they are left to other answers.
    const isOther = (['average', 'worst', 'corner', 'sector', 'count', 'best'] as const).some(
      (topic) => scope.said.has(topic),
    )
    // On an event page the id is that of the event. Any session of it will do here, as it only
    // supplies the day and track among which sessionMeant searches.
    const ofEvent = records.sessions().find(({ eventId }) => eventId === question.id)
    const own = records.sessions().find(({ id }) => id === question.id)
    // On a session page the page's own session is the fallback. On an event page that fallback
    // finds none, so the message has to point to a session, or the question is declined rather
    // than answered for an arbitrary one.
    const session = isOfPage ? (sessionMeant(records, own ?? ofEvent, text) ?? own) : undefined
    const laps = session ? records.lapsOf(session.id) : []
    const read = readLaps(laps)
    // A lap time set in the scope narrows the laps that are meant, and a full list would ignore
    // it.
    if (!session || !read || isOther || scope.laps.timeMs !== undefined) return undefined
    const { say, lap } = formatter
    // The first row holds the column titles, and the laps follow in the order of the records,
    // unlike in quickestLaps, which sorts them by time.
    return () => ({
      head: say(texts.listed, {
        where: sessionName(records, session, formatter),
        laps: laps.length,
        best: lap(read.best.time),
      }),
      rows: [
        [say(lapTexts.lap), say(lapTexts.time)],
        ...laps.map(({ lapNumber, time }) => [String(lapNumber), lap(time)]),
      ],
      isTable: true,
    })
  },
}

const goodOnes = anyOf([
  'how many (\\w+ )?(proper|good|clean|decent|real|usable|flying|full) (laps|ones)',
  'wie ?viele? (\\w+ )?(gute|saubere|richtige|brauchbare|gscheite|ordentliche|fliegende) runden',
  'ile (\\w+ )?(dobrych|czystych|porzadnych|prawdziwych|sensownych) (okrazen|kolek)|ile (okrazen|kolek) (\\w+ ){0,2}(dobrych|czystych|porzadnych)',
  'cuantas vueltas (\\w+ )?(buenas|limpias|decentes|validas)|cuantas (buenas|limpias) vueltas',
])

/** "How many proper laps did I get in?" */
export const goodLapsCounted: Comparison = {
  isMeant: (text) => goodOnes.test(text),
  // Counts for the session of the page only. The number of clean laps is told beside the number of
  // all laps, so that a small count can be put in proportion.
  answerTo({ records, formatter, category, question }) {
    const session = records.sessions().find(({ id }) => id === question.id)
    const laps = session ? records.lapsOf(session.id) : []
    const read = readLaps(laps)
    if (category !== 'session' || !session || !read) return undefined
    return () => ({
      head: formatter.say(lapTexts.cleanOfAll, {
        where: sessionName(records, session, formatter),
        all: laps.length,
        clean: read.clean,
      }),
    })
  },
}

const usually = anyOf([
  'usual\\w*|normally|always|mostly|typically|tend to|most often',
  'meist\\w*|normal\\w*|immer|gewohnlich|typisch\\w*|ublicherweise',
  'zwykle|zazwyczaj|zawsze|najczesciej|normalnie',
  'normalmente|siempre|suelo|habitualmente|casi siempre',
])

/** "On which lap do I usually do my best time?" */
export const usualBestLap: Comparison = {
  // Both parts are needed: "usually" alone may be about anything, and "which lap" alone asks about
  // one session.
  isMeant: (text) => usually.test(text) && nuancesIn(text).has('whichLap'),
  answerTo({ records, formatter, category, scope }) {
    const { place, said } = scope
    const isOfBest = said.has('best') || said.has('fast') || said.has('record')
    // Collects the number of the best lap of each session. A session whose laps can't be read adds
    // an empty list and vanishes, so the total told later counts only those with a best lap. A
    // place without an id doesn't narrow the sessions, and team sessions are left out.
    const there = records
      .sessions()
      .filter((one) => !isForTeam(one) && (!place?.id || one.trackId === place.id))
      .flatMap((one) => readLaps(records.lapsOf(one.id))?.best.lapNumber ?? [])
    // Groups equal lap numbers and takes the largest group. Best laps on 3, 4 and 3 give "lap 3,
    // in 2 of 3 sessions". The sort is stable, so on a tie the group that came first stays in
    // front.
    const [top] = [...groupsOf(there, (number) => number)].toSorted(
      ([, one], [, other]) => other.length - one.length,
    )
    // The place is required although the filter above copes without it, because the sentence opens
    // with its name. No top means that no session had readable laps.
    if (!top || !isOfBest || !place || category === 'training') return undefined
    return () => ({
      head: formatter.say(texts.usualLap, {
        track: place.name,
        number: top[0],
        count: top[1].length,
        all: there.length,
      }),
      isOfAll: true,
    })
  },
}

const falls = anyOf([
  '(pace|times?|speed) (\\w+ ){0,3}(drop|fall|go|tail)(s|ping|ing|ped|es)? off|(get|got|getting|am|was) i? ?slower|fad(e|ed|ing)|drop off',
  '(einbr\\w+|nachgelassen|nachlass\\w*|langsamer (ge)?w[ou]rden?|abgebaut)',
  '(spad\\w+|siad\\w+|slabl\\w+|zwalnia\\w*|zwolni\\w*|wolniej)',
  '(cae|cay\\w+|baj\\w+|pierdo|perdi) (\\w+ ){0,2}(ritmo|tiempo)|mas lent[oa]',
])
/**
 * Accepts a lap asked for ("from which lap"), one given by number ("after lap 5") and a closing
 * stretch ("the last 3").
 */
const fromWhich = anyOf([
  '(from |after |on |in )?(which|what) lap|(every|each) lap|lap (by|after) lap|after (the |lap )?\\d+(th|rd|nd)?|(the|my) last \\d+',
  '(ab|in|nach|seit) welcher runde|jede runde|(ab|nach) (der |runde )?\\d+|(den|die) letzten \\d+',
  '(od|po|na|w) (ktor\\w+|jakiego) (okrazeni\\w+|kol\\w+)|z kazdym (okrazeniem|kolkiem)|(od|po) \\d+|ostatni\\w+ \\d+',
  '(desde|en|a partir de) (que|cual) vuelta|cada vuelta|(despues de|desde|a partir de) la \\d+|las ultimas \\d+',
])

/** "Where is my pace dropping off, which lap?" */
export const paceFellFrom: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => falls.test(text) && fromWhich.test(text),
  // The topics are set afresh to fading and end, whatever else the message held, and "why" is the
  // only one carried over, so that a question for the reason still reaches evenness. Corners and
  // tires are declined, as the fall in pace is then asked about with another subject.
  answerTo: ({ records, formatter, category, scope }) =>
    category === 'session' && !scope.said.has('corner') && !scope.said.has('tire')
      ? () =>
          evenness(records, formatter, {
            ...scope,
            said: new Set<Topic>([
              'fading',
              'end',
              ...(scope.said.has('why') ? ['why' as const] : []),
            ]),
          })
      : undefined,
}

/**
 * The first part, in English, already holds a word like "better"; the other languages name only
 * the stretch of time. That is why gotBetter is tested as well.
 */
const throughIt = anyOf([
  '(get|got|getting|become|became) (\\w+ )?(better|quicker|faster|slower|worse) (\\w+ )?(through|throughout|during|over|within|in) (the|this|that) (session|run|stint)|as (it|i) went (on|along)',
  '(im laufe|innerhalb|wahrend) (der|dieser|des) (session|turns?|stints?)',
  '(w trakcie|podczas|w ciagu) (tej )?(sesji|wyjazdu)',
  '(a lo largo de|durante|dentro de) (la|esta) (tanda|sesion)',
])
const gotBetter = anyOf([
  'better|quicker|faster|slower|worse',
  'besser|schneller|langsamer|schlechter',
  'lepiej|szybciej|wolniej|gorzej|szybsz\\w+|wolniejsz\\w+',
  'mejor\\w*|mas (rapid|lent)[oa]|peor|empeor\\w+',
])

/** "Did I get better through the session?" compares its halves, and no other session. */
export const paceThroughSession: Comparison = {
  isMeant: (text) => throughIt.test(text) && gotBetter.test(text),
  // An earlier session to compare with, or times given in the message, point beyond the two halves
  // of this session, so those questions are declined.
  answerTo: ({ records, formatter, category, scope }) =>
    category === 'session' && !scope.compared?.before && !scope.times.length
      ? () => halvesOfSession(records, formatter, scope)
      : undefined,
}

/** "My three quickest laps with their numbers" */
export const quickestLaps: Comparison = {
  // Nearly any question about laps passes here. The real choice falls in answerTo, which declines
  // unless the scope asks for a number of quickest laps.
  isMeant: (text) => ofTimes.test(text),
  answerTo({ records, formatter, category, question, scope }) {
    const { some } = scope.laps
    const session = records.sessions().find(({ id }) => id === question.id)
    const laps = session ? records.lapsOf(session.id) : []
    const isOther = scope.said.has('average') || scope.said.has('tire') || scope.said.has('tires')
    // An average or tires together with "three quickest laps" asks for something worked out from
    // them and not for the laps themselves.
    if (category !== 'session' || some?.which !== 'quickest' || !session || !laps.length || isOther)
      return undefined
    const { say, lap, list } = formatter
    // toSorted leaves the recorded laps in their order and sorts a copy. Asking for more laps than
    // were ridden simply lists them all. Each keeps its own lap number, so the position in the
    // session isn't lost by sorting.
    const told = laps
      .toSorted((one, other) => one.time - other.time)
      .slice(0, some.count)
      .map(({ lapNumber, time }) => `${lap(time)} (${say(lapTexts.lap)} ${lapNumber})`)
    return () => ({
      head: say(lapTexts.top, {
        where: sessionName(records, session, formatter),
        laps: list(told),
      }),
    })
  },
}

const lapsPerSession = anyOf([
  '(laps|km|kilomet\\w+) (\\w+ ){0,3}(per|a|each|every) (session|run|stint|outing)',
  '(runden|km|kilometer) (\\w+ ){0,3}(pro|je) (session|turn|fahrt|stint)',
  '(okrazen|kolek|km|kilometrow) (\\w+ ){0,3}(na|w) (\\w+ )?(sesj[ei]|wyjazd|wyjezdzie)',
  '(vueltas|km|kilometros) (\\w+ ){0,3}por (tanda|sesion|salida)',
])
const onAverage = anyOf(['average|avg|mean', '\\w*schnitt\\w*', 'sredni\\w*', 'media|promedio'])

/** "Laps per session on average in 2026, and how many in all?" */
export const usualLaps: Comparison = {
  tellsSeveral: true,
  // Both tests must hold: "laps per session" without an average, or an average without "per
  // session", is a different question.
  isMeant: (text) => lapsPerSession.test(text) && onAverage.test(text),
  // Only for the progress and track pages. The topics are replaced and the nuances emptied, so
  // riddenPer gets the same plain request for laps per session however it was phrased, while the
  // rest of the scope, such as the period, stays as asked.
  answerTo: ({ records, formatter, category, scope }) =>
    category === 'progress' || category === 'track'
      ? () =>
          riddenPer(records, formatter, {
            ...scope,
            said: new Set<Topic>(['average', 'lap', 'session']),
            nuances: new Set(),
          })
      : undefined,
}
