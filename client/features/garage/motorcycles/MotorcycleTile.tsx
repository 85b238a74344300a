/*
 * Fits a motorcycle of either kind, the user's own or one shared by a rider, to the common card. A
 * rider on the record makes the difference: it adds the owner's name and leads to the shared page
 * instead of the own one.
 */
import { RowActions } from '@/client/ui/tables/RowActions'
import { MotorcycleCard } from '../MotorcycleCard'
import type { AnyMotorcycle } from '../motorcyclesService'
import { personName } from '../owners'
import { useCardFigures } from './useCardFigures'

/**
 * Without onDelete the card gets no actions at all, so editing disappears together with deleting.
 */
type Props = { motorcycle: AnyMotorcycle; onDelete?: () => void }

export function MotorcycleTile({ motorcycle, onDelete }: Props) {
  // Spread first into the card, so the props named after it win over a figure of the same name.
  const figures = useCardFigures(motorcycle)
  const { id, rider } = motorcycle
  return (
    <MotorcycleCard
      {...figures}
      nickname={motorcycle.nickname}
      make={motorcycle.bikeMake}
      model={motorcycle.bikeModel}
      year={motorcycle.productionYear}
      variant={motorcycle.variant}
      ownerName={rider && personName(rider)}
      navigateTo={rider ? `/shared/motorcycles/${id}` : `/motorcycles/${id}`}
      actions={
        onDelete && (
          <RowActions edit={{ to: `/motorcycles/${id}/edit` }} remove={{ onClick: onDelete }} />
        )
      }
    />
  )
}
