/*
 * Does for sheets what FilteredSetups does for setups: it keeps the filter as state, shows the
 * sheets that pass and their number, and falls back to an empty state when none do.
 */
import Tune from '@mui/icons-material/Tune'
import { Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import type { Sheet } from '../setupService'
import { allSetups, passes, type SetupFilter, SetupFilters } from './SetupFilters'
import { SheetList } from './SheetList'

type Props = { sheets: Sheet[]; home: string; onEdit: (sheet: Sheet) => void }

/** The sheets of several riders, of whom a mechanic mostly wants one. */
export function FilteredSheets({ sheets, home, onEdit }: Props) {
  const { t } = useTranslation('setups')
  // Starts from the same `allSetups` value that the clear button restores.
  const [filter, setFilter] = useState<SetupFilter>(allSetups)
  // Used for the count and the list. The motorcycle choices come from a separate pass that keeps
  // the rider but drops the motorcycle, so the other motorcycles of that rider stay on offer.
  const shown = sheets.filter(passes(filter))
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
          setups={sheets}
          ofMotorcycles={sheets.filter(passes({ ...filter, motorcycleId: '' }))}
          filter={filter}
          onChange={setFilter}
        />
      </FilterBar>
      {shown.length === 0 ? (
        <EmptyState icon={<Tune />} title={t('emptyTable', 'No setups found.')} />
      ) : (
        <SheetList
          key={filter.riderId + filter.motorcycleId} // each choice begins at its top
          sheets={shown}
          home={home}
          onEdit={onEdit}
        />
      )}
    </>
  )
}
