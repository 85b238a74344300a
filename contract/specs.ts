import type { Envelope } from './api'

/** What the engine gives at the crankshaft at one engine speed. */
export type TorquePoint = { rpm: number; torqueNm: number }

/** The drive of one motorcycle model, from the crankshaft to the road. */
export type MotorcycleSpec = {
  /** Gear number to ratio: { '1': 2.583, '2': 2 }. */
  gearRatios: Record<string, number>
  primaryRatio: number
  engineRedlineRPM: number
  /** How far the rear tire rolls in one turn. */
  tireCircumferenceM: number
  torqueCurve?: TorquePoint[]
}

/** Model name to entry. */
export type MotorcycleSpecs = Record<string, MotorcycleSpec>

export type SpecsApi = {
  'GET /specs/motorcycles': { reply: Envelope<MotorcycleSpecs> }
}
