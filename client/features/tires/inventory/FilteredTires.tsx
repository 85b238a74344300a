/*
 * Shows a list of tires with a text search and two select filters. All three inputs write to one
 * filter object, and a deferred copy of it determines the table's contents. The inputs thus follow
 * each keystroke at once, while the table may lag briefly.
 */
import Tire from '@mui/icons-material/TireRepair'
import { useDeferredValue, useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { SelectField } from '@/client/ui/forms/SelectField'
import { type Tire as TireRecord, tireOrientations, tireStatuses } from '@/contract/tires'
import { useTireWords } from '../useTireWords'
import { allTires, passes } from './tireFilter'
import { TireTable } from './TireTable'

/**
 * The two callbacks are passed through to the table untouched; this component changes no tires
 * itself.
 */
type Props = {
  tires: TireRecord[]
  onEdit: (tire: TireRecord) => void
  onArchive: (tire: TireRecord) => void
}

/** Tires with search and filters. */
export function FilteredTires({ tires, ...actions }: Props) {
  const { t } = useTranslation('tires')
  const word = useTireWords()
  const [filter, setFilter] = useState(allTires)
  // keeps typing responsive while a long list renders
  const settled = useDeferredValue(filter)
  // While the deferred filter lags behind, a keystroke render reuses the previous array instead of
  // filtering again.
  const shown = useMemo(() => tires.filter(passes(settled)), [tires, settled])
  const all = t('common:all', 'All')
  // Keeps the contract's word as the value and translates just the label, so filtering does not
  // depend on the language.
  const choices = (words: readonly string[]) =>
    words.map((value) => ({ value, label: word(value) }))

  return (
    <>
      <FilterBar
        search={{
          label: t('catalogModal.searchPlaceholder', 'Search tires...'),
          value: filter.search,
          // Each handler spreads the current filter to preserve the other two inputs. The search
          // text is left out of the active count and survives clearing, which resets orientation
          // and status.
          onChange: (search) => setFilter({ ...filter, search }),
        }}
        activeCount={[filter.orientation, filter.status].filter(Boolean).length}
        onClear={() => setFilter({ ...allTires, search: filter.search })}
      >
        <SelectField
          label={t('tableHeader.orientation', 'Orientation')}
          placeholder={all}
          options={choices(tireOrientations)}
          value={filter.orientation}
          onChange={({ target }) => setFilter({ ...filter, orientation: target.value })}
        />
        <SelectField
          label={t('tableHeader.status', 'Status')}
          placeholder={all}
          options={choices(tireStatuses)}
          value={filter.status}
          onChange={({ target }) => setFilter({ ...filter, status: target.value })}
        />
      </FilterBar>
      {shown.length === 0 ? (
        <EmptyState icon={<Tire />} title={t('emptyTable', 'No tires found.')} />
      ) : (
        <TireTable
          key={JSON.stringify(settled)} // resets the scrolling when the filter changes
          tires={shown}
          {...actions}
        />
      )}
    </>
  )
}
