/** Number of teeth: `front` at the gearbox, `rear` at the wheel. */
export type SprocketPair = { front: number; rear: number }

/** Router state that the calculator passes to the analysis. */
export type GearingParams = {
  modelName: string
  originalFront: number
  originalRear: number
  newFront: number
  newRear: number
}
