import { convertDistance } from '@/client/ui/unitFormatters'
import { useUnits } from '@/client/ui/userSettingsService'
import type { SharedMotorcycle } from '@/contract/sharing'
import { MotorcycleCard } from '../MotorcycleCard'
import { personName } from '../owners'

export function SharedMotorcycleCard({ motorcycle }: { motorcycle: SharedMotorcycle }) {
  const { distanceUnit } = useUnits()
  const { oilChangeInterval, lastOilChangeOdometer = 0, odometer, rider } = motorcycle
  const inUnit = (kilometres: number) => convertDistance(kilometres, 'km', distanceUnit)

  return (
    <MotorcycleCard
      nickname={motorcycle.nickname}
      make={motorcycle.bikeMake}
      model={motorcycle.bikeModel}
      year={motorcycle.productionYear}
      ownerName={personName(rider) || 'Unknown'}
      odometer={inUnit(odometer ?? 0)}
      odometerUnit={distanceUnit}
      oilService={
        oilChangeInterval
          ? {
              lastOilChangeOdometer: inUnit(lastOilChangeOdometer),
              oilChangeInterval: inUnit(oilChangeInterval),
            }
          : undefined
      }
      navigateTo={`/shared/motorcycles/${motorcycle.id}`}
    />
  )
}
