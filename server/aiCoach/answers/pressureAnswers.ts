/** Which tire pressures were measured, in sessions and recordings. */

import type { Session } from '@/contract/sessions'
import { sessionText, words } from './answerParts'
import { asSession } from './asSession'
import { type FigureAnswering, ofSessions, whereText } from './figureAnswers'
import { figureTexts as texts } from './figureTexts'
import { capitalized } from '../formatter'
import { pressuresOfEquipment } from './pressuresWith'
import { recordingsWith, whereRecorded } from './recordingAnswers'
import type { Scope } from '../questions/scope'
import { isTimed, quickest } from './sessionFigures'

const wheels = [
  [texts.front, 'tirePressureIn', 'tirePressureOut'],
  [texts.rear, 'tirePressureRearIn', 'tirePressureRearOut'],
] as const

export const pressures: FigureAnswering = ofSessions((records, formatter, scope) => {
  const ofEquipment = pressuresOfEquipment(records, formatter, scope)
  if (ofEquipment) return ofEquipment
  const { say, list, pressure } = formatter
  const isMeasured = (session: Session) =>
    wheels.some(([, ...names]) => names.some((name) => session[name]))
  const isOfRecording = scope.said.has('recording')
  const isRain = (['rainTire', 'rainKind', 'wet'] as const).some((topic) => scope.said.has(topic))
  // what slicks are ridden with is dangerous in rain tires
  const isMeant = (session: Session) => isMeasured(session) && (!isRain || !!session.isWet)
  function measuredIn(sessions: Session[], one: Scope) {
    const entered = isOfRecording ? [] : sessions.filter(isMeant)
    const recorded = recordingsWith(records, one, (recording) => isMeant(asSession(recording)))
    // those of another session of its day are only the next best
    return one.category === 'session' && entered.length
      ? entered
      : [...entered, ...recorded.map(asSession)]
  }
  // "last time" is the last time that they were measured
  const isLast =
    (isOfRecording || scope.said.has('last')) && !scope.past && scope.category !== 'session'
  const [last] = isLast
    ? measuredIn(scope.whenever, {
        ...scope,
        said: new Set([...scope.said].filter((topic) => topic !== 'last')),
      }).sort((one, other) => other.date.localeCompare(one.date))
    : []
  const where = last
    ? [last.track.name, formatter.day(last.day)].filter(Boolean).join(', ')
    : whereText(scope, formatter)
  const named = last ? [last] : measuredIn(scope.sessions, scope)
  const best = quickest(named.filter(({ isWet }) => !isWet)) ?? quickest(named) ?? named[0]
  const missing = isRain && !scope.sky ? `${where}, ${say(words.wet)}` : where
  if (!best) return { head: say(texts.noPressures, { where: missing }), next: say(texts.measure) }
  const textOf = (bar: number | null) => (bar === null ? '–' : pressure(bar))
  const told = wheels
    .filter(([, cold, hot]) => best[cold] !== null || best[hot] !== null)
    .map(([wheel, cold, hot]) => ({
      text: `${say(wheel)} ${textOf(best[cold])} → ${textOf(best[hot])}`,
      isAsked: scope.said.has(wheel === texts.front ? 'front' : 'rear'),
    }))
  const asked = told.filter(({ isAsked }) => isAsked)
  const shown = asked.length ? asked : told
  const others = told.filter((one) => !shown.includes(one))
  // the lap is only a record if there are other sessions and none of them was quicker
  const isRecord = scope.sessions.length > 1 && best === quickest(scope.sessions)
  const session = isTimed(best) && sessionText(best, formatter)
  const recording = records.recordings().find(({ id }) => id === best.id)
  const place = last ? where : whereRecorded(records, formatter, scope, recording)
  return {
    head: say(texts.pressures, { where: place, wheels: list(shown.map(({ text }) => text)) }),
    facts: [
      ...others.map(({ text }) => capitalized(text)),
      session && say(isRecord ? texts.thatDay : texts.thatSession, { session }),
    ],
    next: say(texts.measure),
  }
})
