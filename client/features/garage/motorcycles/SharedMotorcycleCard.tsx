/*
 * Shows a motorcycle that a rider shares, with the owner's name and a link to its shared page, and
 * offers no actions.
 */
import type { SharedMotorcycle } from '@/contract/sharing'
import { MotorcycleCard } from '../MotorcycleCard'
import { personName } from '../owners'
import { useCardFigures } from './useCardFigures'

export function SharedMotorcycleCard({ motorcycle }: { motorcycle: SharedMotorcycle }) {
  // An undefined odometer becomes 0. It is taken out of the other figures to be passed on its own.
  const { odometer = 0, ...figures } = useCardFigures(motorcycle)
  return (
    <MotorcycleCard
      {...figures}
      nickname={motorcycle.nickname}
      make={motorcycle.bikeMake}
      model={motorcycle.bikeModel}
      year={motorcycle.productionYear}
      odometer={odometer}
      ownerName={personName(motorcycle.rider) || 'Unknown'}
      navigateTo={`/shared/motorcycles/${motorcycle.id}`}
    />
  )
}
