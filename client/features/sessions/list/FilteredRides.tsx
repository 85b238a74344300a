/*
 * Shows a list of rides together with the controls that narrow it. The filter is owned by the
 * parent: the controls report a new one through onFilter, and the narrowed list and its count are
 * derived again on the next render. The count is left out while isWhole is false.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import type { Session } from '@/contract/sessions'
import { allRides, passes, type RideFilter } from './rideFilter'
import { RideFilters } from './RideFilters'
import { RideTable } from './RideTable'

type Props = {
  rides: Session[]
  /** Else older ones are still on their way, and nobody can count them. */
  isWhole?: boolean
  filter: RideFilter
  /**
   * Receives the complete next filter, not only the changed member.
   */
  onFilter: (filter: RideFilter) => void
  onEdit?: (ride: Session) => void
}

/** All rides are here, so that a choice shows at once. */
export function FilteredRides({ rides, isWhole = true, filter, onFilter, onEdit }: Props) {
  const { t } = useTranslation('sessions')
  const shown = rides.filter(passes(filter))
  // Serves twice: truthy values are counted for the bar, and the joined values form the table's
  // key, so that React mounts a new table whenever one of them changes.
  const choices = Object.values(filter)
  return (
    <>
      <FilterBar
        activeCount={choices.filter(Boolean).length}
        onClear={() => onFilter(allRides)}
        clearText={t('list.filters.clearAll', 'Clear All')}
        end={
          isWhole && (
            <Chip
              label={t('list.filters.resultsCount', '{{count}} session found', {
                count: shown.length,
              })}
            />
          )
        }
      >
        <RideFilters rides={rides} filter={filter} onChange={onFilter} />
      </FilterBar>
      {shown.length === 0 ? (
        <EmptyState icon={<Timer />} title={t('list.noneLeft', 'No session fits the filters.')} />
      ) : (
        <RideTable
          key={choices.join()} // each choice begins at its top
          rides={shown}
          onEdit={onEdit}
        />
      )}
    </>
  )
}
