export type OilReadings = {
  currentOdometer: number
  lastOilChangeOdometer: number
  oilChangeInterval: number
}

/** The state of the current oil interval. All distances must be in the same unit. */
export function oilState({
  currentOdometer,
  lastOilChangeOdometer,
  oilChangeInterval,
}: OilReadings) {
  const remaining = lastOilChangeOdometer + oilChangeInterval - currentOdometer
  const used = ((currentOdometer - lastOilChangeOdometer) / oilChangeInterval) * 100
  return { remaining, usedPercentage: Math.min(Math.max(used, 0), 100), isDue: remaining <= 0 }
}
