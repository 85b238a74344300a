import type { MotorcycleSpec, MotorcycleSpecs } from '@/contract/specs'
import { type Machine, machines } from './machines'

/**
 * The distance that a tire rolls in one turn: under load 3.05 times its diameter, slightly less
 * than its circumference.
 */
function rolledM(tire: Machine['tire']) {
  const [width = 0, height = 0] = tire.split('/').map(Number)
  const diameterMm = 17 * 25.4 + (2 * width * height) / 100
  return Math.round(3.05 * diameterMm) / 1000
}

const toSpec = ({ gears, primary, redline, tire, torque }: Machine): MotorcycleSpec => ({
  gearRatios: Object.fromEntries(gears.map((ratio, index) => [index + 1, ratio])),
  primaryRatio: primary,
  engineRedlineRPM: redline,
  tireCircumferenceM: rolledM(tire),
  torqueCurve: Object.entries(torque).map(([rpm, torqueNm]) => ({ rpm: Number(rpm), torqueNm })),
})

export const motorcycleSpecs: MotorcycleSpecs = Object.fromEntries(
  Object.entries<Machine>(machines).map(([name, machine]) => [name, toSpec(machine)]),
)
