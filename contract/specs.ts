import type { Envelope } from './api'

/** The torque at the crankshaft at one engine speed. */
export type TorquePoint = { rpm: number; torqueNm: number }

/** Engine and gearing of a motorcycle model. */
export type MotorcycleSpec = {
  /** Gear number to ratio: { '1': 2.583, '2': 2 }. */
  gearRatios: Record<string, number>
  primaryRatio: number
  engineRedlineRPM: number
  /** The circumference of the rear tire, in metres. */
  tireCircumferenceM: number
  torqueCurve?: TorquePoint[]
}

/** Model name to entry. */
export type MotorcycleSpecs = Record<string, MotorcycleSpec>

export type SpecsApi = {
  'GET /specs/motorcycles': { reply: Envelope<MotorcycleSpecs> }
}
