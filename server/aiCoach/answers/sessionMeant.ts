/** The session that a question is about, which may be another than that of the page. */

import { withPart } from './partOfDay'
import { isForTeam } from './rides'
import type { Answering, Asked } from './answerParts'

/** On the page of a session, that one; elsewhere the last ride, which may be a recording. */
function rideAskedAbout({ id, scope }: Asked) {
  if (!scope || scope.category === 'session') return id
  const { sessions, whenever } = scope.withRecordings()
  // of a race for the team, no laps are recorded that could be analysed
  const rides = scope.said.has('last') && !scope.past ? whenever : sessions
  return rides.find((ride) => !isForTeam(ride))?.id ?? id
}

/** Wraps an answer about the last ride, wherever it is asked. */
export const ofLastRide =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    answer(records, formatter, { ...asked, id: rideAskedAbout(asked) })

/**
 * Wraps an answer about a session: "in the qualifying" and "the one before" mean another of its day. Notes are only
 * looked up where they are written, at the sessions that were entered.
 */
export const ofSessionMeant =
  (answer: Answering, isOfEntered = false): Answering =>
  (records, formatter, asked) => {
    const { scope } = asked
    if (!scope) return answer(records, formatter, asked)
    const isOfRides = !isOfEntered && scope.category !== 'session'
    const id = isOfRides ? rideAskedAbout(asked) : asked.id
    const { sessions } = isOfRides
      ? withPart(records, records.rides(), { ...scope, ...scope.withRecordings() }, formatter)
      : withPart(records, records.sessions(), scope, formatter)
    // "was it quicker than the one before?" and "was it practice or qualifying?" are still about this one
    const isOfThis =
      (['quicker', 'slower', 'whichKind'] as const).some((one) => scope.nuances.has(one)) ||
      (scope.said.has('compare') && !scope.said.has('best')) ||
      sessions.some((session) => session.id === id)
    return answer(records, formatter, {
      ...asked,
      id: (!isOfThis && sessions.find((ride) => !isForTeam(ride))?.id) || id,
    })
  }
