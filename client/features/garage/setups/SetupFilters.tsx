/*
 * Narrows a list of setups by rider and motorcycle. The caller owns the filter value: SetupFilters
 * shows it and reports changes through onChange, and passes turns it into a predicate for the
 * list. The options come from the setups themselves, so riders and motorcycles without a setup are
 * not offered.
 */
import { useTranslation } from 'react-i18next'
import { SelectField } from '@/client/ui/forms/SelectField'
import { distinct } from '../distinct'
import { motorcycleName } from '../motorcycleName'
import { personName } from '../owners'
import type { AnySetup } from '../setupService'

/** Empty members don't filter. */
export type SetupFilter = { riderId: string; motorcycleId: string }

/**
 * The neutral filter, which lets through setups without a rider or motorcycle too.
 */
export const allSetups: SetupFilter = { riderId: '', motorcycleId: '' }

/**
 * Takes the filter first so that the result fits Array.filter: setups.filter(passes(filter)). Both
 * conditions must hold. Once a rider is chosen, a setup without a rider fails, as its undefined id
 * equals no chosen id.
 */
export const passes =
  ({ riderId, motorcycleId }: SetupFilter) =>
  (setup: AnySetup) =>
    (!riderId || setup.rider?.id === riderId) &&
    (!motorcycleId || setup.motorcycle?.id === motorcycleId)

/**
 * flatMap with an empty array drops the setups that have no rider.
 */
export const ridersOf = (setups: AnySetup[]) => distinct(setups.flatMap(({ rider }) => rider ?? []))

export const motorcyclesOf = (setups: AnySetup[]) =>
  distinct(setups.flatMap(({ motorcycle }) => motorcycle ?? []))

type Props = {
  setups: AnySetup[]
  /** The setups whose motorcycles are offered. */
  ofMotorcycles: AnySetup[]
  filter: SetupFilter
  /**
   * Gets the whole new filter, not a change to it. From r1 with m1, choosing rider r2 reports r2
   * with an empty motorcycle; keeping m1 could leave a pair that matches no setup. Choosing a
   * motorcycle keeps the rider.
   */
  onChange: (filter: SetupFilter) => void
}

/** Filters for rider and motorcycle. Selecting another rider clears the motorcycle. */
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
