/*
 * Narrows a list of setups by rider and motorcycle. The filter lives in this component, and the
 * list, the count and the filter choices are derived from it on each render, so they can't drift
 * apart.
 */
import Tune from '@mui/icons-material/Tune'
import { Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import type { AnySetup } from '../setupService'
import { allSetups, passes, type SetupFilter, SetupFilters } from './SetupFilters'
import { SetupList } from './SetupList'

/**
 * `home` and `onEdit` are handed on to the list unchanged.
 */
type Props = { setups: AnySetup[]; home: string; onEdit: (setup: AnySetup) => void }

/** Setups with filters for rider and motorcycle, for mechanics. */
export function FilteredSetups({ setups, home, onEdit }: Props) {
  const { t } = useTranslation('setups')
  const [filter, setFilter] = useState<SetupFilter>(allSetups)
  // The filters get a different list for motorcycles: it passes the rider choice but ignores the
  // chosen motorcycle. Otherwise picking one motorcycle would leave just that one to switch to.
  const shown = setups.filter(passes(filter))
  return (
    <>
      <FilterBar
        inHeader
        activeCount={[filter.riderId, filter.motorcycleId].filter(Boolean).length}
        onClear={() => setFilter(allSetups)}
        end={
          <Chip
            label={t('comparison.showingSetups', 'Showing {{count}} setups', {
              count: shown.length,
            })}
          />
        }
      >
        <SetupFilters
          setups={setups}
          ofMotorcycles={setups.filter(passes({ ...filter, motorcycleId: '' }))}
          filter={filter}
          onChange={setFilter}
        />
      </FilterBar>
      {shown.length === 0 ? (
        <EmptyState icon={<Tune />} title={t('emptyTable', 'No setups found.')} />
      ) : (
        <SetupList
          key={filter.riderId + filter.motorcycleId} // resets the scrolling when the filter changes
          setups={shown}
          home={home}
          onEdit={onEdit}
        />
      )}
    </>
  )
}
