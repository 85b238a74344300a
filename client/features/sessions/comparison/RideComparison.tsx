import type { Session } from '@/contract/sessions'
import { ComparisonTable } from './ComparisonTable'
import { RidePicker } from './RidePicker'

type Props = { rides: Session[]; picked: string[]; onPick: (ids: string[]) => void }

/** Rides to choose from, and the chosen ones side by side in the order of the list. */
export function RideComparison({ rides, picked, onPick }: Props) {
  const compared = rides.filter(({ id }) => picked.includes(id))
  return (
    <>
      <RidePicker {...{ rides, picked, onPick }} />
      {compared.length > 0 && <ComparisonTable rides={compared} />}
    </>
  )
}
