/** Answers which of the rider's days was the hottest or the coldest. */

import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { sessionTexts as texts } from './sessionTexts'
import type { RiderRecords } from '../riderRecords'
import type { Session } from '@/contract/sessions'

/** The temperature that was entered, else that of a recording of the same day and track. */
const airOf = (records: RiderRecords, { airTemperature, day, trackId }: Session) =>
  airTemperature ??
  records.recordings().find((one) => one.day === day && one.trackId === trackId)?.airTemperature ??
  undefined

/** More would fill the screen of a phone. */
const mostOthers = 3

export const hottestOrColdest: FigureAnswering = ofRides((records, formatter, scope) => {
  const { say, day, temperature } = formatter
  const isHot = scope.said.has('hottest')
  const rides = scope.category === 'session' ? scope.whenever : scope.sessions
  const [most, ...others] = rides
    .flatMap((session) => {
      const air = airOf(records, session)
      return air === undefined ? [] : [{ session, air }]
    })
    .toSorted((one, other) => (isHot ? other.air - one.air : one.air - other.air))
    .map(({ session, air }) => ({
      where: `${session.track.name}, ${day(session.day)}`,
      air: temperature(air),
    }))
  if (!most) return { head: say(figureTexts.noSessions, { where: whereText(scope, formatter) }) }
  const next = others.filter(({ where }) => where !== most.where)
  return {
    head: say(isHot ? texts.hottest : texts.coldest, most),
    facts: next.slice(0, mostOthers).map(({ where, air }) => `${where}: ${air}`),
  }
})
