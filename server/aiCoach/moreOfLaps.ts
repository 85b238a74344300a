/** Follow-ups about the laps just told: why one was slow, or the same without those through the pit lane. */

import { plain } from '../lib/plainText'
import { averageWithoutPits } from './answers/averageWithoutPits'
import { countedLaps } from './answers/lapTargets'
import { reasonOfLap } from './answers/reasonOfLap'
import { slowestWithoutPits } from './answers/singleLaps'
import type { Reply } from './meanings'
import { anyOf, asksWhy } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { textOf, topicsOf } from './questions/parsedQuestion'
import { withoutPitLaps } from './questions/pitLaps'
import { sideOfTime } from './questions/ridesByWords'
import { askedBefore } from './questions/toldBefore'
import type { Topic } from './questions/topics'
import type { Talk } from './talk'

const ofSlowLap: Topic[] = ['why', 'slow', 'lose', 'worst', 'lap', 'filler', 'best', 'fast']
/** A longer message tells more than "why was it so slow?" */
const mostWords = 8

const whatHappened = anyOf([
  '^(and |so )?what (happened|went wrong)( there| then| on (that|it))?$',
  '^(und )?was (war|ist) (da|dort) (los|passiert|schiefgegangen)$',
  '^(a |i )?co (sie )?(tam |wtedy )?(sie )?(stalo|poszlo nie tak)( tam| wtedy)?$',
  '^(y )?que (paso|salio mal)( ahi| alli| entonces)?$',
])

/** "Which was my slowest lap?", "why?" */
function whySlow(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, now } = talk
  const said = topicsOf(now)
  const isShort = plain(question.text).split(' ').length <= mostWords
  const isOfLap = said.has('why') && namesOnly(said, ofSlowLap) && isShort
  const isOpen = asksWhy(question.text) || whatHappened.test(textOf(now).trim())
  if (!isOpen && !isOfLap) return undefined
  const told = askedBefore(talk, before)
  // the worst session isn't slow for one of its laps
  const isOfLaps = !told?.scope.nuances.has('worstSession')
  return told && isOfLaps && ['lap_slowest', 'lap_one', 'lap_spread'].includes(told.label)
    ? { kind: 'figure', goesOn: true, answer: () => reasonOfLap(records, formatter, told.scope) }
    : undefined
}

const ofEnds: [lap: RegExp, name: string][] = [
  [anyOf(['first', 'erste[nr]?', 'pierwsz\\w+', 'primera']), 'out lap'],
  [anyOf(['last', 'letzte[nr]?', 'ostatni\\w+', 'ultima']), 'in lap'],
]
/** After an average, "without the first and the last one" leaves out the laps through the pit lane. */
const withPitsNamed = (text: string) =>
  [text, ...ofEnds.flatMap(([lap, name]) => (lap.test(text) ? name : []))].join(' ')

/** "What was my average?", "and without the out lap?" */
function withoutPits(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const text = withPitsNamed(plain(question.text))
  const told = withoutPitLaps(text) ? askedBefore(talk, before) : undefined
  const answer = { lap_average: averageWithoutPits, lap_slowest: slowestWithoutPits }[
    told?.label as 'lap_average' // any other label has no answer here
  ]
  return told && answer
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => answer(text)(records, formatter, told.scope),
      }
    : undefined
}

const besideTime: Topic[] = ['target', 'below', 'progress', 'faster', 'slow', 'compare', 'lap']

/** "How many laps under 2:10?", "and slower than 2:15?" */
function otherTime(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, now, scope } = talk
  if (scope.laps.timeMs === undefined || !namesOnly(topicsOf(now), besideTime)) return undefined
  const told = askedBefore(talk, before)
  const side = sideOfTime(plain(question.text)) ?? sideOfTime(plain(before.at(-1) ?? ''))
  const isOfCount =
    told?.label === 'laps_counted' ||
    !!told?.scope.said.has('count') ||
    !!told?.scope.nuances.has('many')
  if (!told || !side || !isOfCount) return undefined
  const asked = { ...told.scope, laps: scope.laps }
  return {
    kind: 'figure',
    goesOn: true,
    answer: () => countedLaps(side === 'slower')(records, formatter, asked),
  }
}

export const moreOfLaps = (talk: Talk): Reply | undefined =>
  withoutPits(talk) ?? whySlow(talk) ?? otherTime(talk)
