/** What made a session slow before anything that the rider did: the weather and the state of the track. */

import type { Session } from '@/contract/sessions'
import type { Formatter } from '../formatter'
import { type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { words } from './answerParts'
import { whenRidden } from './partOfDay'
import { byPace, quickest, type TimedSession } from './sessionFigures'
import { sessionTexts as texts } from './sessionTexts'
import { ridesAt } from './trackAnswers'

/** Timed sessions at the same track in the same weather, the quickest first. */
export const rivals = (records: RiderRecords, { trackId, isWet }: Session) =>
  byPace(ridesAt(records, trackId).filter((other) => other.isWet === isWet))

/** How far a wet session was behind the rider's best in the dry. */
export function toDry(records: RiderRecords, session: TimedSession, formatter: Formatter) {
  // Only a wet session is compared. The copy with isWet set to false makes rivals look for dry
  // sessions at the same track.
  const dry = session.isWet ? quickest(rivals(records, { ...session, isWet: false })) : undefined
  // Says nothing if the dry best isn't quicker: a wet 105 against a dry 98 gives a gap of 7,
  // against a dry 106 no text at all.
  return dry && dry.bestLapTime < session.bestLapTime
    ? formatter.say(texts.behindDry, {
        gap: formatter.seconds(session.bestLapTime - dry.bestLapTime),
        lap: formatter.lap(dry.bestLapTime),
        day: formatter.day(dry.day),
      })
    : undefined
}

const ofTrack: Topic[] = ['wet', 'cold', 'hot', 'weather', 'temperature', 'asphalt', 'condition']

export function circumstances(records: RiderRecords, session: TimedSession, formatter: Formatter) {
  const { say, temperature } = formatter
  // The quickest session at this track in the same weather. If that is this session itself, both
  // temperatures are equal and no difference is told.
  const [best] = rivals(records, session)
  // Turns null into undefined but keeps 0 degrees as a real reading, which a plain truth test
  // would lose.
  const [then, now] = [best?.airTemperature ?? undefined, session.airTemperature ?? undefined]
  // The notes are fetched only for a session found in the records.
  const isEntered = records.sessions().some(({ id }) => id === session.id)
  const notes = (isEntered && records.session(session.id)?.notes) || ''
  const said = topicsIn(notes)
  // Notes are quoted only if the session was wet or they mention the weather or the track; others
  // are left out of both note and facts.
  const isOfTrack = session.isWet || ofTrack.some((topic) => said.has(topic))
  const note = isOfTrack ? notes : ''
  return {
    lead: session.isWet ? say(texts.wasWet) : undefined,
    note,
    facts: [
      toDry(records, session, formatter),
      note !== '' &&
        say(texts.note, {
          track: session.track.name,
          day: whenRidden(records, session, formatter),
          note,
        }),
      then !== undefined &&
        now !== undefined &&
        then !== now &&
        say(texts.differs, {
          what: say(words.air),
          before: temperature(then),
          now: temperature(now),
        }),
    ],
  }
}
