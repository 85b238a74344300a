/** How far the best lap is from the average: "what's the gap between my best and my average lap at Brno?" */

import type { Texts } from '../../lib/language'
import { anyOf, asksHowTo } from '../questions/askingHow'
import { isOfLapTimes } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import { averageLap, averageOf } from './averageLaps'
import { ofSessions } from './figureAnswers'
import { isTimed, quickest } from './sessionFigures'

const gapText: Texts = {
  en: '{gap} between your best lap ({best}) and your average ({average}).',
  pl: '{gap} między najlepszym okrążeniem ({best}) a średnią ({average}).',
  de: '{gap} zwischen deiner besten Runde ({best}) und deinem Schnitt ({average}).',
  es: '{gap} entre tu mejor vuelta ({best}) y tu media ({average}).',
}

const best =
  '(?:best|fastest|quickest|beste[nrms]?|schnellste[nrms]?|bestzeit|najlepsz\\w+|najszybsz\\w+|mejor|mas rapida)'
const average = '(?:average|mean|schnitt\\w*|durchschnitt\\w*|mittel\\w*|sredni\\w*|media|promedio)'
const between = '(?:between|zwischen|miedzy|pomiedzy|entre)'

const asked = anyOf([
  `${between} (?:\\w+ ){0,3}${best} (?:\\w+ ){0,5}${average}`,
  `${between} (?:\\w+ ){0,3}${average} (?:\\w+ ){0,5}${best}`,
])

export const asksGapToAverage = ({ said }: Scope, text: string) =>
  asked.test(text) && isOfLapTimes(said) && !asksHowTo(text)

/** "Between my best lap on the soft and the medium tire": in some languages, "medium" is also "average". */
export const asksBetweenCompounds = ({ said }: Scope, text: string) =>
  asked.test(text) && said.has('compounds')

export const gapToAverage = ofSessions(async (records, formatter, scope) => {
  const { say, number, lap, meanLap } = formatter
  const told = await averageLap(records, formatter, scope)
  const [latest] = scope.sessions.filter(isTimed)
  const sessions = scope.sessions.filter(
    ({ trackId, isWet }) => trackId === latest?.trackId && isWet === latest.isWet,
  )
  const read = averageOf(records, sessions)
  const fastest = quickest(sessions)
  if (!read || !fastest) return told
  const gap = say(gapText, {
    gap: `${number((read.average - fastest.bestLapTime) / 1000, 2)} s`,
    best: lap(fastest.bestLapTime),
    average: meanLap(read.average),
  })
  return { head: gap, facts: [told.head, ...(told.facts ?? [])] }
})
