/*
 * Lets the user narrow a list of motorcycles by text and archive state and choose which ones to
 * share. The search text and the filter are local state and decide only what is displayed. The
 * selection itself belongs to the parent: it comes in as `selectedIds`, and each change goes out
 * through `onChange` as a complete new list of ids, not as a difference.
 */
import { Button, Chip, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import { MotorcycleTicks } from '../permissions/MotorcycleTicks'
import type { ShareableMotorcycle } from '../permissions/shareableMotorcycle'

type Filter = 'all' | 'active' | 'archived'

type Props = {
  motorcycles: ShareableMotorcycle[]
  selectedIds: string[]
  onChange: (ids: string[]) => void
}

export function MotorcycleSelectionStep({ motorcycles, selectedIds, onChange }: Props) {
  const { t } = useTranslation('dataSharing')
  const [search, setSearch] = useState('')
  const [filter, setFilter] = useState<Filter>('all')
  // A motorcycle must pass both tests. An empty search matches every text that is present, and a
  // missing text never matches. For "active" the right-hand side is false, so only motorcycles
  // with `isArchived` false remain; for "archived" it is true.
  const shown = motorcycles.filter(
    ({ bikeMake, bikeModel, nickname, isArchived }) =>
      [bikeMake, bikeModel, nickname].some((text) =>
        text?.toLowerCase().includes(search.toLowerCase()),
      ) &&
      (filter === 'all' || isArchived === (filter === 'archived')),
  )
  const searchLabel = t('wizard.step2.search', 'Search motorcycles')

  // The archive filter appears only if the full list holds an archived motorcycle. The chip counts
  // all selected ids, including those that the search currently hides.
  return (
    <>
      <TextField
        type="search"
        placeholder={searchLabel}
        value={search}
        onChange={({ target }) => setSearch(target.value)}
        slotProps={{ htmlInput: { 'aria-label': searchLabel } }}
      />
      {motorcycles.some(({ isArchived }) => isArchived) && (
        <ToggleChoice
          label={t('common:filters', 'Filters')}
          value={filter}
          onChange={setFilter}
          choices={{
            all: t('motorcycleCard.filter.all', 'All motorcycles'),
            active: t('motorcycleCard.filter.active', 'Active motorcycles'),
            archived: t('motorcycleCard.filter.archived', 'Archived motorcycles'),
          }}
        />
      )}
      <Stack direction="row" sx={{ width: '100%', flexWrap: 'wrap', alignItems: 'center', gap: 1 }}>
        <Button onClick={() => onChange(shown.map(({ id }) => id))}>
          {t('wizard.step2.selectAll', 'Select All')}
        </Button>
        <Button onClick={() => onChange([])}>
          {t('wizard.step2.clearAll', 'Clear Selection')}
        </Button>
        {selectedIds.length > 0 && (
          <Chip
            color="primary"
            label={t('motorcycleCard.selectedCount', '{{count}} motorcycles selected', {
              count: selectedIds.length,
            })}
          />
        )}
      </Stack>
      {shown.length === 0 ? (
        <Typography color="textSecondary">
          {t('wizard.step2.noMotorcycles', 'No motorcycles found')}
        </Typography>
      ) : (
        <MotorcycleTicks motorcycles={shown} selectedIds={selectedIds} onChange={onChange} />
      )}
    </>
  )
}
