/**
 * "In August I smashed my old best here! How much quicker was that than in May?" and "how have my times developed since
 * June?": one day's best lap against another's. What a message tells before its question belongs to it.
 */

import { comparedTimes, sinceText } from '../answers/comparedTimes'
import { isForTeam } from '../answers/rides'
import { byPace, daysOf, isTimed, quickest } from '../answers/sessionFigures'
import { dayRows } from '../answers/trackAnswers'
import { anyOf } from '../questions/askingHow'
import { or, otherSideIn } from '../questions/comparedRides'
import { isOfLapTimes } from '../questions/namesOnly'
import { beside, type Topic, topicsIn, weekdayNames } from '../questions/topics'
import { clausesOf } from '../questions/parsedQuestion'
import { plain } from '../../lib/plainText'
import { bothRides, isTimedPair } from './bothRides'
import type { Comparison } from './comparisonAsked'

const comparing = anyOf([
  '(quick|fast|slow|bett)er|worse|(quick|fast|slow)est|best|gain\\w*|gap|difference|off',
  '(schnell|langsam|bess|schlecht|lahm)er|am (schnellsten|langsamsten|besten)|verbesser\\w*|gewonnen|unterschied',
  '(naj)?(szybci?ej|wolniej|lepi?ej|gorz?ej)|(naj)?(szybsz|wolniejsz|lepsz|gorsz)\\w+|urwal\\w*|popraw\\w*|zyskal\\w*|roznic\\w*|na plus',
  'mas (rapid[oa]|lent[oa])|mejor\\w*|peor|quit\\w+|gan(e|ado|ao)|baj(e|ado|ao)|recort\\w+|diferencia',
])
const howMuch = anyOf([
  'how (much|many)|whats the (gap|difference)',
  'wie ?viel|um was|was war',
  'o? ?ile|jaka roznica',
  'cuant[oa]s?|que diferencia',
])

const ofPace: Topic[] = beside(
  'best good worst slow faster progress compare lose record qualifying today count howMuch amount here season recover dry whichMonth month when',
)

/**
 * "Was I slower in July than in June?", "in which of them was I quickest?", "I smashed it in August. How much quicker was
 * that than in May?"
 */
export const paceThen: Comparison = {
  isMeant: (text) => comparing.test(text),
  answerTo(talk, text) {
    const { records, formatter, category, question, scope, scopeOf, read } = talk
    const { times, nuances, said } = scope
    const isOfRides = category === 'progress' || category === 'track' || category === 'event'
    // "on Saturday or on Sunday?" means the days of an event
    const isOfDays = weekdayNames.some((day) => said.has(day))
    if (!isOfRides || isOfDays || times.length !== 2) return undefined
    const clauses = clausesOf(question.text).filter((clause) => plain(clause))
    const asked = clauses.findLast((clause) => comparing.test(plain(clause)))
    const ofClause = asked ? scopeOf(read(asked)) : undefined
    // one of the times was told before the question, which names the other
    const isTold = clauses.length > 1 && ofClause?.times.length === 1
    if (!isOfLapTimes(isTold ? ofClause.said : said, ofPace)) return undefined
    const pair = isTold ? bothRides(talk) : undefined
    if (pair && isTimedPair(pair) && pair.now.trackId === pair.before.trackId) {
      const open = { ...scope, nuances: new Set<never>(), isEitherWay: false }
      return () => ({ head: sinceText(records, pair, formatter, open), isOfAll: true })
    }
    // "más lenta que en junio" compares, too
    const isThan = topicsIn(otherSideIn(text)).size > 0 && !or.test(text) && !howMuch.test(text)
    const compared = {
      ...scope,
      nuances: isThan ? new Set([...nuances, 'than' as const]) : nuances,
    }
    const told = isTold ? undefined : comparedTimes(records, formatter, compared)
    return told && (() => ({ ...told, isOfAll: true }))
  },
}

const comparedDay = anyOf([
  'compare (\\w+ ){0,2}(day|event)',
  'vergleich\\w* (\\w+ ){0,3}(tag|event)',
  'porownaj\\w* (\\w+ ){0,3}(dzien|wydarzenie)',
  'compar\\w+ (\\w+ ){0,2}(dia|evento)',
])

/** "Compare this day with the one in May", on the page of an event that was ridden */
export const dayAgainst: Comparison = {
  isMeant: (text) => comparedDay.test(text),
  answerTo({ records, formatter, category, question, scope }) {
    const isRidden = records.rides().some(({ eventId }) => eventId === question.id)
    const isOfOne = category === 'event' && isRidden && scope.times.length === 1
    const told = isOfOne ? comparedTimes(records, formatter, scope) : undefined
    return told && (() => told)
  },
}

const trend = anyOf([
  'trend|how (have|has|did) my (\\w+ ){0,3}(times?|laps?|bests?|pace) (\\w+ )?(develop|chang|progress|gone|go|evolv|com|mov)\\w*',
  'trend|tendenz|verlauf|(zeit|runde|best|pace|tempo)\\w* (\\w+ ){0,6}entwickel\\w*|entwicklung',
  'trend\\w*|(jak )?(zmienia|rozwija|wyglada|szl)\\w* (\\w+ ){0,3}(czas|okraz|rekord|najlepsz)\\w*',
  'tendencia|evolu\\w+|como (han ido|van|fueron) (\\w+ ){0,3}(tiempos|vueltas|marcas)',
])
const removed = anyOf([
  'how much (\\w+ ){0,4}(gain|knock|shav|improv|find|found|tak|took)\\w*',
  'wie ?viel (\\w+ ){0,4}(gewonnen|verbesser\\w*|gutgemacht|rausgeholt|schneller)',
  'ile (\\w+ ){0,4}(urwal|zyskal|poprawil|zbil|zszedl|zeszl)\\w*',
  'cuanto (\\w+ ){0,4}(baj|mejor|quit|recort|gan)\\w+',
])

/** "How did my best times here develop since June?", "how much did I gain from May to August?" */
export const paceOverTime: Comparison = {
  isMeant: (text) => trend.test(text) || removed.test(text),
  answerTo(talk, text) {
    const { records, formatter, category, scope } = talk
    const { place, past, times, said } = scope
    const isOfPage = category === 'track' || category === 'progress' || category === 'event'
    const isSpan = !!past && past.from.slice(0, 7) !== past.to.slice(0, 7) && times.length === 1
    const isOfPace = said.has('best') || said.has('time') || said.has('lap') || said.has('fast')
    const isMeant = trend.test(text) ? isOfPace : isSpan && !said.has('since')
    if (!isOfPage || !place?.id || !isMeant || said.has('average')) return undefined
    const rides = records
      .rides()
      .filter(({ trackId, isWet }) => trackId === place.id && isWet === said.has('wet'))
      .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    // a race on the team's motorcycle shows no progress on the own one
    const own = rides.filter((ride) => !isForTeam(ride))
    const [first, ...later] = daysOf(own.filter(isTimed))
    const last = later.at(-1)
    const before = quickest(own.filter(({ day }) => day === first))
    const now = quickest(own.filter(({ day }) => day === last))
    if (!before || !now || before === now) return undefined
    const plainly = { ...scope, nuances: new Set<never>(), isEitherWay: false, times: [] }
    return () => ({
      head: sinceText(records, { now, before }, formatter, plainly),
      rows: dayRows(byPace(own), formatter),
      isOfAll: true,
    })
  },
}
