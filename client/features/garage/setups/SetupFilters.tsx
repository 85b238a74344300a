import { useTranslation } from 'react-i18next'
import { SelectField } from '@/client/ui/forms/SelectField'
import { distinct } from '../distinct'
import { motorcycleName } from '../motorcycleName'
import { personName } from '../owners'
import type { Sheet } from '../setupService'

/** Empty for all. */
export type SetupFilter = { riderId: string; motorcycleId: string }

export const allSetups: SetupFilter = { riderId: '', motorcycleId: '' }

export const passes =
  ({ riderId, motorcycleId }: SetupFilter) =>
  (setup: Sheet) =>
    (!riderId || setup.rider?.id === riderId) &&
    (!motorcycleId || setup.motorcycle?.id === motorcycleId)

export const ridersOf = (setups: Sheet[]) => distinct(setups.flatMap(({ rider }) => rider ?? []))

export const motorcyclesOf = (setups: Sheet[]) =>
  distinct(setups.flatMap(({ motorcycle }) => motorcycle ?? []))

type Props = {
  setups: Sheet[]
  /** Those whose motorcycles are on offer. */
  ofMotorcycles: Sheet[]
  filter: SetupFilter
  onChange: (filter: SetupFilter) => void
}

/** Whose sheets a mechanic wants to see. Another rider has other motorcycles. */
export function SetupFilters({ setups, ofMotorcycles, filter, onChange }: Props) {
  const { t } = useTranslation('setups')
  return (
    <>
      <SelectField
        label={t('comparison.filterByRider', 'Filter by Rider')}
        placeholder={t('comparison.allRiders', 'All Riders')}
        options={ridersOf(setups).map((rider) => ({ value: rider.id, label: personName(rider) }))}
        value={filter.riderId}
        onChange={({ target }) => onChange({ riderId: target.value, motorcycleId: '' })}
      />
      <SelectField
        label={t('comparison.filterByMotorcycle', 'Filter by Motorcycle')}
        placeholder={t('comparison.allMotorcycles', 'All Motorcycles')}
        options={motorcyclesOf(ofMotorcycles).map((motorcycle) => ({
          value: motorcycle.id,
          label: motorcycleName(motorcycle),
        }))}
        value={filter.motorcycleId}
        onChange={({ target }) => onChange({ ...filter, motorcycleId: target.value })}
      />
    </>
  )
}
