/** How an answer about a session begins: its name, its best lap and its rank. */

import type { Session } from '@/contract/sessions'
import { rivals } from './circumstances'
import type { RiderRecords } from '../riderRecords'
import { whenRidden } from './partOfDay'
import type { TimedSession } from './sessionFigures'
import type { Formatter } from '../formatter'
import { isForTeam } from './rides'
import { sessionTexts as texts } from './sessionTexts'
import { sessionText, weatherWord } from './answerParts'

export const untimed = (records: RiderRecords, session: Session, formatter: Formatter) => ({
  head: formatter.say(texts.noLaps, naming(records, session, formatter)),
  next: formatter.say(texts.enter),
})

export const naming = (records: RiderRecords, session: Session, formatter: Formatter) => ({
  track: session.track.name,
  day: whenRidden(records, session, formatter),
  weather: weatherWord(session, formatter),
})

/** Of English numbers: "1st", "2nd". */
const ordinalEndings: Partial<Record<Intl.LDMLPluralRule, string>> = {
  one: 'st',
  two: 'nd',
  few: 'rd',
}

/** The best lap of a session, and which of the rider's own sessions there it makes it. */
export function rankHead(records: RiderRecords, session: TimedSession, formatter: Formatter) {
  const all = rivals(records, session).filter((ride) => !isForTeam(ride))
  const rank = all.findIndex(({ id }) => id === session.id) + 1
  const text = all.length < 2 ? texts.only : rank === 1 ? texts.quickest : texts.ranked
  return formatter.say(text, {
    ...naming(records, session, formatter),
    lap: formatter.lap(session.bestLapTime),
    rank,
    ordinal: ordinalEndings[new Intl.PluralRules('en', { type: 'ordinal' }).select(rank)] ?? 'th',
    count: all.length,
  })
}

/** The gap to the rider's best session here; undefined if this is the best one. */
export function toBest(records: RiderRecords, session: TimedSession, formatter: Formatter) {
  const [best] = rivals(records, session)
  if (!best || best.id === session.id) return undefined
  const gap = formatter.seconds(session.bestLapTime - best.bestLapTime)
  return formatter.say(texts.toBest, { session: sessionText(best, formatter), gap })
}
