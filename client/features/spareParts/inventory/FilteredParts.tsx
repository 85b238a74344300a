/*
 * Narrows and sorts an inventory that is already loaded, without asking the server again. Filter
 * and order are local state; the list derived from them goes to the table, whose headers report a
 * new order back. Deleting starts in a table row but is confirmed by the dialog that the deletion
 * hook supplies.
 */
import Inventory from '@mui/icons-material/Inventory2Outlined'
import { useDeferredValue, useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { SelectField } from '@/client/ui/forms/SelectField'
import { type SparePart, sparePartCategories, sparePartStatuses } from '@/contract/spareParts'
import { usePartDeletion } from '../usePartDeletion'
import { allParts, type PartOrder, passes, sortParts } from './partList'
import { PartTable } from './PartTable'

/**
 * Without mayEdit the table gets no delete callback, and it then leaves out editing too.
 */
type Props = { parts: SparePart[]; mayEdit: boolean }

/** An inventory with search, filters and sorting. */
export function FilteredParts({ parts, mayEdit }: Props) {
  const { t } = useTranslation('spare-parts')
  // The question is rendered outside the choice between table and empty state, so it does not
  // depend on the table being there.
  const deletion = usePartDeletion()
  const [filter, setFilter] = useState(allParts)
  const [order, setOrder] = useState<PartOrder>({ column: 'status', isDescending: false })
  // keeps typing responsive while a long list renders
  const settled = useDeferredValue(filter)
  // On a keystroke the first render still has the old settled filter, so the memo returns the same
  // list without sorting. The deferred render then computes the new one.
  const shown = useMemo(
    () => sortParts(parts.filter(passes(settled)), order),
    [parts, settled, order],
  )
  const all = t('common:all', 'All')

  return (
    <>
      <FilterBar
        search={{
          label: t('filters.search', 'Search parts...'),
          value: filter.search,
          // Each change copies the other filters. The search is not part of the active count and
          // survives clearing, so a chosen category with an empty status counts as 1, whatever the
          // search says.
          onChange: (search) => setFilter({ ...filter, search }),
        }}
        activeCount={[filter.category, filter.status].filter(Boolean).length}
        onClear={() => setFilter({ ...allParts, search: filter.search })}
      >
        <SelectField
          label={t('filters.category', 'Category')}
          placeholder={all}
          options={sparePartCategories.map((value) => ({ value, label: t(`category.${value}`) }))}
          value={filter.category}
          onChange={({ target }) => setFilter({ ...filter, category: target.value })}
        />
        <SelectField
          label={t('filters.status', 'Status')}
          placeholder={all}
          options={sparePartStatuses.map((value) => ({ value, label: t(`status.${value}`) }))}
          value={filter.status}
          onChange={({ target }) => setFilter({ ...filter, status: target.value })}
        />
      </FilterBar>
      {shown.length === 0 ? (
        <EmptyState icon={<Inventory />} title={t('emptyList', 'No spare parts found')} />
      ) : (
        <PartTable
          key={JSON.stringify([settled, order])} // resets the scrolling when filter or order change
          parts={shown}
          order={order}
          onOrder={setOrder}
          onDelete={mayEdit ? deletion.ask : undefined}
        />
      )}
      {deletion.question}
    </>
  )
}
