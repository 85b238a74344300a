import type { MotorcycleSpec, MotorcycleSpecs } from '@/contract/specs'
import { type Machine, machines } from './machines'

/** Under load a tire rolls 3.05 times its diameter a turn, a little less than its full circumference. */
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
