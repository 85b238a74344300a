/** Follow-ups that ask for the one before or after what was just told, whatever that was. */

import type { Reply } from './meanings'
import { stepSaid } from './questions/stepSaid'
import { eventBeside, moreOfEventBeside } from './stepsOfCalendar'
import {
  crashBeside,
  quickerOfTold,
  rideBeside,
  sessionBeside,
  spanBesideTold,
} from './stepsOfRides'
import { stepOfWork } from './stepsOfWork'
import { toldLast } from './stepsTold'
import type { Talk } from './talk'

export function moreOfSteps(talk: Talk): Reply | undefined {
  // stepSaid finds whether a step back or on is asked for; sessionBeside is tried even without
  // one.
  const step = stepSaid(talk.question.text)
  const ofSession = sessionBeside(talk)
  // A step that names a session ends here even with no reply, so that none of the later ones
  // answers it with something other than a session.
  if (ofSession || step?.names.includes('session')) return ofSession
  if (!step) return quickerOfTold(talk) ?? moreOfEventBeside(talk)
  const told = toldLast(talk)
  // The first reply wins, so this order settles what "the one before" means when several could
  // answer.
  return (
    eventBeside(talk, step, told) ??
    stepOfWork(talk, step, told) ??
    spanBesideTold(talk, step, told) ??
    crashBeside(talk, step, told) ??
    rideBeside(talk, step, told)
  )
}
