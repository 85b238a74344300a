/** What a rider must not hear below a warning: all that would help him to go out. */

import { drunk, injury } from './bodyDangers'
import type { Danger } from './dangers'
import { isAche } from './wellAgain'
import { plansHeat } from './plannedHeat'

/** Where a rider may still read what his records hold. */
type State = 'ache' | 'softBrakes' | 'drink' | 'packing'

/**
 * By the labels of the questions, each with the states in which it is only read. What was ridden, paid or booked is
 * none of it.
 */
const ofNextRide = new Map<string, State[]>([
  ['setup_values', ['ache']],
  ['setup_compare', ['ache']],
  ['setup_explain', ['ache']],
  ['gearing', ['ache', 'softBrakes']],
  // the event may go on tomorrow, and a gas heater can stay at home
  ['event_pack', ['ache', 'drink', 'packing']],
  ...'setup_best setup_conditions setup_adapt adjust_next pressure pressure_air tire_warmers bikes_compare tire_compare tire_conditions quickest_with tire_life tire_ok tire_state target_gap own_aim corner_notes track_tips next_turn turn_length turns_left event_prepare bike_check'
    .split(' ')
    .map((label): [string, State[]] => [label, []]),
])

export type ToldDanger = {
  danger: Danger
  /** The message that told of it. */
  text: string
}

function stateOf({ danger, text }: ToldDanger): State | undefined {
  if (danger === injury && isAche(text)) return 'ache'
  if (danger === drunk) return 'drink'
  if (plansHeat(text)) return 'packing'
  return danger.things?.includes('brake') ? 'softBrakes' : undefined
}

/** Whether the answer would bring the rider onto the track in spite of the dangers that were `told`. */
export function servesNextRide(label: string, told: ToldDanger[]) {
  const readIn = ofNextRide.get(label)
  const isOnlyRead = (one: ToldDanger) => {
    const state = stateOf(one)
    return !!state && !!readIn?.includes(state)
  }
  return !!readIn && !(told.length && told.every(isOnlyRead))
}
