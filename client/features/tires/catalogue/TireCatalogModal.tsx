/*
 * Lets the user narrow the catalogue by typed text, mark one tire and confirm it. The dialog
 * component owns both the filters and the marked tire; the list below it receives the filtered
 * tires and reports a mark through a callback. A mark alone changes nothing outside: the tire
 * reaches the parent when the confirm button is pressed. The same list is drawn as table rows or
 * as cards, and both use the same radio button and text formatting.
 */
import { Box, Button, Chip, Radio, Typography } from '@mui/material'
import { visuallyHidden } from '@mui/utils'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { Loaded } from '@/client/ui/loading/Loaded'
import { pressable } from '@/client/ui/theme/pressable'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { TextField } from '@/client/ui/forms/TextField'
import type { OfficialTire } from '@/contract/tires'
import { useOfficialTires } from '../tireService'
import { useTireWords } from '../useTireWords'
import { catalogueFilters, contains, countFilters, noFilters } from './catalogueFilters'
import { SampleDataNote } from './SampleDataNote'

/**
 * The parent owns the open state and must set it to false in onClose; the dialog cannot close
 * itself.
 */
type Props = { open: boolean; onClose: () => void; onSelect: (tire: OfficialTire) => void }

/**
 * Selects a tire of the catalogue. The filters are kept for the next time, the selection is not.
 */
export function TireCatalogModal({ open, onClose, onSelect }: Props) {
  const { t } = useTranslation('tires')
  const catalogue = useOfficialTires()
  // Survives closing as long as the parent keeps this component mounted and just switches open.
  // Rendering it conditionally would lose the typed filters.
  const [filters, setFilters] = useState(noFilters)
  // Holds the whole tire rather than its id, so confirming needs no second look into the
  // catalogue.
  const [marked, setMarked] = useState<OfficialTire>()
  const labels = useFilterLabels()

  // Used for cancelling, for the dialog's own close request and after a selection, so the mark is
  // dropped on each of these ways out.
  function close() {
    setMarked(undefined)
    onClose()
  }
  // The parent receives the tire first and the request to close second, so its onSelect handler
  // runs while the dialog still counts as open.
  function select(tire: OfficialTire) {
    onSelect(tire)
    close()
  }
  return (
    <ResponsiveDialog
      open={open}
      onClose={close}
      maxWidth="lg"
      title={t('catalogModal.title', 'Tire Catalog')}
      actions={
        <>
          <Button variant="outlined" onClick={close}>
            {t('common:button.cancel', 'Cancel')}
          </Button>
          <Button variant="contained" disabled={!marked} onClick={() => marked && select(marked)}>
            {t('catalogModal.selectButton', 'Select')}
          </Button>
        </>
      }
    >
      <FilterBar activeCount={countFilters(filters)} onClear={() => setFilters(noFilters)}>
        {catalogueFilters.map((field) => (
          <TextField
            key={field}
            label={labels[field]}
            value={filters[field]}
            onChange={({ target }) => setFilters({ ...filters, [field]: target.value })}
          />
        ))}
      </FilterBar>
      <SampleDataNote />
      <Loaded
        reads={catalogue}
        failure={t('catalogModal.fetchErrorPrefix', 'Error fetching tire catalog: ')}
      >
        {(tires) => (
          <CatalogueList
            key={JSON.stringify(filters)} // resets the scrolling when the filters change
            tires={tires.filter(contains(filters))}
            marked={marked}
            onMark={setMarked}
          />
        )}
      </Loaded>
    </ResponsiveDialog>
  )
}

/**
 * The keys must match the names in catalogueFilters, because the dialog looks up a label for each
 * of them. A new filter without a label here is a type error.
 */
function useFilterLabels() {
  const { t } = useTranslation('tires')
  return {
    manufacturer: t('catalogModal.filterManufacturer', 'Filter Manufacturer'),
    model: t('catalogModal.filterModel', 'Filter Model'),
    size: t('catalogModal.filterSize', 'Filter Size'),
    type: t('catalogModal.filterType', 'Filter Type'),
    orientation: t('catalogModal.filterOrientation', 'Filter Orientation'),
  }
}

/**
 * A controlled list: it keeps no mark of its own, so the confirm button and the radio buttons
 * cannot disagree.
 */
type ListProps = {
  tires: OfficialTire[]
  marked?: OfficialTire
  onMark: (tire: OfficialTire) => void
}

function CatalogueList({ tires, marked, onMark }: ListProps) {
  const { t } = useTranslation('tires')
  const word = useTireWords()
  const none = t('common:value.none', 'N/A')
  // Compares ids, not objects, so the mark still shows if the catalogue is read again and yields
  // new objects. The button has no visible text, hence the spoken label made of name and size.
  const radioOf = (tire: OfficialTire) => (
    <Radio
      checked={marked?.id === tire.id}
      onChange={() => onMark(tire)}
      slotProps={{ input: { 'aria-label': `${nameOf(tire)} ${tire.size ?? ''}` } }}
      sx={{ my: -1 }}
    />
  )
  // Takes unknown because it is handed to the columns as their cell formatter. Undefined, empty
  // and non-text values become the "none" text, so a tire without a compound still fills its cell.
  const format = (value: unknown) => (typeof value === 'string' && value ? word(value) : none)
  return (
    <ResponsiveTable
      data={tires}
      keyExtractor={({ id }) => id}
      emptyMessage={t('catalogModal.noResults', 'No tires match your search criteria')}
      enableViewToggle={false}
      columns={[
        {
          id: 'id',
          label: <span style={visuallyHidden}>{t('catalogModal.selectButton', 'Select')}</span>,
          // This column is keyed by id but ignores that value and builds the button from the whole
          // row. Its heading is hidden from view yet remains for screen readers.
          format: (_value, tire) => radioOf(tire),
        },
        {
          id: 'manufacturer',
          label: t('catalogModal.headerManufacturer', 'Manufacturer'),
          format,
        },
        { id: 'model', label: t('catalogModal.headerModel', 'Model'), format },
        { id: 'compound', label: t('catalogModal.headerCompound', 'Compound'), format },
        { id: 'size', label: t('catalogModal.headerSize', 'Size'), format },
        { id: 'type', label: t('catalogModal.headerType', 'Type'), format, tabletHidden: true },
        { id: 'orientation', label: t('catalogModal.headerOrientation', 'Orientation'), format },
      ]}
      renderCard={(tire) => (
        <Box {...pressable(() => onMark(tire))} sx={rowStyle}>
          <Box sx={{ flexGrow: 1, minWidth: 0 }}>
            <Typography sx={{ fontWeight: 500 }}>{nameOf(tire)}</Typography>
            <Typography color="textSecondary">
              {format(tire.size)} · {format(tire.type)}
            </Typography>
          </Box>
          <Chip label={format(tire.orientation)} />
          {radioOf(tire)}
        </Box>
      )}
    />
  )
}

/** On phones, the whole row selects the tire. */
const rowStyle = {
  display: 'flex',
  alignItems: 'center',
  gap: 1,
  pb: 1.5,
  borderBottom: 1,
  borderColor: 'divider',
}

/**
 * Dropping empty parts avoids a trailing space: "Torvik", "GP" and no compound give "Torvik GP".
 */
const nameOf = ({ manufacturer, model, compound }: OfficialTire) =>
  [manufacturer, model, compound].filter(Boolean).join(' ')
