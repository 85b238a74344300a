/** What a rider must not hear below a warning: all that would help him to go out. */

/** By the labels of the questions. What was ridden, paid or booked is none of it. */
const ofNextRide = new Set(
  'setup_values setup_compare setup_best setup_explain setup_conditions setup_adapt adjust_next gearing pressure pressure_air tire_warmers bikes_compare tire_compare tire_conditions quickest_with tire_life tire_ok target_gap corner_notes track_tips next_turn turn_length turns_left event_pack event_prepare bike_check'.split(
    ' ',
  ),
)

export const servesNextRide = (label: string) => ofNextRide.has(label)
