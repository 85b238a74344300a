/*
 * Renders the fields that narrow a list of sessions. It holds no state: a field shows one member
 * of `filter`, and a change sends a complete new filter through `onChange` with the other members
 * kept. Riders, tracks and motorcycles to choose from are gathered from `sessions`, whereas types
 * and conditions are fixed lists.
 */
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { ownersOf, personName } from '@/client/features/garage/owners'
import { LazyDateField } from '@/client/ui/dates/LazyDateField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { type Session, sessionTypes } from '@/contract/sessions'
import { useSessionTypeName } from '../useSessionTypeName'
import { motorcyclesOf, passes, allSessions, type SessionFilter, tracksOf } from './sessionFilter'

type Props = {
  /**
   * Options are derived from these, so a list already narrowed by `filter` would lose the other
   * tracks as soon as one is picked.
   */
  sessions: Session[]
  filter: SessionFilter
  onChange: (filter: SessionFilter) => void
}

/** Offers only values that occur in the sessions. */
export function SessionFilters({ sessions, filter, onChange }: Props) {
  const { t } = useTranslation('sessions')
  const typeName = useSessionTypeName()
  const riders = ownersOf(sessions)
  // With riders to choose from, the list is emptied and the motorcycle field stays away. Otherwise
  // the field needs at least two motorcycles to appear.
  const motorcycles = riders.length > 0 ? [] : motorcyclesOf(sessions)
  // Starting from `allSessions` clears every member but the rider. The tracks on offer thus follow
  // the chosen rider but don't shrink with the chosen type, conditions or days. With no rider
  // chosen, all sessions count.
  const ofRider = sessions.filter(passes({ ...allSessions, riderId: filter.riderId }))
  /** Members of the filter that are select fields. */
  const choice = <Name extends 'riderId' | 'track' | 'motorcycleId' | 'type' | 'conditions'>(
    name: Name,
    options: { value: SessionFilter[Name]; label: string }[],
  ) => ({
    value: filter[name],
    options,
    // The computed key replaces this one member. The compiler doesn't compare the string with the
    // member's type here; it is the typing of `options` that keeps the values valid.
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
      <LazyDateField
        label={t('list.filters.from', 'From')}
        value={filter.from}
        onChange={(from) => onChange({ ...filter, from })}
      />
      <LazyDateField
        label={t('list.filters.to', 'To')}
        value={filter.to}
        onChange={(to) => onChange({ ...filter, to })}
      />
    </>
  )
}
