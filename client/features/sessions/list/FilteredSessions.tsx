/*
 * Narrows the given sessions by the given filter and renders controls, count and table. It holds
 * no state of its own, so a change travels up through onFilter and comes back as a new filter. An
 * empty outcome replaces the table with a message, while the controls stay in reach to undo the
 * choice.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import type { Session } from '@/contract/sessions'
import { allSessions, passes, type SessionFilter } from './sessionFilter'
import { SessionFilters } from './SessionFilters'
import { SessionTable } from './SessionTable'

type Props = {
  sessions: Session[]
  /** False while only the latest sessions have loaded; then the total is unknown. */
  isWhole?: boolean
  filter: SessionFilter
  /**
   * Called with a whole filter, also when clearing, which passes allSessions.
   */
  onFilter: (filter: SessionFilter) => void
  onEdit?: (session: Session) => void
}

/** Filters on the client, so that changes show at once. */
export function FilteredSessions({ sessions, isWhole = true, filter, onFilter, onEdit }: Props) {
  const { t } = useTranslation('sessions')
  // The filter controls below get the full list instead of this one, so their options don't shrink
  // with the sessions shown.
  const shown = sessions.filter(passes(filter))
  // Unset members are expected to be falsy, since the bar counts the truthy ones as active.
  const choices = Object.values(filter)
  return (
    <>
      <FilterBar
        activeCount={choices.filter(Boolean).length}
        onClear={() => onFilter(allSessions)}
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
        <SessionFilters sessions={sessions} filter={filter} onChange={onFilter} />
      </FilterBar>
      {shown.length === 0 ? (
        <EmptyState icon={<Timer />} title={t('list.noneLeft', 'No session fits the filters.')} />
      ) : (
        <SessionTable
          key={choices.join()} // resets the scrolling when the filter changes
          sessions={shown}
          onEdit={onEdit}
        />
      )}
    </>
  )
}
