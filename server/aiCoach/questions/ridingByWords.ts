/** Questions about the rider's own riding whose words tell more than their kind, on every page. */

import { aimThen, asksAimThen, asksOwnTarget, asksTargetSet } from '../answers/aimsThen'
import { toOwnGoal } from '../answers/goalAnswers'
import { asksSeasonAim, seasonAim } from '../answers/ownAims'
import { cornerByPace } from '../answers/slowestCorner'
import type { Scope } from './scope'
import { type Special, special } from './special'

export function ridingByWords(scope: Scope, text: string): Special | undefined {
  // Tried only when a place is known and the question names no corner. A corner that the rider
  // names is already settled and needs no search by pace.
  const corner = scope.place?.id && !scope.corners.length ? cornerByPace(text) : undefined
  if (corner) return special('corner_pace', corner)
  if (scope.category !== 'training' && asksSeasonAim(text)) return special('own_aim', seasonAim)
  const isOfPace = scope.category === 'progress' || scope.category === 'track'
  // The page limit belongs to this wording alone. The next check leads to the same answer on any
  // page that asksTargetSet accepts.
  if (isOfPace && asksOwnTarget(text)) return special('target_gap', toOwnGoal)
  if (asksTargetSet(scope, text)) return special('target_gap', toOwnGoal)
  // undefined tells the caller that no wording fitted.
  return asksAimThen(scope, text) ? special('aim_then', aimThen) : undefined
}
