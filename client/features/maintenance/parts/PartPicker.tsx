import { Autocomplete, createFilterOptions } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveTextField } from '@/client/ui/forms/ResponsiveTextField'
import type { SparePart } from '@/contract/spareParts'

/** Renders at most 50 options, since the list can be long; others are found by typing. */
const filterOptions = createFilterOptions<SparePart>({ limit: 50 })

type Props = {
  /** Undefined while loading. */
  parts: SparePart[] | undefined
  onPick?: (part: SparePart) => void
}

/** Finds a part by name or number. Clears itself after a selection, for the next part. */
export function PartPicker({ parts, onPick }: Props) {
  const { t } = useTranslation('maintenance')
  const [text, setText] = useState('')
  const nameOf = ({ name, partNumber, quantity }: SparePart) =>
    `${name} ${partNumber ? `(${partNumber}) ` : ''}- ${quantity} ${t('spare-parts:available', 'available')}`
  return (
    <Autocomplete
      options={parts ?? []}
      getOptionKey={({ id }) => id}
      getOptionLabel={nameOf}
      filterOptions={filterOptions}
      value={null}
      inputValue={text}
      disabled={!parts}
      noOptionsText={t('spare-parts:emptyList', 'No spare parts found')}
      onInputChange={(_event, typed, reason) => setText(reason === 'input' ? typed : '')}
      onChange={(_event, part) => {
        if (part) onPick?.(part)
      }}
      onKeyDown={(event) => {
        if (event.key === 'Enter') event.preventDefault() // Enter selects the option and must not submit the form
      }}
      renderInput={({ id, disabled, slotProps }) => (
        <ResponsiveTextField
          {...{ id, disabled, slotProps }}
          label={t('spareParts.add', 'Add Spare Part')}
          placeholder={t('spareParts.search', 'Search spare parts...')}
        />
      )}
    />
  )
}
