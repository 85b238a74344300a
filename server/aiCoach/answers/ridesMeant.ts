/** Finds the rides that a question about what happened then means. */

import type { Session } from '@/contract/sessions'
import { sharedTexts } from '../../lib/sharedTexts'
import { Refusal } from '../../lib/refusal'
import type { Asked } from './answerParts'
import { withRides } from './figureAnswers'
import type { Formatter } from '../formatter'
import { isForTeam, type Ride } from './rides'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'

/** A session by its id, or a recording that belongs to none. */
export function sessionOf(records: RiderRecords, id: string): Ride {
  const session = records.rides().find((one) => one.id === id)
  if (!session) throw new Refusal(404, sharedTexts.sessionNotFound)
  return session
}

/** "Was it wet?" and "did I use the wets?" ask for the weather, and name no other session by it. */
export const withoutSky = (scope: Scope): Scope => ({
  ...scope,
  sky: undefined,
  said: new Set([...scope.said].filter((topic) => topic !== 'wet' && topic !== 'dry')),
})

/** Whether a question names some of the rides: the last ones, or those of a part of the day. */
export const namesRides = ({ said, nuances, order }: Scope) =>
  said.has('last') ||
  said.has('qualifying') ||
  said.has('raceRun') ||
  nuances.has('sessionBefore') ||
  nuances.has('oneAfter') ||
  nuances.has('morning') !== nuances.has('afternoon') ||
  order.length > 0

/** The rides of the time that a question names, else those of the latest day; the latest first. */
export function ridesMeant(
  records: RiderRecords,
  formatter: Formatter,
  { id, scope }: Pick<Asked, 'id' | 'scope'>,
): Session[] {
  if (!scope) return [sessionOf(records, id)]
  const isOfRainTires = scope.said.has('rainTire') || scope.said.has('rainKind')
  const ridden = withRides(records, formatter, isOfRainTires ? withoutSky(scope) : scope).sessions
  // what it was like in a race for the team is not recorded
  const known = ridden.filter((ride) => !isForTeam(ride))
  const sessions = known.length ? known : scope.sessions
  const isNamed = !!scope.past || !!scope.sky || scope.category === 'session'
  const rides = isNamed ? sessions : sessions.filter(({ day }) => day === sessions[0]?.day)
  return rides.length || !id ? rides : [sessionOf(records, id)]
}
