/*
 * Prepares the distances of a motorcycle card, which are stored in kilometres, for display in the
 * user's unit.
 */
import { convertDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Motorcycle } from '@/contract/motorcycles'

/** Converts the distances for `MotorcycleCard` to the user's unit. */
export function useCardFigures({
  odometer,
  oilChangeInterval,
  lastOilChangeOdometer = 0,
}: Motorcycle) {
  const { distanceUnit: odometerUnit } = useUnits()
  // One converter for all figures keeps them in the same unit, as `oilState` requires. Without an
  // interval there is no `oilService`.
  const inUnit = (kilometres: number) => convertDistance(kilometres, 'km', odometerUnit)
  return {
    odometerUnit,
    odometer: typeof odometer === 'number' ? inUnit(odometer) : undefined,
    oilService: oilChangeInterval
      ? {
          lastOilChangeOdometer: inUnit(lastOilChangeOdometer),
          oilChangeInterval: inUnit(oilChangeInterval),
        }
      : undefined,
  }
}
