/** How far the best lap is from the average: "what's the gap between my best and my average lap at Brno?" */

import type { Texts } from '../../lib/language'
import { anyOf, asksHowTo } from '../questions/askingHow'
import { isOfLapTimes } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import type { Nuance, Topic } from '../questions/topics'
import { averageLap, averageOf } from './averageLaps'
import { type FigureAnswering, ofSessions } from './figureAnswers'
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
  // "how much slower is my average than my best lap?"
  `(?:how (?:much|far)|wie ?(?:viel|weit)|o ile|cuanto) (?:\\w+ ){0,5}${average} (?:\\w+ ){0,4}${best}`,
])

/** "By how much did I beat my average?" */
const beaten = anyOf([
  `(?:how much|how far|by what) (?:\\w+ ){0,4}(?:beat|under|below|up on) my (?:\\w+ )?${average}`,
  `(?:wie ?viel|wie weit) (?:\\w+ ){0,6}(?:unter|vor) (?:meine[mnr]?|der|dem) (?:\\w+ )?${average}`,
  `(?:wie ?viel|wie weit) (?:\\w+ ){0,4}meinen ${average} (?:geschlagen|unterboten)`,
  `(?:o )?ile (?:\\w+ ){0,4}(?:pobil|przebil|ponizej)\\w* (?:\\w+ ){0,2}${average}`,
  `cuanto (?:\\w+ ){0,2}(?:gan[eo]|saque|saco|sacado|baje|mejore) (?:frente )?(?:al?|de) (?:mi|la) (?:\\w+ )?${average}`,
])

const otherLaps: Topic[] = ['lastLap', 'last', 'worst', 'slow']

export const asksGapToAverage = ({ category, said, laps, times }: Scope, text: string) =>
  (asked.test(text) ||
    (category === 'session' &&
      beaten.test(text) &&
      !times.length &&
      !otherLaps.some((topic) => said.has(topic)) &&
      laps.number === undefined)) &&
  isOfLapTimes(said) &&
  !asksHowTo(text)

/** "Between my best lap on the soft and the medium tire": in some languages, "medium" is also "average". */
export const asksBetweenCompounds = ({ said }: Scope, text: string) =>
  asked.test(text) && said.has('compounds')

const comparing: Nuance[] = ['quicker', 'slower', 'than', 'moreThan', 'thanAverage']

const gapThere = ofSessions(async (records, formatter, scope) => {
  const { say, number, lap, meanLap } = formatter
  // "how much did I gain on my average?" compares no two sessions
  const nuances = new Set([...scope.nuances].filter((one) => !comparing.includes(one)))
  const told = await averageLap(records, formatter, { ...scope, nuances, compared: undefined })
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

/** "Which gap", as Spanish and Polish put "how much", asks for none of several sessions. */
export const gapToAverage: FigureAnswering = (records, formatter, scope) =>
  gapThere(records, formatter, {
    ...scope,
    said: new Set([...scope.said].filter((topic) => topic !== 'which')),
  })
