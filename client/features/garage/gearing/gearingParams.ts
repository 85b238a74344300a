/** Teeth of the sprocket at the gearbox and of the one at the wheel. */
export type SprocketPair = { front: number; rear: number }

/** What the calculator hands to the analysis, as the state of its address. */
export type GearingParams = {
  modelName: string
  originalFront: number
  originalRear: number
  newFront: number
  newRear: number
}
