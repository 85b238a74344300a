import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import { isSession } from '../questions/sessionSaid'
import type { Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { mostRidden } from './mostRidden'
import { longestBreak } from './riddenDays'

const longest = anyOf(['longest', 'langste[rnms]?', 'najdluzsz\\w+', 'mas larg[ao]'])
const shortest = anyOf(['shortest', 'kurzeste[rnms]?', 'najkrotsz\\w+', 'mas cort[ao]'])

/** "What was my longest gap between sessions?" */
const gap = /\b(gap|break|pause|layoff|lucke|abstand|przerw\w*|pausa|descanso|paron)\b/
const ofRides: Topic[] = ['session', 'event', 'lap', 'km', 'ride', 'use', 'day', 'time']

/** "Which outing was the longest?" counts its laps, and "my shortest session" is no quick one. */
export function longestSessionAsked(
  said: ReadonlySet<Topic>,
  text: string,
): FigureAnswering | undefined {
  const isShortest = shortest.test(text)
  const isOfOther = said.has('count') || said.has('corner') || !namesOnly(said, ofRides)
  if (isSession(text) && gap.test(text) && longest.test(text)) return longestBreak
  if (!isSession(text) || isOfOther || isShortest === longest.test(text)) return undefined
  return (records, formatter, scope) => {
    const ridden = scope.withRecordings()
    // the races for the team belong to no event of the rider's own
    const ofEvent = records
      .rides()
      .filter((ride) =>
        ridden.sessions.some(({ day, trackId }) => day === ride.day && trackId === ride.trackId),
      )
    return mostRidden(records, formatter, {
      ...scope,
      ...(scope.category === 'event' && {
        withRecordings: () => ({ ...ridden, sessions: ofEvent }),
      }),
      said: new Set(['session', 'most', ...(scope.said.has('km') ? (['km'] as const) : [])]),
      nuances: new Set(isShortest ? ['least'] : []),
    })
  }
}
