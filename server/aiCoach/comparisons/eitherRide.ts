/** "Which was the better one today, the first or the qualifying?": the two rides of a day that a message names. */

import { comparedInDay, quickerOfTwo, sidesInDay } from '../answers/comparedInDay'
import { byPace } from '../answers/sessionFigures'
import { anyOf } from '../questions/askingHow'
import { type ComparedRides, comparedRidesIn } from '../questions/comparedRides'
import { isOfLapTimes } from '../questions/namesOnly'
import { beside } from '../questions/topics'
import { averagesCompared } from './averagesBeside'
import type { Comparison } from './comparisonAsked'

const better = anyOf([
  'better|quicker|faster|best|quickest|fastest',
  'besser\\w*|schneller\\w*|beste\\w*|schnellste\\w*',
  'lepsz\\w+|szybsz\\w+|lepiej|szybciej|najlepsz\\w+|najszybsz\\w+',
  'mejor|mas rapid[oa]|mas deprisa',
])
const or = /\b(or|oder|czy|albo|o)\b/

const race = /\b(race|rennen|wysci\w+|carrera)\b/
const qualifying = /\b(quali\w*|kwali\w*|clasific\w*|q[12])\b/
const apart = anyOf([
  'difference|gap|compare\\w*|against|vs|versus',
  'unterschied\\w*|vergleich\\w*|gegen\\w*|abstand',
  'roznic\\w*|porown\\w*|wobec|kontra',
  'diferencia|compar\\w*|frente|contra',
])

/** "Race pace and qualifying pace, a big difference?" names both without an "or". */
const bothKinds = (text: string): ComparedRides | undefined =>
  race.test(text) && qualifying.test(text) && apart.test(text)
    ? { now: { type: 'race' }, before: { type: 'qualifying' }, isEither: true }
    : undefined

export const eitherRide: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => (or.test(text) && better.test(text)) || !!bothKinds(text),
  answerTo({ records, formatter, category, scope }, text) {
    const { said, past } = scope
    // as it was typed: of the clauses, one may have been left out
    const compared = bothKinds(text) ?? comparedRidesIn(text)
    const isOfPage = category === 'event' || category === 'session'
    // "in the morning or after lunch?" may mean several rides
    const isOfHalf = !!compared?.now?.half || !!compared?.before?.half
    const isOfTwo = !!compared?.isEither && !!compared.now && !!compared.before && !isOfHalf
    // a German "Turn" is a session
    const ofDay = beside(
      'best progress today qualifying first which dayPart compare corner condition average',
    )
    if (!isOfPage || !isOfTwo || (past && !said.has('today')) || !isOfLapTimes(said, ofDay))
      return undefined
    const { now, before } = sidesInDay(records, { ...scope, compared }) ?? {}
    const isOfAverage = said.has('average') && !!now && !!before
    const told =
      (isOfAverage && averagesCompared(records, formatter, [now, before])) ||
      comparedInDay(records, formatter, { ...scope, compared })
    return told && (() => told)
  },
}

const bestAndWorst = anyOf([
  '(best|quickest|fastest) and (\\w+ )?(worst|slowest) (session|run|stint)',
  '(beste[rn]?|schnellste[rn]?) und (\\w+ )?(schlechteste[rn]?|langsamste[rn]?) (session|turn|stint)',
  'naj(lepsz|szybsz)\\w+ (i|a) (\\w+ )?naj(gorsz|wolniejsz)\\w+ (sesj\\w+|wyjazd\\w*)',
  '(mejor|mas rapida) y (\\w+ )?(peor|mas lenta) (tanda|sesion)|tanda (mejor|mas rapida) y (\\w+ )?(peor|mas lenta)',
])

/** "What is the gap between my best and my worst session today?" */
export const bestToWorst: Comparison = {
  isMeant: (text) => bestAndWorst.test(text),
  answerTo({ records, formatter, category, question }) {
    const all = records.sessions()
    const shown = all.find(({ id, eventId }) => id === question.id || eventId === question.id)
    const ofDay = byPace(
      all.filter(({ day, trackId }) => {
        return day === shown?.day && trackId === shown.trackId
      }),
    )
    const [best, worst] = [ofDay[0], ofDay.at(-1)]
    const isOfPage = category === 'event' || category === 'session'
    return isOfPage && best && worst && best !== worst
      ? () => quickerOfTwo(records, formatter, [best, worst])
      : undefined
  },
}
