/*
 * Renders the filter fields above the race list. It holds no state: each field reports its change
 * through the setters of the list, which filters with the new values. Archived races have a switch
 * of their own outside `RaceFilter`, so it neither adds to the count of active filters nor changes
 * when the filter is cleared.
 */
import { useTranslation } from 'react-i18next'
import { LazyDateField } from '@/client/ui/dates/LazyDateField'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { SelectField } from '@/client/ui/forms/SelectField'
import { enduranceRacePhases } from '@/contract/enduranceRaces'
import { noFilter, type RaceFilter } from './raceFilter'

type Props = {
  filter: RaceFilter
  setFilter: (filter: RaceFilter) => void
  withArchived: boolean
  setWithArchived: (withArchived: boolean) => void
}

export function RaceFilterBar({ filter, setFilter, withArchived, setWithArchived }: Props) {
  const { t } = useTranslation('enduranceRaces')
  // Copies the current filter before applying the change, so the other members survive. Choosing a
  // phase while `from` is "2026-06-14" keeps that day.
  const change = (changes: Partial<RaceFilter>) => setFilter({ ...filter, ...changes })
  return (
    <FilterBar
      activeCount={Object.values(filter).filter(Boolean).length}
      onClear={() => setFilter(noFilter)}
    >
      <SelectField
        label={t('phases.label', 'Phase')}
        placeholder={t('common:all', 'All')}
        options={enduranceRacePhases.map((phase) => ({
          value: phase,
          label: t(`phases.${phase}`),
        }))}
        value={filter.phase}
        onChange={({ target }) => change({ phase: target.value })}
      />
      <LazyDateField
        label={t('common:dateFrom', 'Date From')}
        value={filter.from}
        onChange={(from) => change({ from })}
      />
      <LazyDateField
        label={t('common:dateTo', 'Date To')}
        value={filter.to}
        onChange={(to) => change({ to })}
      />
      <SelectField
        label={t('common:archived', 'Archived')}
        options={[
          { value: '', label: t('common:activeOnly', 'Active Only') },
          { value: 'true', label: t('common:includeArchived', 'Include Archived') },
        ]}
        value={withArchived ? 'true' : ''}
        onChange={({ target }) => setWithArchived(target.value === 'true')}
      />
    </FilterBar>
  )
}
