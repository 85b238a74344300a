import type { MotorcycleSpec } from '@/contract/specs'
import { generateRpmDataPoints, type RpmDataPoint } from './gearingCalculations'
import type { GearingParams } from './gearingParams'

export type GearAnalysisDataType = 'Speed' | 'Power' | 'Torque'

/** Values of both gearings at one engine speed. Undefined if a gearing has no valid ratio. */
export type AnalysisRow = { rpm: number; original?: number; changed?: number }

const valueOf: Record<GearAnalysisDataType, (point: RpmDataPoint) => number> = {
  Speed: (point) => point.speedKmh,
  Power: (point) => point.powerHp,
  Torque: (point) => point.wheelTorqueNm,
}

/** One gear with both pairs of sprockets, by ascending engine speed. */
export function analysisRows(
  spec: MotorcycleSpec,
  params: GearingParams,
  gear: number,
  dataType: GearAnalysisDataType,
): AnalysisRow[] {
  const complete = { ...spec, torqueCurve: spec.torqueCurve ?? [] } // the speeds can be computed without a torque curve
  const rows = new Map<number, AnalysisRow>()
  for (const point of [
    ...generateRpmDataPoints(complete, params.originalFront, params.originalRear, 'Original'),
    ...generateRpmDataPoints(complete, params.newFront, params.newRear, 'New'),
  ]) {
    if (point.gear !== gear) continue
    const line = point.scenario === 'Original' ? 'original' : 'changed'
    rows.set(point.rpm, {
      ...rows.get(point.rpm),
      rpm: point.rpm,
      [line]: valueOf[dataType](point),
    })
  }
  return [...rows.values()]
}

/** The maximum of the value axis, rounded up to a multiple of 10. */
export function topOfAxis(rows: AnalysisRow[]) {
  const largest = Math.max(0, ...rows.flatMap((row) => [row.original ?? 0, row.changed ?? 0]))
  return largest > 0 ? Math.ceil(largest / 10) * 10 : 100
}

/** Ticks of an axis at round numbers: 0, 50, 100, 150. */
export function ticksUpTo(top: number) {
  const magnitude = 10 ** Math.floor(Math.log10(top))
  const step = [0.2, 0.5, 1, 2].map((part) => part * magnitude).find((part) => top / part <= 8)!
  return Array.from({ length: Math.floor(top / step) + 1 }, (_, index) => index * step)
}
