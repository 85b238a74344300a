/*
 * Renders the fields that edit a ride filter, which the parent holds. Riders, tracks and
 * motorcycles are offered from the given rides, whereas types and conditions are fixed lists. Each
 * field reports a full copy of the filter with one member replaced, so the other choices survive.
 */
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { ownersOf, personName } from '@/client/features/garage/owners'
import { LaterDateField } from '@/client/ui/dates/LaterDateField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { type Session, sessionTypes } from '@/contract/sessions'
import { useSessionTypeName } from '../useSessionTypeName'
import { motorcyclesOf, passes, allRides, type RideFilter, tracksOf } from './rideFilter'

/**
 * Expects the unfiltered rides: with narrowed ones, a choice would remove its own alternatives
 * from the fields.
 */
type Props = { rides: Session[]; filter: RideFilter; onChange: (filter: RideFilter) => void }

/** What can be chosen is what was ridden. */
export function RideFilters({ rides, filter, onChange }: Props) {
  const { t } = useTranslation('sessions')
  const typeName = useSessionTypeName()
  // Empty if the rides name no owners, and then the rider field is left out.
  const riders = ownersOf(rides)
  // Motorcycles are offered only when there are no riders to choose from, and only from two
  // upwards, as a single one leaves nothing to choose.
  const motorcycles = riders.length > 0 ? [] : motorcyclesOf(rides)
  // Applies the chosen rider alone, on top of allRides. The tracks on offer thus follow the rider,
  // but picking one track, type or date doesn't shorten the list of tracks.
  const ofRider = rides.filter(passes({ ...allRides, riderId: filter.riderId }))
  /** The names of members that hold a choice. */
  const choice = <Name extends 'riderId' | 'track' | 'motorcycleId' | 'type' | 'conditions'>(
    name: Name,
    options: { value: RideFilter[Name]; label: string }[],
  ) => ({
    value: filter[name],
    options,
    // The computed key replaces just the named member. The select hands over a plain string, even
    // for members with a narrower type such as the conditions.
    onChange: ({ target }: { target: { value: string } }) =>
      onChange({ ...filter, [name]: target.value }),
  })

  return (
    <>
      {riders.length > 0 && (
        <SelectField
          label={t('list.filters.rider', 'Rider')}
          placeholder={t('list.filters.riderAll', 'All Riders')}
          {...choice(
            'riderId',
            riders.map((rider) => ({ value: rider.id, label: personName(rider) })),
          )}
        />
      )}
      <SelectField
        label={t('list.filters.track', 'Track')}
        placeholder={t('list.filters.trackAll', 'All Tracks')}
        {...choice(
          'track',
          tracksOf(ofRider).map((name) => ({ value: name, label: name })),
        )}
      />
      {motorcycles.length > 1 && (
        <SelectField
          label={t('list.filters.motorcycle', 'Motorcycle')}
          placeholder={t('list.filters.motorcycleAll', 'All Motorcycles')}
          {...choice(
            'motorcycleId',
            motorcycles.map((bike) => ({ value: bike.id, label: motorcycleName(bike) })),
          )}
        />
      )}
      <SelectField
        label={t('list.filters.sessionType', 'Session Type')}
        placeholder={t('list.filters.typeAll', 'All Types')}
        {...choice(
          'type',
          sessionTypes.map((type) => ({
            value: type,
            label: typeName(type),
          })),
        )}
      />
      <SelectField
        label={t('list.filters.conditions', 'Conditions')}
        placeholder={t('list.filters.conditionsAll', 'All Conditions')}
        {...choice('conditions', [
          { value: 'dry', label: t('list.filters.conditionsDry', 'Dry Only') },
          { value: 'wet', label: t('list.filters.conditionsWet', 'Wet Only') },
        ])}
      />
      <LaterDateField
        label={t('list.filters.from', 'From')}
        value={filter.from}
        onChange={(from) => onChange({ ...filter, from })}
      />
      <LaterDateField
        label={t('list.filters.to', 'To')}
        value={filter.to}
        onChange={(to) => onChange({ ...filter, to })}
      />
    </>
  )
}
