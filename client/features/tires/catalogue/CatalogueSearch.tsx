/*
 * Offers a multiple-choice field for each facet of the tire catalogue and reports the tires that
 * match. Options are derived from the whole catalogue, and choices collect in local state.
 * Changing a field doesn't report anything; the parent hears of it when the search button is
 * pressed, or when everything is cleared.
 */
import { Autocomplete, Box, Button, Chip } from '@mui/material'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { ResponsiveTextField } from '@/client/ui/forms/ResponsiveTextField'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import type { OfficialTire } from '@/contract/tires'
import { useTireWords } from '../useTireWords'
import {
  countChosen,
  filterByTireFacets,
  noFacets,
  type TireFacet,
  tireFacetOptions,
  tireFacets,
} from './tireFacets'

/**
 * An empty array and undefined differ for the parent: the first means that a search matched
 * nothing, the second that no search is in force.
 */
type Props = {
  catalogue: OfficialTire[]
  searchLabel: string
  /** Receives the matching tires; undefined when the filters are cleared. */
  onFound: (tires: OfficialTire[] | undefined) => void
}

/** Filters the catalogue by six facets. Applied with a button. */
export function CatalogueSearch({ catalogue, searchLabel, onFound }: Props) {
  const { t } = useTranslation('tire-comparison')
  const [selection, setSelection] = useState(noFacets)
  // Derived again only when the catalogue changes, not on each change of a field. The options
  // don't depend on the selection, so a choice in one facet doesn't narrow the others.
  const options = useMemo(() => tireFacetOptions(catalogue), [catalogue])
  const labels = useFacetLabels()
  const count = countChosen(selection)

  // Both steps are needed: resetting the fields alone would leave the parent with the results of
  // the last search.
  function clear() {
    setSelection(noFacets)
    onFound(undefined)
  }
  return (
    <Panel
      title={t('filterSectionTitle', 'Filter Options')}
      action={
        count > 0 && (
          <Box sx={{ display: 'flex', alignItems: 'center', gap: 1, my: -1 }}>
            <Chip label={t('activeFilters', '{{count}} active', { count })} />
            <Button onClick={clear}>{t('clearFilters', 'Clear all')}</Button>
          </Box>
        )
      }
      sx={{ mb: 2 }}
    >
      <Box sx={fields}>
        {tireFacets.map((facet) => (
          <FacetField
            key={facet}
            label={labels[facet]}
            options={options[facet]}
            chosen={selection[facet]}
            onChange={(values) => setSelection({ ...selection, [facet]: values })}
          />
        ))}
      </Box>
      <Button
        variant="contained"
        onClick={() => onFound(filterByTireFacets(catalogue, selection))}
        sx={{ mt: 2, width: { xs: '100%', sm: 'auto' } }}
      >
        {searchLabel}
      </Button>
    </Panel>
  )
}

/**
 * Two columns on small screens and three from md up, so six fields fill complete rows in both
 * layouts.
 */
const fields = {
  display: 'grid',
  gap: { xs: 1.5, sm: 2 },
  gridTemplateColumns: { xs: 'repeat(2, minmax(0, 1fr))', md: 'repeat(3, minmax(0, 1fr))' },
}

/**
 * The Record type makes the compiler demand a label for every facet, so a new facet can't be added
 * without one.
 */
function useFacetLabels(): Record<TireFacet, string> {
  const { t } = useTranslation('tire-comparison')
  return {
    manufacturers: t('filterLabelManufacturer', 'Manufacturer'),
    models: t('filterLabelModel', 'Model'),
    compounds: t('filterLabelCompound', 'Compound'),
    sizes: t('filterLabelSize', 'Size'),
    orientations: t('filterLabelOrientation', 'Orientation'),
    types: t('filterLabelType', 'Type'),
  }
}

type FieldProps = {
  label: string
  options: string[]
  chosen: string[]
  onChange: (values: string[]) => void
}

/**
 * Options are translated for display only. The chosen values stay the raw strings of the
 * catalogue, which the filter is given, so a change of language doesn't affect the selection. The
 * list stays open after a choice so that several can be made in a row, and fewer chips are shown
 * on phones while the field isn't focused.
 */
function FacetField({ label, options, chosen, onChange }: FieldProps) {
  const isPhone = useIsPhone()
  const word = useTireWords()
  return (
    <Autocomplete
      multiple
      disableCloseOnSelect
      options={options}
      getOptionLabel={word}
      value={chosen}
      onChange={(_event, values) => onChange(values)}
      limitTags={isPhone ? 1 : 2}
      slotProps={{ chip: { size: 'small' } }}
      renderInput={({ id, disabled, slotProps }) => (
        <ResponsiveTextField {...{ id, disabled, slotProps, label }} />
      )}
    />
  )
}
