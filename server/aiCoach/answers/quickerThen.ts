/**
 * Two rides of different days compared for a question that isn't about the one told first: "was I quicker in July than
 * today?", "slower or quicker since?" A bare "1.3 s quicker" would read as a yes there, so that the day is named.
 */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { capitalized, type Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { TimedSession } from './sessionFigures'
import { yesOrNo } from './yesOrNo'

const quickerThen: Texts = {
  en: '{answer}you were {gap} quicker on {day}: best lap {lap} against {past} ({other}).',
  pl: '{answer}{day} było o {gap} szybciej: najlepsze okrążenie {lap} wobec {past} ({other}).',
  de: '{answer}am {day} warst du {gap} schneller: beste Runde {lap} gegen {past} ({other}).',
  es: '{answer}el {day} fuiste {gap} más rápido: mejor vuelta {lap} frente a {past} ({other}).',
}

type Pair = { now: TimedSession; before: TimedSession }

/** Which of two rides a question is about, if it isn't the one that is told first, or if it leaves that open. */
function sideAsked({ now, before }: Pair, scope: Scope): keyof Pair | 'either' | undefined {
  const { nuances, said, times, isEitherWay, isOfGrowth, isOtherTimeFirst } = scope
  const isPace = nuances.has('quicker') || nuances.has('slower')
  if (now.day === before.day || !isPace) return undefined
  const isThan = nuances.has('than') || nuances.has('thanNow') || said.has('since')
  const isOfPast = times.length > 1 && !said.has('today')
  // "in summer or today?"
  if (isEitherWay || (times.length > 1 && !isThan)) return isOfPast ? undefined : 'either'
  // "this morning" may be an earlier session of today
  if (now.day > before.day && nuances.has('thanNow') && !nuances.has('morning')) return 'before'
  // whoever got quicker was so on the later day
  if (now.day < before.day) return isOfGrowth ? 'before' : undefined
  // "was I quicker in July than in June?"
  const [first, second] = times
  const isNamed = isOfPast && nuances.has('than') && !isOtherTimeFirst && !isOfGrowth
  if (!isNamed || !first || !second) return undefined
  return first.from > second.from ? 'now' : 'before'
}

/** Nothing where the ride that is told first is the one that was asked about. */
export function quickerThenText(
  pair: Pair,
  whenOf: (ride: Session) => string,
  { say, lap, seconds }: Formatter,
  scope: Scope,
) {
  const side = sideAsked(pair, scope)
  if (!side) return undefined
  const { now, before } = pair
  const gapMs = now.bestLapTime - before.bestLapTime
  const answer =
    side === 'either'
      ? undefined
      : yesOrNo(side === 'now' ? gapMs : -gapMs, { ...scope, isInOrder: true })
  const [quick, slow] = gapMs < 0 ? [now, before] : [before, now]
  return capitalized(
    say(quickerThen, {
      answer: answer ? say(answer) : '',
      day: whenOf(quick),
      gap: seconds(Math.abs(gapMs)),
      lap: lap(quick.bestLapTime),
      past: lap(slow.bestLapTime),
      other: whenOf(slow),
    }),
  )
}
