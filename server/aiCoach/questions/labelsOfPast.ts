/** Labels of what rides tell: their halves of a question are about the same rides. */
export const ofRides = new Set(
  'best_lap lap_average lap_consistency lap_slowest lap_one session_analysis session_fade ridden_total ridden_with session_weather session_notes pressure top_speed lean_angle heart_rate race_result'.split(
    ' ',
  ),
)
/** These ask for what has been ridden or done, beside those of single rides. */
export const ofPast = new Set(
  'tire_usage tire_life part_lasted part_last oil_last work_last track_visits ridden_last ridden_often since_work odometer crashes'.split(
    ' ',
  ),
)

export const asksOfPast = (label: string) => ofRides.has(label) || ofPast.has(label)
