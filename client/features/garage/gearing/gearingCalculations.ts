/*
 * Computes what a pair of sprockets does to a motorcycle: its final drive ratio, the top speed of
 * each gear, and speed, torque and power over the range of engine speeds. Both list functions
 * first derive the final drive, check the specs, then combine it with the gearbox ratios into one
 * overall ratio for each usable gear. A final drive of 0 stands for invalid sprockets throughout.
 * Nothing here keeps state or changes its arguments.
 */
import type { MotorcycleSpec, TorquePoint } from '@/contract/specs'

export type GearTopSpeed = { gearNumber: number; topSpeedKmh: number }

/** Identifies the gearing of a point, so that both can be in one list. */
export type GearingScenario = 'Original' | 'New'

/** Speed and torque of one gear at one engine speed. */
export type RpmDataPoint = {
  rpm: number
  speedKmh: number
  /**
   * Engine torque times the overall ratio, without losses in the drivetrain.
   */
  wheelTorqueNm: number
  /**
   * Engine power, so it is the same in every gear and for both gearings.
   */
  powerHp: number
  scenario: GearingScenario
  gear: number
}

type Gear = { number: number; overallRatio: number }

/**
 * 17/45 gives 2.647. A front of 0 or less gives 0 instead of Infinity or a negative ratio, and so
 * does a rear of 0; callers treat 0 as invalid.
 */
export const finalDriveRatio = (frontTeeth: number, rearTeeth: number) =>
  frontTeeth > 0 ? rearTeeth / frontTeeth : 0

/** Gears with a valid ratio, first to last, each with its total ratio from crankshaft to wheel. */
function usableGears(spec: MotorcycleSpec, finalDrive: number): Gear[] {
  // The keys are strings, so they are parsed; one without a leading number is dropped. An overall
  // ratio of 0 must not get through, because the speed is divided by it.
  return Object.entries(spec.gearRatios)
    .filter(([, ratio]) => ratio > 0)
    .map(([name, ratio]) => ({
      number: Number.parseInt(name, 10),
      overallRatio: spec.primaryRatio * ratio * finalDrive,
    }))
    .filter((gear) => !Number.isNaN(gear.number) && gear.overallRatio !== 0)
    .sort((a, b) => a.number - b.number)
}

/**
 * Rejects 0 and NaN as well as missing values, since each of these is a factor or divisor in the
 * formulas.
 */
const canCalculate = (spec: MotorcycleSpec, finalDrive: number) =>
  Boolean(
    finalDrive &&
    spec.gearRatios &&
    spec.primaryRatio &&
    spec.engineRedlineRPM &&
    spec.tireCircumferenceM,
  )

/**
 * Wheel turns per second times circumference give m/s, and 3.6 turns that into km/h.
 */
const speedKmh = (rpm: number, { overallRatio }: Gear, spec: MotorcycleSpec) =>
  ((rpm * spec.tireCircumferenceM) / (60 * overallRatio)) * 3.6

/** The speed of each gear at the redline. */
export function calculateTopSpeeds(
  spec: MotorcycleSpec,
  frontTeeth: number,
  rearTeeth: number,
): GearTopSpeed[] {
  const finalDrive = finalDriveRatio(frontTeeth, rearTeeth)
  if (!canCalculate(spec, finalDrive)) {
    console.error('Cannot calculate speeds, missing required specs or invalid sprockets', {
      spec,
      frontTeeth,
      rearTeeth,
    })
    return []
  }
  return usableGears(spec, finalDrive).map((gear) => ({
    gearNumber: gear.number,
    topSpeedKmh: speedKmh(spec.engineRedlineRPM, gear, spec),
  }))
}

/** A summary of the change. Always in English. */
export function describeGearingChange(
  originalFront: number,
  originalRear: number,
  newFront: number,
  newRear: number,
) {
  const before = finalDriveRatio(originalFront, originalRear)
  const after = finalDriveRatio(newFront, newRear)
  if (before === 0 || after === 0) return 'Invalid sprocket values.'
  if (after > before) return 'Shorter Gearing: Improved acceleration, lower top speed in each gear.'
  if (after < before) return 'Taller Gearing: Reduced acceleration, higher top speed in each gear.'
  return 'No change in final drive ratio: Performance characteristics remain similar.'
}

/** Linear interpolation of the torque curve; constant beyond its ends. */
function interpolateTorque(rpm: number, torqueCurve: TorquePoint[]) {
  // Sorts a copy, so the curve in the caller's spec keeps its order.
  const points = torqueCurve.toSorted((a, b) => a.rpm - b.rpm)
  const first = points[0]
  const last = points.at(-1)
  if (!first || !last) {
    console.warn('Torque curve data is missing or empty.')
    return 0
  }
  if (rpm <= first.rpm) return first.torqueNm
  if (rpm >= last.rpm) return last.torqueNm

  // The returns above leave only speeds strictly between the ends, so `next` is at least 1 and
  // always found. The point below has a lower engine speed than `rpm`, so the division is never by
  // 0, even if the curve has two points at one speed. For 4000 RPM between 2000 (60 Nm) and 6000
  // (90 Nm) the share is 0.5, which gives 75 Nm.
  const next = points.findIndex((point) => point.rpm >= rpm)
  const [below, above] = [points[next - 1]!, points[next]!]
  const share = (rpm - below.rpm) / (above.rpm - below.rpm)
  return below.torqueNm + share * (above.torqueNm - below.torqueNm)
}

/** Points for every gear from 2000 RPM to the redline, in steps of 500. */
export function generateRpmDataPoints(
  spec: MotorcycleSpec,
  frontTeeth: number,
  rearTeeth: number,
  scenario: GearingScenario,
): RpmDataPoint[] {
  const finalDrive = finalDriveRatio(frontTeeth, rearTeeth)
  const { torqueCurve, engineRedlineRPM } = spec
  // A missing curve is refused, but an empty one passes: the speeds are then valid, with torque
  // and power at 0.
  if (!torqueCurve || !canCalculate(spec, finalDrive)) {
    console.error(
      'Cannot generate RPM data points, missing required specs (including torqueCurve) or invalid sprockets',
      { spec, frontTeeth, rearTeeth },
    )
    return []
  }
  // Torque and power of the engine do not depend on the gear, so they are computed once and reused
  // for each gear.
  const engine: { rpm: number; torqueNm: number; powerHp: number }[] = []
  for (let rpm = 2000; rpm <= engineRedlineRPM; rpm += 500) {
    const torqueNm = interpolateTorque(rpm, torqueCurve)
    // Torque times angular speed (2π × rpm / 60) is power in watts; then kilowatts, then
    // horsepower.
    const powerHp = ((torqueNm * ((2 * rpm * Math.PI) / 60)) / 1000) * 1.34102
    engine.push({ rpm, torqueNm, powerHp })
  }
  return usableGears(spec, finalDrive).flatMap((gear) =>
    engine.map(({ rpm, torqueNm, powerHp }) => ({
      rpm,
      speedKmh: speedKmh(rpm, gear, spec),
      wheelTorqueNm: torqueNm * gear.overallRatio,
      powerHp,
      scenario,
      gear: gear.number,
    })),
  )
}
